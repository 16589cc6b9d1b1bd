import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { EventRecord } from './EventState';
import { Answer, createEvent, Records } from './events.fixture';

const HOUR = 3_600_000;
const NOON = new Date(2025, 5, 10, 12);
const after = (hours: number): Date => new Date(NOON.getTime() + hours * HOUR);
const stored = (hours: number): string => after(hours).toISOString();

beforeEach(() => void vi.useFakeTimers({ now: NOON }));
afterEach(() => void vi.useRealTimers());

const load = (record: EventRecord, config: BaseEventGameConfig = {}) => {
  const event = createEvent('easter', { config }, new Records({ easter: record }));
  event.init();
  return event;
};

test.each<[string, EventRecord, BaseEventGameConfig, number | false]>([
  ['is counted to the stored end', { endDate: stored(2) }, { durationAfterStarted: 9 * HOUR }, 2],
  [
    'is 0 if the stored end is null, which stands for an invalid date',
    { endDate: null },
    { durationAfterStarted: 9 * HOUR },
    0,
  ],
  ['is counted from the start', { startedAt: stored(-1) }, { durationAfterStarted: 9 * HOUR }, 8],
  ['counts whole days', { startedAt: stored(-1) }, { maxDuration: 24 * HOUR }, 12],
  ['counts days from 5 am', { startedAt: stored(-1) }, { maxDuration: 24 * HOUR, restartHour: 5 }, 17],
  ['counts 4 am as yesterday', { startedAt: stored(-8) }, { maxDuration: 48 * HOUR, restartHour: 5 }, 17],
  ['is counted to the date from `getEndDate`', {}, { getEndDate: () => after(3) }, 3],
  ['is false without any date', {}, { getEndDate: () => undefined }, false],
  [
    'is counted from the start of the wait for an extension',
    { awaitingExtension: true, awaitExtensionStartedAt: stored(-1), endDate: stored(9) },
    { awaitExtensionDuration: 4 * HOUR },
    3,
  ],
  [
    'is still counted after completion, if the table says so',
    { active: false, completed: true, startedAt: stored(-1) },
    { durationAfterStarted: 9 * HOUR, countTimeAfterCompletion: true },
    8,
  ],
  ['is false after a run', { active: false, endDate: stored(9) }, { durationAfterStarted: 9 * HOUR }, false],
])('the time left %s', (_name, record, config, hours) => {
  const left = load({ active: true, ...record }, config).timeLeftForEnd;
  expect(left).toBe(hours && hours * HOUR);
});

test('the time till the start is only counted before the first run', () => {
  const config = { startDate: after(5) };
  expect(
    [{}, { active: true }, { ended: true }].map((record) => load(record, config).timeLeftTillStart),
  ).toEqual([5 * HOUR, false, false]);
  expect(load({}).timeLeftTillStart).toBe(false);
});

test('an event has no stored record before its first change, and a reset keeps only the named params', () => {
  const records = new Records();
  const event = createEvent('easter', {}, records);
  event.init();
  expect(event.getParam('state')).toBeUndefined();
  expect(records.events).toEqual({});
  event.setParam('state', 3, false);
  event.isCompleted = true;
  expect(records.events['easter']).toMatchObject({ completed: true, params: { state: 3 } });
  expect(records.saves).toBe(0);
  event.setParam('other', 1);
  event.resetParams(true, ['state']);
  expect([records.events['easter'].params, records.saves]).toEqual([{ state: 3 }, 2]);
  event.resetParams();
  expect(event.data.params).toEqual({});
});

test('a restart with better rewards is offered until the limit, and is due once the player has agreed', () => {
  const event = createEvent('easter', {
    config: { maxPrestigeCounter: 1 },
    startPrestigeCondition: new Answer(),
  });
  expect([event.isPrestigeAvailable(), event.canStartPrestige()]).toEqual([true, false]);
  event.isPrestigeAccepted = true;
  event.eventPrestigeCounter = 1;
  expect([event.isPrestigeAvailable(), event.canStartPrestige()]).toEqual([false, true]);
  // Most events can't restart.
  expect(createEvent('easter').isPrestigeAvailable()).toBe(false);
});
