import { MemoryBacking } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.unstubAllGlobals());

test.each([
  ['whose browser has deleted the game is still known after a reload', 'an older id', true],
  ['who is new is not taken for an older one', null, false],
])('a player %s', async (_, cookie, wasErased) => {
  vi.stubGlobal('location', new URL('https://play.example.com/'));
  vi.stubGlobal('fetch', async () => Response.json({ payload: cookie }));
  const phone = new MemoryBacking();
  const start = async () => {
    vi.resetModules();
    const { storage, system } = await import('@quorvane/stage');
    storage.setBacking(phone);
    const { config } = await import('#scripts/configs/config');
    config.backendUrl = '/api/v1/';
    await (await import('./deviceId')).deviceId();
    return system.wasErased;
  };
  expect([await start(), await start()]).toEqual([wasErased, wasErased]);
});
