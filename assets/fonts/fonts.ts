import './fonts.css';

export const fontFamily = 'Nunito';

/** Text drawn before its font is loaded would keep the wrong letters, so the page waits for this first. */
export async function loadFonts(): Promise<void> {
  const faces = ['400', '700'].map((weight) => `${weight} 32px ${fontFamily}`);
  // A missing font is better than a game that never starts. Other letters load with the first text that needs
  // them.
  await Promise.allSettled(faces.map((face) => document.fonts.load(face)));
}
