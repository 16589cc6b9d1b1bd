import { Inject } from '@quorvane/corebits';
import { Label, make, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { I18NComponent } from './I18NComponent';
import { I18NLabel } from './I18NLabel';
import { I18NProperty } from './I18NProperty';

let stage: TestStage;
const i18n = {
  t: (key: string, params: Record<string, unknown>) => `${key}!${Object.values(params)}`,
  getDefaultLanguage: () => 'de',
};

beforeEach(() => {
  stage = createStage();
  Inject.setRegistry({ getInject: () => i18n });
});
afterEach(() => {
  Inject.setRegistry(null);
  stage.destroy();
});

test('a label translates the key that it contains, and remembers the key', () => {
  const text = make(Label, { string: 'menu.play' });
  const label = new I18NLabel();
  stage.canvas.addChild(node({ components: [text, label] }));
  expect(text.string).toBe('menu.play!');
  label.setParams({ n: 2 });
  expect([text.string, label.originalString]).toEqual(['menu.play!2', 'menu.play']);
  label.string = 'menu.exit';
  expect(text.string).toBe('menu.exit!');
});

test('a translation needs a label beside it', () => {
  expect(() => new I18NLabel().setString('x')).toThrow("Cannot find node with component 'Label'");
});

test('a component finds its option for the current language', () => {
  const component = make(I18NComponent, { options: [new I18NProperty('en'), new I18NProperty('de')] });
  expect(component.option?.languageCode).toBe('de');
});
