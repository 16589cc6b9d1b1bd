import { afterAll, expect, inject, test } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { closeBrowser, openPage } from './page';

afterAll(closeBrowser);

const DEVICE = 'phone.deviceId';

/** Two games that were begun under one account, on phones that didn't know of each other. */
async function beginTwoGames(userId: string): Promise<void> {
  const { officeFrontYard, officeStudio } = rooms;
  for (const [createdAt, configId] of [officeFrontYard, officeStudio].entries()) {
    const uid = `room-${configId}`;
    const userData = { createdAt: createdAt + 1, rooms: { [uid]: { uid, configId, opened: true } } };
    const reply = await fetch(new URL('/api/v2/users/create', inject('address')), {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ authData: [{ type: 'device', userId }], userData }),
    });
    expect(reply.status).toBe(200);
  }
}

test('whoever has two saved games can read which is which before he chooses', async () => {
  const userId = crypto.randomUUID();
  await beginTwoGames(userId);
  const { page, close } = await openPage('/?screen=title');
  await page.evaluate(([key, id]) => localStorage.setItem(key!, JSON.stringify(id)), [DEVICE, userId]);
  await page.goto(inject('address'));
  const words = () => page.evaluate(() => window.game?.texts());
  await expect
    .poll(words, { timeout: 60_000 })
    .toEqual(
      expect.arrayContaining([
        'Keep one game. The rest will be gone for good.',
        'Studio Front Yard',
        'Design Studio',
        'Choose',
      ]),
    );
  if (process.env.SHOTS) await page.screenshot({ path: `${process.env.SHOTS}/choice.png` });
  await close();
}, 120_000);
