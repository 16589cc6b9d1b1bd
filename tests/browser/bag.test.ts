import { afterEach, expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { Hand } from '#tools/play/Hand';
import { opens } from './opens';
import { openHand } from './page';

let hand: Hand;
afterEach(() => hand.page.context().close());

/** A cell with an item, on the board that `?screen=merge` opens. */
const FOOD = [1, 2] as const;

const things = async () => (await hand.board()).flat().filter(Boolean).sort();

test.each([
  [844, 390, 'rightBlock/inventory'],
  [1024, 768, 'bottomBlock/inventory'],
])('an item put into the inventory comes out again at %i × %i', async (width, height, inventory) => {
  hand = await openHand('?screen=merge', { width, height });
  const before = await things();
  await hand.listen();
  await hand.drag(FOOD, inventory);
  await hand.run(2);
  expect(await hand.listen()).toEqual(['select', 'drop']);
  expect(await things()).toHaveLength(before.length - 1);
  await opens(hand, inventory, 'inventoryMetaWindow');
  // The rubies stick out of the window's frame. A tap beside the window would close it.
  await hand.tap('purse/crystal/pill/icon');
  await hand.run(1);
  await hand.tap('cards/card');
  await hand.run(3);
  expect(await things()).toEqual(before);
  expect(hand.faults).toEqual([]);
});

test.each([
  [667, 375, 'rightBlock/inventory'],
  [1024, 768, 'bottomBlock/inventory'],
])('the offer of another slot hides nothing in use, at %i × %i', async (width, height, inventory) => {
  hand = await openHand('?screen=merge', { width, height });
  await hand.run(3);
  await hand.change(({ mergeGames, resources }) => {
    // Enough to decorate, so that the button to the room is there.
    (resources as Record<number, number>)[resourcesEnum.money] = 5000;
    const board = mergeGames!['main']!;
    const [id, place] = [Number(config.merge.items['design-tool-1']), config.merge.places.inventory];
    for (const slot of [1, 2, 3, 4, 5]) {
      const uid = `kept-${slot}`;
      board.items![uid] = { uid, id, place };
      board.inventory![slot] = uid;
    }
  });
  const rubies = () => hand.page.evaluate((id) => window.game.amountOf(id), resourcesEnum.crystal);
  const before = await rubies();
  await hand.drag(FOOD, inventory);
  await hand.run(2);
  for (const column of [7, 8, 9]) await hand.tap([6, column]);
  expect(await rubies()).toBe(before);
  await hand.tap('slotOffer/bubble');
  expect(await rubies()).toBe(before - 40);
  // The new slot is taken, too, and the next one offered.
  await hand.drag([0, 2], inventory);
  await hand.run(2);
  for (const [button, window] of [
    [inventory.replace('inventory', 'shop'), 'shopWindow'],
    // The sign that the bag is full, which is the nearest to the offer.
    [`${inventory}/full`, 'inventoryMetaWindow'],
  ] as const) {
    expect(await hand.find('slotOffer/bubble')).not.toBeNull();
    const { x, y } = (await hand.find(button))!;
    await opens(hand, { x, y: y - 5 }, window);
    await opens(hand, 'window/close', null);
    // There is no room for this one, so the offer comes again.
    await hand.drag(FOOD, inventory);
    await hand.run(2);
  }
  await hand.tap('tasksInfo/ready');
  expect(await rubies()).toBe(before - 40);
  expect(hand.faults).toEqual([]);
});

test('a player who can’t pay for another slot is told so once, however quickly he taps', async () => {
  hand = await openHand('?screen=merge');
  await hand.run(3);
  await hand.change((record) => {
    (record.resources as Record<number, number>)[resourcesEnum.crystal] = 1;
  });
  await opens(hand, 'rightBlock/inventory', 'inventoryMetaWindow');
  // The next slot costs 40 rubies.
  const price = (await hand.find('40'))!;
  await hand.tap(price);
  await opens(hand, price, 'noRuby');
  // The inventory, and a single window with the message.
  const count = () => window.hand!.service('WindowManager').getWindowCount();
  expect(await hand.page.evaluate(count)).toBe(2);
  expect(hand.faults).toEqual([]);
});

test('looking up an item in the inventory leaves it there', async () => {
  hand = await openHand('?screen=merge');
  await hand.drag(FOOD, 'rightBlock/inventory');
  await hand.run(2);
  const onBoard = await things();
  await opens(hand, 'rightBlock/inventory', 'inventoryMetaWindow');
  await opens(hand, 'item/info', 'mergeItemLineMetaWindow');
  await opens(hand, 'window/close', 'inventoryMetaWindow');
  expect(await hand.find('item/info')).not.toBeNull();
  expect(await things()).toEqual(onBoard);
  expect(hand.faults).toEqual([]);
});

test('a tap on the shop beside the open inventory closes that, and the next tap opens the shop', async () => {
  hand = await openHand('?screen=merge');
  const shop = (await hand.find('rightBlock/shop'))!;
  await opens(hand, 'rightBlock/inventory', 'inventoryMetaWindow');
  await hand.tap(shop);
  await hand.run(0.4);
  await opens(hand, shop, 'shopWindow');
  expect(hand.faults).toEqual([]);
});

test('a tap below the middle of the storage bag also takes an item out of it', async () => {
  hand = await openHand('?screen=merge');
  await hand.run(3);
  await hand.change((record) => {
    const [thing] = Object.values(record.mergeGames!.main!.items!);
    thing!.place = config.merge.places.storage;
  });
  const onBoard = await things();
  const { x, y } = (await hand.find('storage/bag'))!;
  await hand.tap({ x, y: y + 12 });
  await hand.run(3);
  expect(await things()).toHaveLength(onBoard.length + 1);
  expect(hand.faults).toEqual([]);
});

/** Opens the board for a player who doesn't know the bag yet. Only the last cell is free. */
async function openAlmostFullBoard() {
  hand = await openHand('?screen=merge');
  await hand.run(3);
  await hand.change(({ mergeGames, params, resources }) => {
    (resources as Record<number, number>)[resourcesEnum.experienceLevel] = 3;
    params!['levelUpRewardReceived'] = { 1: true, 2: true, 3: true };
    const board = mergeGames!['main']!;
    board.completedTutorials = board.completedTutorials!.filter((lesson) => lesson !== 'inventory');
    const { items } = board;
    const [id, place] = [Number(config.merge.items['design-food-3']), config.merge.places.field];
    for (let cell = 0; cell < 69; cell++) {
      const [x, y] = [cell % 10, Math.floor(cell / 10)];
      const uid = `${y}-${x}`;
      items![uid] ??= { uid, id, place, state: { x, y } };
    }
  });
}

const isTold = async () => (await hand.look()).includes('Board getting full?');

test('quick taps on a generator don’t dismiss the lesson about the bag, which comes as the board fills up', async () => {
  await openAlmostFullBoard();
  for (let tap = 0; tap < 10; tap++) {
    await hand.tap([0, 0]);
    await hand.run(0.1);
  }
  await hand.run(3);
  expect(await isTold()).toBe(true);
  await opens(hand, 'rightBlock/inventory', 'inventoryMetaWindow');
  await opens(hand, 'window/close', null);
  expect(await isTold()).toBe(false);
  expect(hand.faults).toEqual([]);
});

test('in the lesson about the bag, a tap on it counts as soon as the words appear', async () => {
  await openAlmostFullBoard();
  // The first tap only selects the generator.
  for (let tap = 0; tap < 2; tap++) await hand.tap([0, 0]);
  await hand.waitFor('hand.find("dialog/speech")');
  await opens(hand, 'rightBlock/inventory', 'inventoryMetaWindow');
  await opens(hand, 'window/close', null);
  expect(await isTold()).toBe(false);
  expect(hand.faults).toEqual([]);
});
