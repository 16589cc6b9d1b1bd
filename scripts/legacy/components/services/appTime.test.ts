import { storage as deviceStorage, MemoryBacking } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type RequestDone, requester } from '#scripts/backend/requester';
import { AppTime } from './appTime';

type Answer = RequestDone<{ serverTime?: number }>;

const now = 1_700_000_000;
/** The callbacks of the requests to the server, which a test calls to answer them. */
let requests: Answer[];

beforeEach(() => {
  requests = [];
  vi.useFakeTimers({ now: now * 1000 });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(requester, 'get').mockImplementation((_path, done) => requests.push(done as Answer));
  deviceStorage.setBacking(new MemoryBacking());
  deviceStorage.set('localTimeDiff', '120');
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const turnClock = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);

test('the clock keeps the last known difference to the server, and asks the server after a jump', () => {
  const clock = new AppTime();
  expect(clock.appTime).toBe(now + 120);
  turnClock(3);
  expect([clock.appTime, requests.length]).toEqual([now + 123, 0]);
  turnClock(7);
  expect([clock.appTime, requests.length]).toEqual([now + 130, 1]);
  turnClock(-3600);
  // The first request has no answer yet, so there is no second one.
  expect([clock.appTime, requests.length]).toEqual([now + 130 - 3600, 1]);
  requests[0]({ serverTime: now + 500 }, null);
  // The device's clock now reads `now - 3590`.
  expect([clock.appTime, deviceStorage.get('localTimeDiff')]).toEqual([now + 500, '4090']);
});

test('all callers that wait for the time share one answer', () => {
  const clock = new AppTime();
  const [first, second] = [vi.fn(), vi.fn()];
  clock.updateAppTime(first);
  clock.updateAppTime(second);
  expect(requests).toHaveLength(1);
  requests[0]({ serverTime: now + 5 }, null);
  // Nobody is called again when the time to wait for the server is over.
  vi.advanceTimersByTime(1000);
  expect([first.mock.calls, second.mock.calls]).toEqual([[[now + 5]], [[now + 5]]]);
});

test('a fresh answer of the server is used again, unless the clock of the device was set since', () => {
  const clock = new AppTime();
  clock.updateAppTime();
  requests[0]({ serverTime: now + 5 }, null);
  const done = vi.fn();
  clock.updateAppTime(done);
  expect([done.mock.calls, requests.length]).toEqual([[[now + 5]], 1]);
  turnClock(60);
  clock.updateAppTime(done);
  expect([done.mock.calls.length, requests.length]).toEqual([1, 2]);
});

test('a request for the time takes 0.6 seconds at most, even if it fails; a late answer is ignored', () => {
  const clock = new AppTime();
  const done = vi.fn();
  clock.updateAppTime(done);
  vi.advanceTimersByTime(600);
  // The stored difference of 120 seconds, and 0.6 seconds rounded up.
  expect(done).toHaveBeenCalledExactlyOnceWith(now + 121);
  requests[0]({ serverTime: 5 }, null);
  expect([done.mock.calls.length, deviceStorage.get('localTimeDiff')]).toEqual([1, '120']);
  clock.updateAppTime(done);
  requests[1](null, { status: 0 });
  vi.advanceTimersByTime(600);
  expect(done).toHaveBeenCalledTimes(2);
});

test('a time is wrong when the device is more than a minute behind it', () => {
  const clock = new AppTime();
  expect([clock.isWrongTimer(now + 60), clock.isWrongTimer(now + 61)]).toEqual([false, true]);
});
