import { expect, inject, test } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { openPage } from './page';

/** Where the page stores the phone's id, which signs the player in. */
const DEVICE = 'phone.deviceId';

const { officeFrontYard, officeStudio } = rooms;

async function ask(path: string, body: object) {
  const reply = await fetch(new URL(`/api/v2/users/${path}`, inject('address')), {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(body),
  });
  expect(reply.status).toBe(200);
  return (await reply.json()).payload;
}

/** Starts two games under one account, on phones that don't know of each other. */
async function beginTwoGames(account: object): Promise<void> {
  for (const [index, configId] of [officeFrontYard, officeStudio].entries()) {
    const uid = `room-${configId}`;
    // With the same time, the second would count as a repeated request for the first.
    const userData = { createdAt: 1 + index, rooms: { [uid]: { uid, configId, opened: true } } };
    await ask('create', { authData: [account], userData });
  }
}

test('a player with two saved games can tell them apart, and keeps the one he chooses', async () => {
  const account = { type: 'device', userId: crypto.randomUUID() };
  await beginTwoGames(account);
  // The page without the game, which would create an id of its own.
  const { page, close } = await openPage('/?screen=title');
  await page.evaluate(
    ([key, id]) => localStorage.setItem(key!, JSON.stringify(id)),
    [DEVICE, account.userId],
  );
  await page.goto(inject('address'));
  await expect
    .poll(() => page.evaluate(() => window.game?.texts()))
    .toEqual(
      expect.arrayContaining([
        'Choose one to keep. The rest is gone for good.',
        'Studio Front Yard',
        'Design Studio',
      ]),
    );

  // While the window is appearing, a tap has no effect. The last button belongs to the last game.
  const kept = async () => {
    const button = await page.evaluate(() => window.game.placeOfWords('Choose'));
    if (button) await page.touchscreen.tap(button.x, button.y);
    return (await ask('load', [account])).map(({ rooms }: { rooms: object }) => Object.keys(rooms));
  };
  await expect.poll(kept, { interval: 100 }).toEqual([[`room-${officeStudio}`]]);
  await close();
});
