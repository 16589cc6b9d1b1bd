import { DI } from '@quorvane/corebits';
import {
  AudioClip,
  bundles,
  codeOnDemand,
  definePrefab,
  gameSource,
  getAsset,
  globals,
  memorySource,
  Node,
  NotFoundError,
  Prefab,
  SpriteFrame,
  system,
} from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerBundleResolver } from '#scripts/assets-manager/AssetsManagerBundleResolver';
import { AssetsManagerBundleStrategy } from '#scripts/assets-manager/strategies/AssetsManagerBundleStrategy';
import { GameFlags } from '#scripts/common/GameFlags';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { boardPlaces } from '#scripts/configs/meta/boardPlaces';
import { rooms } from '#scripts/configs/meta/rooms';
import { openGame, type TestGame } from '#scripts/scene-manager/game.fixture';
import type { SceneName } from '#scripts/scene-manager/SceneName';
import type { GameLoaderController } from './GameLoaderController';
import { GameLoaderDIConfig } from './GameLoaderDIConfig';

let game: TestGame;
let params: Record<string, unknown>;
let boards: string[];
/** The windows that may be needed at any moment. */
let windows: { bundle: string; path: string }[];
/** The windows that a tap in the room opens. */
let nextWindows: typeof windows;
let roomHelper: Record<string, ReturnType<typeof vi.fn>>;
let getTable: ReturnType<typeof vi.fn>;
const NOTHING_TO_LOAD = { getResources: () => [] };
const [YARD, STUDIO] = [0, 1];
/** The last entry of the log after a complete change of scenes: the curtain has opened. */
const SCENE_IS_SHOWN = 'curtain open';

beforeEach(() => {
  params = { currentRoomConfigId: YARD, lastRoomConfigId: YARD, tutorialStep: 3 };
  boards = [];
  windows = [];
  nextWindows = [];
  const done = (...args: unknown[]) =>
    (args.find((arg) => typeof arg === 'function') as (loaded: object) => void)({ 1: 'prefab' });
  roomHelper = {
    getLastOpenRoom: vi.fn(() => ({ roomId: STUDIO })),
    getRoomOfOrders: vi.fn(() => ({ roomId: STUDIO })),
    fetchRoom: vi.fn(),
    loadRoom: vi.fn(),
    loadItems: vi.fn(),
    loadItemsViews: vi.fn(),
    releaseRoom: vi.fn(),
    loadResourcesViews: vi.fn(done),
    getMergeItemView: vi.fn(() => null),
    loadMergeItemsViews: vi.fn(done),
    loadMetaTaskIconViews: vi.fn(done),
  };
  getTable = vi.fn((_path, answer) => answer(false, [{ Dialog_ID: 1 }]));
  game = openGame({
    ...GameLoaderDIConfig,
    AssetsManager: DI.value(
      new AssetsManager({
        defaultResolverKey: 'bundle',
        defaultStrategyKey: 'bundle',
        resolvers: { bundle: new AssetsManagerBundleResolver() },
        strategies: {
          bundle: new AssetsManagerBundleStrategy(),
          window: { getResources: ({ windowKey }) => nextWindows.filter(({ path }) => path === windowKey) },
          'preload-logos': NOTHING_TO_LOAD,
          'preload-windows': { getResources: () => windows },
          'preload-characters': NOTHING_TO_LOAD,
          'preload-room-preview': NOTHING_TO_LOAD,
          'room-preview': NOTHING_TO_LOAD,
        },
      }),
    ),
    metaHelper: DI.value(roomHelper),
    soundManager: DI.value({ format: 'ogg' }),
    timerHelper: DI.value({ getActualTime: (answer: () => void) => answer() }),
    gameHelper: DI.value({ getResource: getTable }),
    userStorage: DI.value({
      inited: true,
      getMergeItems: () => ({ box: { id: 'box' } }),
      getParam: (name: string) => params[name],
      setParam: (name: string, value: unknown) => {
        params[name] = value;
      },
      getTutorial: () => params['tutorialStep'],
      setTutorial: (step: number) => {
        params['tutorialStep'] = step;
      },
    }),
    EventGameManager: DI.value({
      getActiveEvents: () => [{ eventName: 'xmas' }, { eventName: 'unknown' }],
    }),
    MergeGameManager: DI.value({
      setCurrentGameKey: (key: string) => boards.push(key),
      setCurrentGameTasksKey: (key: string) => boards.push(key),
    }),
  });
  const sound = () => new AudioClip();
  bundles.setSource(
    memorySource({
      resources: {
        'sounds/ogg/merge1': sound(),
        'sounds/ogg/musicXmas': sound(),
        'sounds/ogg/buttonClick': sound(),
        'sounds/ogg/musicRoom2': sound(),
        'sounds/ogg/musicSea': sound(),
      },
    }),
  );
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  vi.restoreAllMocks();
  bundles.setSource(null);
  delete globals._dialogs;
  game.stage.destroy();
});

const go = (sceneName: SceneName, isFirstLoad?: boolean) =>
  game.until(game.actions.run('sceneManagerChangeScene', { sceneName, isFirstLoad }));
const loadedRooms = () => roomHelper.loadRoom.mock.calls.map(([id]) => id);
/**
 * Pauses end at once, but not as microtasks: code that waits for a quiet moment would let nothing else run.
 */
const waitForNothing = () =>
  vi.spyOn(globalThis, 'setTimeout').mockImplementation((callback) => {
    setImmediate(callback);
    return 0 as unknown as NodeJS.Timeout;
  });
const closeAtOnce = (options: Record<string, unknown>) => (options['customCallback'] as () => void)();

test('the first load goes to the last open room, and also loads what later loads leave out', async () => {
  params['tutorialStep'] = undefined;
  // The player closed the game in this room. Its music is of the sea.
  params['currentRoomConfigId'] = rooms.captainJetty;
  await go('main', true);
  // The step -10 is that of a player who has not begun the tutorial.
  expect(params).toMatchObject({ currentRoomConfigId: STUDIO, lastRoomConfigId: STUDIO, tutorialStep: -10 });
  expect([loadedRooms(), roomHelper.releaseRoom.mock.calls]).toEqual([[STUDIO], [[YARD]]]);
  expect(roomHelper.loadItems.mock.calls[0]![1].length).toBeGreaterThan(0);
  expect([globals._dialogs, roomHelper.loadMergeItemsViews.mock.calls.length]).toEqual([
    [{ Dialog_ID: 1 }],
    1,
  ]);
  expect(game.log.filter((entry) => entry.startsWith('game '))).toEqual([
    'game preloadSoundsStarted',
    'game loadDialogsStarted',
    'game loadWindowsStarted',
    'game loadRoomStarted',
    'game loadResourcesStarted',
    'game loadingResourcesCompleted',
  ]);
  const resources = bundles.get('resources')!;
  const sounds = ['buttonClick', 'musicXmas', 'musicRoom2', 'musicSea', 'merge1'];
  // Christmas is on. `merge1` is only loaded for the merge board.
  expect(sounds.filter((name) => resources.has(`sounds/ogg/${name}`))).toEqual(sounds.slice(0, 3));
});

test('room and sounds are fetched ahead, and a failed download is repeated when it is needed', async () => {
  vi.mocked(roomHelper.fetchRoom!).mockRejectedValueOnce(new Error('offline'));
  await game.di.create<GameLoaderController>('GameLoader').fetchAhead();
  expect(roomHelper.fetchRoom!.mock.calls).toEqual([[STUDIO]]);
  // The sound's file is there, but can't be played until its loading step.
  expect(bundles.get('resources')!.has('sounds/ogg/buttonClick')).toBe(false);
  await go('main', true);
  expect(loadedRooms()).toEqual([STUDIO]);
});

test('while the player is in a room, what he can open next is loaded, small files first, until he leaves', async () => {
  const asked: string[] = [];
  const prefabWith = (...pictures: string[]) =>
    definePrefab(() => {
      for (const picture of pictures) getAsset(SpriteFrame, `resources/${picture}`);
      return new Node();
    });
  const frame = { x: 0, y: 0, w: 1, h: 1, ox: 0, oy: 0, ow: 1, oh: 1 };
  const sheet = (image: string, bytes: number) => ({
    image,
    width: 8,
    height: 8,
    bytes,
    frames: { [image]: frame },
  });
  const frames = { ...sheet('frames', 990), frames: { 'ui/windows/close': frame } };
  const place = { ...sheet('place', 60), frames: { [boardPlaces[YARD]!]: frame } };
  const boardSheets = [sheet('ribbon', 50), place, sheet('cell', 70)];
  const atlases = [frames, sheet('list', 900), ...boardSheets, sheet('offer', 10), sheet('light', 800)];
  bundles.setSource(
    gameSource({
      modules: {
        [`resources/${WINDOWS.META_TASKS}.ts`]: async () => prefabWith('list', 'ribbon'),
        'resources/scenes/merge.ts': async () => prefabWith('cell'),
        'resources/offer-window.ts': async () => prefabWith('offer'),
        'resources/ui/skeletons/arrivalAnim.ts': async () => prefabWith('light'),
      },
      fetch: async (url) => {
        if (url.endsWith('index.json')) return Response.json({ atlases });
        asked.push(url.slice(url.lastIndexOf('/') + 1));
        // The player leaves while the board is loading.
        if (url.endsWith('cell')) await go('merge');
        return new Response('');
      },
    }),
  );
  nextWindows = [{ bundle: 'resources', path: WINDOWS.META_TASKS }];
  windows = [{ bundle: 'resources', path: 'offer-window' }];
  await go('main');
  // The pictures of all windows (frames) and of landing coins (light) come first, whatever their size. `list`
  // is so large that the player leaves before it. The offer may open in any scene.
  await vi.waitFor(() => expect(asked).toEqual(['frames', 'light', 'ribbon', 'place', 'cell', 'offer']));
});

test('the next window is built while the player is idle, and not during a dialog', async () => {
  const made: string[] = [];
  let checks = 0;
  const tasks = definePrefab(() => {
    made.push(checks < 5 ? 'too early' : 'tasks');
    return new Node();
  });
  const entry = { type: Prefab, load: async () => tasks, dependencies: [] };
  const blank = { type: Prefab, load: async () => definePrefab(() => new Node()), dependencies: [] };
  const index = new Map([
    [WINDOWS.META_TASKS as string, entry],
    // All else that is loaded ahead.
    ['scenes/merge', blank],
    ['ui/windows/close', blank],
    ['ui/skeletons/arrivalAnim', blank],
    [boardPlaces[YARD]!, blank],
  ]);
  bundles.setSource({ index: async () => index });
  nextWindows = [{ bundle: 'resources', path: WINDOWS.META_TASKS }];
  // A dialog is active during the first few checks.
  const talk = { get: () => ++checks < 5, configurable: true };
  Object.defineProperty(globals, GameFlags.DIALOG_IS_ACTIVE, talk);
  await go('main');
  await vi.waitFor(() => expect(made).toEqual(['tasks']));
  delete globals[GameFlags.DIALOG_IS_ACTIVE];
});

test('a later load only decides on room and board, and loads no sound twice', async () => {
  await go('merge');
  expect([loadedRooms(), roomHelper.loadMergeItemsViews.mock.calls, boards.length]).toEqual([[], [], 2]);
  expect(params['currentRoomConfigId']).toBe(YARD);
  const load = vi.spyOn(bundles.get('resources')!, 'load');
  await go('merge');
  expect(load).not.toHaveBeenCalled();
});

test('an event’s room has the orders of the last open room, unless it has a board of its own', async () => {
  params['currentRoomConfigId'] = rooms.frontYardHalloween;
  await go('merge');
  params['currentRoomConfigId'] = rooms.christmasCourtyard;
  await go('merge');
  expect(boards).toEqual(['main', 'officeStudio', 'newYear', 'christmasCourtyard']);
});

test('a room that is loaded again is not released, and the last room replaces one that no longer exists', async () => {
  await go('main');
  params['currentRoomConfigId'] = 999;
  await go('main');
  expect([loadedRooms(), roomHelper.releaseRoom.mock.calls]).toEqual([[YARD, YARD], []]);
});

test('scenes outside the game leave room and board alone', async () => {
  params['currentRoomConfigId'] = STUDIO;
  await go('login');
  expect([boards, params['currentRoomConfigId']]).toEqual([[], STUDIO]);
});

test('a loading step that loses the connection asks the player and repeats, the others run once', async () => {
  roomHelper.loadRoom.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  game.connectionWindow.run = closeAtOnce;
  await go('main');
  expect(game.log.filter((entry) => entry === 'connection window')).toHaveLength(2);
  expect([loadedRooms().length, getTable.mock.calls.length]).toEqual([3, 1]);
});

test('stuck code is loaded again by a restart of the page, which waits for a connection', async () => {
  // The last data may have arrived just now by the real clock, and the fake one begins at 0.
  const waitTime = performance.now() + 60_000;
  vi.useFakeTimers();
  let arrive = () => {};
  const code = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  codeOnDemand(() => code)().catch(() => {});
  await vi.advanceTimersByTimeAsync(waitTime);
  vi.useRealTimers();
  roomHelper.loadRoom.mockRejectedValueOnce(new Error('stuck')).mockRejectedValueOnce(new Error('stuck'));
  game.connectionWindow.run = closeAtOnce;
  const ask = vi.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('offline'));
  ask.mockResolvedValueOnce(new Response());
  const asked = new Promise<number>((resolve) => {
    vi.spyOn(system, 'restart').mockImplementation(() => resolve(ask.mock.calls.length));
  });
  void go('main').catch(() => {});
  expect(await asked).toBe(2);
  arrive();
});

test('"Try Again" leads to the new version that has replaced the code, even if the game could not check for it', async () => {
  const cause = Object.assign(new Error('missing'), { name: 'CodeGone' });
  roomHelper.loadRoom.mockRejectedValueOnce(new Error('no room', { cause }));
  game.connectionWindow.run = closeAtOnce;
  vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const restarted = new Promise<void>((resolve) => {
    vi.spyOn(system, 'restart').mockImplementation(() => resolve());
  });
  void go('main').catch(() => {});
  await restarted;
});

test('without a connection a later scene change does not wait for windows that can load when opened', async () => {
  const near = memorySource({ resources: {} });
  const far = gameSource({
    fetch: async () => {
      vi.setSystemTime(Date.now() + 1000);
      throw new TypeError('Failed to fetch');
    },
  });
  bundles.setSource({ index: (name) => (name === 'resources' ? near : far).index(name) });
  windows = [{ bundle: 'far', path: 'window' }];
  // Only called if the test fails: without windows, the load then ends.
  game.connectionWindow.run = (options) => {
    windows = [];
    closeAtOnce(options);
  };
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.useFakeTimers({ toFake: ['Date'] });
  waitForNothing();
  await go('merge');
  vi.useRealTimers();
  expect(game.log).not.toContain('connection window');
  expect(game.log.at(-1)).toBe(SCENE_IS_SHOWN);
});

test('item views that load only once are requested again after a lost connection', async () => {
  roomHelper.loadMergeItemsViews.mockImplementationOnce((answer) => answer(new Error('offline')));
  game.connectionWindow.run = closeAtOnce;
  await go('main', true);
  expect(game.log).toContain('connection window');
  expect(roomHelper.loadMergeItemsViews).toHaveBeenCalledTimes(2);
});

test('a missing file does not hold up the load, and a broken connection window only delays the next try', async () => {
  roomHelper.loadMergeItemsViews.mockImplementation((answer) => answer(new NotFoundError('no such folder')));
  await go('main', true);
  expect(game.log).not.toContain('connection window');

  waitForNothing();
  roomHelper.loadRoom.mockRejectedValueOnce(new Error('offline'));
  game.connectionWindow.run = () => {
    throw new Error('no window');
  };
  await go('main');
  expect(game.log.at(-1)).toBe(SCENE_IS_SHOWN);
});

test('dialogs that could not be loaded come with a later scene, and never twice', async () => {
  getTable.mockImplementationOnce((_path, answer) => answer(new Error('offline')));
  await go('main', true);
  expect(globals._dialogs).toEqual([]);
  await go('merge');
  await go('main');
  expect(globals._dialogs).toHaveLength(1);
});
