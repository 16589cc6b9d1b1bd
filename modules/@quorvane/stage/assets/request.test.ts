import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { request } from './request';
import { Sheet } from './Sheet';

/** Behaves like a browser's `XMLHttpRequest`. */
class FakeRequest {
  static last: FakeRequest;
  status = 0;
  response = new ArrayBuffer();
  onprogress = () => {};
  onload = () => {};
  onerror = () => {};
  onabort = () => {};
  open = vi.fn();
  getResponseHeader = () => 'image/webp';
  abort = () => this.onabort();
  send = () => {
    FakeRequest.last = this;
  };
}

const onPart = vi.fn();
let giveUp: AbortController;
beforeEach(() => {
  vi.stubGlobal('XMLHttpRequest', FakeRequest);
  giveUp = new AbortController();
  onPart.mockClear();
});
afterEach(() => void vi.unstubAllGlobals());

const ask = () => request('/art/cup.webp', { signal: giveUp.signal, onPart });

test.each([
  [200, true],
  [404, false],
])('an answer with the status %i contains the whole file, and its `ok` is %s', async (status, ok) => {
  const answer = ask();
  FakeRequest.last.onprogress();
  Object.assign(FakeRequest.last, { status, response: new TextEncoder().encode('cup').buffer });
  FakeRequest.last.onload();
  expect(await answer).toMatchObject({ ok, status, body: null });
  const file = await (await answer).blob();
  expect([file.type, await file.text()]).toEqual(['image/webp', 'cup']);
  expect(onPart).toHaveBeenCalledOnce();
});

test('a request fails when the connection is lost, and when it is aborted', async () => {
  const lost = ask();
  FakeRequest.last.onerror();
  await expect(lost).rejects.toThrow('/art/cup.webp');
  const unwanted = ask();
  giveUp.abort(new Error('Timed out: no data received'));
  await expect(unwanted).rejects.toThrow('Timed out');
});

test.each([
  ['complete is read from the browser’s cache again', 3, undefined],
  ['cut off is fetched past the browser’s cache', 9, 'reload'],
])('a picture that can’t be unpacked and was %s', async (_, bytes, cache) => {
  vi.stubGlobal('XMLHttpRequest', undefined);
  const fetch = vi.fn(async (_url: string, _options?: RequestInit) => new Response('cup'));
  vi.stubGlobal('fetch', fetch);
  const sheet = new Sheet(8, 8, '/art/cup.webp', bytes, async () => (await ask()).blob());
  sheet.forget(await sheet.fetch());
  await sheet.fetch();
  expect(fetch.mock.calls.map(([, options]) => options?.cache)).toEqual([undefined, cache]);
});
