import { DI, Inject } from '@quorvane/corebits';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { EventGame } from '../modules/events/EventGame';
import { EventGameManager } from '../modules/events/EventGameManager';
import { MockMetaCondition } from './CompositeCondition';
import {
  ArtGalleryEventGameCompletionCondition,
  BattlePassHasRewardCondition,
  CompleteBoardGameTutorialCondition,
  DailyTasksComplete,
  EventEndTaskCompleteCondition,
  IsRewardReceivedCondition,
} from './eventRewards';
import {
  EventActiveCondition,
  EventExtensionRejectedCondition,
  EventGameGroupCondition,
  EventGameIsNotActiveCondition,
  EventGameParamCondition,
  EventGamePrestigeAvailableCondition,
  EventGameStartDependentCondition,
  OtherExclusiveEventGameCondition,
} from './liveEvents';

interface TestEvent extends Record<string, unknown> {
  params?: Record<string, unknown>;
  ended?: boolean;
}

const never = new Date(Number.NaN);
const events: EventGame[] = [];
const manager = new EventGameManager({ events });
const di = new DI({ EventGameManager: DI.value(manager) });

/** Replaces the game's events with these, given by name. */
function given(all: Record<string, TestEvent>): void {
  const made = Object.entries(all).map(([eventName, { params = {}, ended = false, ...own }]) => ({
    eventName,
    enabled: true,
    endDate: never,
    data: {},
    getParam: (name: string) => params[name],
    isPrestigeAvailable: () => false,
    isFirstStart: () => !ended,
    ...own,
  }));
  events.splice(0, Number.POSITIVE_INFINITY, ...(made as unknown as EventGame[]));
}

beforeEach(() => {
  di.setSingleton('EventGameManager', manager);
  Inject.setRegistry({ getInject: () => manager });
});
afterEach(() => Inject.setRegistry(null));

test('an event that is not known or never ran is inactive, and no extension of it was rejected', () => {
  given({ pass: {}, party: { isActive: true, isExtensionRejected: true } });
  const isActive = (name: string, wanted: boolean) => new EventActiveCondition(di, name, wanted).check();
  expect([
    isActive('pass', false),
    isActive('pass', true),
    isActive('nobody', false),
    isActive('party', true),
  ]).toEqual([true, false, true, true]);
  expect(new EventExtensionRejectedCondition(di, 'nobody').check()).toBe(false);
  expect(new EventExtensionRejectedCondition(di, 'party').check()).toBe(true);
});

test("an event's parameter is compared as it is, or by a test; an unknown event is an error", () => {
  given({ cup: { params: { shown: 1 } } });
  const check = (expected: unknown) => new EventGameParamCondition(di, 'cup', 'shown', expected).check();
  expect([check(1), check(true), check((value: number) => value > 0)]).toEqual([true, false, true]);
  expect(() => new EventGameParamCondition(di, 'cap', 'shown', 1).check()).toThrow('Not found event: cap');
});

test('only an ended event has a closing scene to show, until one has been played', () => {
  const played = new Set<string>();
  const taskStorageAdapter = { load: (id: string) => ({ executed: played.has(id) }) };
  const options = { di, taskStorageAdapter, eventName: 'cup', endTasksIds: ['win', 'fail'] };
  const condition = new EventEndTaskCompleteCondition(options);
  given({ cup: {} });
  expect(condition.check()).toBe(true);
  given({ cup: { isEnded: true } });
  expect(condition.check()).toBe(false);
  played.add('fail');
  expect(condition.check()).toBe(true);
});

test('conditions check other events that are exclusive or share a type or group', () => {
  given({
    a: { exclusive: true, isActive: true, eventType: 'pass', eventGroup: 'g' },
    b: { exclusive: true, eventType: 'pass' },
    off: { isActive: true, eventType: 'pass', enabled: false },
  });
  const others = (eventName: string) =>
    new OtherExclusiveEventGameCondition({ di, eventName, isActive: false }).check();
  expect([others('a'), others('b')]).toEqual([true, false]);
  // With `strict`, the condition never holds without an `eventName`.
  expect(new OtherExclusiveEventGameCondition({ di, strict: true }).check()).toBe(false);
  const idle = (options: object) => new EventGameIsNotActiveCondition(options).check();
  expect([
    idle({ eventType: 'pass' }),
    idle({ eventType: 'pass', exclude: ['a'] }),
    idle({ eventGroup: 'g' }),
    // The type alone counts.
    idle({ eventType: 'other', eventGroup: 'g' }),
  ]).toEqual([false, true, false, true]);
  expect(() => idle({})).toThrow('Invalid params');
});

test('the first start of an event has a condition of its own', () => {
  const no = new MockMetaCondition(false);
  const check = () =>
    new EventGameStartDependentCondition({ eventName: 'dice', regularStartCondition: no }).check();
  // The first start has no condition, so nothing prevents it.
  given({ dice: { eventGroup: 'boards' } });
  expect([check(), new EventGameGroupCondition({ group: 'boards', isFirstStart: true }).check()]).toEqual([
    true,
    true,
  ]);
  given({ dice: { eventGroup: 'boards', ended: true } });
  expect([check(), new EventGameGroupCondition({ group: 'boards', isFirstStart: true }).check()]).toEqual([
    false,
    false,
  ]);
  // An event that is not known can neither start nor restart with better rewards.
  given({});
  expect([check(), new EventGamePrestigeAvailableCondition({ eventName: 'dice' }).check()]).toEqual([
    false,
    false,
  ]);
});

test.each<[string, TestEvent, boolean]>([
  [
    'all paid',
    { params: { tasks: [{ isComplete: true, isRewarded: true }], isRewardsReceived: true } },
    true,
  ],
  ['the day itself not paid', { params: { tasks: [{ isComplete: true, isRewarded: true }] } }, false],
  ['paid, but not complete', { params: { tasks: [{ isRewarded: true }], isRewardsReceived: true } }, false],
  ['no tasks yet', { params: { isRewardsReceived: true } }, false],
  ['too late', { params: { tasks: [], isRewardsReceived: true }, endDate: new Date(0) }, false],
])('daily tasks count as complete or not: %s', (_name, event, expected) => {
  given({ day: event });
  expect(new DailyTasksComplete({ di, eventName: 'day' }).check()).toBe(expected);
});

test('conditions recognise finished galleries, rewards to take, completed lessons and paid events', () => {
  const gallery = (last: boolean, stages: boolean[]) => {
    given({ art: { isLastPainting: () => last, getRewardsState: () => stages } });
    return new ArtGalleryEventGameCompletionCondition({ di, eventName: 'art' }).check();
  };
  expect([gallery(true, [true, false]), gallery(true, [true, true]), gallery(false, [true])]).toEqual([
    false,
    true,
    false,
  ]);
  const rewards: object[] = [];
  given({
    pass: { data: { startedAt: 'then' }, getPossibleRewards: () => rewards },
    dice: { getCompletedTutorials: () => ['roll'], params: { isRewardsReceived: true } },
  });
  const hasReward = new BattlePassHasRewardCondition(manager, 'pass');
  expect(hasReward.check()).toBe(false);
  rewards.push({});
  expect(hasReward.check()).toBe(true);
  expect(new BattlePassHasRewardCondition(manager, 'nobody').check()).toBe(false);
  const knows = (tutorialId: string) =>
    new CompleteBoardGameTutorialCondition({
      eventName: 'dice',
      tutorialId,
      eventGameManager: manager,
    }).check();
  expect([knows('roll'), knows('build')]).toEqual([true, false]);
  expect(new IsRewardReceivedCondition({ di, eventName: 'dice' }).check()).toBe(true);
  expect(new IsRewardReceivedCondition({ di, eventName: 'nobody' }).check()).toBe(false);
});
