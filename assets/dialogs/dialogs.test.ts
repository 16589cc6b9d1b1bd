import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { languages } from '#scripts/configs/general/languages';
import rows from '../resources/meta/dialogs/config';

const readTexts = (folder: string, locale: string): Record<string, unknown> =>
  JSON.parse(readFileSync(new URL(`../locales/${folder}/${locale}.json`, import.meta.url), 'utf8'));

test.each(languages.availableLanguagesLocales)('whoever speaks has a name and words in "%s"', (locale) => {
  const texts = Object.assign(
    {},
    ...languages.languageLocalesPaths.map((folder) => readTexts(folder, locale)),
  );
  const spoken = rows.filter(({ TalkingCharacter }) => TalkingCharacter).map(({ Dialog_ID }) => Dialog_ID);
  const asked = [...Object.keys(dialogCharacters), ...spoken];
  expect(asked.filter((key) => !texts[key])).toEqual([]);
  const said = Object.keys(texts).filter((key) => key.startsWith('dialog_'));
  expect(said.filter((key) => !spoken.includes(key))).toEqual([]);
});

test('speakers are in the picture, and no dialog has the name of another', () => {
  const names = rows.flatMap(({ Conversation }) => Conversation || []);
  expect(new Set(names).size).toBe(names.length);
  const hidden = rows.filter(
    ({ Left, Right, TalkingCharacter: speaker }) =>
      speaker && ![Left, Right].some((side) => side.startsWith(speaker)),
  );
  expect(hidden).toEqual([]);
});

/** The story points at a button once the words of a certain line are there; a tap on it ends the dialog. */
test.each([
  ['dialog_room0_entrance_part_2', 2],
  ['dialog_room0_entrance_part_3', 1],
  ['dialog_room0_fixGarage_1', 1],
  ['dialog_room0_fixGarage_2', 1],
  ['dialog_room0_cleaning_2', 1],
  ['dialog_room0_levelUp', 1],
  ['dialog_room1_cleaning_1', 1],
  ['dialog_room1_cleaning_2', 1],
])('"%s" ends with line %i', (name, length) => {
  const start = rows.findIndex(({ Conversation }) => Conversation === name);
  const next = rows.findIndex(({ Conversation }, index) => index > start && Conversation !== '');
  expect((next < 0 ? rows.length : next) - start).toBe(length);
});
