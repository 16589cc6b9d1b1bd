import './fonts.css';

export const fontFamily = 'Nunito';

/** Loads the Latin letters. The page waits for them, so that no text changes its font in sight. */
export async function loadFonts(): Promise<void> {
  const faces = ['400', '700'].map((weight) => `${weight} 32px ${fontFamily}`);
  // A missing font is better than a game that never starts. Letters of other alphabets load with the first
  // text that needs them.
  await Promise.allSettled(faces.map((face) => document.fonts.load(face)));
}
