import { describe, expect, test } from 'vitest';
import { languages } from '#scripts/configs/general/languages';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { askedTexts } from './asked';
import { findFaults } from './check';
import { lacking, mistakes } from './compare';
import { parseTexts, readTexts } from './locales';
import { readSheets, readTranslation } from './sheets';
import { findUses, usesInCode } from './uses';

const offered = languages.availableLanguagesLocales;

test('nothing is missing, doubled or misspelt in English', () => {
  const files = languages.languageLocalesPaths.map((folder) => readTexts(folder, 'en'));
  expect(findFaults(files, askedTexts, usesInCode())).toEqual([]);
});

test('a language that players can choose is complete', async () => {
  const sheets = await readSheets();
  const faults = offered
    .filter((locale) => locale !== 'en')
    .flatMap((locale) =>
      sheets.flatMap((sheet) => {
        const translation = readTranslation(sheet, locale);
        const missing = lacking(sheet, translation).map(({ at }) => `"${at.at(-1)}" is missing`);
        return [...missing, ...mistakes(sheet, translation)].map(
          (fault) => `${locale}, ${sheet.name}: ${fault}`,
        );
      }),
    );
  expect(faults).toEqual([]);
});

test.each(offered)('items of a line have names of their own, but for closed boxes (%s)', (locale) => {
  const { texts } = readTexts('merge', locale);
  const nameOf = new Map(Object.entries(mergeItemsEnum).map(([name, id]) => [id, texts[name]]));
  const doubled = Object.entries(mergeItemsLines).filter(
    ([, ids]) => new Set(ids.map((id) => nameOf.get(id))).size < ids.length,
  );
  expect(doubled.map(([line]) => line)).toEqual(['box']);
});

describe('the check', () => {
  const faults = (json: string, asked: Record<string, string[]> = {}, code = '') =>
    findFaults(
      [parseTexts('en.json', json)],
      new Map(Object.entries(asked)),
      findUses('scripts/tea.ts', code),
    );

  test.each([
    ['a text that is asked for', '{}', { tea: [] }, '"tea" has no text'],
    [
      'a parameter that nobody fills',
      '{"tea":"{1} cups"}',
      { tea: ['cups?'] },
      '"tea" shows {1}, which nobody fills',
    ],
    ['a parameter that is left out', '{"tea":"Cups"}', { tea: ['cups'] }, '"tea" leaves out {0}, cups'],
    ['an empty text', '{"tea":" "}', {}, 'en.json: "tea" is empty'],
    ['an empty form', '{"tea":["cup",""]}', {}, 'en.json: "tea" is empty'],
    ['a doubled key', '{"tea":"a \\": b","tea":"b"}', {}, 'en.json: "tea" stands in en.json already'],
    ['a letter for a number', '{"tea":"{O} cups"}', {}, 'en.json: "tea" has braces that mean nothing'],
  ])('finds %s', (_, json, asked, fault) => {
    expect(faults(json, asked)).toEqual([fault]);
  });

  test.each([
    [`title.setString('milk')`, ['"milk" has no text']],
    [`languageHelper.get('milk', '')`, ['"milk" has no text']],
    [`{ translation: 'milk' }`, ['"milk" has no text']],
    [`make(languageTranslator, { onlyTTF: true, field: 'milk' })`, ['"milk" has no text']],
    [
      `title.setString('tea')`,
      ['"tea" shows {0}, which is not given here', '"tea" shows {1}, which is not given here'],
    ],
    [`title.setString('tea', guests)`, []],
    [`title.setString('tea', [cups(1, 2), 'mint'])`, []],
    [`title.setString('tea', [cups(1, 2)])`, ['"tea" shows {1}, which is not given here']],
    [`title.setString('tea', [2, 'mint', host])`, ['"tea" has lost {2}, which is given here']],
    [`{ label: ['tea', price] }`, ['"tea" shows {1}, which is not given here']],
  ])('understands %s', (code, found) => {
    expect(faults('{"tea":"{0} cups of {1}"}', {}, code)).toEqual(
      found.map((fault) => `scripts/tea.ts: ${fault}`),
    );
  });
});
