import { EventEmitter, type EventKey } from '@quorvane/corebits';
import { WindowComponent } from '@quorvane/playrig';
import { Component, component, errorHook, globalEvents, globals, make } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { freezeScene, unfreezeScene } from '#scripts/scene-manager/freezeScene';
import { openPlayer } from '../player.fixture';
import { mergeManagerMergeComponent } from './mergeManagerMergeComponent';

@component('shopManagerComponent')
class Shop extends Component {
  isStarterPackSaleAllowed = () => true;
  isEventPackSaleAllowed = (name?: string) => name !== 'easter';
}

const { experienceLevel } = resourcesEnum;

let stage: TestStage;
/** Actions, checks and events, in the order in which they came. */
let log: string[];
const note = (name: string) => async (): Promise<void> => void log.push(name);

beforeEach(() => {
  stage = createStage();
  log = [];
  // Nothing is offered before the store's products have arrived.
  globals['_products'] = { pack: {} };
  globalEvents.on('blockUserInput', (isBlocked) => log.push(isBlocked ? 'touches blocked' : 'touches free'));
  globalEvents.on('game:merge:update', () => log.push('board updates'));
});
afterEach(() => {
  stage.destroy();
  globalEvents.off('blockUserInput');
  globalEvents.off('game:merge:update');
  for (const key of Object.keys(globals)) delete globals[key];
  vi.restoreAllMocks();
});

interface LevelOptions {
  rewardLevel: number;
  onPaid: () => void;
  /** Called when the player is done with the reward, which may be after the window has gone. */
  cb: () => void;
  callbacks: readonly { event: EventKey; callback: () => void }[];
}
type LevelWindow = (options: LevelOptions) => void;

const tell = ({ callbacks }: LevelOptions, event: EventKey): void => {
  for (const listener of callbacks) if (listener.event === event) listener.callback();
};

async function enterScene(stored: SavedData = {}, isTutorialComplete = true) {
  const mergeGames = { main: { tutorial: { isComplete: isTutorialComplete } } };
  const player = await openPlayer({
    resources: { [experienceLevel]: 1 },
    mergeGames,
    ...stored,
  } as unknown as SavedData);
  // At first, the game refuses to open the window of a new level.
  const windows = { level: (() => {}) as LevelWindow };
  const events = ['xmas', 'easter', 'halloween'].map((eventName) => ({
    eventName,
    config: { showEventOfferWindowAction: 'show' },
  }));
  const eventGameManager = Object.assign(new EventEmitter(), {
    check: vi.fn(note('events')),
    getActiveEvents: () => events,
  });
  // If the tutorial isn't complete, it is guiding the player unless it waits.
  const lesson = { isWaiting: false };
  const board = { getWorld: () => ({ getComponent: () => lesson }) };
  Object.assign(player.services, {
    MergeGameManager: { getCurrentGame: () => board },
    EventGameManager: eventGameManager,
    TaskGameManager: Object.assign(new EventEmitter(), { check: note('tasks') }),
    PaymentHelper: { purchasesSyncInProcess: false, consumeSyncedPurchases: note('purchases') },
    ActionManager: {
      async run(key: string, options: { eventName?: string } & LevelOptions) {
        log.push([key, options?.eventName ?? options?.rewardLevel].filter(Boolean).join(' '));
        if (key === 'showNewLevelWindow') windows.level(options);
      },
    },
  });
  stage.canvas.attach(make(Shop));
  const checks = make(mergeManagerMergeComponent);
  stage.canvas.attach(checks);
  const play = (seconds = 0.1) => stage.play(seconds);
  await play();
  return { checks, windows, lesson, eventGameManager, play, ...player };
}

test('checks and offers come one after the other, and touches are unblocked for each offer', async () => {
  await enterScene();
  expect(log).toEqual([
    'touches blocked',
    'trackSessionScenesOpened',
    'purchases',
    'touches free',
    'tryShowStarterOffer',
    'touches blocked',
    'touches free',
    'tryShowEventOffer xmas',
    'touches blocked',
    'touches free',
    'tryShowEventOffer halloween',
    'touches blocked',
    'events',
    'tasks',
    'touches free',
    'board updates',
  ]);
});

test('the checks wait until the first tutorial is complete', async () => {
  const { userStorage, play } = await enterScene({}, false);
  await play(1);
  expect(log).toEqual([]);
  userStorage.getMergeTutorial().isComplete = true;
  await play(0.4);
  expect(log.at(-2)).toBe('tasks');
  // This event is only sent after checks that could begin as soon as the scene opened.
  expect(log).not.toContain('board updates');
});

test('a tutorial that is still waiting to start does not delay the checks', async () => {
  const { lesson, play } = await enterScene({}, false);
  lesson.isWaiting = true;
  await play(0.4);
  expect(log).toContain('events');
});

test('a failed check is reported, the next one runs, and touches are unblocked at the end', async () => {
  const { eventGameManager, checks, play } = await enterScene();
  const reported = vi.fn();
  const forget = errorHook.on(reported);
  eventGameManager.check.mockRejectedValueOnce(new Error('No connection'));
  log = [];
  checks.updateState();
  await play();
  expect(log.slice(-2)).toEqual(['tasks', 'touches free']);
  forget();
  expect(reported).toHaveBeenCalledOnce();
});

test('a window that opens during the checks stops them until it is closed', async () => {
  const { eventGameManager, checks, play } = await enterScene();
  eventGameManager.check.mockImplementationOnce(async () => {
    globals[GameFlags.WINDOW_IS_OPEN] = true;
  });
  log = [];
  checks.updateState();
  await play(1);
  expect([log.includes('tasks'), log.at(-1)]).toEqual([false, 'touches free']);
  globals[GameFlags.WINDOW_IS_OPEN] = false;
  await play(0.4);
  expect(log).toContain('tasks');
});

test('nothing is checked while the player leaves, as its windows would be refused', async () => {
  const { play } = await enterScene();
  log = [];
  freezeScene();
  globalEvents.emit('mergeManager:updateState');
  await play(1);
  expect(log).toEqual([]);
  // The next scene couldn't be loaded.
  unfreezeScene();
  await play(0.4);
  expect(log).toContain('events');
});

test('levels are rewarded one by one, and a refused level window is shown again', async () => {
  const { windows, userStorage, play } = await enterScene({ resources: { [experienceLevel]: 3 } });
  const paid = () => Object.keys(userStorage.getParam('levelUpRewardReceived') ?? {});
  await play(1);
  expect([log.at(-1), paid(), globals[GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD]]).toEqual([
    'board updates',
    ['1'],
    false,
  ]);
  windows.level = ({ onPaid, cb }) => {
    onPaid();
    cb();
  };
  globalEvents.emit('mergeManager:updateState');
  await play(4);
  expect(paid()).toEqual(['1', '2', '3']);
  expect(log.filter((entry) => entry.startsWith('showNewLevelWindow'))).toEqual([
    'showNewLevelWindow 2',
    'showNewLevelWindow 2',
    'showNewLevelWindow 3',
  ]);
});

test('a level is rewarded once, even if its window only says that the reward was taken', async () => {
  const { windows, play } = await enterScene({ resources: { [experienceLevel]: 2 } });
  windows.level = ({ cb }) => cb();
  await play(2);
  globalEvents.emit('mergeManager:updateState');
  await play(2);
  expect(log.filter((entry) => entry.startsWith('showNewLevelWindow'))).toEqual(['showNewLevelWindow 2']);
});

test('the board continues when a level window closes before the reward is taken', async () => {
  const { windows, play } = await enterScene({ resources: { [experienceLevel]: 2 } });
  let goAway = (): void => {};
  windows.level = (options) => {
    tell(options, WindowComponent.EVENT_SHOW);
    goAway = () => tell(options, WindowComponent.EVENT_DESTROY);
  };
  await play(1.5);
  expect(log.at(-1)).toBe('showNewLevelWindow 2');
  goAway();
  await play();
  expect(log.at(-1)).toBe('board updates');
});

test('leaving the scene while a level window is open leaves no touches blocked and no flag set', async () => {
  const { windows, play } = await enterScene({ resources: { [experienceLevel]: 2 } });
  let take = (): void => {};
  windows.level = (options) => {
    tell(options, WindowComponent.EVENT_SHOW);
    take = options.cb;
  };
  await play(1.5);
  log = [];
  stage.scene.destroy();
  expect([log, globals[GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD]]).toEqual([[], false]);
  take();
  await play();
  expect([log, globals[GameFlags.UPDATING_MERGE_STATE]]).toEqual([[], false]);
});
