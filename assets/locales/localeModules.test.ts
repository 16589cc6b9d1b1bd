import { bundles, gameSource, type JsonAsset, loadAsset } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { languages } from '#scripts/configs/general/languages';
import { byFolder } from './byFolder';
import { localeModules } from './localeModules';

beforeEach(() => {
  const fetch = async () => new Response('', { status: 404 });
  bundles.setSource(gameSource({ fetch, modules: localeModules }));
});
afterEach(() => bundles.setSource(null));

test('the game finds the texts of each folder among its resources', async () => {
  for (const folder of languages.languageLocalesPaths) {
    const { json } = await loadAsset<JsonAsset<object>>(`resources/locales/${folder}/en`);
    expect(Object.keys(json).length).toBeGreaterThan(10);
  }
});

const otherLocales = languages.availableLanguagesLocales.filter((locale) => locale !== 'en');

test.each(otherLocales)(
  'the dialogs in "%s" have the keys of the English lines, and the first one is translated',
  async (locale) => {
    const read = async (language: string) =>
      (await loadAsset<JsonAsset<Record<string, string>>>(`resources/locales/dialogs/${language}`)).json;
    const [english, translation] = [await read('en'), await read(locale)];
    expect(Object.keys(translation)).toEqual(Object.keys(english));
    expect(translation['dialog_room0_entrance_part_1-1']).not.toBe('');
  },
);

test('a line is found by its English words, in its own dialog', () => {
  const { common, dialogs } = byFolder({
    '../common/de.json': { yes: 'Ja' },
    '../dialogs/de/officeFrontYard.json': {
      dialog_room0_mailbox: { 'Fan mail?': 'Fanpost?' },
      // The line belongs to another dialog.
      dialog_room0_breakDoorplate: { 'Fan mail?': 'Verehrerpost?' },
    },
  });
  expect(common).toEqual({ yes: 'Ja' });
  expect(Object.entries(dialogs!).filter(([, words]) => words)).toEqual([
    ['dialog_room0_mailbox-2', 'Fanpost?'],
  ]);
});
