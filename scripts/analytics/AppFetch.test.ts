import { afterEach, expect, test, vi } from 'vitest';
import { AppFetch } from './AppFetch';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('a server that never answers is given up, whatever limit the caller asks for', async () => {
  const patience = new AbortController();
  const limit = vi.spyOn(AbortSignal, 'timeout').mockReturnValue(patience.signal);
  vi.stubGlobal('fetch', (_url: string, { signal }: RequestInit) => {
    return new Promise((_resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('aborted')));
    });
  });
  const reply = AppFetch('https://silent.test', { timeout: 5 });
  patience.abort();
  await expect(reply).rejects.toMatchObject({ type: 'timeout' });
  expect(limit).not.toHaveBeenCalledWith(5);
});
