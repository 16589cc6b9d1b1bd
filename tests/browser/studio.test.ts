import { afterAll, afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { PATIENCE } from './boardHand';
import { gameHand, openFor } from './gameHand';
import { closeBrowser, type OpenPage } from './page';

let open: OpenPage;
afterEach(async () => {
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/studio-end.png` });
  await open.close();
});
afterAll(closeBrowser);

const { crystal, money } = resourcesEnum;
const QUERY = '?screen=room&room=officeStudio';
const CLOSE = 'Canvas/windows/window/close';
const HUD = 'Canvas/InterfaceComponent';
const PANEL = 'Canvas/panel/miniShop/frame';
/** Of the studio's sixteen tasks. */
const ARMCHAIR = 11;

/** Only the armchair is missing in the studio, his second room. */
function decorator(coins: number): SavedData {
  const player = readyPlayer(rooms.officeStudio, { money: coins });
  const done = { completed: true, rewarded: true };
  const tasks = Object.fromEntries(Array.from({ length: 16 }, (_, index) => [index + 1, done]));
  const cleaned = { oldFurnitureItemsRemoved: Array(7).fill(true), oldFurnitureRemoved: true };
  Object.assign(player.rooms!['ready']!, {
    ...cleaned,
    firstCleanComplete: true,
    tasks: { ...tasks, [ARMCHAIR]: { completed: false, rewarded: false } },
  });
  return player;
}

test('the studio gets a name and its last armchair, and the journal leads into the third room', async () => {
  open = await openFor(decorator(10), QUERY);
  const { page } = open;
  const hand = gameHand(open);
  const shoot = async (name: string) => {
    if (process.env.SHOTS) await page.screenshot({ path: `${process.env.SHOTS}/studio-${name}.png` });
  };
  /** Whatever the game wants to say first. */
  async function listen() {
    if (await page.evaluate(() => window.game?.isTalking())) {
      await hand.touch({ x: 755, y: 362 });
      return 'talk';
    }
    const key = await hand.window();
    if (key === null) return null;
    for (const thing of ['Take It', CLOSE]) {
      const place = await hand.placeOf(thing);
      if (place) await hand.touch(place);
      if (place) break;
    }
    return key;
  }
  const reach = async (thing: string, key: string) => {
    const go = async () => {
      if ((await hand.window()) === key) return key;
      if ((await listen()) === null) {
        const place = await hand.placeOf(thing);
        if (place) await hand.touch(place);
      }
      return hand.window();
    };
    await expect.poll(go, { ...PATIENCE, interval: 1800 }).toBe(key);
  };

  await reach(`${HUD}/settings`, 'settings');
  await hand.open('My Design Studio', 'playerNameMetaWindow');
  await hand.tapUntil(
    'My Design Studio',
    () => page.evaluate(() => document.activeElement?.tagName),
    'INPUT',
  );
  await page.keyboard.type('Rosy Rooms');
  await hand.open('OK', null);
  await reach(`${HUD}/settings`, 'settings');
  expect(await hand.placeOf('Rosy Rooms')).toBeTruthy();
  await hand.open(CLOSE, null);

  await reach(`${HUD}/openTasks`, 'tasksList');
  await hand.open('220', 'noMoney');
  await shoot('noMoney');

  // The next day, when a few orders have been paid.
  await page.waitForFunction((key) => sessionStorage.getItem(key)?.includes('Rosy Rooms'), QUERY);
  const { href } = new URL(page.url());
  await page.goto(new URL('/robots.txt', href).href);
  await page.evaluate(
    ([key, coins]) => {
      const player = JSON.parse(sessionStorage.getItem(String(key))!);
      player.resources[coins!] = 500;
      sessionStorage.setItem(String(key), JSON.stringify(player));
    },
    [QUERY, money] as const,
  );
  await page.goto(href);
  await reach(`${HUD}/openTasks`, 'tasksList');
  await hand.tapUntil('220', async () => Boolean(await hand.placeOf(PANEL)));
  // The last of the three chairs is a special one.
  const choose = async () => {
    const isFree = Boolean(await hand.placeOf(`${PANEL}/onApply`));
    const frame = await hand.placeOf(PANEL);
    if (isFree && frame) await hand.touch({ x: frame.x + 71, y: frame.y });
    return !isFree && Boolean(await hand.placeOf(`${PANEL}/onUnlock`));
  };
  await expect.poll(choose, { ...PATIENCE, interval: 2000 }).toBe(true);
  await hand.open(`${PANEL}/onUnlock`, 'unlockRoomItemWindow');
  await shoot('unlock');
  await hand.open('5', null);
  expect(await hand.has(crystal)).toBe(495);
  await hand.tapUntil(`${PANEL}/onApply`, () => hand.has(money), 280);

  // First he is praised and paid; until then the next room stays closed.
  const room = () => page.evaluate(() => window.game.room());
  const goOn = async () => {
    const sign = await hand.placeOf('Open it!');
    if (sign) await hand.touch(sign);
    else if ((await listen()) === null) {
      const journal = await hand.placeOf(`${HUD}/journal/button`);
      if (journal) await hand.touch(journal);
      await page.waitForTimeout(3000);
    }
    return room();
  };
  await expect.poll(goOn, { timeout: 150_000, interval: 1500 }).toBe(rooms.richladyGarden);
  await shoot('third');
  expect(open.errors).toEqual([]);
}, 400_000);
