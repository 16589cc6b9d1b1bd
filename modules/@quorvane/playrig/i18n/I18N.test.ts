import { Random } from '@quorvane/corebits';
import { expect, test } from 'vitest';
import { I18N } from './I18N';
import { I18NTemplateParser } from './I18NTemplateParser';
import { TranslationSegmentProvider } from './TranslationSegmentProvider';

class Braces extends I18NTemplateParser {
  override parse(text: string, params: Record<string, unknown>): string {
    return text.replace(/\{(\w+)\}/g, (_, name: string) => String(params[name]));
  }
}

/** Returns an `I18N` with German as its language and English as the fallback. */
function germanTexts(options = {}): I18N {
  const i18n = new I18N({ fallbackLanguage: 'en', parsers: [new Braces()], ...options });
  i18n.registerLanguage('en', { menu: { play: 'Play', exit: 'Exit' }, cup: 'cup', 5: 'five' });
  i18n.registerLanguage('de', { menu: { play: 'Spielen', exit: '' }, have: 'Du hast {n} {what}' });
  i18n.setDefaultLanguage('de');
  return i18n;
}

test.each([
  ['menu.play', 'Spielen'],
  ['menu.exit', 'Exit'],
  ['menu.gone', 'menu.gone'],
  ['menu.play.more', 'menu.play.more'],
  ['constructor.name', 'constructor.name'],
  [5, 'five'],
])(
  'a text comes from its language, else from the fallback, else from the key: %s gives "%s"',
  (key, text) => {
    expect(germanTexts().t(key)).toBe(text);
  },
);

test('parameters that are keys are translated first, other texts stay', () => {
  const i18n = germanTexts();
  expect(i18n.t('have', { n: 2, what: 'cup' })).toBe('Du hast 2 cup');
  i18n.registerLanguage('de', 'Tasse', 'cup');
  expect(i18n.t('have', { n: 'no', what: 'cup' })).toBe('Du hast no Tasse');
  expect(i18n.t('menu.play', {}, 'en')).toBe('Play');
});

test('a registration with a path replaces one text, one without a path the whole branch', () => {
  const i18n = germanTexts();
  i18n.registerLanguage('en', 'Leave', 'menu.exit');
  i18n.registerLanguage('fr', 'Jouer', 'menu.deep.play');
  expect([i18n.t('menu.exit', {}, 'en'), i18n.t('menu.play', {}, 'en')]).toEqual(['Leave', 'Play']);
  expect([i18n.t('menu.deep.play', {}, 'fr'), i18n.getAvailableLanguages()]).toEqual([
    'Jouer',
    ['en', 'de', 'fr'],
  ]);
  i18n.registerLanguage('en', { menu: { stop: 'Stop' } });
  expect(i18n.t('menu.play', {}, 'en')).toBe('menu.play');
});

test('variants are chosen with the given random source, at every level of a key', () => {
  const variants = ['a', 'b', 'c'];
  const i18n = germanTexts({ random: new Random('luck') });
  i18n.registerLanguage('en', { hi: variants, talk: [{ line: 'one' }, { line: 'two' }] });
  const luck = new Random('luck');
  const drawn = Array.from({ length: 8 }, () => i18n.t('hi'));
  expect(drawn).toEqual(Array.from({ length: 8 }, () => luck.sample(variants)));
  expect(['one', 'two']).toContain(i18n.t('talk.line'));
});

test('a part of a key can be filled in by a provider', () => {
  class Season extends TranslationSegmentProvider {
    override getSegment(): string {
      return 'play';
    }
  }
  const i18n = germanTexts({ providers: new Map([['season', new Season()]]) });
  expect(i18n.t(`menu.\${season}`)).toBe('Spielen');
  expect(() => i18n.t(`menu.\${year}`)).toThrow('Not found TranslationSegmentProvider: {year}');
});

test('without a default language `t` needs a fallback, and `isTranslationExist` throws', () => {
  expect(() => new I18N().t('a')).toThrow("Default lang wasn't set");
  const i18n = germanTexts();
  expect([i18n.isTranslationExist('cup'), i18n.isTranslationExist('gone')]).toEqual([true, false]);
  i18n.setDefaultLanguage('');
  expect(i18n.t('cup')).toBe('cup');
  expect(() => i18n.isTranslationExist('cup')).toThrow("Default lang wasn't set");
});
