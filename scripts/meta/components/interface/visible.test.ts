import {
  bundles,
  definePrefab,
  globalEvents,
  make,
  memorySource,
  node,
  Skeleton,
  storage,
} from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { createTestScene, label, type TestLabel } from '../helpers/kit.fixture';
import { BackdropLoaderComponent } from '../loaders/BackdropLoaderComponent';
import { SpinnerProgressComponent } from '../loaders/SpinnerProgressComponent';
import {
  AuthProviderNodeCaseComponent,
  AuthProviderSwitchNodeComponent,
} from '../switch-node/AuthProviderSwitchNodeComponent';
import {
  LanguageNodeCaseComponent,
  LanguageSwitchNodeComponent,
} from '../switch-node/LanguageSwitchNodeComponent';
import { NodeCaseComponent, SwitchNodeComponent } from '../switch-node/SwitchNodeComponent';
import { LogoComponent } from './LogoComponent';
import { TemporaryVisibleComponent } from './TemporaryVisibleComponent';
import { VisibleComponent } from './VisibleComponent';

let kit: ReturnType<typeof createTestScene>;
const language = { inited: true, locale: 'en', getCurrentLocale: () => language.locale };
const social = { type: 'oauth-apple' };
beforeEach(() => {
  kit = createTestScene({
    languageHelper: language,
    sdks: { social: { getCurrentAuthProviderType: () => social.type } },
    LogoConfig: { bundle: 'art', prefabs: { en: 'logo/en', de: 'logo/de', fa: 'lost' }, defaultPrefab: 'en' },
  });
});
afterEach(() => {
  vi.useRealTimers();
  kit.close();
});

describe('a node that can be hidden', () => {
  it('fades in and out over the set time, or is shown at once', async () => {
    const sign = kit.add(make(VisibleComponent, { _animated: true, _autoShow: true }));
    await kit.stage.play(0.25);
    expect(sign.node.opacity).toBeGreaterThan(50);
    expect(sign.node.opacity).toBeLessThan(200);
    await kit.stage.play(0.3);
    const hiding = sign.hide();
    await kit.stage.play(0.35);
    await hiding;
    expect([sign.isVisible, sign.node.active]).toEqual([false, false]);
    await sign.show(false);
    expect([sign.isVisible, sign.node.opacity]).toEqual([true, 255]);
  });

  it('hides by itself after its time, which a second call doesn’t prolong', async () => {
    const notice = kit.add(make(TemporaryVisibleComponent, { _duration: 1 }));
    expect(notice.node.active).toBe(false);
    let isOver = false;
    notice.show().then(() => {
      isOver = true;
    });
    await kit.stage.play(0.6);
    await notice.show();
    await kit.stage.play(0.3);
    expect([notice.isVisible, isOver]).toEqual([true, false]);
    await kit.stage.play(0.2);
    expect([notice.isVisible, isOver]).toEqual([false, true]);
  });

  it('stays for its whole time again if it was hidden early and shown once more', async () => {
    const notice = kit.add(make(TemporaryVisibleComponent, { _duration: 1 }));
    notice.show();
    await kit.stage.play(0.6);
    await notice.hide();
    notice.show();
    await kit.stage.play(0.8);
    expect(notice.isVisible).toBe(true);
    await kit.stage.play(0.4);
    expect(notice.isVisible).toBe(false);
  });
});

it('the logo follows the language, and stays when the new one is missing', async () => {
  const logo = (name: string) => definePrefab(() => node({ name }));
  bundles.setSource(memorySource({ art: { 'logo/en': logo('en'), 'logo/de': logo('de') } }));
  await (await bundles.load('art')).loadFolder('');
  language.locale = 'de';
  const sign = make(LogoComponent);
  // Only a logo that is transparent at first appears by itself.
  node({ opacity: 0, components: [sign] });
  kit.add(sign);
  await kit.stage.play(0.05);
  const shown = (): unknown[] => sign.node.children.map(({ name }) => name);
  expect([shown(), sign.node.opacity]).toEqual([['de'], 255]);
  for (const [locale, name] of [
    // A language without a logo gets the default one.
    ['xx', 'en'],
    // This one has a logo that can't be found.
    ['fa', 'en'],
    ['de', 'de'],
  ] as const) {
    language.locale = locale;
    globalEvents.emit('changeLanguage', locale);
    // A second event, while the logo is still being redrawn.
    globalEvents.emit('changeLanguage', locale);
    await kit.stage.play(0.05);
    expect(shown()).toEqual([name]);
  }
});

describe('a component that shows one of several nodes', () => {
  it.each<[string, string | number | undefined, string]>([
    ['the node of the key', 1, 'one'],
    ['the default for an unknown key', 'lost', 'other'],
    ['the default without a key', undefined, 'other'],
    ['nothing for a case without a node', 'none', ''],
  ])('shows %s', (_, key, name) => {
    const [one, two, other] = ['one', 'two', 'other'].map((name) => node({ name }));
    const choice = make(SwitchNodeComponent, {
      _cases: [
        new NodeCaseComponent('1', one),
        new NodeCaseComponent('2', two),
        new NodeCaseComponent('none'),
      ],
      _defaultCase: other,
    });
    kit.add(choice, one!, two!, other!);
    expect(choice.node.children.every(({ active }) => active)).toBe(true);
    choice.setCase(key);
    expect(
      choice.node.children
        .filter(({ active }) => active)
        .map(({ name }) => name)
        .join(),
    ).toBe(name);
  });

  it('can choose by how the player signed in, or by the language he chose', () => {
    const [apple, other, english] = [node(), node(), node()];
    const appleProvider = 2;
    const cases = [new AuthProviderNodeCaseComponent(appleProvider, apple)];
    const byProvider = make(AuthProviderSwitchNodeComponent, {
      _cases: cases,
      _defaultCase: other,
      _update: true,
    });
    kit.add(byProvider, apple, other);
    expect([apple.active, other.active]).toEqual([true, false]);
    social.type = 'device';
    kit.stage.advance(0.02);
    expect([apple.active, other.active]).toEqual([false, true]);
    storage.set('language', 'en');
    const byLanguage = make(LanguageSwitchNodeComponent, {
      // Without a key, the case is for the default language, English.
      _cases: [new LanguageNodeCaseComponent(undefined, english)],
    });
    english.active = false;
    kit.add(byLanguage, english);
    expect(english.active).toBe(true);
    storage.remove('language');
  });
});

describe('the loader', () => {
  function aLoader() {
    const loader = node({ name: 'loader' });
    const percent = label('percent');
    const progress = make(SpinnerProgressComponent, { _progressLabel: percent as never });
    const component = make(BackdropLoaderComponent, {
      _loaderNode: loader,
      _progressComponent: progress,
      _spine: make(Skeleton),
    });
    kit.add(component, loader, node({ components: [progress] }), percent.node, component._spine!);
    return { component, loader, percent: percent as TestLabel };
  }

  it('fades in after its delay, shows how much is done, and fades out', async () => {
    const { component, loader, percent } = aLoader();
    expect(loader.active).toBe(false);
    // Resolves at once, as the loader is hidden already.
    await component.hide();
    component.setProgress(37, 3, 8);
    expect(percent.text).toBe('percentAmount 37');
    let isShown = false;
    component.show({ delay: 0.3, duration: 0.05 }).then(() => {
      isShown = true;
    });
    await kit.stage.play(0.3);
    expect([loader.active, loader.opacity]).toEqual([true, 0]);
    await kit.stage.play(0.2);
    expect([isShown, loader.opacity]).toEqual([true, 255]);
    component.hide();
    await kit.stage.play(0.2);
    expect(loader.active).toBe(false);
  });

  it('resolves a call that another one replaces, and any call even while the game stands still', async () => {
    const { component, loader } = aLoader();
    const ends: string[] = [];
    component.show({ delay: 5 }).then(() => ends.push('first'));
    component.hide().then(() => ends.push('hidden'));
    await kit.stage.play(0.2);
    expect([ends.toSorted(), loader.active]).toEqual([['first', 'hidden'], false]);
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    component.show().then(() => ends.push('second'));
    await vi.advanceTimersByTimeAsync(400);
    expect(ends).toContain('second');
  });
});
