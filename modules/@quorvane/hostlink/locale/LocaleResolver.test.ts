import { system } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { LocaleResolver } from './LocaleResolver';
import { SystemLocaleResolver } from './SystemLocaleResolver';

const localeMap = { 'en-US': 'a', 'en-GB': 'b', 'pt-BR': 'c', pt: 'd' };

test.each([
  ['en-GB', 'b'],
  ['EN-us', 'a'],
  // The map has no Australian English, so the last entry for English counts.
  ['en-AU', 'b'],
  ['pt', 'd'],
  ['fr', 'fr'],
])('the locale %s becomes %s', async (defaultLocale, name) => {
  expect(await new LocaleResolver({ defaultLocale, localeMap }).getLocale()).toBe(name);
});

test('a resolver can be told to take only exact names, and fails without any locale', async () => {
  const exact = new LocaleResolver({ defaultLocale: 'EN-us', localeMap, findMatch: false });
  expect(await exact.getLocale()).toBe('EN-us');
  await expect(new LocaleResolver().getLocale()).rejects.toThrow('Cannot retrieve locale');
});

test("the device's language comes with its script, without its region, and may be missing", async () => {
  const resolver = new SystemLocaleResolver({ defaultLocale: 'en' });
  const { language, languageCode } = system;
  try {
    Object.assign(system, { language: 'zh', languageCode: 'zh_CN_#Hans' });
    expect(await resolver.getLocale()).toBe('zh-Hans');
    Object.assign(system, { language: 'pt', languageCode: 'pt-BR' });
    expect(await resolver.getLocale()).toBe('pt');
    Object.assign(system, { language: '', languageCode: '' });
    expect(await resolver.getLocale()).toBe('en');
  } finally {
    Object.assign(system, { language, languageCode });
  }
});
