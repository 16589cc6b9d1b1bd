import { afterAll, afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { Hand } from '#tools/play/Hand';
import { opens } from './opens';
import { closeBrowser, openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());
afterAll(closeBrowser);

const QUERY = '?screen=merge';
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

const has = (resource: number) => hand.page.evaluate((id) => window.game.has(id), resource);
const countThings = async () => (await hand.board()).flat().filter(Boolean).length;
const shoot = async (name: string) => {
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/buying-${name}.png`);
};

/** Pulls above the cards, where nothing can be bought in passing. */
async function leafTo(words: string) {
  const place = async () => (await hand.find(words))?.x ?? 9999;
  for (let pulls = 0; pulls < 20; pulls++) {
    const x = await place();
    if (x > 80 && x < 760) return;
    const way = Math.max(-300, Math.min(300, x - 420));
    await hand.drag({ x: 420 + way / 2, y: 97 }, { x: 420 - way / 2, y: 97 });
    await hand.run(2);
  }
  throw new Error(`"${words}" is not in the shop`);
}

test('who runs out of energy buys some, with rubies from the store, and finds deals in the shop', async () => {
  hand = await openHand(QUERY, { session: { [QUERY]: JSON.stringify(playerInNeed()) } });
  for (let taps = 0; taps < 4 && (await has(energy)) > 0; taps++) await hand.tap([0, 0]);
  await hand.run(2);
  await opens(hand, [0, 0], 'buyEnergyMetaWindow');
  await opens(hand, '10', 'noRuby');
  await shoot('noRuby');
  await hand.tap('$1.99');
  await hand.page.getByText('Buy', { exact: true }).click();
  await hand.run(20, 'game.window() === "buyEnergyMetaWindow"');
  expect(await has(crystal)).toBe(105);
  await hand.run(3);
  await opens(hand, '10', null);
  expect([await has(crystal), await has(energy)]).toEqual([95, 100]);
  // The counter is there again, whatever has flown to it.
  expect((await hand.find(`${COUNTERS}/energy`))!.y).toBeCloseTo(27, 0);

  await opens(hand, `${COUNTERS}/crystals`, 'shopWindow');
  for (const words of ['Free', 'More']) {
    await leafTo(words);
    await hand.tap(words);
    await hand.run(2);
    expect(await hand.find(words)).toBeNull();
  }
  await leafTo('Flash Sale');
  await shoot('sale');
  // Below the group's name is one of its things.
  const rubies = await has(crystal);
  await hand.tap({ x: (await hand.find('Flash Sale'))!.x + 20, y: 273 });
  await hand.run(3);
  expect(await has(crystal)).toBeLessThan(rubies);

  await opens(hand, 'Canvas/windows/window/close', null);
  const before = await countThings();
  await hand.tap(BAG);
  await hand.run(2);
  expect(await countThings()).toBeGreaterThan(before);
  await shoot('bag');
  expect(hand.faults).toEqual([]);
}, 180_000);
