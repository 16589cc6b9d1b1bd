import { afterAll, afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { boardHand, PATIENCE } from './boardHand';
import { gameHand, openFor } from './gameHand';
import { closeBrowser, type OpenPage } from './page';

let open: OpenPage;
afterEach(async () => {
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/buying-end.png` });
  await open.close();
});
afterAll(closeBrowser);

const { crystal, energy } = resourcesEnum;
const COUNTERS = 'Canvas/layout/topBlock/resources';
const BAG = 'Canvas/layout/middle/leftBlock/column/view/content/storage/bag';

/** Has energy for one more item, and is short of rubies. He has been in the studio, where things are sold. */
function playerInNeed() {
  const player = readyPlayer(rooms.officeFrontYard, { money: 0 });
  Object.assign(player.resources!, { [energy]: 1, [crystal]: 5 });
  const studio = { uid: 'studio', configId: rooms.officeStudio, opened: true, lockRemoved: true };
  Object.assign(player.rooms!, { studio: { ...studio, roomTutorialStep: 1_000_000 } });
  return player;
}

test('who runs out of energy buys some, with rubies from the store, and finds deals in the shop', async () => {
  open = await openFor(playerInNeed(), '?screen=merge');
  const { page } = open;
  const hand = gameHand(open);
  const board = boardHand(open);
  const shoot = async (name: string) => {
    if (process.env.SHOTS) await page.screenshot({ path: `${process.env.SHOTS}/buying-${name}.png` });
  };
  await board.ready();
  const runOut = async () => {
    if ((await hand.window()) === null) await board.tap([0, 0]);
    return hand.window();
  };
  await expect.poll(runOut, { ...PATIENCE, interval: 1500 }).toBe('buyEnergyMetaWindow');
  expect(await hand.has(energy)).toBe(0);

  await hand.open('10', 'noRuby');
  await shoot('noRuby');
  const buy = page.getByText('Buy', { exact: true });
  await hand.tapUntil('$1.99', () => buy.isVisible());
  await buy.click();
  await expect.poll(() => hand.has(crystal), PATIENCE).toBe(105);
  await expect.poll(hand.window, PATIENCE).toBe('buyEnergyMetaWindow');
  await hand.open('10', null);
  expect([await hand.has(crystal), await hand.has(energy)]).toEqual([95, 100]);
  // The counter is there again, whatever has flown to it.
  await expect
    .poll(() => hand.placeOf(`${COUNTERS}/energy`), PATIENCE)
    .toMatchObject({ y: expect.closeTo(27, 0) });

  await hand.open(`${COUNTERS}/crystals`, 'shopWindow');
  /** What has just been added still moves to its place. */
  async function isInSight(words: string) {
    const before = await hand.placeOf(words);
    await page.waitForTimeout(700);
    const x = (await hand.placeOf(words))?.x ?? 9999;
    return x === before?.x && x > 80 && x < 760;
  }
  /** Above the cards, where nothing can be bought in passing. */
  async function leafTo(words: string) {
    const leaf = async () => {
      if (await isInSight(words)) return true;
      const way = Math.max(-300, Math.min(300, ((await hand.placeOf(words))?.x ?? 9999) - 420));
      await hand.drag({ x: 420 + way / 2, y: 97 }, { x: 420 - way / 2, y: 97 });
      return false;
    };
    await expect.poll(leaf, { ...PATIENCE, interval: 800 }).toBe(true);
  }
  await leafTo('Free');
  await shoot('deals');
  await hand.tapUntil('Free', async () => (await hand.placeOf('Free')) === null);
  await leafTo('More');
  await hand.tapUntil('More', async () => (await hand.placeOf('More')) === null);
  await leafTo('Flash Sale');
  await shoot('sale');
  // Below the group's name is one of its things, or the gap between two.
  const title = (await hand.placeOf('Flash Sale'))!;
  const rubies = await hand.has(crystal);
  const takeOne = async () => {
    if ((await hand.has(crystal)) === rubies) await hand.touch({ x: title.x + 20, y: 273 });
    return hand.has(crystal);
  };
  await expect.poll(takeOne, { ...PATIENCE, interval: 2500 }).toBeLessThan(rubies);

  await hand.open('Canvas/windows/window/close', null);
  const things = async () => (await board.board()).flat().filter(Boolean).length;
  const before = await things();
  await hand.tapUntil(BAG, async () => (await things()) > before);
  await shoot('bag');
  expect(open.errors).toEqual([]);
}, 300_000);
