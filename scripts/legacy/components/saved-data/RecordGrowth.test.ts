import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type RequestDone, requester } from '#scripts/backend/requester';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { appTime } from '../services/appTime';
import { openRecord } from './testRecord';

const { energy } = resourcesEnum;
const start = new Date('2025-03-03T10:00:00').getTime();
const NIGHT = 10 * 60 * 60 * 1000;

/** In milliseconds; `null` without a connection. */
let serverTime: number | null;

beforeEach(() => {
  vi.useFakeTimers({ now: start, toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(requester, 'get').mockImplementation((_path, done) => {
    const answer = serverTime && { serverTime: serverTime / 1000 };
    (done as RequestDone<unknown>)(answer, answer ? null : { status: 0 });
  });
  serverTime = start;
  appTime.updateAppTime();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test.each([
  { what: 'after the phone has slept for a night', laterServerTime: start + NIGHT, energyNow: 100 },
  { what: 'after the clock was put forward', laterServerTime: start, energyNow: 40 },
  // Without the server, the phone's clock counts.
  { what: 'after the clock was put forward offline', laterServerTime: null, energyNow: 100 },
])('$what, a player with 40 energy has $energyNow', async ({ laterServerTime, energyNow }) => {
  const { record } = await openRecord({
    id: 'anna',
    resources: { [energy]: 40 },
    params: { energyRecoveryData: { startTime: start } },
  });
  serverTime = laterServerTime;
  vi.setSystemTime(start + NIGHT);
  // This asks the server for the time, and doesn't wait a whole second for it.
  record.checkEnergyRestore();
  vi.advanceTimersByTime(1000);
  record.checkEnergyRestore();
  expect(record.getResource(energy)).toBe(energyNow);
});
