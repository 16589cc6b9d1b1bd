import { Inject } from '@quorvane/corebits';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EventGameAnalyticsAdapter } from './EventGameAnalyticsAdapter';

const adapter = new EventGameAnalyticsAdapter();
const startedAt = new Date(2025, 2, 8, 23, 30).toISOString();
const stamp = (eventName: string) => adapter.getStartDateStampForEvent({ eventName, data: { startedAt } });

// A Tuesday.
beforeEach(() => vi.useFakeTimers({ now: new Date(2025, 2, 11, 8) }));
afterEach(() => {
  vi.useRealTimers();
  Inject.setRegistry(null);
});

test('events with a shared start are dated by it, all others by the player’s own start', () => {
  expect(stamp('cashDash')).toBe(20250310);
  expect(stamp('cashDashBattlePass')).toBe(20250310);
  expect(stamp('winterBoardGame')).toBe(20250307);
  // Unlike the winter board, the boards of spring and summer have no shared start.
  expect(stamp('springBoardGame')).toBe(20250308);
  expect(stamp('easter')).toBe(20250308);
  expect(adapter.getStartDateStampForEvent({ eventName: 'easter', data: {} })).toBeUndefined();
});

test.each([
  ['the first `preciseThrow` is dated by the current day', true, 20250311],
  ['later ones are dated by the Wednesday on which they begin', false, 20250312],
])('%s', (_, isFirst, expected) => {
  const games = { getEventByName: () => ({}), eventGroupIsFirstStart: () => isFirst };
  Inject.setRegistry({ getInject: () => games });
  expect(stamp('preciseThrow')).toBe(expected);
});
