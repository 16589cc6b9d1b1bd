import { afterEach, expect, test } from 'vitest';
import { readyPlayer } from '#platform/page/readyPlayer';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { Hand } from '#tools/play/Hand';
import { opens } from './opens';
import { openHand } from './page';
import { priceBelow, scrollShopTo } from './scrollShopTo';

let hand: Hand;
afterEach(() => hand.page.context().close());

const QUERY = '?screen=merge';
const { crystal, energy } = resourcesEnum;
const COUNTERS = 'Canvas/layout/topBlock/resources';
const CLOSE = 'Canvas/windows/window/close';
/** Pixels from the upper edge of the page to the middle of the counters. */
const COUNTERS_Y = 27;
/** The price of energy, in rubies. */
const ENERGY_PRICE = '10';
/** The button with the items that wait beside the board. A tap takes one out. */
const STORAGE = 'Canvas/layout/middle/leftBlock/column/view/content/top/storage/bag';

/**
 * A player with energy for one more item and too few rubies. His studio is open, as the shop sells things for
 * the board only from then on.
 */
function playerInNeed() {
  const player = readyPlayer(rooms.officeFrontYard, { money: 0 });
  Object.assign(player.resources!, { [energy]: 1, [crystal]: 5 });
  const studio = { uid: 'studio', configId: rooms.officeStudio, opened: true, lockRemoved: true };
  // A step that comes after the last one of the studio's story.
  Object.assign(player.rooms!, { studio: { ...studio, roomTutorialStep: 1_000_000 } });
  return player;
}

const amountOf = (resource: number) => hand.page.evaluate((id) => window.game.amountOf(id), resource);
const countThings = async () => (await hand.board()).flat().filter(Boolean).length;
const shoot = async (name: string) => {
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/buying-${name}.png`);
};

test('a player without energy buys some with rubies from the store, and finds offers in the shop', async () => {
  hand = await openHand(QUERY, { session: { [QUERY]: JSON.stringify(playerInNeed()) } });
  // Spends the last energy on the paint case in this cell, which gives items. The first tap only selects it.
  for (let taps = 0; taps < 4 && (await amountOf(energy)) > 0; taps++) await hand.tap([0, 0]);
  await hand.run(2);
  await opens(hand, [0, 0], 'buyEnergyMetaWindow');
  await opens(hand, ENERGY_PRICE, 'noRuby');
  await shoot('noRuby');
  await hand.tap('$1.99');
  await hand.answer('Buy');
  await hand.waitFor('game.window() === "buyEnergyMetaWindow"');
  expect(await amountOf(crystal)).toBe(105);
  await hand.run(3);
  await opens(hand, ENERGY_PRICE, null);
  expect([await amountOf(crystal), await amountOf(energy)]).toEqual([95, 100]);
  // The counter is back in its place, whatever has flown to it.
  expect((await hand.find(`${COUNTERS}/energy`))!.y).toBeCloseTo(COUNTERS_Y, 0);

  await opens(hand, `${COUNTERS}/crystals`, 'shopWindow');
  // Takes a free present, and shows the groups that are hidden at first.
  for (const words of ['Free', 'More']) {
    await scrollShopTo(hand, words);
    await hand.tap(words);
    await hand.run(2);
    expect(await hand.find(words)).toBeNull();
  }
  await scrollShopTo(hand, 'Flash Sale');
  await shoot('sale');
  const rubies = await amountOf(crystal);
  await hand.tap(await priceBelow(hand, 'Flash Sale'));
  await hand.run(3);
  expect(await amountOf(crystal)).toBeLessThan(rubies);

  await opens(hand, CLOSE, null);
  const before = await countThings();
  await hand.tap(STORAGE);
  await hand.run(2);
  expect(await countThings()).toBeGreaterThan(before);
  await shoot('storage');
  expect(hand.faults).toEqual([]);
});

test('energy that the lesson offers for free is still free after a pause, but only once', async () => {
  const player = playerInNeed();
  const board = player.mergeGames!['main']!;
  board.completedTutorials = board.completedTutorials!.filter((lesson) => lesson !== 'buyEnergy');
  hand = await openHand(QUERY, { session: { [QUERY]: JSON.stringify(player) } });
  const isLed = async () => (await hand.find('Canvas/hand')) !== null;
  await hand.tryUntil(isLed, () => hand.tap([0, 0]));
  await shoot('lesson');
  const isDimmed = () => hand.page.evaluate(() => window.hand!.service('BackdropManager').isShown());
  await opens(hand, `${COUNTERS}/energy`, 'buyEnergyMetaWindow');
  expect(await hand.look()).toContain('Free');
  expect(await isDimmed()).toBe(true);
  await opens(hand, CLOSE, null);
  expect(await isDimmed()).toBe(false);
  // During the pause, two units of energy arrive, one every two minutes. Each is spent at once.
  for (let unit = 0; unit < 2; unit++) {
    await hand.waitFor(`game.amountOf(${energy}) === 1`, 150);
    await hand.tryUntil(
      async () => (await amountOf(energy)) === 0,
      () => hand.tap([0, 0]),
    );
  }
  expect(await isLed()).toBe(false);
  await opens(hand, `${COUNTERS}/energy`, 'buyEnergyMetaWindow');
  await shoot('rested');
  await opens(hand, 'Free', null);
  expect(await amountOf(energy)).toBeGreaterThanOrEqual(100);
  await opens(hand, `${COUNTERS}/energy`, 'buyEnergyMetaWindow');
  expect([await hand.find('Free'), await hand.find(ENERGY_PRICE)]).toEqual([null, expect.anything()]);
  expect(hand.faults).toEqual([]);
});

test('a tap on a price does not also confirm the purchase, even if the button for that appears under the finger', async () => {
  hand = await openHand(QUERY, { session: { [QUERY]: JSON.stringify(playerInNeed()) } });
  await opens(hand, `${COUNTERS}/crystals`, 'shopWindow');
  const { x, y } = (await hand.find('$4.99'))!;
  // Puts the answer that costs money right under the finger.
  await hand.page.addStyleTag({
    content: `.phone-card button[value="yes"] { position: fixed; left: ${x - 40}px; top: ${y - 20}px; width: 80px }`,
  });
  await hand.tap('$4.99');
  await hand.run(2);
  expect(await hand.page.locator('dialog').count()).toBe(1);
  await hand.answer('Not now');
  await hand.run(2);
  expect(await amountOf(crystal)).toBe(5);
});

test('the points of a gallery leave the open shop, and cost nothing, once its time is up', async () => {
  hand = await openHand(QUERY);
  await hand.page.evaluate(() => window.hand!.startEvent('photoGallery'));
  await opens(hand, 'rightBlock/shop', 'shopWindow');
  const group = 'Photo Points';
  await scrollShopTo(hand, 'More');
  await hand.tap('More');
  await scrollShopTo(hand, group);
  const price = await priceBelow(hand, group);
  const rubies = await amountOf(crystal);
  await hand.page.evaluate(() => {
    const gallery = window.hand!.service('EventGameManager').getEventByName('photoGallery')!;
    window.playClock!.passed += Number(gallery.timeLeftForEnd);
  });
  await hand.tap(price);
  await hand.run(1);
  expect([await hand.find(group), await amountOf(crystal)]).toEqual([null, rubies]);
  expect(hand.faults).toEqual([]);
});

test('on a small phone, the counters, the shop button and the item panel don’t cover each other’s buttons', async () => {
  const player = readyPlayer(rooms.officeFrontYard, { money: 0 });
  // The championship adds one more counter. The player knows it already, so it doesn't lead him to its room.
  player.events = { championship: { active: true, params: { startWindowsShowed: true } } };
  hand = await openHand(QUERY, {
    width: 667,
    height: 375,
    session: { [QUERY]: JSON.stringify(player) },
  });
  expect(await hand.find(`${COUNTERS}/cup`)).not.toBeNull();
  await hand.tap([0, 0]);
  await hand.run(1);
  const [plus, help] = [`${COUNTERS}/crystals/pill/plus`, 'itemPanel/help'];
  expect((await hand.find(plus))!.x).toBeLessThan((await hand.find(help))!.x);
  for (const button of [plus, 'rightBlock/shop']) {
    await opens(hand, button, 'shopWindow');
    await opens(hand, CLOSE, null);
  }
  await hand.tap(help);
  await hand.run(1);
  expect(await hand.find('itemPanel/helpBubble')).not.toBeNull();
  expect(hand.faults).toEqual([]);
});

test('without a connection the player hears why he gets nothing, and loses nothing', async () => {
  const isSeen = Boolean(process.env.SHOTS);
  hand = await openHand(QUERY, { session: { [QUERY]: JSON.stringify(playerInNeed()) }, isSeen });
  const { page } = hand;
  await opens(hand, `${COUNTERS}/crystals`, 'shopWindow');
  await page.context().setOffline(true);
  await hand.tap('$1.99');
  await hand.run(1);
  await hand.answer('Buy');
  await hand.waitFor('game.window() === "connectionError"');
  await hand.run(2);
  expect(await hand.look()).toContain('Your purchase is safe');
  await shoot('offline');
  await opens(hand, 'OK', 'shopWindow');
  await page.context().setOffline(false);
  // The rubies are paid for, and arrive by themselves.
  await hand.waitFor(`game.amountOf(${crystal}) > 100`);
  expect([await amountOf(crystal), await page.locator('dialog').count()]).toEqual([105, 0]);

  // Without the store's prices, the game can't offer the rubies that the player lacks.
  await page.route('**/products?*', (route) => route.abort());
  await hand.open(QUERY);
  await page.evaluate((id) => window.hand!.userStorage.setResource(id, 5), crystal);
  await opens(hand, `${COUNTERS}/energy`, 'buyEnergyMetaWindow');
  await opens(hand, ENERGY_PRICE, 'connectionError');
  await opens(hand, 'OK', 'buyEnergyMetaWindow');
});
