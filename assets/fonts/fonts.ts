import './fonts.css';

export const fontFamily = 'Nunito';

/** Text drawn before its letters are there would keep the wrong shapes, so the page waits for this first. */
export async function loadFonts(): Promise<void> {
  const samples = ['Aa', 'Яя'];
  const faces = ['400', '700'].flatMap((weight) =>
    samples.map((text) => [`${weight} 32px ${fontFamily}`, text]),
  );
  // A missing font is a lesser evil than a game that never starts.
  await Promise.allSettled(faces.map(([font, text]) => document.fonts.load(font!, text)));
}
