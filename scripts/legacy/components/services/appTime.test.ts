import { storage as deviceStorage, MemoryBacking } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type RequestDone, requester } from '#scripts/backend/requester';
import { AppTime } from './appTime';

type Answer = RequestDone<{ serverTime?: number }>;

const now = 1_700_000_000;
let asked: Answer[];

beforeEach(() => {
  asked = [];
  vi.useFakeTimers({ now: now * 1000 });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(requester, 'get').mockImplementation((_path, done) => asked.push(done as Answer));
  deviceStorage.setBacking(new MemoryBacking());
  deviceStorage.set('localTimeDiff', '120');
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const pass = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);

test('the clock keeps the last known difference to the server, and asks again after a jump', () => {
  const clock = new AppTime();
  expect(clock.appTime).toBe(now + 120);
  pass(3);
  expect([clock.appTime, asked.length]).toEqual([now + 123, 0]);
  pass(7);
  expect([clock.appTime, asked.length]).toEqual([now + 130, 1]);
  pass(-3600);
  expect([clock.appTime, asked.length]).toEqual([now + 130 - 3600, 1]);
  asked[0]({ serverTime: now + 500 }, null);
  expect([clock.appTime, deviceStorage.get('localTimeDiff')]).toEqual([now + 500, '4090']);
});

test('all callers that wait for the time share one answer', () => {
  const clock = new AppTime();
  const [first, second] = [vi.fn(), vi.fn()];
  clock.updateAppTime(first);
  clock.updateAppTime(second);
  expect(asked).toHaveLength(1);
  asked[0]({ serverTime: now + 5 }, null);
  vi.advanceTimersByTime(1000);
  expect([first.mock.calls, second.mock.calls]).toEqual([[[now + 5]], [[now + 5]]]);
});

test('a fresh answer of the server is used again, unless the clock of the device was set since', () => {
  const clock = new AppTime();
  clock.updateAppTime();
  asked[0]({ serverTime: now + 5 }, null);
  const done = vi.fn();
  clock.updateAppTime(done);
  expect([done.mock.calls, asked.length]).toEqual([[[now + 5]], 1]);
  pass(60);
  clock.updateAppTime(done);
  expect([done.mock.calls.length, asked.length]).toEqual([1, 2]);
});

test('a request for the time waits 0.6 seconds at most, and a late answer changes nothing', () => {
  const clock = new AppTime();
  const done = vi.fn();
  clock.updateAppTime(done);
  vi.advanceTimersByTime(600);
  expect(done).toHaveBeenCalledExactlyOnceWith(now + 121);
  asked[0]({ serverTime: 5 }, null);
  expect([done.mock.calls.length, deviceStorage.get('localTimeDiff')]).toEqual([1, '120']);
  clock.updateAppTime(done);
  asked[1](null, { status: 0 });
  vi.advanceTimersByTime(600);
  expect(done).toHaveBeenCalledTimes(2);
});

test('a time is wrong when the device is more than a minute behind it', () => {
  const clock = new AppTime();
  expect([clock.isWrongTimer(now + 60), clock.isWrongTimer(now + 61)]).toEqual([false, true]);
});
