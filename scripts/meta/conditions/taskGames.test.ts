import { globals } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { TaskRecord } from '../modules/tasks/taskGameStorage';
import { DateCondition, DatesCompareCondition, UserCreatedAtDateCondition } from './dates';
import {
  CompositeTaskGameCondition,
  ExecutedBeforeStartDate,
  ExecutedInAnotherRoomCondition,
  ExecutedYesterdayOrBeforeTaskGameCondition,
  TaskGameCondition,
} from './taskGames';

const MIDNIGHT = Date.UTC(2025, 5, 10);
const task = (time: number, room?: number) => ({
  isExecuted: true,
  executedAt: new Date(time),
  getParam: () => room as never,
});

beforeEach(() => void vi.useFakeTimers({ now: MIDNIGHT + 1000 }));
afterEach(() => {
  vi.useRealTimers();
  delete globals['currentRoom'];
});

// If nothing is stored, the scene counts neither as played nor as not played. Without `isExecuted` the
// condition only fails if `strict` requires a record.
test.each<[object, TaskRecord, boolean]>([
  [{ isExecuted: true }, {}, false],
  [{ isExecuted: false }, {}, false],
  [{ isExecuted: false }, { executed: false }, true],
  [{ strict: true }, {}, false],
  [{ strict: true }, { executed: false }, true],
  [{}, {}, true],
])('with the options %o, the condition for a scene stored as %o is %s', (options, record, expected) => {
  const taskStorageAdapter = { load: () => record };
  expect(new TaskGameCondition({ taskId: 'intro', taskStorageAdapter, ...options }).check()).toBe(expected);
});

test('a scene may play again the next day, in another season or in another room', () => {
  const daily = new ExecutedYesterdayOrBeforeTaskGameCondition();
  expect([
    daily.check(task(MIDNIGHT)),
    daily.check(task(MIDNIGHT - 1)),
    daily.check(task(Number.NaN)),
  ]).toEqual([false, true, false]);
  const elsewhere = new ExecutedInAnotherRoomCondition();
  // The player is in no room yet.
  expect(elsewhere.check(task(0, 5))).toBe(false);
  globals['currentRoom'] = { uid: 'r', configId: 5 };
  expect([elsewhere.check(task(0, 5)), elsewhere.check(task(0, 4)), elsewhere.check(task(0))]).toEqual([
    false,
    true,
    true,
  ]);
  const season = new ExecutedBeforeStartDate(new Date(MIDNIGHT));
  const both = new CompositeTaskGameCondition({ conditions: [season, elsewhere] });
  expect([both.check(task(MIDNIGHT - 1, 4)), both.check(task(MIDNIGHT, 4))]).toEqual([true, false]);
});

test('dates are compared with the current time and with each other', () => {
  const now = new Date(MIDNIGHT + 1000);
  const holds = (bounds: object) => new DateCondition(bounds).check();
  expect([
    holds({ lt: now }),
    holds({ lte: now }),
    holds({ gte: () => now, lt: () => undefined }),
    holds({ gte: new Date(Number.NaN) }),
  ]).toEqual([false, true, true, false]);

  const compare = (flags: object, secondDate: Date | string = now) =>
    new DatesCompareCondition({ firstDate: () => now, secondDate, ...flags }).check();
  expect([
    compare({ lte: true }),
    compare({}),
    compare({ lt: false }),
    // One of the relations is enough.
    compare({ lt: true, gt: true }, '2020-01-01'),
    compare({ lt: true, gt: true }, 'soon'),
  ]).toEqual([true, false, false, true, false]);
});

test.each<[unknown, boolean]>([
  // Without a date, the account counts as old.
  [undefined, false],
  [MIDNIGHT, true],
  ['2025-06-10T00:00:00.000Z', true],
])('an account created at %s is compared with a date', (createdAtServer, isNew) => {
  const check = (bounds: object) =>
    new UserCreatedAtDateCondition({ userStorage: { data: { createdAtServer } }, ...bounds });
  expect(check({ gte: new Date(MIDNIGHT) }).check()).toBe(isNew);
  expect(check({ lt: new Date(MIDNIGHT) }).check()).toBe(!isNew);
  expect(new UserCreatedAtDateCondition({}).check()).toBe(false);
});
