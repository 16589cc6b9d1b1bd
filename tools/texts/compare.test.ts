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
    ['may turn marks round', '{0} of {1}', '{1}の{0}', []],
    ['may say a number twice', '{0} cups', '{0}, ja, {0} Tassen', []],
    ['has lost a number', '{0} of {1}', '{0} Tassen', ['"tea" needs {0} {1}, like the English text']],
    ['has lost a name', 'Hi %playerName%!', 'Hallo!', ['"tea" needs %playerName%, like the English text']],
    ['has lost a picture', '{P} {P}', '{P}', ['"tea" needs {P} {P}, like the English text']],
    ['has lost the end of a colour', '{C}a{/C}', '{C}a', ['"tea" needs {/C} {C}, like the English text']],
    ['has letters in braces', 'Tea', 'Tee {x}', ['"tea" has braces that are not a placeholder']],
    ['may have fewer forms', ['cup', 'cups', 'cups'], ['コップ'], []],
    ['has a text for a list', ['cup', 'cups'], 'Tasse', ['"tea" must be a list']],
    [
      'has a mark in one form only',
      ['{0} a', '{0} b'],
      ['{0} x', 'y'],
      ['"tea" needs {0}, like the English text'],
    ],
  ])('%s', (_, english, tea, found) => {
    expect(mistakes(windowOf(english), { tea })).toEqual(found);
  });

  test('lacks the texts that are empty, and is faulty when it has some that English has lost', () => {
    const german: Translation = {
      morning: { 'Is there tea?': '', 'Where is my cup?': 'Wo ist meine Tasse?' },
    };
    expect(lacking(room, german).map(({ at }) => at[1])).toEqual(['Is there tea?', 'No.']);
    expect(mistakes(room, german)).toEqual(['"Where is my cup?" is no longer an English text']);
  });

  test('is too long when it takes much more room than the English one; a Japanese letter takes two', () => {
    const button = windowOf('Drink tea');
    expect(tooLong(button, { tea: 'お茶を飲もう' })).toEqual([]);
    expect(tooLong(button, { tea: 'お茶をゆっくり飲もう' })).toEqual([
      '"tea" has 20 letters, but only 15 fit',
    ]);
  });
});
