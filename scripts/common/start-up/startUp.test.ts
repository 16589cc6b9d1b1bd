import { DI } from '@quorvane/corebits';
import {
  bundles,
  director,
  errorHook,
  globalEvents,
  globals,
  make,
  memorySource,
  node,
  Scene,
  SystemEvent,
  system,
} from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openGame, type TestGame } from '#scripts/scene-manager/game.fixture';
import { GameFlags } from '../GameFlags';
import { PersistNodePresenter } from '../persist-node/PersistNodePresenter';
import { InitComponent } from './InitComponent';
import { LoaderComponent } from './LoaderComponent';
import { PreloaderComponent } from './PreloaderComponent';

let game: TestGame;
let presenter: PersistNodePresenter;
let hasBackend: boolean;
let loadRecord: () => Promise<object>;
let faults: unknown[];
let unhook: () => void;

/** A service that logs every call and completes it. Members that are given stay as they are. */
const logged = (name: string, members: Record<string, unknown> = {}) =>
  DI.value(
    new Proxy(members, {
      get: (_target, operation: string) => {
        if (operation in members) return members[operation];
        return async () => void game.log.push(`${name}.${operation}`);
      },
    }),
  );

beforeEach(() => {
  hasBackend = true;
  loadRecord = async () => ({ newUser: true, backendAvail: hasBackend, isNewUserData: true });
  faults = [];
  unhook = errorHook.on((error) => faults.push(error));
  presenter = new PersistNodePresenter();
  vi.spyOn(presenter, 'requirePrefabInstance').mockImplementation(async () => node());
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
  bundles.setSource(memorySource({ resources: {} }));
  const group = (name: string) => ({
    init: async () => void game.log.push(`${name}.init`),
    afterUserLoad: async () => void game.log.push(`${name}.afterUserLoad`),
  });
  game = openGame({
    PersistNodePresenter: DI.value(presenter),
    sdks: DI.value({
      platform: {
        hasLoadingProgress: () => true,
        setLoadingProgress: (progress: number) => game.log.push(`${progress}`),
        completeLoading: async () => {},
      },
      analytics: { event: (name: string, { type }: { type: string }) => game.log.push(`${name} ${type}`) },
      social: group('social'),
      remoteConfig: group('remote'),
      push: group('push'),
    }),
    userStorage: logged('user', {
      inited: true,
      getId: () => 'me',
      load: () => loadRecord(),
    }),
    ...Object.fromEntries(
      [
        'AnalyticsManager',
        'DeviceInfo',
        'AppUpdateManager',
        'PaymentService',
        'EventGameManager',
        'TaskGameManager',
      ].map((name) => [name, logged(name)]),
    ),
    FaderManager: logged('fader'),
    timerHelper: DI.value({
      getActualTime(done: () => void) {
        setTimeout(() => {
          game.log.push('time is known');
          done();
        });
      },
    }),
    languageHelper: logged('languages', { getLanguage: () => 'en', isLocalesLoaded: () => true }),
    GameLoader: logged('loader', { lookAhead: { begin: () => {}, isReady: () => false } }),
    metaHelper: logged('meta'),
    // The saved speed of animations.
    storage: DI.value({ get: () => '2' }),
  });
});
afterEach(() => {
  unhook();
  vi.useRealTimers();
  vi.restoreAllMocks();
  system.events.off(SystemEvent.ERROR).off(SystemEvent.UNHANDLED_REJECTION).off(SystemEvent.HIDE);
  globalEvents.off('game:error').offOwner(game);
  bundles.setSource(null);
  game.stage.destroy();
});

const open = (component: Parameters<typeof make>[0]) => game.stage.canvas.attach(make(component));

test('the services start in order, then the scene "loader", even if ads fail', async () => {
  open(PreloaderComponent);
  await vi.waitFor(async () => {
    await game.stage.play(1);
    expect(game.log).toContain('scene loader');
  });
  expect(game.log).toEqual([
    '0.01',
    'AnalyticsManager.init',
    'game started',
    'loader.fetchAhead',
    'languages.setLanguage',
    'game userLoaded',
    'social.init',
    'user.checkMigration',
    'loader.fetchAhead',
    'time is known',
    'user.checkResourcesDepends',
    'user.setupLanguage',
    'user.save',
    'fader.initLogo',
    'fader.setLoadingTextVisible',
    'fader.updateProgress',
    'DeviceInfo.init',
    'AppUpdateManager.runAppUpdate',
    'remote.afterUserLoad',
    'PaymentService.init',
    'push.afterUserLoad',
    'social.afterUserLoad',
    'EventGameManager.init',
    'TaskGameManager.init',
    'game preloadCompleted',
    'meta.setAnimationSpeed',
    'scene loader',
  ]);
  // Ads fail because `sdks` has no `privacy` here.
  expect(console.error).toHaveBeenCalledWith('Ad init error', expect.anything());
  expect(faults).toEqual([]);
});

test('without a backend the game starts all the same, and the record is stored when the player leaves', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  hasBackend = false;
  open(PreloaderComponent);
  await game.stage.play(1);
  expect(game.log).toContain('scene loader');
  expect(faults).toEqual([]);
  // The game doesn't wait for the time here, so its line could otherwise come after the record's.
  await vi.waitFor(() => expect(game.log).toContain('time is known'));
  system.events.emit(SystemEvent.HIDE);
  await vi.waitFor(() => expect(game.log.slice(-2)).toEqual(['user.saved', 'user.delivered']));
});

test('several services that never answer keep the player waiting no longer than one', async () => {
  vi.useFakeTimers();
  const never = () => new Promise(() => {});
  Object.assign(game.di.create<object>('DeviceInfo'), { init: never });
  Object.assign(game.di.create<{ push: object }>('sdks').push, { afterUserLoad: never });
  open(PreloaderComponent);
  // They share a limit of 4 seconds. With 4 for each of them, the scene would open later.
  for (let second = 0; second < 6; second++) {
    await vi.advanceTimersByTimeAsync(1000);
    await game.stage.play(0.1);
  }
  expect(game.log.at(-1)).toBe('scene loader');
});

test('a failed start is reported, and the connection window opens', async () => {
  const broken = new Error('no record');
  loadRecord = () => Promise.reject(broken);
  open(PreloaderComponent);
  await game.stage.play(1);
  expect(game.log).toContain('connection window');
  expect(game.log).not.toContain('scene loader');
  expect(faults).toEqual([broken]);
});

test.each([
  ['before', true],
  ['after', false],
])('the first room is requested once, when the curtain is ready %s the scene', async (_when, isEarly) => {
  director.runScene(new Scene('loader'));
  if (isEarly) presenter.onReady();
  director.scene!.canvas.attach(make(LoaderComponent));
  await game.stage.play(0.1);
  if (!isEarly) presenter.onReady();
  await game.stage.play(1);
  // Each scene change passes through the empty scene "cleanup".
  expect(game.log.filter((entry) => entry.startsWith('scene'))).toEqual(['scene cleanup', 'scene main']);
});

test('an error is reported once, with the id of the player, and sent to the statistics', () => {
  const errors: unknown[] = [];
  globalEvents.on('game:error', (...args: unknown[]) => errors.push(args), game);
  open(PreloaderComponent);
  const error = { name: 'TypeError', message: 'broken', stack: 'here' };
  for (let i = 0; i < 2; i++) system.events.emit(SystemEvent.ERROR, '', 'a.js', 1, 2, error, false);
  system.events.emit(SystemEvent.ERROR, 'lost', 'a.js', 1, 2, null, false);
  system.events.emit(SystemEvent.ERROR, ' no x\n  at a\n\n  at b ', '', 0, 0, null, true);
  // The same error counts as another one if it comes from a promise.
  system.events.emit(SystemEvent.UNHANDLED_REJECTION, { type: 'unhandledrejection', reason: error });
  const userId = 'me';
  // The second argument tells whether the error is uncaught. Errors from promises don't count as that.
  expect(errors).toEqual([
    [{ ...error, userId }, true],
    [{ name: 'lost', message: 'lost', stack: 'a.js - 1 - 2', userId }, true],
    [{ name: 'TypeError', message: 'no x', stack: 'at a\nat b', userId }, true],
    [{ name: 'unhandledrejection', message: 'broken', stack: 'here', userId }, false],
  ]);
  expect(game.log.filter((entry) => entry.startsWith('game:error'))).toHaveLength(errors.length);
});

test('neither other people’s scripts nor an error with ever new words flood the statistics', () => {
  open(PreloaderComponent);
  const fail = (message: string) => system.events.emit(SystemEvent.ERROR, message);
  const sent = () => game.log.filter((entry) => entry.startsWith('game:error')).length;
  fail('Script error.');
  system.events.emit(SystemEvent.UNHANDLED_REJECTION, { type: 'unhandledrejection', reason: 'No purchase' });
  // Without a connection, each picture has a message of its own.
  for (let picture = 0; picture < 1000; picture++) fail(`Failed to fetch ${picture}.webp`);
  expect(sent()).toBe(0);
  fail('lost');
  expect(sent()).toBe(1);
  const broken = new Error('an event fails at each check');
  for (let check = 0; check < 3; check++) globalEvents.emit('game:error', broken);
  expect(sent()).toBe(2);
  for (let frame = 0; frame < 1000; frame++) fail(`lost in frame ${frame}`);
  expect(sent()).toBeLessThan(1000);
  const enough = sent();
  // A board that can't be loaded or saved emits this itself.
  globalEvents.emit('game:error', new Error('a board is lost'));
  expect(sent()).toBe(enough);
});

test.each([
  { what: 'a second copy of the game', event: 'conflict' },
  { what: 'a full phone', event: 'deviceIsFull' },
])('the player is told once about $what, when the window can be seen', async ({ event }) => {
  const run = vi.spyOn(game.actions, 'run').mockRejectedValueOnce('no window').mockResolvedValue();
  const curtain = game.di.create<{ isClosed: boolean }>('FaderManager');
  curtain.isClosed = false;
  open(InitComponent);
  const refuseSave = async () => {
    globalEvents.emit(event);
    await game.stage.play(0);
  };
  // There are no texts yet.
  const { scene } = director;
  scene!.name = 'preloader';
  await refuseSave();
  expect(run).not.toHaveBeenCalled();
  scene!.name = 'main';
  globals[GameFlags.SCENE_IS_LOADING] = true;
  await refuseSave();
  expect(run).not.toHaveBeenCalled();
  globals[GameFlags.SCENE_IS_LOADING] = false;
  curtain.isClosed = true;
  await game.stage.play(1);
  expect(run).not.toHaveBeenCalled();
  curtain.isClosed = false;
  await game.stage.play(1);
  expect(run).toHaveBeenCalledOnce();
  for (let i = 0; i < 4; i++) await refuseSave();
  await game.stage.play(1);
  // The first window failed to open.
  expect(run).toHaveBeenCalledTimes(2);
});
