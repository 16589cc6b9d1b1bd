import { afterAll, afterEach, expect, test } from 'vitest';
import { boardHand, PATIENCE } from './boardHand';
import { closeBrowser, type OpenPage, openPage } from './page';

const MONEY = 1;
const ENERGY = 3;

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

const has = (resource: number) => open.page.evaluate((id) => window.game.has(id), resource);

async function enter(width?: number, height?: number) {
  open = await openPage('/?screen=merge', { width, height });
  const hand = boardHand(open);
  await hand.ready();
  return hand;
}

async function shoot(name: string) {
  const { width } = open.page.viewportSize()!;
  if (process.env.SHOTS)
    await open.page.screenshot({ path: `${process.env.SHOTS}/board-${name}-${width}.png` });
}

test.each([
  [844, 390],
  [1024, 768],
])(
  'an ordered item is merged, handed in and paid for at %i × %i',
  async (width, height) => {
    const { placesOf, dragTo } = await enter(width, height);
    await shoot('start');
    await dragTo([0, 1], [0, 2], 'design-tool-2');
    await dragTo([0, 2], [1, 0], 'design-tool-3');
    const placeOf = (path: string) => open.page.evaluate((path) => window.game.placeOf(path), path);
    // Who doesn't see that the order is ready gets a hint.
    await expect.poll(() => placeOf('Canvas/readyOrderHand'), PATIENCE).not.toBeNull();
    const order = await placeOf('Canvas/layout/middle/leftBlock/ordersHand');
    await open.page.touchscreen.tap(order!.x, order!.y);
    await expect.poll(() => has(MONEY), PATIENCE).toBe(12);
    expect(await placesOf('design-tool-3')).toEqual([]);
    await shoot('paid');
    expect(open.errors).toEqual([]);
  },
  120_000,
);

test('the generator is tapped, things are moved about, and all of it is still there after a reload', async () => {
  const { board, ready, dragTo, tap } = await enter();
  const count = async () => (await board()).flat().filter(Boolean).length;
  const before = await count();
  const tapAgain = async () => {
    await tap([0, 0]);
    return (await count()) - before;
  };
  // The first tap only selects it, and the curtain may still be there.
  await expect.poll(tapAgain, { ...PATIENCE, interval: 700 }).toBeGreaterThanOrEqual(3);
  await ready();
  const given = (await count()) - before;
  await dragTo([1, 1], [6, 9], 'design-food-1');
  const left = await board();
  await open.page.reload();
  await ready();
  expect(await board()).toEqual(left);
  expect(await has(ENERGY)).toBe(100 - given);
  expect(open.errors).toEqual([]);
}, 120_000);
