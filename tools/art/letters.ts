import { existsSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import type { ArtIndex } from '@quorvane/stage';
import { hash, writeWhole } from './files';

/** Fonts for scripts that the game's own letters don't cover, by their path in the bundle "fonts". */
const fonts = {
  japanese: {
    locale: 'ja',
    source: '@fontsource/m-plus-rounded-1c/files/m-plus-rounded-1c-japanese-800-normal.woff2',
  },
};

/** What stands in for the player's own words, too: marks, both syllabaries, and wide digits and letters. */
const ALWAYS = [
  [0x3001, 0x3020],
  [0x3041, 0x30ff],
  [0xff01, 0xff5e],
] as const;

/** The game's own font has all that comes before, and keeps it. */
const FIRST = 0x2190;
/** The game's own font and its cuts, as `assets/fonts/fonts.css` names them. */
const family = 'Nunito';
const weights = ['1 599', '600 1000'];

const nameOf = (locale: string): string =>
  new Intl.DisplayNames([locale], { type: 'language' }).of(locale) ?? '';

/** All letters in a language's files. */
function lettersOf(locale: string, locales: string): string {
  const files = readdirSync(locales, { recursive: true, encoding: 'utf8' }).filter(
    (file) => file.endsWith(`${locale}.json`) || file.startsWith(join('dialogs', locale)),
  );
  const texts = files
    .filter((file) => file.endsWith('.json'))
    .map((file) => readFileSync(join(locales, file), 'utf8'));
  const always = ALWAYS.flatMap(([first, last]) =>
    Array.from({ length: last - first + 1 }, (_, i) => String.fromCodePoint(first + i)),
  );
  const letters = new Set([nameOf(locale), ...always, ...texts].join(''));
  return [...letters]
    .filter((letter) => letter.codePointAt(0)! >= FIRST)
    .sort()
    .join('');
}

/** Cuts each font down to what the texts need, and to the language's name for those who choose one. */
export async function makeLetters(output: string, locales: string): Promise<void> {
  const folder = join(output, 'fonts');
  const index: Required<Pick<ArtIndex, 'atlases' | 'fonts'>> = { atlases: [], fonts: {} };
  const kept = new Set(['index.json']);

  async function cut(path: string, source: string, letters: string): Promise<void> {
    const file = `${hash(source, letters)}.woff2`;
    kept.add(file);
    index.fonts[path] = { family, weights, file, range: `U+${FIRST.toString(16)}-FFFF` };
    if (existsSync(join(folder, file))) return;
    const { default: subset } = await import('subset-font');
    const whole = readFileSync(createRequire(import.meta.url).resolve(source));
    const part = await subset(whole, letters, { targetFormat: 'woff2' });
    writeWhole(join(folder, file), part);
    console.log(`Font "${path}": ${letters.length} letters, ${(part.length / 1000).toFixed(1)} kB`);
  }

  for (const [path, { locale, source }] of Object.entries(fonts)) {
    await cut(path, source, lettersOf(locale, locales));
    await cut(`${path}-name`, source, nameOf(locale));
  }
  writeWhole(join(folder, 'index.json'), JSON.stringify(index));
  for (const name of readdirSync(folder)) if (!kept.has(name)) rmSync(join(folder, name), { force: true });
}
