import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { openRecord } from './testRecord';

const [money, crystal] = [1, 2];
const { roomsConfig } = config.meta;
const realRooms = { ...roomsConfig };

const room = (configId: number, more: object = {}) => ({
  configId,
  available: true,
  tasks: {
    1: { price: 100, resource: money, itemsGroups: [] },
    2: { price: 7, resource: crystal, itemsGroups: [] },
    3: { itemsGroups: [8, 9] },
  },
  itemsConfig: {
    1: { group: 8, cost: 5, resource: crystal },
    2: { group: 9, cost: 300, resource: money },
  },
  openNewRoom: { price: 50 },
  ...more,
});

beforeEach(() => {
  for (const id of Object.keys(roomsConfig)) delete roomsConfig[id];
  const rooms = [room(1), room(2, { eventRoom: true }), room(3, { available: false })];
  Object.assign(roomsConfig, Object.fromEntries(rooms.map((record) => [record.configId, record])));
});
afterEach(() => {
  vi.restoreAllMocks();
  Object.assign(roomsConfig, realRooms);
});

test('the needed money leaves out completed tasks, and the price of all tasks includes them', async () => {
  const state = { uid: 'r', configId: 1, tasks: { 1: { completed: true } } };
  const { record } = await openRecord({ id: 'anna', resources: { [money]: 90 }, rooms: { r: state } });
  // Room 2 belongs to an event, room 3 isn't available, and there is no room 4.
  expect([1, 2, 3, 4].map((id) => record.getMoneyToCompleteRoomRemainingTasks(id))).toEqual([350, 450, 0, 0]);
  expect([record.getNeededMoneyToCompleteRoomTasks(1), record.getNeededMoneyToCompleteTasks()]).toEqual([
    260, 260,
  ]);
  // `true` adds the rooms of events.
  expect(record.getNeededMoneyToCompleteTasks(true)).toBe(710);
  // The price of all tasks, in all resources. A task without a price costs as much as the first
  // of its furniture that has one.
  expect(record.getNeededMoneyToCompleteAllTasks()).toBe(100 + 7 + 5 + 50);
  Object.assign(record.getRooms()['r'], { tasksComplete: true });
  expect(record.getMoneyToCompleteRoomRemainingTasks(1)).toBe(50);
});

test('order groups are added up until their rewards cover the needed money', async () => {
  const { record } = await openRecord({ id: 'anna' });
  const order = (amount: number, resource = money) => ({ reward: [{ type: 'resource', resource, amount }] });
  const groups = [
    [1, [order(50), order(0), order(500, crystal)]],
    ['2', [order(100), { reward: [{ type: 'item', amount: 9 }] }]],
  ] as const;
  expect(record.getMoneyRewardForAllMergeTask(groups)).toBe(150);
  expect([50, 120, 200].map((need) => record.getMergeTaskGroupByNeedMoney(groups, need))).toEqual([
    1,
    2,
    false,
  ]);
});
