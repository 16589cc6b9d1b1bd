import { Inject } from '@quorvane/corebits';
import {
  Atlas,
  BitmapFont,
  bundles,
  cloneNode,
  color,
  Font,
  Label,
  LabelOutline,
  make,
  memorySource,
  node,
  RichText,
  Sprite,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { TextKey } from '#assets/locales/TextKey';
import { ColorsProperties } from './ColorsProperties';
import { LabelWrapper } from './LabelWrapper';
import { labelBackground } from './labelBackground';
import { languageHelper } from './languageHelper';
import { languageSettings } from './languageSettings';
import { LanguageSprite, languageSpriteComponent } from './languageSpriteComponent';
import { languageTranslator } from './languageTranslator';

const texts = {
  en: {
    raw: '{0}',
    greeting: 'Hello {0}, {1}!',
    price: 'Pay {P} {0}',
    hint: 'Tap the {C}yellow{/C} box. Now!',
  },
  ja: { raw: '{0}', greeting: 'やあ {0}' },
  he: { raw: '{0}', greeting: 'שלום {0}', price: '{0} {P} שלם', hint: '{C}צהוב{/C}' },
};
/** Keys other than "raw" are made up, because the game's own texts may change. */
const key = (name: string) => name as TextKey;
const letters = {
  main: new Font('main'),
  japanese: new Font('main'),
  'main-bitmap': new BitmapFont('bitmap'),
  'main-bitmap-outline': new BitmapFont('outline'),
};

/** The game has no right-to-left language yet. */
const realLanguages = [...languageSettings.available];
languageSettings.available.push('he');
afterAll(() => {
  languageSettings.available.splice(0, Number.POSITIVE_INFINITY, ...realLanguages);
});

let stage: TestStage;

beforeEach(async () => {
  stage = createStage();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const files = languageSettings.folders.flatMap((folder, i) =>
    Object.entries(texts).map(([locale, file]) => [`locales/${folder}/${locale}`, i === 0 ? file : {}]),
  );
  bundles.setSource(memorySource({ resources: Object.fromEntries(files), fonts: letters }));
  languageHelper.releaseLocale();
  await languageHelper.setLanguage('en');
});
afterEach(() => {
  vi.restoreAllMocks();
  Inject.setRegistry(null);
  bundles.setSource(null);
  stage.destroy();
});

function show(fields: Parameters<typeof make<languageTranslator>>[1], label: object = {}) {
  const translator = make(languageTranslator, fields);
  const text = make(Label, { fontSize: 50, ...label });
  const outline = make(LabelOutline, { color: color('#102030'), width: 2 });
  stage.canvas.addChild(node({ width: 400, height: 120, components: [text, outline, translator] }));
  stage.advance(0);
  return translator;
}
const said = (translator: languageTranslator) => translator.getLabel()!.string;

test('a label shows its text in every language with its values, and keeps it if a key has no text', async () => {
  const label = show({ field: key('greeting') });
  label.setString(key('greeting'), 'Tom');
  expect(said(label)).toBe('Hello Tom, {1}!');
  label.setFormatData(['Tom', 'good day']);
  expect(said(label)).toBe('Hello Tom, good day!');
  await languageHelper.setLanguage('ja');
  expect(said(label)).toBe('やあ Tom');
  label.setStringFromConfig(['', 'Eve']);
  expect(said(label)).toBe('やあ Eve');
  label.setStringFromConfig(['raw', '{P} as it is']);
  expect(said(label)).toBe('{P} as it is');

  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  label.setString(key('nothing'));
  expect(said(label)).toBe('{P} as it is');
  expect(warn).toHaveBeenCalledWith('[Error]: No translation field', 'nothing');
});

test('bitmap text is moved up and spaced out once, also in a copied label, but not in Japanese', async () => {
  const label = show({ field: 'raw', onlyBMP: true }, { wrap: true, lineHeight: 60 });
  label.updateState();
  expect([label.node.y, label.getLabel()!.lineHeight, label.getLabel()!.font]).toEqual([
    6,
    96,
    letters['main-bitmap-outline'],
  ]);
  const copy = cloneNode(label.node);
  stage.canvas.addChild(copy);
  stage.advance(0);
  expect([copy.y, copy.getComponent(Label)!.lineHeight]).toEqual([6, 96]);
  await languageHelper.setLanguage('ja');
  expect([copy.y, label.node.y, label.getLabel()!.lineHeight]).toEqual([0, 0, 60]);
});

test('words get their colours and pictures their size', () => {
  const coin = new SpriteFrame(new Texture(64, 32));
  const price = show({
    field: key('price'),
    formatData: 30,
    imagesInText: true,
    picturesArray: ['coin'],
    imageAtlas: new Atlas([['coin', coin]]),
    onlyBMP: true,
  });
  expect(said(price)).toBe("Pay \u2066<img src='coin' click='handler' width=100 height=50/>\u2069 30");
  expect(price.richText!.pieces.find(({ frame }) => frame)!.width).toBe(100);

  const colorStyles = [new ColorsProperties(color('#ffee00'), color('#000000'), 3)];
  const hint = show({ field: key('hint'), coloredText: true, colorStyles }, { align: 'left' });
  expect(said(hint)).toBe(
    '<outline color=#102030 width=2>Tap the <outline color=#000000 width=3><color =#ffee00>yellow' +
      '</color></outline> box. Now!</outline>',
  );
  // `align: 'left'` has no effect: rich text is flush right in every language, unless the label is centred.
  expect(hint.richText!.align).toBe('right');
  expect(hint.getComponent(Label)!.enabled).toBe(false);
});

test('right-to-left text is isolated once, and shrinks when it takes too many lines', async () => {
  await languageHelper.setLanguage('he');
  const label = show({ field: key('greeting') }, { overflow: 'shrink', lineHeight: 55 });
  label.setString(key('greeting'), 'אחת שתיים שלוש ארבע חמש שש שבע שמונה תשע עשר אחת עשרה');
  const { richText } = label;
  expect(richText!.pieces.length).toBeGreaterThan(2);
  stage.advance(0.2);
  expect(richText!.fontSize).toBeLessThan(50);
  label.updateRichText();
  for (const { string } of richText!.pieces) expect(string).toMatch(/^\u2067[^\u2067]+$/);
  // The texts around a picture change places, and words lose their colours.
  const price = show({ field: key('price'), formatData: 5, imagesInText: true, picturesArray: ['coin'] });
  expect(said(price)).toMatch(/שלם.*<img.*5/);
  expect(said(show({ field: key('hint'), coloredText: true, colorStyles: [new ColorsProperties()] }))).toBe(
    '\u2067צהוב\u2069',
  );
});

test('label helpers break lines, fit a background and choose the picture for the language', () => {
  const sheet = node({ components: [make(labelBackground, { paddingHorizontal: 10, paddingVertical: 5 })] });
  const wrapped = show({ field: key('hint'), noRichText: true });
  sheet.getComponent(labelBackground)!.targetLabel = wrapped.node;
  wrapped.node.addComponent(LabelWrapper);
  stage.canvas.addChild(sheet);
  stage.advance(0.1);
  expect(said(wrapped)).toMatch(/box\.\n Now!$/);
  wrapped.getLabel()!.string = 'A longer text than there was before, so that the sheet has to grow';
  expect([sheet.width - wrapped.node.width, sheet.height - wrapped.node.height, sheet.zIndex]).toEqual([
    20, 10, -1,
  ]);

  Inject.setRegistry({ getInject: () => ({ getLanguage: () => 'ja' }) });
  const [english, japanese] = [1, 2].map(() => new SpriteFrame(new Texture(8, 8)));
  const target = make(Sprite, { spriteFrame: english });
  // Without a picture for the language, the target keeps its own.
  const onlyFrench = { _target: target, _fadeIn: true, _languageSprites: [new LanguageSprite('fr', null)] };
  const picture = node({ components: [target, make(languageSpriteComponent, onlyFrench)] });
  stage.canvas.addChild(picture);
  expect([target.spriteFrame, picture.opacity]).toEqual([english, 0]);
  const sprites = [new LanguageSprite('ja', japanese)];
  const other = node({
    components: [make(languageSpriteComponent, { _target: target, _languageSprites: sprites })],
  });
  stage.canvas.addChild(other);
  stage.advance(0.5);
  expect([target.spriteFrame, picture.opacity]).toEqual([japanese, 255]);
});

test('a plain label gets no rich text', () => {
  expect(show({ field: 'raw' }).node.getComponent(RichText)).toBeNull();
});
