import './fonts.css';

export const fontFamily = 'Nunito';

/** Text drawn before its letters are there would keep the wrong shapes, so the page waits for this first. */
export async function loadFonts(): Promise<void> {
  const faces = ['400', '700'].map((weight) => `${weight} 32px ${fontFamily}`);
  // A missing font is a lesser evil than a game that never starts. Other letters come with the first text that has them.
  await Promise.allSettled(faces.map((face) => document.fonts.load(face)));
}
