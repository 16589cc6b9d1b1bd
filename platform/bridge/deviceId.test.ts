import { MemoryBacking } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([
  [
    'whose browser has deleted the game is known although the line was down for a moment, and after a reload',
    'an older id',
    true,
  ],
  ['who is new is not taken for an older one', null, false],
])('a player %s', async (_, cookie, wasErased) => {
  vi.stubGlobal('location', new URL('https://play.example.com/'));
  vi.useFakeTimers();
  const isBack = Date.now() + 500;
  vi.stubGlobal('fetch', async () => {
    if (Date.now() < isBack) throw new Error('refused');
    return Response.json({ payload: cookie });
  });
  const phone = new MemoryBacking();
  const start = async () => {
    vi.resetModules();
    const { storage, system } = await import('@quorvane/stage');
    storage.setBacking(phone);
    const { config } = await import('#scripts/configs/config');
    config.backendUrl = '/api/v1/';
    const { deviceId } = await import('./deviceId');
    await Promise.all([deviceId(), vi.advanceTimersByTimeAsync(1000)]);
    return system.wasErased;
  };
  expect([await start(), await start()]).toEqual([wasErased, wasErased]);
});
