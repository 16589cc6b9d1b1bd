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
  expect(stamp('springBoardGame')).toBe(20250308);
  expect(stamp('easter')).toBe(20250308);
  expect(adapter.getStartDateStampForEvent({ eventName: 'easter', data: {} })).toBeUndefined();
});

test('the first `preciseThrow` is dated by the present day, later ones by the Wednesday they begin', () => {
  expect(stamp('preciseThrow')).toBe(20250312);
  const games = { getEventByName: () => ({}), eventGroupIsFirstStart: () => true };
  Inject.setRegistry({ getInject: () => games });
  expect(stamp('preciseThrow')).toBe(20250311);
});
