import { describe, expect, test } from 'vitest';
import { lacking, mistakes, tooLong } from './compare';
import type { Text } from './locales';
import type { Translation, TranslationFile } from './translationFiles';

/** A window with one text, called "tea". */
const windowOf = (english: Text): TranslationFile => ({
  name: 'windows',
  isDialog: false,
  texts: [{ at: ['tea'], english }],
});

const room: TranslationFile = {
  name: 'kitchen',
  isDialog: true,
  texts: ['Is there tea?', 'No.'].map((words) => ({ at: ['morning', words], english: words })),
};

describe('a translation', () => {
  test.each<[fault: string, english: Text, translated: Text, found: string[]]>([
    ['may reorder numbers', '{0} of {1}', '{1}の{0}', []],
    ['may repeat a number', '{0} cups', '{0}, ja, {0} Tassen', []],
    ['needs all numbers', '{0} of {1}', '{0} Tassen', ['"tea" needs {0} {1}, like the English text']],
    ['needs all names', 'Hi %playerName%!', 'Hallo!', ['"tea" needs %playerName%, like the English text']],
    ['needs all pictures', '{P} {P}', '{P}', ['"tea" needs {P} {P}, like the English text']],
    ['needs the end of a colour', '{C}a{/C}', '{C}a', ['"tea" needs {/C} {C}, like the English text']],
    ['must not have letters in braces', 'Tea', 'Tee {x}', ['"tea" has braces that are not a placeholder']],
    ['may have fewer forms', ['cup', 'cups', 'cups'], ['コップ'], []],
    ['needs a list where English has one', ['cup', 'cups'], 'Tasse', ['"tea" must be a list']],
    [
      'needs the numbers in every form',
      ['{0} a', '{0} b'],
      ['{0} x', 'y'],
      ['"tea" needs {0}, like the English text'],
    ],
  ])('%s', (_, english, tea, found) => {
    expect(mistakes(windowOf(english), { tea })).toEqual(found);
  });

  test('lacks texts that are empty or left out, and must not have any that English no longer has', () => {
    const german: Translation = {
      morning: { 'Is there tea?': '', 'Where is my cup?': 'Wo ist meine Tasse?' },
    };
    expect(lacking(room, german).map(({ at }) => at[1])).toEqual(['Is there tea?', 'No.']);
    expect(mistakes(room, german)).toEqual(['"Where is my cup?" is no longer an English text']);
  });

  test('is too long if it is much wider than the English text; a Japanese letter counts as two', () => {
    const button = windowOf('Drink tea');
    expect(tooLong(button, { tea: 'お茶を飲もう' })).toEqual([]);
    expect(tooLong(button, { tea: 'お茶をゆっくり飲もう' })).toEqual([
      '"tea" has 20 letters, but only 15 fit',
    ]);
  });
});
