import { afterEach, beforeEach, expect, test, vi } from 'vitest';

// Other tests in this process may have left downloads running, which would count here.
vi.resetModules();
const { NotFoundError } = await import('./BundleSource');
const { download, downloads, isConnectionLost, untilConnectionLost } = await import('./downloads');

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  ['a temporary error', new Error('no network'), 16],
  ['a missing file', new NotFoundError('no such file'), 1],
  ['code of an older version', Object.assign(new Error('gone'), { name: 'CodeGone' }), 1],
])('a failed download is repeated only if that can help: %s', async (_case, error, tries) => {
  const task = vi.fn().mockRejectedValue(error);
  const outcome = download(task).catch((reason: unknown) => reason);
  // The last of 15 repetitions begins after 15 seconds.
  await vi.advanceTimersByTimeAsync(14_999);
  expect(task).toHaveBeenCalledTimes(Math.min(tries, 15));
  await vi.advanceTimersByTimeAsync(1);
  expect(await outcome).toBe(error);
  expect(task).toHaveBeenCalledTimes(tries);
});

test('the connection counts as lost after some seconds of failures, until a download succeeds', async () => {
  let isOnline = false;
  const task = async () => {
    if (!isOnline) throw new Error('no network');
    return 'picture';
  };
  const wanted = download(task);
  const patient = untilConnectionLost(wanted).then(() => 'went on');
  await vi.advanceTimersByTimeAsync(3000);
  expect([isConnectionLost(), await Promise.race([patient, 'waits'])]).toEqual([false, 'waits']);
  await vi.advanceTimersByTimeAsync(2000);
  expect([isConnectionLost(), await Promise.race([patient, 'waits'])]).toEqual([true, 'went on']);
  isOnline = true;
  await vi.advanceTimersByTimeAsync(1000);
  expect([isConnectionLost(), await wanted]).toEqual([false, 'picture']);
});

test('the number of downloads at once and the number started per frame are limited', async () => {
  /** Milliseconds, slightly more than a frame. */
  const frame = 17;
  const before = { ...downloads.total };
  downloads.total = { atOnce: 50, newPerFrame: 30 };
  const ends: (() => void)[] = [];
  let running = 0;
  const start = () => download(() => new Promise<void>((end) => ends.push(end) && running++));
  const all = Array.from({ length: 80 }, start);
  await vi.advanceTimersByTimeAsync(0);
  expect(running).toBe(30);
  await vi.advanceTimersByTimeAsync(frame);
  expect(running).toBe(50);
  await vi.advanceTimersByTimeAsync(1000);
  expect(running).toBe(50);
  for (let i = 0; i < 10; i++) {
    for (const end of ends.splice(0)) end();
    await vi.advanceTimersByTimeAsync(frame);
  }
  await Promise.all(all);
  expect(running).toBe(80);
  downloads.total = before;
});
