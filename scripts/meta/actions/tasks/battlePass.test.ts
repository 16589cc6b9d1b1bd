import { Inject } from '@quorvane/corebits';
import { errorHook } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { fakeEvent, recordEvents, watchActions } from '../actions.fixture';
import type { BattlePassEvent, BattlePassTask, BattlePassTasks } from './BattlePassTask';
import { CheckBattlePassTasksAction } from './CheckBattlePassTasksAction';
import type { ProgressCounters } from './ProgressCounters';
import { UpdateBattlePassTasksAction } from './UpdateBattlePassTasksAction';

const points = (amount: number) => [{ type: resourcesEnum.springPassPoint, amount }];
const TODAY = 1000;

let player: Awaited<ReturnType<typeof openRecord>>;
let fake: ReturnType<typeof fakeEvent<BattlePassEvent>>;
/** When the current day of tasks began, in milliseconds. A higher value begins another day. */
let today: number;
/** The last room that the player has opened. */
let room: number;
let hasPass: boolean;

const create = {
  trackingName: 'createCount',
  count: [2, 4],
  reward: [points(20), points(40)],
  trackingData: [
    [
      { openRoom: 5, dataVariants: ['late'] },
      { openRoom: 1, dataVariants: ['cup', 'vase'] },
    ],
    [{ openRoom: 1, dataVariants: ['vase'] }],
  ],
};
const tasksTypes = {
  merge: { trackingName: 'mergeCount', count: 10, reward: points(10) },
  emit: { trackingName: 'emitCount', count: 10, reward: points(10) },
  orders: { trackingName: 'tasksCompleteCount', count: 1, reward: points(10) },
  create,
};
const slots = (...types: string[][]) => types.map((names) => ({ types: names }));

beforeEach(async () => {
  player = await openRecord({ id: 'anna', params: { progressTracking: { mergeCount: 5 } } });
  [today, room, hasPass] = [TODAY, 3, false];
  const tasksConfig = {
    permanent: slots(['merge'], ['emit']),
    daily: slots(['merge'], ['create'], ['create'], ['emit', 'orders']),
  };
  const config = { tasksConfig, tasksTypes, getDailyTasksStartDate: () => new Date(today) };
  fake = fakeEvent(config, { hasBattlePass: () => hasPass });
  vi.spyOn(Date, 'now').mockImplementation(() => today + 1);
  vi.spyOn(Math, 'random').mockReturnValue(0);
});
afterEach(() => {
  vi.restoreAllMocks();
  Inject.setRegistry(null);
});

const counters = () => player.record.getParam<ProgressCounters>('progressTracking')!;
const tasks = () => fake.params['tasks'] as BattlePassTasks;
const namesOf = (list: BattlePassTask[]) =>
  list.map(({ trackingName, trackingData }) => trackingData?.[0] ?? trackingName);

async function update(): Promise<BattlePassTasks> {
  const metaHelper = { getLastOpenRoom: () => ({ roomId: room }) as never };
  await new UpdateBattlePassTasksAction({
    eventGame: fake.event,
    userStorage: player.record,
    metaHelper,
  }).run();
  return tasks();
}

test('on the first day, one daily task is to log in; the last one is only for owners of the pass', async () => {
  const { permanent, daily } = await update();
  expect(namesOf(permanent)).toEqual(['mergeCount', 'emitCount']);
  // Every type but creating comes once in a draw.
  expect(namesOf(daily)).toEqual(['login', 'cup', 'vase', 'tasksCompleteCount']);
  expect(daily.map(({ isPremiumTask = false }) => isPremiumTask)).toEqual([false, false, false, true]);
  expect(daily[0]).toMatchObject({ isComplete: true, reward: [] });
  expect(daily[1]).toMatchObject({ count: 2, reward: points(20), startCount: { cup: 0 } });
  expect(counters()).toMatchObject({ createCount: { cup: 0, vase: 0 } });
});

test('a permanent task is replaced once it is done, a daily one when a new day begins', async () => {
  const { permanent, daily } = await update();
  const [merge, emit] = permanent;
  const cup = daily[1];
  merge!.isComplete = true;
  await update();
  expect([permanent[0] === merge, permanent[1], daily[1]]).toEqual([false, emit, cup]);
  today += 5000;
  player.record.getParam<{ createCount: Record<string, number> }>('progressTracking')!.createCount['cup'] = 7;
  await update();
  expect(daily.every(({ startDate }) => startDate > today)).toBe(true);
  expect(namesOf(daily)).toEqual(['mergeCount', 'cup', 'vase', 'emitCount']);
  expect(daily[3]?.isPremiumTask).toBe(true);
  // Still counted: the new task asks for the same.
  expect([counters()['createCount'], daily[1]?.startCount]).toEqual([{ cup: 7, vase: 0 }, { cup: 7 }]);
});

test('tasks that were drawn while the clock was ahead are replaced the next morning', async () => {
  const { daily } = await update();
  const drawn = [...daily];
  for (const task of daily) task.startDate += 365 * 86_400_000;
  await update();
  expect(daily).toEqual(drawn);
  today += 5000;
  await update();
  expect(daily.some((task) => drawn.includes(task))).toBe(false);
});

test('items that no task asks for are not counted any more, unless another pass needs them', async () => {
  await update();
  const daily = [{ trackingName: 'createCount', trackingData: ['vase'] }];
  player.record.data.events = { other: { params: { tasks: { permanent: [], daily } } } };
  today += 5000;
  room = 5;
  await update();
  expect(namesOf(tasks().daily)).toEqual(['mergeCount', 'late', 'late', 'emitCount']);
  expect(counters()['createCount']).toEqual({ vase: 0, late: 0 });
});

test('a task that can’t be replaced stays, and an empty place is filled', async () => {
  const { permanent } = await update();
  const old = permanent[0]!;
  old.isComplete = true;
  Object.assign(fake.event.config, { tasksTypes: { ...tasksTypes, merge: undefined } });
  await update();
  expect(permanent[0]).toBe(old);
  // Earlier versions of the game have left such gaps.
  permanent[1] = undefined as never;
  await update();
  expect(permanent[1]?.trackingName).toBe('emitCount');
});

test('a pass without a config for tasks has no tasks', async () => {
  Object.assign(fake.event.config, { tasksConfig: undefined });
  expect(await update()).toBeUndefined();
});

test('done tasks are paid together and replaced; after a failed payment, touches work again', async () => {
  const actions = watchActions();
  Object.assign(player.services, {
    sdks: { analytics: { event: (...event: unknown[]) => player.reported.push(event) } },
  });
  const task = (fields: object) => ({
    trackingName: 'mergeCount',
    startCount: 0,
    count: 5,
    reward: points(1),
    ...fields,
  });
  // The player has no pass yet: daily tasks from the premium one on aren't paid.
  fake.params['tasks'] = {
    permanent: [task({ count: 6 }), task({})],
    daily: [task({ isComplete: true }), task({ reward: points(3) }), task({ isPremiumTask: true }), task({})],
  };
  const { heard, stop } = recordEvents('blockUserInput', 'mergeManager:updateState');
  const check = async () => {
    const { actionManager } = actions;
    await new CheckBattlePassTasksAction({
      eventGame: fake.event,
      userStorage: player.record,
      actionManager,
    }).run();
    await new Promise((resolve) => setTimeout(resolve));
  };
  await check();
  expect(actions.ran).toEqual(['giveReward', 'updateBattlePassTasks']);
  expect(actions.optionsOf['giveReward']?.['reward']).toEqual([...points(1), ...points(3)]);
  expect(player.reported.map(([, data]) => data)).toEqual([
    { type: 'taskComplete', index: 2, isDaily: false },
    { type: 'taskComplete', index: 2, isDaily: true },
  ]);
  expect(heard).toEqual(['blockUserInput true', 'mergeManager:updateState', 'blockUserInput false']);
  await check();
  expect(actions.ran).toHaveLength(2);

  hasPass = true;
  actions.plays['giveReward'] = () => Promise.reject(new Error('full'));
  heard.length = 0;
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  await check();
  unhook();
  stop();
  expect([heard, faults.length]).toEqual([['blockUserInput true', 'blockUserInput false'], 1]);
});
