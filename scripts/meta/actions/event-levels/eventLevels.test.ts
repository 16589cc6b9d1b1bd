import { WindowComponent } from '@quorvane/playrig';
import { globals, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { blockInput } from '#scripts/common/ask';
import { inputBlocker } from '#scripts/legacy/components/interface/inputBlocker';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { EventGameManager } from '../../modules/events/EventGameManager';
import type { EventLevelTable, LevelledEvent } from '../../modules/events/EventLevel';
import { fakeEvent, recordEvents, watchActions } from '../actions.fixture';
import { BuyEventLevelAction, type BuyEventLevelActionOptions } from './BuyEventLevelAction';
import { CheckEventGameRewardAction } from './CheckEventGameRewardAction';
import { GetEventGameRewardAction } from './GetEventGameRewardAction';
import { UpdateEventGameResourceDependsAction } from './UpdateEventGameResourceDependsAction';

const [CRYSTAL, POINTS, LEVEL] = [2, 12, 13];
const HOUR = 3_600_000;
const config = {
  levelResourceType: LEVEL,
  pointsResourceType: POINTS,
  levelSkipResource: CRYSTAL,
  showNewLevelWindowAction: 'levelWindow',
  showEventWindowAction: 'eventWindow',
};
const levels: EventLevelTable = {
  1: { pointsNeededForNextLevel: 5, reward: [{ type: 1, amount: 1 }] },
  2: { pointsNeededForNextLevel: 90, reward: [{ type: 1, amount: 2 }] },
  3: { pointsNeededForNextLevel: 110, reward: [] },
  4: { pointsNeededForNextLevel: null },
};

let stage: TestStage;
let userStorage: Awaited<ReturnType<typeof openRecord>>['record'];
let actions: ReturnType<typeof watchActions>;

beforeEach(async () => {
  userStorage = (await openRecord({ id: 'anna', resources: { [LEVEL]: 1, [CRYSTAL]: 150 } })).record;
  stage = createStage();
  actions = watchActions();
});
afterEach(() => {
  stage.destroy();
  delete globals['isEventLevelUpAvailable'];
});

describe('the level of an event', () => {
  const rise = (eventGame: LevelledEvent | null, levelsConfig = levels) =>
    new UpdateEventGameResourceDependsAction({ eventGame, levelsConfig, userStorage }).run();

  test('rises with the points, one at a time, each counted from the end of the last one', async () => {
    const { event, params } = fakeEvent<LevelledEvent>(config);
    const steps: unknown[] = [];
    for (const points of [0, 5, 94, 95, 300, 300]) {
      userStorage.setResource(POINTS, points, false);
      steps.push([await rise(event), userStorage.getResource(LEVEL), ...Object.values(params)]);
    }
    // Whether the level has risen, the level, the points it takes, and the points at which it began.
    expect(steps).toEqual([
      [false, 1, 5, 0],
      [true, 2, 90, 5],
      [false, 2, 90, 5],
      [true, 3, 110, 95],
      [true, 4, null, 205],
      [false, 4, null, 205],
    ]);
    expect(globals['isEventLevelUpAvailable']).toBeUndefined();
  });

  test('asks for another check when the points suffice for one more', async () => {
    const { event } = fakeEvent<LevelledEvent>(config);
    await rise(event);
    userStorage.setResource(POINTS, 300, false);
    await rise(event);
    expect(globals['isEventLevelUpAvailable']).toBe(true);
  });

  test('repeats the last entry in an endless event, and goes on when the table has grown', async () => {
    const endless = fakeEvent<LevelledEvent>({ ...config, endlessLevelUp: true });
    userStorage.setResource(LEVEL, 25, false);
    const table = { 19: { pointsNeededForNextLevel: 1 }, 20: { pointsNeededForNextLevel: 400 } };
    await rise(endless.event, table);
    userStorage.setResource(POINTS, 400, false);
    expect([await rise(endless.event, table), endless.params['pointsNeededForNextLevel']]).toEqual([
      true,
      400,
    ]);

    const { event, params } = fakeEvent<LevelledEvent>(config);
    Object.assign(params, { pointsNeededForNextLevel: 0, pointsBeforeNewLevel: 400 });
    userStorage.setResource(LEVEL, 3, false);
    expect([await rise(event), params['pointsNeededForNextLevel']]).toEqual([false, 110]);
    // Without an event, or without an entry for the level, nothing rises.
    expect([await rise(null), await rise(event, {})]).toEqual([false, false]);
  });
});

describe('the reward of a level', () => {
  interface Shown {
    rewardLevel: number;
    onPaid(): void;
    cb(): void;
    callbacks: { event: number; callback(): void }[];
  }
  /** Calls what waits for the window's event. */
  const emit = ({ callbacks }: Shown, event: number): void => {
    for (const one of callbacks) if (one.event === event) one.callback();
  };
  const collect = (eventGame: LevelledEvent) =>
    new CheckEventGameRewardAction({
      eventGame,
      levelsConfig: levels,
      userStorage,
      actionManager: actions.actionManager,
      rewardManager: { get: (request) => (request as unknown as { reward: [] }).reward },
    }).run();

  test('is offered level by level, and marked as paid when the player takes it', async () => {
    const { event, params } = fakeEvent<LevelledEvent>({ ...config, requiredEventLevelToComplete: 10 });
    userStorage.setResource(LEVEL, 3, false);
    const shown: unknown[] = [];
    actions.plays['levelWindow'] = (options: Shown & { reward: unknown }) => {
      shown.push([options.rewardLevel, options.reward, { ...(params['levelUpRewardReceived'] as object) }]);
      emit(options, WindowComponent.EVENT_SHOW);
      setTimeout(() => {
        options.onPaid();
        options.cb();
      }, 5);
    };
    actions.plays['eventWindow'] = (options: Shown) => {
      emit(options, WindowComponent.EVENT_SHOW);
      setTimeout(() => emit(options, WindowComponent.EVENT_HIDDEN), 5);
    };
    // The second check comes while the first still shows its windows.
    expect(await Promise.all([collect(event), collect(event)])).toEqual([true, false]);
    expect(shown).toEqual([
      [2, levels[1]!.reward, {}],
      [3, levels[2]!.reward, { 2: true }],
    ]);
    expect([actions.ran, params['levelUpRewardReceived']]).toEqual([
      ['levelWindow', 'eventWindow', 'levelWindow', 'eventWindow'],
      { 2: true, 3: true },
    ]);
    await collect(event);
    expect(actions.ran).toHaveLength(4);
  });

  test('is marked as paid by a window that only says that it was taken', async () => {
    const { event, params } = fakeEvent<LevelledEvent>(config);
    userStorage.setResource(LEVEL, 2, false);
    actions.plays['levelWindow'] = (options: Shown) => options.cb();
    await collect(event);
    expect(params['levelUpRewardReceived']).toEqual({ 2: true });
  });

  test('stays due while the game is too busy for its window', async () => {
    const { heard, stop } = recordEvents('blockUserInput');
    const { event, params } = fakeEvent<LevelledEvent>(config);
    userStorage.setResource(LEVEL, 3, false);
    expect(await collect(event)).toBe(true);
    stop();
    // Touches are allowed while the game tries to open the window, and blocked again afterwards.
    expect([actions.ran, params['levelUpRewardReceived'], heard]).toEqual([
      ['levelWindow'],
      undefined,
      ['blockUserInput false', 'blockUserInput true'],
    ]);
    // An event that isn't running has no rewards to collect.
    expect(await collect(fakeEvent<LevelledEvent>(config, { isActive: false }).event)).toBe(false);
    // When a tap starts the check, touches are allowed, and they must still be allowed afterwards.
    const blocker = new inputBlocker();
    stage.canvas.addChild(node({ components: [blocker] }));
    stage.advance(0);
    await collect(event);
    expect(blocker.isBlocking).toBe(false);
  });

  test('can be paid without a window, for completed levels', async () => {
    const { event, params } = fakeEvent<LevelledEvent>(config);
    userStorage.setResource(LEVEL, 3, false);
    const { actionManager, ran, plays } = actions;
    const options = { eventGame: event, levelsConfig: levels, actionManager, userStorage, rewards: [] };
    const take = () => new GetEventGameRewardAction(options).run();
    plays['giveReward'] = () => Promise.reject(new Error('full'));
    await expect(take()).rejects.toThrow('full');
    // The mark has the number of the completed level. With a window, it has that of the level reached.
    expect(params['levelUpRewardReceived']).toEqual({ 1: false });
    plays['giveReward'] = () => {};
    expect(await Promise.all([take(), take()])).toEqual([true, false]);
    expect(params['levelUpRewardReceived']).toEqual({ 1: true });
    await take();
    await take();
    expect(params['levelUpRewardReceived']).toEqual({ 1: true, 2: true });
    expect(ran.filter((key) => key === 'giveReward')).toHaveLength(3);
  });
});

describe('buying levels', () => {
  /** Returns the crystals that are left, and the level. */
  const buy = async (
    eventConfig: object,
    members: object,
    options: Partial<BuyEventLevelActionOptions> = {},
  ) => {
    const { event: eventGame } = fakeEvent<LevelledEvent>({ ...config, ...eventConfig }, members);
    const eventGameManager = new EventGameManager({ events: [eventGame] });
    vi.spyOn(eventGameManager, 'check').mockResolvedValue();
    const caller = actions.callerOf([BuyEventLevelAction.CALLER_NO_RUBY, 'noRuby']);
    await new BuyEventLevelAction({
      userStorage,
      eventGameManager,
      eventGameName: 'party',
      caller,
      ...options,
    }).run();
    return [userStorage.getResource(CRYSTAL), userStorage.getResource(LEVEL)];
  };
  const falling = { priceGoesDownOverTime: true };
  const threeDays = { levelSkipPrice: 200, durationAfterStarted: 72 * HOUR };

  test.each<[string, object, object, Partial<BuyEventLevelActionOptions>, number[]]>([
    ['costs the full price for each level', { levelSkipPrice: 50 }, {}, { levelsCount: 2 }, [50, 3]],
    ['costs less with 35 of 72 hours left', threeDays, { timeLeftForEnd: 35.5 * HOUR }, falling, [52, 2]],
    ['is free in the last hour', threeDays, { timeLeftForEnd: HOUR - 1 }, falling, [150, 2]],
    [
      'costs the full price in an event of less than an hour',
      { levelSkipPrice: 50, durationAfterStarted: 1000 },
      {},
      falling,
      [100, 2],
    ],
    ['does nothing without a price', {}, {}, {}, [150, 1]],
    ['does nothing without enough crystals', { levelSkipPrice: 200 }, {}, {}, [150, 1]],
  ])('%s', async (_name, eventConfig, members, options, expected) => {
    expect(await buy(eventConfig, members, options)).toEqual(expected);
  });

  test('unblocks touches even when the checks have blocked them', async () => {
    const blocker = new inputBlocker();
    stage.canvas.addChild(node({ components: [blocker] }));
    stage.advance(0);
    blockInput(true);
    await buy({ levelSkipPrice: 50 }, {});
    expect(blocker.isBlocking).toBe(false);
  });

  test('tells a player with too few crystals the price', async () => {
    await buy({ levelSkipPrice: 200 }, {});
    expect(actions.optionsOf['noRuby']).toEqual({ resource: CRYSTAL, price: 200 });
  });
});
