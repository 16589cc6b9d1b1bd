import { director, globalEvents, globals, Scene } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BaseAnalyticObserver } from '#scripts/analytics/BaseAnalyticObserver';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import type { FaderManagerController } from '#scripts/fader-manager/FaderManagerController';
import { ShowAdAction } from '#scripts/meta/actions/application/platform';
import { openGame, type TestGame } from './game.fixture';
import type { ILoadSceneOptions } from './ILoadSceneOptions';
import type { SceneManagerAnalyticObserver } from './SceneManagerAnalyticObserver';
import type { SceneManagerContext } from './SceneManagerContext';
import type { SceneManagerController } from './SceneManagerController';
import type { SceneName } from './SceneName';

let game: TestGame;
beforeEach(() => {
  game = openGame();
});
afterEach(() => {
  vi.restoreAllMocks();
  globalEvents.offOwner(game);
  game.stage.destroy();
});

const go = (sceneName: SceneName, options: Partial<ILoadSceneOptions> = {}) =>
  game.actions.run('sceneManagerChangeScene', { sceneName, ...options });
/** Each change asks for an ad by the scene's name and for one by `isFirstLoad`, which may be undefined. */
const withoutAds = () => game.log.filter((entry) => !entry.startsWith('ad '));
const fader = () => game.di.create<FaderManagerController>('FaderManager');

test('the first scene change starts the game behind the curtain, and ads come only afterwards', async () => {
  director.runScene(new Scene('loader'));
  for (const event of ['onFadeOutEnd', 'gameLoaded'])
    globalEvents.on(event, () => game.log.push(event), game);
  await game.until(go('main', { isFirstLoad: true, onEnd: () => game.log.push('onEnd') }));
  expect(game.log).toEqual([
    'curtain closed',
    'scene cleanup',
    'load',
    'scene main',
    'onEnd',
    'curtain open',
    'no logo',
    'onFadeOutEnd',
    'platform done',
    'gameLoaded',
    'ad main',
    'ad true',
  ]);
  expect(vi.mocked(fader().prepare).mock.calls[0]![0]).toMatchObject({
    sceneName: 'main',
    enableProgress: true,
    showPercent: true,
    showAgeRating: true,
  });
  // `prevScene` is already set for the next change.
  expect([globals.prevScene, globals[GameFlags.SCENE_IS_LOADING]]).toEqual(['main', false]);
});

test('each scene is reported to analytics, and the first one with its loading time', async () => {
  vi.spyOn(Date, 'now').mockReturnValue(5000);
  globals.startGameTime = 2000;
  const heard: unknown[] = [];
  const observer = game.di.create<SceneManagerAnalyticObserver>('SceneManagerAnalyticObserver');
  observer.events.on(BaseAnalyticObserver.ON_EVENT_EMIT_REQUIRED, (_: string, data: object) =>
    heard.push(Object.values(data).join(' ')),
  );
  await observer.init();
  await game.until(go('main', { isFirstLoad: true }));
  await game.until(go('merge'));
  expect(heard).toEqual([
    'load main',
    'preloadScenesStarted',
    'loaded main',
    'loaded 3000',
    'load merge',
    'loaded merge',
  ]);
});

test('scene changes that are requested together run one after the other', async () => {
  await game.until(Promise.all([go('merge'), go('main')]));
  expect(game.log).toEqual([
    'ad merge',
    'ad undefined',
    'ad main',
    'ad undefined',
    'curtain closed',
    'scene cleanup',
    'load',
    'scene merge',
    'curtain open',
    'curtain closed',
    'scene cleanup',
    'load',
    'scene main',
    'curtain open',
  ]);
});

test('as a scene loads, the game knows whether the player stays there', async () => {
  const manager = game.di.create<SceneManagerController>('SceneManager');
  const stays: boolean[] = [];
  const onEnd = (): void => void stays.push(!manager.hasNext);
  await game.until(Promise.all([go('merge', { onEnd }), go('main', { onEnd })]));
  expect(stays).toEqual([false, true]);
});

test('an old scene that never finishes its work is left once the curtain was closed long enough', async () => {
  void busy.during(GameFlags.CHECKING_TUTORIAL, () => new Promise(() => {}));
  await game.until(go('merge'));
  expect(withoutAds()).toEqual([
    'curtain closed',
    'minimum time is over',
    'scene cleanup',
    'load',
    'scene merge',
    'curtain open',
  ]);
});

test('only the merge board waits behind the curtain for the end of an ad: ten seconds, also on a slow phone', async () => {
  const adController = { showAd: () => new Promise<boolean>(() => {}) };
  const watch = () =>
    new ShowAdAction({ adController, placement: { main: 'entityInfo' }, isRewarded: true }).run();
  void watch();
  void go('merge');
  await game.stage.play(2);
  expect(withoutAds().at(-1)).toBe('curtain open');
  void watch();
  game.log.length = 0;
  void go('main');
  const slowFrame = 1 / 20;
  await game.stage.play(9, slowFrame);
  expect(withoutAds()).toEqual(['curtain closed']);
  await game.stage.play(2, slowFrame);
  expect(withoutAds()).toContain('scene main');
});

test('the launch scene is loaded without an ad and stays behind the curtain', async () => {
  await game.until(go('preloader'));
  expect(game.log).toEqual(['fake progress', 'curtain closed', 'load', 'scene preloader']);
});

test('touches are paused and the loading flag is set while the old scene is left', async () => {
  const seen: unknown[] = [];
  const { canvas } = game.stage;
  vi.spyOn(fader(), 'closeCurtain').mockImplementation(async () => {
    seen.push(canvas.inputPaused, globals[GameFlags.SCENE_IS_LOADING]);
  });
  await game.until(go('merge'));
  expect(seen).toEqual([true, true]);
});

test('a scene change that fails early returns to the old scene, and the next one still runs', async () => {
  vi.spyOn(fader(), 'closeCurtain').mockRejectedValueOnce(new Error('torn'));
  const failed = go('merge');
  const next = go('main');
  await expect(game.until(failed)).rejects.toThrow('torn');
  expect([game.stage.canvas.inputPaused, game.log.at(-1)]).toEqual([false, 'curtain open']);
  await game.until(next);
  expect(director.scene?.name).toBe('main');
});

test('a scene that can’t be loaded opens a window to restart, and does not count as loaded', async () => {
  game.lostScenes.add('merge');
  const onEnd = vi.fn();
  await expect(game.until(go('merge', { onEnd }))).rejects.toThrow('merge is lost');
  expect(withoutAds()).toEqual(['curtain closed', 'scene cleanup', 'load', 'connection window']);
  expect(onEnd).not.toHaveBeenCalled();
  await game.until(go('main'));
  expect(director.scene?.name).toBe('main');
});

test('a paused game refuses a scene change, and later changes still run', async () => {
  director.pause();
  await expect(game.until(go('merge'))).rejects.toThrow(
    'Scene manager cannot be used while the game is paused',
  );
  director.resume();
  await game.until(go('merge'));
  expect(director.scene?.name).toBe('merge');
});

test('progress adds up all registered parts; no part’s target shrinks, and their sum has a minimum', () => {
  const context = game.di.create<SceneManagerContext>('SceneManagerContext');
  context.setLoadingData('room');
  context.setLoadingData('items', { target: 4 });
  context.updateLoadingData('room', { current: 3, target: 10 });
  context.updateLoadingData('room', { current: 5, target: 8 });
  context.updateLoadingData('not registered', { current: 99, target: 99 });
  expect(context.getFullLoadingData()).toEqual({ current: 5, target: 14 });
  context.setFakeTargetPoints(100);
  expect(context.getFullLoadingData()).toEqual({ current: 5, target: 100 });
});
