import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { gameSource } from './gameSource';

beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] }));
afterEach(() => void vi.useRealTimers());

/** Lets pending network events run. */
const turn = () => new Promise((resolve) => setImmediate(resolve));
const index = JSON.stringify({ json: { recipe: { sugar: 2 } } });

/** Seconds within which a stalled list must be noticed: nothing can begin without it. */
const PATIENCE = 15;

test('a file list that stalls, even before its first byte, is soon requested again, past the browser’s cache', async () => {
  // Test files share the watchdog, which remembers when bytes last arrived. The clocks of earlier files may have
  // been ahead.
  vi.advanceTimersByTime(24 * 60 * 60 * 1000);
  // What the first two responses send before they stall.
  const beginnings = ['', index.slice(0, 9)];
  const signals: AbortSignal[] = [];
  const caches: (RequestCache | undefined)[] = [];
  let arrived = 0;
  const server = createServer((_request, response) => {
    arrived++;
    const beginning = beginnings.shift();
    if (beginning === undefined) response.end(index);
    else if (beginning) response.write(beginning);
  });
  await new Promise<void>((resolve) => void server.listen(0, '127.0.0.1', resolve));
  onTestFinished(() => {
    server.closeAllConnections();
    server.close();
  });
  const { port } = server.address() as AddressInfo;
  const { fetch } = globalThis;
  vi.stubGlobal('fetch', (url: string, how?: RequestInit) => {
    signals.push(how!.signal!);
    caches.push(how!.cache);
    return fetch(url, how);
  });
  onTestFinished(() => void vi.unstubAllGlobals());
  const kitchen = gameSource({ art: `http://127.0.0.1:${port}` }).index('kitchen');
  for (const tries of [1, 2]) {
    while (arrived < tries) await turn();
    const signal = signals[tries - 1]!;
    for (let seconds = 0; !signal.aborted && seconds < PATIENCE; seconds++) {
      await turn();
      await vi.advanceTimersByTimeAsync(1000);
    }
    expect(signal.aborted).toBe(true);
    // Fake time doesn't pass by itself while the next request is on its way.
    while (signals.length === tries) {
      await turn();
      await vi.advanceTimersByTimeAsync(100);
    }
  }
  expect([...(await kitchen).keys()]).toEqual(['recipe']);
  expect(caches).toEqual([undefined, 'reload', 'reload']);
});

test('a file list that arrives slowly but steadily is not aborted', async () => {
  // Milliseconds between two letters; a list is aborted after ten seconds without one.
  const pause = 8000;
  const fetch = vi.fn(async (_url: string, how?: RequestInit) => {
    const letters = [...index];
    return new Response(
      new ReadableStream({
        start: (body) => how!.signal!.addEventListener('abort', () => body.error(how!.signal!.reason)),
        async pull(body) {
          await new Promise((resolve) => setTimeout(resolve, pause));
          const letter = letters.shift();
          if (letter) body.enqueue(new TextEncoder().encode(letter));
          else body.close();
        },
      }),
    );
  });
  const kitchen = gameSource({ fetch }).index('kitchen');
  await vi.advanceTimersByTimeAsync(pause * (index.length + 2));
  expect([...(await kitchen).keys()]).toEqual(['recipe']);
  expect(fetch).toHaveBeenCalledOnce();
});
