import { Inject } from '@quorvane/corebits';
import { ScreenWindowMode } from '@quorvane/hostlink';
import {
  Camera,
  Component,
  component,
  director,
  make,
  node,
  storage,
  system,
  Texture,
} from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { recordEvents, watchActions } from '../actions.fixture';
import { SetLanguageAction, SetStudioNameAction } from '../application/choices';
import { ExitGameAction, FullscreenAction } from '../application/game';
import { OpenLinkAction } from './OpenLinkAction';
import { OpenLinkActionHandler } from './OpenLinkActionHandler';
import { OpenReviewMailAction } from './OpenReviewMailAction';
import { ScreenshotAction } from './ScreenshotAction';
import { ShareImageAction } from './ShareImageAction';

let actions: ReturnType<typeof watchActions>;
let opened: string[];
beforeEach(() => {
  actions = watchActions();
  opened = [];
  vi.spyOn(system, 'openUrl').mockImplementation((url) => void opened.push(url));
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  Inject.setRegistry(null);
});

test('links open outside the game, or inside it on portals that players can’t leave', async () => {
  const texts: Record<string, string | string[]> = { terms: ['https://a', 'https://b'] };
  const open = async (currentAppPlatform: string, localizedLinkKey = 'terms') => {
    actions.ran.length = 0;
    const config = {
      currentAppPlatform,
      currentPlatform: 'android',
      general: { urls: { terms: 'https://in' } },
    };
    const caller = actions.callerOf(
      [OpenLinkAction.CALLER_PLAY_SOUND, 'sound'],
      [OpenLinkAction.CALLER_SHOW_WEB_VIEW, 'web'],
      [OpenLinkAction.CALLER_SEND_ANALYTICS, 'report'],
    );
    const languageHelper = { get: (key: string) => (texts[key] ?? '') as never };
    const windowsHelper = { closeCurrentWindow: async () => actions.ran.push('close') };
    const handler = new OpenLinkActionHandler({ config });
    const services = { config, languageHelper, windowsHelper, handler, caller };
    await new OpenLinkAction({ ...services, windowKey: 'settings', localizedLinkKey }).run();
    await new Promise((resolve) => setTimeout(resolve));
    return [...actions.ran];
  };
  expect([await open('google-play'), opened]).toEqual([['sound', 'report'], ['https://a']]);
  expect(actions.optionsOf['report']).toEqual({
    eventName: 'game:window',
    eventData: { type: 'action', action: 'openURL', windowType: 'settings', url: texts['terms'] },
  });
  // This portal gets its addresses from `config`, not from the texts.
  expect([await open('fb-instant'), actions.optionsOf['web']]).toEqual([
    ['sound', 'close', 'web'],
    { url: 'https://in' },
  ]);
  expect([await open('samsung'), actions.optionsOf['web']]).toEqual([
    ['sound', 'close', 'web'],
    { url: 'https://a' },
  ]);
  expect([await open('google-play', 'unknown'), await open('fb-instant', 'unknown')]).toEqual([
    ['sound'],
    ['sound'],
  ]);
  expect(opened).toHaveLength(1);
});

test('some platforms open a link only by a click on an element', () => {
  const link = { click: vi.fn(), remove: vi.fn(), href: '', rel: '' };
  vi.stubGlobal('document', { createElement: () => link, body: { append: () => {} } });
  new OpenLinkActionHandler({ config: { currentPlatform: 'ios' } }).openUrl('https://a');
  expect([link.href, link.rel, link.click.mock.calls.length, opened]).toEqual([
    'https://a',
    'noopener',
    1,
    [],
  ]);
});

test('an email to support names the platform, the player and the version', async () => {
  Inject.setRegistry({ getInject: () => ({ get: () => "What's wrong & why?" }) });
  const config = { currentAppPlatform: 'google-play', appVersion: '1.212.0' };
  const write = (supportMail?: string) =>
    new OpenReviewMailAction({
      rateConfig: { supportMail },
      userStorage: { getId: () => '42' },
      config,
    }).run();
  await write();
  await write('help@example.com');
  const [, subject, body] = /^mailto:help@example\.com\?subject=(.*)&body=(.*)$/.exec(opened[0]!)!;
  expect([opened.length, decodeURIComponent(subject!)]).toEqual([1, '[HM]_google-play_[42]_(1.212.0)']);
  expect(body).toBe("%0A%0AWhat's%20wrong%20%26%20why%3F");
});

@component('metaSceneComponent')
class RoomScene extends Component {
  screenshotCamera: Camera | null = null;
}

test('the camera for photos of the room is on only while it takes one', async () => {
  const stage = createStage();
  const picture = new Texture();
  const render = vi.fn((camera: Camera) => {
    if (!camera.node.active) throw new Error('The camera is off');
    return picture;
  });
  const caller = actions.callerOf('onSuccess');
  const shoot = () => new ScreenshotAction({ renderer: { render }, width: 10, height: 20, caller }).run();
  await expect(shoot()).rejects.toThrow('Camera not found');
  const screenshotCamera = new Camera();
  stage.canvas.addChild(node({ active: false, components: [screenshotCamera] }));
  stage.canvas.attach(make(RoomScene, { screenshotCamera }));
  await shoot();
  expect(actions.optionsOf['onSuccess']).toMatchObject({ screenshot: picture });
  expect([render.mock.lastCall?.at(1), screenshotCamera.node.active]).toEqual([
    { width: 10, height: 20 },
    false,
  ]);
  stage.destroy();
});

test('pictures without an address are packed; `onShared` is called unless the player cancels', async () => {
  const share = vi.fn<() => Promise<boolean | void>>(async () => {});
  const socialService = { getCurrentAdapter: () => ({ share }) as never };
  const texturePacker = { pack: async () => 'packed' };
  const send = (image: Texture | string, options: object = { texturePacker }) =>
    new ShareImageAction({ socialService, image, url: 'u', ...options }).run();
  const ready = Object.assign(new Texture(), { dataURL: 'ready' });
  for (const image of [new Texture(), ready, 'text']) await send(image);
  expect(share.mock.calls.flat().map((sent) => (sent as { image: string }).image)).toEqual([
    'packed',
    'ready',
    'text',
  ]);
  const onShared = vi.fn();
  for (const answer of [undefined, true, false]) {
    share.mockResolvedValueOnce(answer);
    await send('text', { onShared });
  }
  // The third time the player has cancelled.
  expect(onShared).toHaveBeenCalledTimes(2);
  await expect(send(new Texture(), {})).rejects.toBe('Texture packer is not defined');
  await expect(send('text', { socialService: { getCurrentAdapter: () => undefined } })).rejects.toThrow(
    'social network',
  );
});

test('the language is the player’s choice, that of the device or the default', async () => {
  storage.clear();
  const setLanguage = vi.fn(async () => {});
  const languages = {
    availableLanguagesLocales: ['en', 'de', 'fr'],
    defaultLanguageLocale: 'en',
    setLanguage,
  };
  Inject.setRegistry({ getInject: () => languages });
  const former = system.language;
  system.language = 'de';
  await new SetLanguageAction().run();
  storage.set('language', 'fr');
  await new SetLanguageAction().run();
  // The game doesn't have this language. Then it takes the default, not the device's.
  storage.set('language', 'xx');
  await new SetLanguageAction().run();
  system.language = former;
  storage.clear();
  expect(setLanguage.mock.calls.flat()).toEqual(['de', 'fr', 'en']);
});

test('the studio gets its name, a refused full screen is only a warning, and the game can exit', async () => {
  const { heard, stop } = recordEvents('studioName:update');
  const params: unknown[] = [];
  const userStorage = { setParam: (...param: unknown[]) => void params.push(param) };
  await new SetStudioNameAction({ userStorage, studioName: 'Porch' }).run();
  stop();
  expect([params, heard.length]).toEqual([[['studioName', 'Porch']], 1]);

  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const setWindowMode = vi.fn(() => Promise.reject('ScreenManager not available'));
  await new FullscreenAction({ show: true, screenManager: { setWindowMode } }).run();
  await new Promise((resolve) => setTimeout(resolve));
  expect([setWindowMode.mock.calls, warn.mock.calls.length]).toEqual([[[ScreenWindowMode.FULLSCREEN]], 1]);

  const exit = vi.spyOn(system, 'exit').mockImplementation(() => {});
  await new ExitGameAction().run();
  expect([director.paused, exit.mock.calls.length]).toEqual([true, 1]);
  director.resume();
});
