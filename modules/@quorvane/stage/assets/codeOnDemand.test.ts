import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { codeOnDemand, isCodeStuck } from './codeOnDemand';

let answers: { resolve(code: string): void; reject(error: Error): void }[];
let get: () => Promise<string>;
/** Milliseconds, longer than `codeOnDemand` waits for data. */
const PATIENCE = 60_000;

beforeEach(() => {
  vi.useFakeTimers();
  // `DownloadWatchdog` may remember data that an earlier test received, at a later time of its fake clock.
  vi.advanceTimersByTime(48 * 60 * 60 * 1000);
  answers = [];
  get = codeOnDemand(() => new Promise((resolve, reject) => answers.push({ resolve, reject })));
});
afterEach(() => vi.useRealTimers());

test('all callers share one load of the code, and only a failed load is repeated', async () => {
  const first = Promise.allSettled([get(), get()]);
  answers[0]!.reject(new Error('offline'));
  expect((await first).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  const second = get();
  answers[1]!.resolve('code');
  expect([await second, await get(), answers.length]).toEqual(['code', 'code', 2]);
});

test('callers that wait for stuck code get an error, later ones the code if it has arrived', async () => {
  const waiting = expect(get()).rejects.toThrow('Timed out');
  await vi.advanceTimersByTimeAsync(PATIENCE);
  await waiting;
  await expect(get()).rejects.toThrow('Timed out');
  expect([isCodeStuck(), answers.length]).toEqual([true, 1]);
  answers[0]!.resolve('code');
  await vi.advanceTimersByTimeAsync(0);
  expect([isCodeStuck(), await get()]).toEqual([false, 'code']);
});

test('the time in which the phone was put away does not count as waiting', async () => {
  const now = performance.now.bind(performance);
  let away = 0;
  const clock = vi.spyOn(performance, 'now').mockImplementation(() => now() + away);
  const giveUp = vi.fn();
  get().catch(giveUp);
  await vi.advanceTimersByTimeAsync(PATIENCE / 2);
  // No timer fires while the page is suspended.
  away = 10 * PATIENCE;
  await vi.advanceTimersByTimeAsync(PATIENCE / 2);
  clock.mockRestore();
  expect(giveUp).not.toHaveBeenCalled();
  answers[0]!.resolve('code');
  expect(await get()).toBe('code');
});
