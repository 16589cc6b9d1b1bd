import { Inject } from '@quorvane/corebits';
import { node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { EventGameManager } from '../../modules/events/EventGameManager';
import { fakeEvent, recordEvents, watchActions } from '../actions.fixture';
import { CheckDailyTasksAction } from './CheckDailyTasksAction';
import { CompleteDailyTasksAction, type CompleteDailyTasksActionOptions } from './CompleteDailyTasksAction';
import { CreateDailyTasksAction } from './CreateDailyTasksAction';
import type { DailyTask, DailyTasksEvent } from './DailyTask';
import type { ProgressCounters } from './ProgressCounters';

const [MONEY, CRYSTAL, CUP] = [1, 2, 27];
const pay = (type: number, amount = 1) => ({ type, amount }) as RewardRecord;

let counters: ProgressCounters;
let isChampionship: boolean;
let moneyNeeded: number;
const userStorage = {
  getParam: () => counters as never,
  getEventGameData: () => ({ active: isChampionship }) as never,
  getNeededMoneyToCompleteTasks: () => moneyNeeded,
};

beforeEach(() => {
  counters = {};
  isChampionship = false;
  moneyNeeded = 100;
});
afterEach(() => void vi.restoreAllMocks());

describe('drawing the tasks of the day', () => {
  const draw = async (config: object, params: object = {}) => {
    const fake = fakeEvent<DailyTasksEvent>(config);
    Object.assign(fake.params, params);
    const rewardManager = { get: (request: object) => (request as { reward: RewardRecord[] }).reward };
    await new CreateDailyTasksAction({ eventGame: fake.event, userStorage, rewardManager }).run();
    return { ...fake, tasks: fake.params['tasks'] as DailyTask[] };
  };
  const tasksTypes = {
    merge: { trackingName: 'mergeCount', count: { min: 10, max: 30, step: 10 } },
    earn: { trackingName: 'earnCount', trackingData: [MONEY, CUP], count: 500 },
    never: { trackingName: 'emitCount', count: 1, conditions: [{ check: () => false }] },
  };
  const slot = { types: ['merge', 'earn', 'never', 'unknown'], reward: [pay(MONEY), pay(CRYSTAL), pay(CUP)] };

  test('no type or reward comes twice, even if a slot gives no task; progress counts from now on', async () => {
    counters = { mergeCount: 7, earnCount: { 1: 1200 } };
    vi.spyOn(Math, 'random').mockReturnValue(0);
    const { tasks } = await draw({ tasksConfig: [slot, slot, slot], tasksTypes });
    expect(tasks).toMatchObject([
      { trackingName: 'mergeCount', startCount: 7, count: 10, reward: pay(MONEY) },
      { trackingName: 'earnCount', startCount: { 1: 1200, 27: 0 }, count: 500, reward: pay(CRYSTAL) },
    ]);
  });

  test.each([
    [0.99, { min: 10, max: 30, step: 10 }, 30],
    [0.99, { min: 5, max: 7 }, 7],
    // A step that isn't positive counts as 1.
    [0.5, { min: 5, max: 7, step: 0 }, 6],
    [0.99, { min: 5, max: 7, step: -1 }, 7],
    // 25 can't be reached in steps of 10.
    [0.99, { min: 10, max: 25, step: 10 }, 20],
  ])('at the random value %d, the range %o gives %d', async (luck, count, expected) => {
    vi.spyOn(Math, 'random').mockReturnValue(luck);
    const types = { merge: { trackingName: 'mergeCount', count } };
    const { tasks } = await draw({ tasksConfig: [slot], tasksTypes: types });
    expect(tasks[0]?.count).toBe(expected);
  });

  test('rewards that the player can’t use are left out', async () => {
    moneyNeeded = 0;
    const only = (reward: RewardRecord[]) => draw({ tasksConfig: [{ ...slot, reward }], tasksTypes });
    expect((await only([pay(MONEY), pay(CUP)])).tasks[0]?.reward).toBeUndefined();
    isChampionship = true;
    expect((await only([pay(MONEY), pay(CUP)])).tasks[0]?.reward).toEqual(pay(CUP));
  });

  test('removes the mark that the day before was paid', async () => {
    const { params } = await draw({ tasksConfig: [slot], tasksTypes }, { isRewardsReceived: true });
    expect(params['isRewardsReceived']).toBe(false);
  });
});

describe('checking the tasks of the day', () => {
  const check = async (task: Partial<DailyTask>, params: object = {}): Promise<boolean> => {
    const tasks = [{ startCount: 0, isComplete: false, ...task }];
    const fake = fakeEvent<DailyTasksEvent>();
    Object.assign(fake.params, { tasks, ...params });
    await new CheckDailyTasksAction({ eventGame: fake.event, userStorage }).run();
    return tasks[0]!.isComplete;
  };
  const earn = { trackingName: 'earnCount', trackingData: [MONEY], startCount: { 1: 1200 }, count: 500 };

  test.each<[string, ProgressCounters, Partial<DailyTask>, boolean]>([
    ['10 of 10', { mergeCount: 15 }, { trackingName: 'mergeCount', startCount: 5, count: 10 }, true],
    ['9 of 10', { mergeCount: 14 }, { trackingName: 'mergeCount', startCount: 5, count: 10 }, false],
    ['0 of 0, never counted', {}, { trackingName: 'mergeCount', count: 0 }, false],
    ['500 of 500 earned', { earnCount: { 1: 1700, 2: 9 } }, earn, true],
    ['499 of 500 earned', { earnCount: { 1: 1699, 2: 9 } }, earn, false],
    [
      '9 of 9 crystals, by a player who has never earned money',
      { earnCount: { 2: 9 } },
      { ...earn, trackingData: [MONEY, CRYSTAL], startCount: { 1: 0, 2: 0 }, count: 9 },
      true,
    ],
  ])(
    'a task is done when its count is reached, but never before the first such action: %s',
    async (_name, now, task, expected) => {
      counters = now;
      expect(await check(task)).toBe(expected);
    },
  );

  test('a task completed by a sale hides the offer to undo the sale, but not on a day that is paid', async () => {
    counters = { earnCount: { 1: 1700 } };
    const { heard, stop } = recordEvents('entityInfo:hideEntityInfo');
    expect(await check(earn, { isRewardsReceived: true })).toBe(false);
    await check(earn);
    stop();
    expect(heard).toHaveLength(1);
  });
});

describe('claiming the tasks of the day', () => {
  let stage: TestStage;
  let actions: ReturnType<typeof watchActions>;
  let fake: ReturnType<typeof fakeEvent<DailyTasksEvent>>;
  let events: ReturnType<typeof recordEvents>;
  let isWidgetShown: boolean;
  /** Resources whose icons can't be loaded. */
  let lost: number[];

  beforeEach(async () => {
    await openRecord();
    stage = createStage();
    actions = watchActions();
    fake = fakeEvent(
      { defaultCompletionReward: [pay(CRYSTAL, 50), pay(MONEY, 9)] },
      { eventName: 'dailyTasks' },
    );
    events = recordEvents('interface:dailyTasks:hide', 'mergeManager:updateState');
    [isWidgetShown, lost] = [true, []];
  });
  afterEach(() => {
    events.stop();
    stage.destroy();
    Inject.setRegistry(null);
  });

  const task = (isComplete: boolean, isRewarded = false) => ({
    isComplete,
    isRewarded,
    reward: pay(MONEY, 5),
  });
  const paid = () => (actions.optionsOf['giveReward']?.['reward'] as object[] | undefined) ?? null;
  const metaHelper = {
    getInterfaceItemNodeByName: () => isWidgetShown && node(),
    getResourceAsync: async (type: number) =>
      !lost.includes(type) && ({ node: node({ name: String(type) }), setRewardConfig: () => {} } as never),
  };

  async function claim(options: Partial<CompleteDailyTasksActionOptions>, ...tasks: object[]): Promise<void> {
    if (tasks.length) fake.params['tasks'] = tasks;
    const { actionManager } = actions;
    const eventGameManager = new EventGameManager({ events: [fake.event] });
    const services = { actionManager, eventGameManager, metaHelper, eventGameName: 'dailyTasks' };
    await new CompleteDailyTasksAction({ ...services, ...options }).run();
  }

  test('a task is paid once, with what other events add', async () => {
    const animatedNode = node();
    const options = { taskIndex: 0, reward: { ...pay(MONEY, 5), animatedNode }, extraReward: [pay(CUP)] };
    await Promise.all([claim(options, task(true)), claim(options)]);
    expect(paid()).toMatchObject([
      { type: CUP, isPrioritized: true },
      { type: MONEY, amount: 5, animatedNode, isPrioritized: true },
    ]);
    await claim(options);
    expect([actions.ran, events.heard]).toEqual([['giveReward'], ['mergeManager:updateState']]);
  });

  test.each<[string, Partial<CompleteDailyTasksActionOptions>, object]>([
    ['a task that is not done', { taskIndex: 0, reward: pay(MONEY) }, task(false)],
    ['a task that doesn’t exist', { taskIndex: 5, reward: pay(MONEY) }, task(true)],
    ['the day while a task is unclaimed', { isFinalTask: true, extraReward: [pay(CUP)] }, task(true)],
  ])('nothing is paid for %s', async (_name, options, only) => {
    await claim({ rewardHolder: node(), ...options }, only);
    expect([paid(), fake.saves]).toEqual([null, []]);
  });

  test('without the widget nothing is paid, and the task can be claimed later', async () => {
    isWidgetShown = false;
    await claim({ taskIndex: 0, reward: pay(MONEY) }, task(true));
    isWidgetShown = true;
    await claim({ taskIndex: 0, reward: pay(MONEY) });
    expect(actions.ran).toHaveLength(1);
  });

  test('pays all rewards of the day, even those without an icon, and hides the widget', async () => {
    lost = [MONEY];
    const rewardHolder = node({ children: [node({ name: 'old' })] });
    stage.canvas.addChild(rewardHolder);
    const options = { isFinalTask: true, rewardHolder };
    await claim(options, task(true, true), task(true, true));
    expect(paid()).toMatchObject([
      { type: CRYSTAL, animatedNode: { scale: 1.4 } },
      { type: MONEY, amount: 9 },
    ]);
    expect(rewardHolder.children.map(({ name }) => name)).toEqual([String(CRYSTAL)]);
    expect(events.heard).toEqual(['interface:dailyTasks:hide', 'mergeManager:updateState']);
    await claim(options);
    // "record" stands for `syncData`, which saves the marks.
    expect([actions.ran.length, fake.saves.at(-1)]).toEqual([1, 'record']);
  });
});
