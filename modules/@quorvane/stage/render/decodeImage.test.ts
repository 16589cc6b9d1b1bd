import { afterEach, expect, test, vi } from 'vitest';
import { decodeImage } from './decodeImage';

afterEach(() => void vi.unstubAllGlobals());

test('an unpacker that can’t start is fetched past the browser’s cache', async () => {
  class Broken {
    onerror = (_: object) => {};
    terminate = () => {};
    postMessage = () => this.onerror({});
  }
  const fetch = vi.fn(async () => new Response());
  vi.stubGlobal('Worker', Broken);
  vi.stubGlobal('fetch', fetch);
  await expect(decodeImage(new Blob(), 8, 8, 8)).rejects.toThrow('could not start');
  expect(fetch).toHaveBeenCalledWith(expect.stringContaining('decodeWorker'), { cache: 'reload' });
});
