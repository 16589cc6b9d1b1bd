import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, test, vi } from 'vitest';
import { makeLetters } from './letters';

const folder = mkdtempSync(join(tmpdir(), 'letters-'));
afterEach(() => rmSync(folder, { recursive: true }));

test('only new letters replace the Japanese font, and signs get a file of their own', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const locales = join(folder, 'locales');
  /** Makes the fonts for a dialog with this text, and returns the files of the Japanese one. */
  const filesFor = async (text: string): Promise<string[]> => {
    mkdirSync(join(locales, 'dialogs/ja'), { recursive: true });
    writeFileSync(join(locales, 'dialogs/ja/kitchen.json'), JSON.stringify({ morning: { Tea: text } }));
    await makeLetters(folder, locales);
    const { fonts } = JSON.parse(readFileSync(join(folder, 'fonts/index.json'), 'utf8'));
    const files = Object.values<{ files: string[] }>(fonts).flatMap((font) => font.files);
    // Files that no font uses any more are gone.
    expect(readdirSync(join(folder, 'fonts')).sort()).toEqual([...files, 'index.json'].sort());
    return fonts.japanese.files;
  };
  const tea = await filesFor('茶');
  expect(tea).toHaveLength(1);
  expect(await filesFor('茶茶茶')).toEqual(tea);
  expect(await filesFor('猫と茶')).not.toEqual(tea);
  // Signs are in another part of the font package.
  const song = await filesFor('茶♪');
  expect(song).toHaveLength(2);
  expect(song).toEqual(expect.arrayContaining(tea));
});
