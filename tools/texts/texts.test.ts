import { Label, make, node } from '@quorvane/stage';
import { describe, expect, test } from 'vitest';
import { filled } from '#assets/locales/filled';
import { languages } from '#scripts/configs/general/languages';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { findFaults } from './check';
import { lacking, mistakes } from './compare';
import { composed } from './composed';
import { parseTexts, readTexts } from './locales';
import { findMentions } from './mentions';
import { readTranslation, readTranslationFiles, translated } from './translationFiles';

const offered = languages.availableLanguagesLocales;

test('no English text is missing, empty or defined twice, and all have the right placeholders', () => {
  const files = languages.languageLocalesPaths.map((folder) => readTexts(folder, 'en'));
  expect(findFaults(files, composed, filled)).toEqual([]);
});

test('every English text is used', () => {
  const isMentioned = findMentions();
  const known = new Set(composed);
  // A room's own words for its tasks are compared with the tasks, and dialogs with the stories.
  const files = languages.languageLocalesPaths.filter((folder) => folder !== 'rooms' && folder !== 'dialogs');
  const keys = files.flatMap((folder) => readTexts(folder, 'en').keys);
  expect(keys.filter((key) => !known.has(key) && !isMentioned(key))).toEqual([]);
});

test('a language that players can choose is complete', async () => {
  const sheets = await readTranslationFiles();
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

test.each(offered)('all items of a line have different names, except closed boxes (%s)', (locale) => {
  const { texts } = readTexts('merge', locale);
  const nameOf = new Map(Object.entries(mergeItemsEnum).map(([name, id]) => [id, texts[name]]));
  const doubled = Object.entries(mergeItemsLines).filter(
    ([, ids]) => new Set(ids.map((id) => nameOf.get(id))).size < ids.length,
  );
  expect(doubled.map(([line]) => line)).toEqual(['box']);
});

test('no sentence begins with the player’s name and a comma, which would be left without the name', async () => {
  const texts = (await readTranslationFiles()).flatMap((sheet) =>
    offered.flatMap((locale) => {
      const translation = readTranslation(sheet, locale);
      return sheet.texts.flatMap(({ at }) => translated(translation, at));
    }),
  );
  const named = texts.filter((text) => text.includes('%playerName%'));
  expect(named).not.toEqual([]);
  expect(named.filter((text) => /(^|[.!?…] ?)%playerName%,/.test(text))).toEqual([]);
});

test('no line of a Japanese text ends within a common word such as "ました"', async () => {
  const whole = /ましょう|ごほうび|ました|ません/g;
  const label = make(Label, { fontSize: 20, overflow: 'resizeHeight' });
  node({ width: 160, components: [label] });
  const texts = (await readTranslationFiles()).flatMap((sheet) => {
    const translation = readTranslation(sheet, 'ja');
    return sheet.texts.flatMap(({ at }) => translated(translation, at));
  });
  const torn = texts.filter((text) => {
    label.string = text;
    const shown = label.lines.map((line) => line.text).join('\n');
    return shown.match(whole)?.length !== text.match(whole)?.length;
  });
  expect(texts.length).toBeGreaterThan(5000);
  expect(torn).toEqual([]);
});

describe('the check', () => {
  test.each<[what: string, json: string, composed: string[], filled: Record<string, string>, fault: string]>([
    ['a missing text', '{}', ['tea'], {}, '"tea" has no text'],
    [
      'a number for which the game has no value',
      '{"tea":"{1} cups"}',
      [],
      { tea: 'cups?' },
      '"tea" contains {1}, but the game has no value for it',
    ],
    ['a value that is left out', '{"tea":"Cups"}', [], { tea: 'cups' }, '"tea" lacks {0} (cups)'],
    ['an empty text', '{"tea":" "}', [], {}, 'en.json: "tea" is empty'],
    ['an empty form', '{"tea":["cup",""]}', [], {}, 'en.json: "tea" is empty'],
    ['a doubled key', '{"tea":"a \\": b","tea":"b"}', [], {}, 'en.json: "tea" is already defined in en.json'],
    [
      'a letter in place of a number',
      '{"tea":"{O} cups"}',
      [],
      {},
      'en.json: "tea" has braces that are not a placeholder',
    ],
  ])('finds %s', (_, json, composedKeys, values, fault) => {
    expect(findFaults([parseTexts('en.json', json)], composedKeys, values)).toEqual([fault]);
  });

  test.each([
    ['greenTea', true],
    ['greenTea-max', true],
    ['cupOfMilk', true],
    ['sugar', true],
    ['tea', false],
    ['cupOf', false],
  ])('knows whether the code uses "%s"', (key, isUsed) => {
    // The last template is too short to count, or nearly every key would seem to be used, also "tea".
    // Joined, as the linter takes "${" in a plain string for a mistake.
    const code = ["setString('greenTea')", 'get(`cupOfM', '{kind}`)', 'get(`', '{any}a`)'].join('$');
    expect(findMentions(code, { layouts: [{ title: 'sugar' }] })(key)).toBe(isUsed);
  });
});
