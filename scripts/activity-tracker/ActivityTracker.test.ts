import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ActivityTracker } from './ActivityTracker';
import {
  AdWatchTrackerActivityHandler,
  GameTimeActivityHandler,
  GameTimeCheatingActivityHandler,
  SessionActivityHandler,
  SessionStartDateHandler,
} from './activityHandlers';

const START = 1_700_000_000_000;
/** A pause of this many milliseconds ends the session. */
const ttl = 60_000;

beforeEach(() => {
  vi.useFakeTimers({ now: START });
});
afterEach(() => {
  vi.useRealTimers();
});

/** Starts a tracker for a player in the fourth session, with one second of play so far. */
function startTracker() {
  const adWatchTracker = { resetSessionWatchCount: vi.fn() };
  const tracker = new ActivityTracker({
    handlers: [
      new GameTimeActivityHandler({ ttl }),
      new SessionActivityHandler({ ttl }),
      new GameTimeCheatingActivityHandler(),
      new SessionStartDateHandler(),
      new AdWatchTrackerActivityHandler({ adWatchTracker }),
    ],
  });
  tracker.init({
    totalGameTime: 1000,
    sessionNumber: 4,
    isCheater: false,
    prevSessionStartedAt: 1,
    sessionStartedAt: 2,
  });
  const after = (gap: number) => {
    vi.setSystemTime(Date.now() + gap);
    tracker.track();
    return tracker.getActivity();
  };
  return { tracker, after, adWatchTracker };
}

test('playing time adds up, and a long pause begins a new session', () => {
  const { after, adWatchTracker } = startTracker();
  // Starting the tracker has begun the session: its start is recorded, and its ads are counted from 0.
  expect(after(5000)).toEqual({
    totalGameTime: 6000,
    sessionNumber: 4,
    isCheater: false,
    prevSessionStartedAt: 2,
    sessionStartedAt: START,
  });
  expect(adWatchTracker.resetSessionWatchCount).toHaveBeenCalledTimes(1);
  expect(after(ttl)).toEqual({
    totalGameTime: 6000,
    sessionNumber: 5,
    isCheater: false,
    prevSessionStartedAt: START,
    sessionStartedAt: START + 5000 + ttl,
  });
  expect(adWatchTracker.resetSessionWatchCount).toHaveBeenCalledTimes(2);
});

test('a player whose total playing time falls below 0 stays marked as a cheater', () => {
  const { after } = startTracker();
  expect(after(-2000)).toMatchObject({ totalGameTime: -1000, isCheater: true });
  expect(after(5000)).toMatchObject({ totalGameTime: 4000, isCheater: true });
});

test('nothing is tracked without a record, and callers can’t change the record', () => {
  const empty = new ActivityTracker();
  empty.track();
  expect(empty.getActivity()).toBeNull();
  const { tracker } = startTracker();
  tracker.getActivity()!.sessionNumber = 99;
  expect(tracker.getActivity()!.sessionNumber).toBe(4);
});

test.each([
  [null, false],
  [{ sessionNumber: '4', totalGameTime: 1, isCheater: false }, false],
  [{ sessionNumber: 4, totalGameTime: Number.NaN, isCheater: false }, false],
  [{ sessionNumber: 4, totalGameTime: 1 }, false],
  [{ sessionNumber: 4, totalGameTime: 1, isCheater: false }, true],
])('the activity record %j is valid: %s', (record, isValid) => {
  expect(ActivityTracker.validateActivity(record)).toBe(isValid);
});
