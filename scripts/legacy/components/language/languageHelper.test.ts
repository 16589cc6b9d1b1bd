import { bundles, Font, globalEvents, memorySource, storage, system } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LanguageHelper } from './languageHelper';

const tea = { en: 'Tea', 'zh-Hant': '茶', ru: 'Чай' };
const settings = {
  forced: null as string | null,
  preferUrl: false,
  default: 'en',
  // There are no files for "fr".
  available: [...Object.keys(tea), 'fr'],
  fonts: {
    default: { locales: [], pathTTF: 'latin', pathBMP: 'latin-bitmap', pathBMPOutline: '' },
    east: { locales: ['zh-Hant'], pathTTF: 'brush', pathBMP: '', pathBMPOutline: '' },
  },
  folders: ['common', 'room'],
};

let stage: TestStage;
let languages: LanguageHelper;
let heard: unknown[][];
let isOnline: boolean;

beforeEach(() => {
  stage = createStage();
  isOnline = true;
  storage.clear();
  const files = Object.entries(tea).flatMap(([locale, name]) => [
    [`locales/common/${locale}`, { name, both: 'common', empty: '', tea: ['one', 'few', 'many'] }],
    [`locales/room/${locale}`, { both: 'room', untranslated: locale === 'en' ? 'Only English' : '' }],
  ]);
  const fonts = ['latin', 'latin-bitmap', 'brush'].map((name) => [name, new Font(name)]);
  const source = memorySource({ resources: Object.fromEntries(files), fonts: Object.fromEntries(fonts) });
  bundles.setSource({
    async index(name) {
      const entries = [...(await source.index(name))].map(([path, entry]) => {
        const load = async () => {
          if (!isOnline) throw new Error('No connection');
          return entry.load();
        };
        return [path, { ...entry, load }] as const;
      });
      return new Map(entries);
    },
  });
  vi.spyOn(console, 'log').mockImplementation(() => {});
  languages = new LanguageHelper(settings);
  heard = [];
  for (const event of ['languageHelperInitialized', 'changeLanguage'])
    globalEvents.on(event, (...args) => heard.push([event, ...args]), languages);
});
afterEach(() => {
  globalEvents.offOwner(languages);
  vi.restoreAllMocks();
  bundles.setSource(null);
  storage.clear();
  stage.destroy();
});

test('a change of language is announced once its texts and fonts are loaded', async () => {
  void languages.setLanguage('zh');
  expect([languages.isLocalesLoaded(), languages.get('name', '…')]).toEqual([false, '…']);
  await languages.settled();
  // Every object has a `toString`, but there is no text with this key.
  expect(['name', 'both', 'empty', 'toString'].map((key) => languages.get(key, '?'))).toEqual([
    '茶',
    'room',
    '?',
    '?',
  ]);
  const lettersOf = () => [languages.getCurrentFont(), languages.getCurrentBMPFont()].map((f) => f?.name);
  expect(lettersOf()).toEqual(['brush', 'brush']);
  // The current language changes nothing, and one that the game lacks becomes the default.
  await languages.setLanguage('zh-Hant');
  await languages.setLanguage('xx');
  expect([languages.getCurrentLocale(), storage.get('language'), ...lettersOf()]).toEqual([
    'en',
    'en',
    'latin',
    'latin-bitmap',
  ]);
  expect(heard).toEqual([
    ['languageHelperInitialized'],
    ['changeLanguage', 'zh-Hant', null],
    ['changeLanguage', 'en', 'zh-Hant'],
  ]);
});

test('after a failed change the former language can be chosen again', async () => {
  await languages.setLanguage('ru');
  heard = [];
  await expect(languages.setLanguage('fr')).rejects.toThrow(
    /^Language locale fr path locales\/common\/fr load error: .+\.$/,
  );
  // Callers that wait for texts have to go on without them.
  await languages.settled();
  expect([languages.isLocalesLoaded(), languages.getCurrentLocale(), heard]).toEqual([false, 'ru', []]);
  await languages.setLanguage('ru');
  expect(languages.get('name', '')).toBe('Чай');
});

test('once its texts and fonts are fetched, a language can be chosen without a connection', async () => {
  await Promise.all([languages.fetchAhead('zh-Hant'), languages.fetchFonts('zh-Hant')]);
  isOnline = false;
  await expect(languages.setLanguage('ru')).rejects.toThrow('No connection');
  await languages.setLanguage('zh-Hant');
  expect([languages.get('name', ''), languages.getCurrentFont()?.name]).toEqual(['茶', 'brush']);
});

test('the game starts in a forced, the saved or the device’s language; the default replaces unknown ones', () => {
  vi.spyOn(system, 'language', 'get').mockReturnValue('ru');
  expect(languages.getLanguage()).toBe('ru');
  storage.set('language', 'fr');
  expect(languages.getLanguage()).toBe('fr');
  storage.set('language', 'tlh');
  expect(languages.getLanguage()).toBe('en');
  expect(new LanguageHelper({ ...settings, forced: 'ru' }).getLanguage()).toBe('ru');
});

test('a text that a language lacks is shown in the default language', async () => {
  await languages.setLanguage('ru');
  expect([languages.get('name', ''), languages.get('untranslated', '')]).toEqual(['Чай', 'Only English']);
});

test.each([
  { locale: 'ru', one: [1, 21, 101], few: [3, 23], many: [0, 11, 12, 111] },
  { locale: 'en', one: [1], few: [], many: [0, 3, 11, 21, 101] },
])('plural forms follow the rules of "$locale"', async ({ locale, ...counted }) => {
  await languages.setLanguage(locale);
  const forms = languages.get<readonly string[]>('tea', []);
  for (const [form, numbers] of Object.entries(counted))
    for (const n of numbers) expect(languages.pluralize(n, forms), String(n)).toBe(form);
  // With fewer forms, the last one serves for the others.
  expect([languages.pluralize(5, ['cup']), languages.pluralize(5)]).toEqual(['cup', undefined]);
});
