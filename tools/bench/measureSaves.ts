import { randomUUID } from 'node:crypto';
import type { Browser, BrowserContextOptions } from 'playwright-core';
import { readyPlayer } from '#platform/page/readyPlayer';
import { rooms } from '#scripts/configs/meta/rooms';
import { PAGE_TIMEOUT } from '#tools/play/launchBrowser';
import { Player } from './Player';

const MINUTE = 60_000;

/** Creates a player who has done the first five tasks of a room. Returns his device's id. */
async function newPlayer(address: string): Promise<string> {
  const account = { type: 'device', userId: randomUUID() };
  const player = readyPlayer(rooms.officeStudio, { money: 0, done: 5, staysAtLevel: true });
  const reply = await fetch(new URL('/api/v2/users/create', address), {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ authData: [account], userData: { ...player, createdAt: Date.now() } }),
  });
  if (!reply.ok) throw new Error(`Cannot create a player on the backend: HTTP ${reply.status}`);
  return account.userId;
}

/** Merges without a rest for `time` milliseconds. Returns the kilobytes that all saves send per minute. */
export async function measureSaves(
  browser: Browser,
  address: string,
  options: BrowserContextOptions,
  time: number,
): Promise<number> {
  const id = await newPlayer(address);
  const context = await browser.newContext(options);
  context.setDefaultTimeout(PAGE_TIMEOUT);
  try {
    await context.addInitScript((id) => localStorage.setItem('phone.deviceId', JSON.stringify(id)), id);
    const page = await context.newPage();
    await page.goto(address);
    const player = new Player(page);
    await player.waitsForRoom();
    await player.returnsToBoard();
    const sizes: Promise<number>[] = [];
    page.on('requestfinished', (request) => {
      if (request.url().endsWith('/save'))
        sizes.push(request.sizes().then(({ requestBodySize }) => requestBodySize));
    });
    await player.merges(time);
    const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
    return (bytes / 1000 / time) * MINUTE;
  } finally {
    await context.close();
  }
}
