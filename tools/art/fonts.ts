import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { writeAtomically } from './files';

/** Turns a WOFF font into a TTF one. */
export async function unpackWoff(packed: Buffer): Promise<Buffer> {
  // Only needed when a font is new, and slow to load.
  const { convert } = await import('fontverter');
  return convert(packed, 'truetype');
}

/** Returns the font of all texts in pictures, as a file that the renderer can read. */
export async function fontFile(cache: string): Promise<string> {
  const file = join(cache, 'nunito-800.ttf');
  if (!existsSync(file)) {
    const { resolve } = createRequire(import.meta.url);
    const packed = readFileSync(resolve('@fontsource/nunito/files/nunito-latin-800-normal.woff'));
    writeAtomically(file, await unpackWoff(packed));
  }
  return file;
}
