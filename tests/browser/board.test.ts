import { afterEach, expect, test } from 'vitest';
import { EventGameEvents } from '#scripts/meta/modules/events/EventGameEvents';
import type { Hand } from '#tools/play/Hand';
import { openHand } from './page';

const MONEY = 1;
const ENERGY = 3;
const QUERY = '?screen=merge';
/** Cells of the board at `QUERY`: a case that produces items, tools of levels 1, 1 and 2, and food. */
const [CASE, TOOL, SAME_TOOL, BETTER_TOOL, FOOD] = [
  [0, 0],
  [0, 1],
  [0, 2],
  [1, 0],
  [1, 1],
] as const;
/** Where the lesson's hand points to the first order. */
const FIRST_ORDER = 'leftBlock/ordersHand';

let hand: Hand;
afterEach(() => hand.page.context().close());

const amountOf = (resource: number) => hand.page.evaluate((id) => window.game.amountOf(id), resource);
const count = async () => (await hand.board()).flat().filter(Boolean).length;

async function shoot(name: string) {
  const { width } = hand.page.viewportSize()!;
  if (process.env.SHOTS) await hand.photograph(`${process.env.SHOTS}/board-${name}-${width}.png`);
}

test.each([
  [844, 390],
  [1024, 768],
  // The game lies on its side.
  [390, 844],
])('an ordered item is merged, handed in and paid for at %i × %i', async (width, height) => {
  hand = await openHand(QUERY, { width, height });
  await hand.page.locator('#turn').waitFor({ state: 'hidden' });
  await shoot('start');
  await hand.drag(TOOL, SAME_TOOL);
  await hand.run(2);
  await hand.drag(SAME_TOOL, BETTER_TOOL);
  // The game's own hand points to a ready order if the player doesn't notice it.
  await hand.waitFor('game.placeOf("Canvas/readyOrderHand")');
  await hand.tap(FIRST_ORDER);
  await hand.run(0.6);
  // After the tap, the game's hand doesn't go on to the next order.
  expect(await hand.find('Canvas/readyOrderHand')).toBeNull();
  await hand.run(5);
  expect(await amountOf(MONEY)).toBe(12);
  expect((await hand.board()).flat()).not.toContain('design-tool-3');
  await shoot('paid');
  expect(hand.faults).toEqual([]);
});

test('an upright phone shows its status bar beside the game, not over its buttons', async () => {
  hand = await openHand(QUERY, { width: 390, height: 844 });
  const phone = await hand.page.context().newCDPSession(hand.page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 62, bottom: 34 } });
  await hand.run(0.1);
  expect((await hand.find('topBlock/back'))!.y).toBeGreaterThan(62);
});

test('on an upright iPhone, taps hit the right button while the keyboard is open', async () => {
  hand = await openHand(QUERY, { width: 390, height: 844 });
  await hand.page.locator('#turn').waitFor({ state: 'hidden' });
  const shop = await hand.find('rightBlock/shop');
  // There the keyboard makes the window lower, but not the page.
  await hand.page.evaluate(() => Object.defineProperty(window, 'innerHeight', { value: 330 }));
  await hand.tap(shop!);
  await hand.waitFor('game.window() === "shopWindow"', 5);
});

test('produced items and moved ones are in the same places after a reload', async () => {
  hand = await openHand(QUERY);
  const before = await count();
  // The first tap only selects the item.
  for (let taps = 0; taps < 4; taps++) {
    await hand.tap(CASE);
    await hand.run(1);
  }
  const made = (await count()) - before;
  expect(made).toBeGreaterThanOrEqual(3);
  await hand.drag(FOOD, [6, 9]);
  await hand.run(2);
  const board = await hand.board();
  expect(board[6]![9]).toBe('design-food-1');
  await hand.open(QUERY);
  expect(await hand.board()).toEqual(board);
  expect(await amountOf(ENERGY)).toBe(100 - made);
  expect(hand.faults).toEqual([]);
});

test('when two events end together, every order stays in the list once', async () => {
  hand = await openHand(QUERY);
  const countOrders = () => hand.page.evaluate(() => window.hand!.find('content/orders')!.children.length);
  const before = await countOrders();
  await hand.page.evaluate((end) => {
    const events = window.hand!.service('EventGameManager');
    for (const event of events.gameEvents.slice(0, 2)) void events.emit(end, event);
  }, EventGameEvents.END);
  await hand.run(3);
  expect(await countOrders()).toBe(before);
  expect(hand.faults).toEqual([]);
});

test('a window that was higher than wide for a while shows the bar above the board where it was', async () => {
  hand = await openHand(QUERY, { width: 1024, height: 768, touch: false });
  const find = async () => {
    await hand.run(1);
    return hand.find('topBlock/back');
  };
  const place = await find();
  await hand.page.setViewportSize({ width: 768, height: 1024 });
  await expect.poll(find).not.toEqual(place);
  await hand.page.setViewportSize({ width: 1024, height: 768 });
  await expect.poll(find).toEqual(place);
});
