import { MemoryBacking, storage } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ChunkedStorage } from '#scripts/data-storage/ChunkedStorage';
import { RawLocalStorage } from '#scripts/data-storage/RawLocalStorage';
import {
  BufferClickhouseAnalyticsProvider,
  type BufferClickhouseAnalyticsProviderOptions,
} from './BufferClickhouseAnalyticsProvider';

const START = 1_700_000_000_000;
const seconds = 1000;

beforeEach(() => {
  vi.useFakeTimers({ now: START });
  storage.setBacking(new MemoryBacking());
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** With a promise, the events are taken, but the answer comes only when it resolves. */
type Answer = 'yes' | 'no' | Promise<void>;

/** Starts one run of the game, with an endpoint that records the names of the events it receives. */
async function startRun(options: Partial<BufferClickhouseAnalyticsProviderOptions> = {}) {
  const endpoint = { answer: 'yes' as Answer, taken: [] as string[][], asked: [] as string[] };
  const request = async (address: unknown, { body }: { body: string }) => {
    endpoint.asked.push(String(address));
    if (endpoint.answer === 'no') throw new Error(`Request: [POST] ${address}\nRefused`);
    endpoint.taken.push(JSON.parse(body).map(({ event }: { event: string }) => event));
    if (endpoint.answer !== 'yes') await endpoint.answer;
  };
  const rawStorage = new RawLocalStorage();
  const buffer = new ChunkedStorage({ storage: rawStorage, storagePrefix: 'hm_analytics' });
  const provider = new BufferClickhouseAnalyticsProvider({
    httpClient: { request } as never,
    apiUrl: 'https://statistics.test',
    storage: buffer,
    ...options,
  });
  await provider.init();
  await vi.advanceTimersByTimeAsync(0);
  const log = async (...names: string[]): Promise<void> => {
    for (const name of names) await provider.logEvent(name, {});
    await vi.advanceTimersByTimeAsync(0);
  };
  return { provider, endpoint, buffer, rawStorage, log };
}

const stored = (): Record<string, string | null> =>
  Object.fromEntries(storage.keys().map((key) => [key, storage.get(key)]));

test('an event is sent at once, with the debug data in the address, and then deleted', async () => {
  const urlDebugData = { version: '1.0', userId: () => null };
  const { endpoint, log } = await startRun({ eventPrefix: 'google_', urlDebugData });
  await log('analytics');
  expect(endpoint.asked).toEqual(['https://statistics.test/log-many?version=1.0&userId=null']);
  expect(endpoint.taken).toEqual([['google_analytics']]);
  expect(stored()).toEqual({});
});

test('an event that could not be sent is sent by the next run, once', async () => {
  const first = await startRun();
  first.endpoint.answer = 'no';
  await first.log('a', 'b');
  // The first event's chunk is locked while it is sent, so the second event gets its own.
  expect(stored()).toEqual({
    [`hm_analytics.${START}`]: '{"event":"a","data":{}}',
    [`hm_analytics.${START}.1`]: '{"event":"b","data":{}}',
  });
  // An empty chunk is only deleted.
  storage.set('hm_analytics.7', '');
  // Belongs to another program, so it must stay.
  storage.set('hm_analytics_other.1', 'not ours');
  const second = await startRun();
  expect(second.endpoint.taken).toEqual([['a', 'b']]);
  expect(stored()).toEqual({ 'hm_analytics_other.1': 'not ours' });
});

test('after a failure events are only stored, and the first one after 10 seconds sends them all', async () => {
  const { endpoint, log } = await startRun();
  endpoint.answer = 'no';
  await log('a');
  endpoint.answer = 'yes';
  await vi.advanceTimersByTimeAsync(10 * seconds);
  await log('b');
  expect(endpoint.taken).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  await log('c');
  expect(endpoint.taken).toEqual([['a', 'b', 'c']]);
});

test('a clock that is turned back after a failure does not stop the sending', async () => {
  const { endpoint, log } = await startRun();
  endpoint.answer = 'no';
  await log('a');
  endpoint.answer = 'yes';
  vi.setSystemTime(START - 1_000_000 * seconds);
  await log('b');
  expect(endpoint.taken).toEqual([['a', 'b']]);
});

test('an event that comes while a batch is on its way goes with the next one', async () => {
  const { endpoint, log } = await startRun();
  let arrive = (): void => {};
  endpoint.answer = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await log('a', 'b');
  expect(endpoint.taken).toEqual([['a']]);
  endpoint.answer = 'yes';
  arrive();
  await vi.advanceTimersByTimeAsync(0);
  expect(endpoint.taken).toEqual([['a'], ['b']]);
  expect(stored()).toEqual({});
});

/** An event with a one-letter name takes 23 characters. */
test('a request carries as many whole chunks as fit, and a chunk that is too long goes alone', async () => {
  const { endpoint, log } = await startRun({ chunkSizeLimit: 30, apiBodyLimit: 50 });
  endpoint.answer = 'no';
  await log('a', 'b', 'c', 'd'.repeat(60), 'e');
  endpoint.answer = 'yes';
  await vi.advanceTimersByTimeAsync(11 * seconds);
  await log('f');
  expect(endpoint.taken).toEqual([['a', 'b'], ['c', 'e'], ['d'.repeat(60)], ['f']]);
});

test('when too many events are unsent, the oldest are deleted', async () => {
  const { endpoint, log, buffer } = await startRun({ chunkSizeLimit: 30, storageSizeLimit: 70 });
  endpoint.answer = 'no';
  await log('a', 'b', 'c', 'd');
  expect(buffer.getSize()).toBe(69);
  expect(Object.values(stored()).join()).not.toContain('"a"');
});

test('a full device keeps no statistics, but takes new ones when there is room again', async () => {
  storage.setBacking(new MemoryBacking(200));
  const { endpoint, log, buffer } = await startRun({ chunkSizeLimit: 30 });
  endpoint.answer = 'no';
  await log('a', 'b', 'c', 'd'.repeat(60));
  expect([stored(), buffer.getSize(), buffer.getFreeChunks()]).toEqual([{}, 0, []]);
  await log('e');
  expect(buffer.getSize()).toBe(23);
});

test('events that the device does not delete are not sent over and over', async () => {
  const { endpoint, log, rawStorage } = await startRun();
  vi.spyOn(rawStorage, 'removeItem').mockRejectedValueOnce(new Error('busy'));
  await log('a', 'b');
  // As after a refused request, nothing is sent for a while, so `b` waits.
  expect(endpoint.taken).toEqual([['a']]);
});

test("the log does not name the player whose events weren't taken", async () => {
  const print = vi.spyOn(console, 'log').mockReturnValue();
  const { endpoint, log } = await startRun({ debug: true, urlDebugData: { userId: () => 'anna' } });
  endpoint.answer = 'no';
  await log('a');
  expect(JSON.stringify(print.mock.calls)).toContain('Refused');
  expect(JSON.stringify(print.mock.calls)).not.toContain('anna');
});
