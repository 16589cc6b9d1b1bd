import { afterEach, expect, test } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { type OpenPage, openPage, tapWhenStill } from './page';

const CARDS = 'panel/miniShop/frame/strip/cards';
const APPLY = 'panel/miniShop/frame/onApply';
/** From the middle of one card to that of the next. */
const CARD = 380;

let open: OpenPage;
afterEach(() => open.close());

const completed = () => open.page.evaluate(() => window.room.completed());
const items = () =>
  open.page.evaluate(() => window.room.items().map((name) => name.split('_').slice(-2).join(' ')));
const isPanelOpen = () => open.page.evaluate(() => window.room.isPanelOpen());
const run = (task: number) => open.page.evaluate((id) => window.room.run(id), task);

const soon = <T>(look: () => Promise<T>) => expect.poll(look);

async function tap(path: string, x = 0) {
  const look = () => open.page.evaluate(([path, x]) => window.room.placeOf(path, x), [path, x] as const);
  await tapWhenStill(open.page, look);
}

async function shoot(name: string) {
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/room-${name}.png` });
}

test('the first yard is cleaned and furnished by touch, and a tap on a piece opens its controls', async () => {
  open = await openPage('/tests/browser/pages/room.html');
  await open.page.waitForFunction(() => window.room);
  await shoot('before');
  await run(1);
  await soon(completed).toEqual([1]);
  await run(2);
  await soon(completed).toEqual([1, 2]);

  for (const [task, thing, variant] of [
    [3, 'FacadeFlowers', 3],
    [4, 'Tree', 2],
    [5, 'Mailbox', 1],
  ] as const) {
    await run(task);
    await soon(isPanelOpen).toBe(true);
    // The second of the three cards is in the middle.
    await tap(CARDS, CARD * (variant - 2));
    await soon(items).toContain(`${thing} ${variant}`);
    await shoot(thing);
    await tap(APPLY);
    await soon(isPanelOpen).toBe(false);
  }
  await run(6);
  await soon(completed).toEqual([1, 2, 3, 4, 5, 6]);
  expect(await items()).toEqual([
    'Character Doravi',
    'Character Robin',
    'FacadeFlowers 3',
    'Tree 2',
    'Mailbox 1',
  ]);
  // The prices of the six tasks.
  expect(await open.page.evaluate(() => window.room.money())).toBe(5000 - 40 - 110 - 3 * 90 - 100);
  await shoot('after');

  // The camera may still be on its way back.
  await tapWhenStill(open.page, () =>
    open.page.evaluate(() => window.room.handleOf('House_Office_Front_Yard_Tree_2')),
  );
  await soon(isPanelOpen).toBe(true);
  await shoot('controls');
  expect(open.errors).toEqual([]);
});

test('a room made by `designedRoom` can be cleaned, and its first piece chosen by touch', async () => {
  open = await openPage(`/tests/browser/pages/room.html?room=${rooms.artistGarden}`);
  await open.page.waitForFunction(() => window.room);
  await run(1);
  await soon(completed).toEqual([1]);
  await run(2);
  await soon(isPanelOpen).toBe(true);
  // One look is shown at once, so that the player sees what the choice is about.
  await soon(async () => (await items()).some((name) => name.startsWith('Facade'))).toBe(true);
  await tap(CARDS, CARD);
  await soon(items).toContain('Facade 3');
  await tap(APPLY);
  await soon(isPanelOpen).toBe(false);
  await soon(() => open.page.evaluate(() => window.room.money())).toBeLessThan(5000);
  expect(await items()).toContain('Facade 3');
  expect(open.errors).toEqual([]);
});

const sampleRooms = [
  'officeStudio',
  'richladyGarden',
  'officeChillout',
  'richladyBathroom',
  'artistGirlroom',
  'captainJetty',
  'castleHall',
] as const;

test.each(sampleRooms)('%s can be furnished in every look', async (room) => {
  // None of these rooms has more tasks. All are done, so nothing old stands in the way.
  const all = Array.from({ length: 36 }, (_, i) => i + 1).join();
  open = await openPage(`/tests/browser/pages/room.html?room=${rooms[room]}&tasks=${all}`);
  await open.page.waitForFunction(() => window.room);
  for (const look of [1, 2, 3]) {
    expect(await open.page.evaluate((look) => window.room.furnish(look), look)).toEqual([]);
    await shoot(`${room}-${look}`);
  }
  expect(open.errors).toEqual([]);
});
