import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import type { ArtIndex } from '@quorvane/stage';
import { filesBelow } from '#tools/run/filesBelow';
import { hash, removeAllBut, writeAtomically } from './files';
import { unpackWoff } from './fonts';

/**
 * Fonts for scripts that the game's own font doesn't cover, by their path in the bundle "fonts". Each is
 * split into many files; `main` is the part with most letters.
 */
const fonts = {
  japanese: { locale: 'ja', source: '@fontsource/m-plus-rounded-1c', main: 'japanese' },
};

/** Always included for names and prices: both syllabaries, wide digits and letters, and the wide yen sign. */
const ALWAYS_INCLUDED = [
  [0x3041, 0x3094],
  [0x30a1, 0x30fc],
  [0xff10, 0xff19],
  [0xff21, 0xff3a],
  [0xff41, 0xff5a],
  [0xffe5, 0xffe5],
] as const;

/**
 * The game's own font covers everything before this. Only dots still come from the other font, as they
 * stand at half height between wide letters.
 */
const FIRST_CODE = 0x2190;
const DOTS = '…';
const UNICODE_RANGE = 'U+2026, U+2190-FFFF';
/** The letters are added to the game's own font, under its name and weights in `assets/fonts/fonts.css`. */
const family = 'Nunito';
const weights = ['1 599', '600 1000'];

const nameOf = (locale: string): string =>
  new Intl.DisplayNames([locale], { type: 'language' }).of(locale) ?? '';

/** Returns all letters that this font has to cover: those of a language's files, and some in any case. */
function lettersOf(locale: string, locales: string): string {
  const files = filesBelow(locales).filter(
    (file) => file.endsWith(`${locale}.json`) || file.startsWith(`dialogs/${locale}/`),
  );
  const texts = files
    .filter((file) => file.endsWith('.json'))
    .map((file) => readFileSync(join(locales, file), 'utf8'));
  const always = ALWAYS_INCLUDED.flatMap(([first, last]) =>
    Array.from({ length: last - first + 1 }, (_, i) => String.fromCodePoint(first + i)),
  );
  const letters = new Set([nameOf(locale), ...always, ...texts].join(''));
  return [...letters]
    .filter((letter) => letter === DOTS || letter.codePointAt(0)! >= FIRST_CODE)
    .sort()
    .join('');
}

const { resolve } = createRequire(import.meta.url);

/** Groups letters by font file. Most are in the main one, and signs such as "♪" only in small parts. */
async function byPart(source: string, main: string, letters: string): Promise<Map<string, string>> {
  const { Blob, Face } = await import('harfbuzzjs');
  const whole = await unpackWoff(readFileSync(resolve(`${source}/files/${fileOf(source, main)}.woff`)));
  const inMain = new Set(new Face(new Blob(new Uint8Array(whole).buffer)).collectUnicodes());
  const ranges: Record<string, string> = JSON.parse(readFileSync(resolve(`${source}/unicode.json`), 'utf8'));
  const parts = new Map<string, string>();
  for (const letter of letters) {
    const code = letter.codePointAt(0)!;
    // Numbered parts, such as "[4]", have rare letters and signs; those with a name are for other scripts.
    const part = inMain.has(code)
      ? main
      : Object.keys(ranges).find((name) => name.startsWith('[') && isIn(code, ranges[name]!));
    if (part) parts.set(part, (parts.get(part) ?? '') + letter);
    else console.log(`No font has the letter "${letter}"`);
  }
  return parts;
}

/** Names the file with the weight 800, which serves for all `weights`. */
const fileOf = (source: string, part: string): string =>
  `${source.split('/').at(-1)}-${part.replace(/[[\]]/g, '')}-800-normal`;

/** Returns whether ranges such as "U+2605-2606,U+301c" contain this letter. */
const isIn = (code: number, ranges: string): boolean =>
  ranges.split(',').some((range) => {
    const [first = 0, last = first] = range
      .trim()
      .slice(2)
      .split('-')
      .map((hex) => Number.parseInt(hex, 16));
    return code >= first && code <= last;
  });

/**
 * Cuts each font down to the letters of the texts. A second, tiny font has only those of the language's own
 * name, for the button that chooses the language.
 */
export async function makeLetters(output: string, locales: string): Promise<void> {
  const folder = join(output, 'fonts');
  const indexFile = join(folder, 'index.json');
  const wanted = Object.entries(fonts).flatMap(([path, font]) => [
    { ...font, path, letters: lettersOf(font.locale, locales) },
    { ...font, path: `${path}-name`, letters: nameOf(font.locale) },
  ]);
  const stamp = hash(JSON.stringify([wanted, UNICODE_RANGE, weights]));
  if (existsSync(indexFile) && JSON.parse(readFileSync(indexFile, 'utf8')).stamp === stamp) return;

  const { default: subset } = await import('subset-font');
  const index = { stamp, atlases: [], fonts: {} as NonNullable<ArtIndex['fonts']> };
  const kept = new Set(['index.json']);
  for (const { path, source, main, letters } of wanted) {
    const files: string[] = [];
    for (const [part, some] of await byPart(source, main, letters)) {
      const packed = readFileSync(resolve(`${source}/files/${fileOf(source, part)}.woff2`));
      const cut = await subset(packed, some, { targetFormat: 'woff2' });
      const file = `${hash(cut)}.woff2`;
      writeAtomically(join(folder, file), cut);
      files.push(file);
      kept.add(file);
    }
    index.fonts[path] = { family, weights, range: UNICODE_RANGE, files };
  }
  writeAtomically(indexFile, JSON.stringify(index));
  removeAllBut(kept, folder);
}
