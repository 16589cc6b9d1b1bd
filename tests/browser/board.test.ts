import { afterAll, afterEach, expect, test } from 'vitest';
import type { BoardReport } from '#scripts/merge-game/first-board/inspect';
import { closeBrowser, type OpenPage, openPage } from './page';

/** Machines without a graphics card count money slowly. */
const PATIENCE = { timeout: 20_000 };

type Place = { x: number; y: number };
type CellReport = ReturnType<BoardReport['cells']>[number];

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

const ready = () => open.page.waitForFunction(() => window.board);
const cells = () => open.page.evaluate(() => window.board.cells());
const orders = () => open.page.evaluate(() => window.board.orders());
const money = () => open.page.evaluate(() => window.board.has('money'));
const shownMoney = () => open.page.evaluate(() => window.board.shows('money'));
const layout = async () => (await cells()).map(({ type, lock }) => [type, lock]);

/** The free items of a kind. */
const find = async (type: string): Promise<CellReport[]> =>
  (await cells()).filter((cell) => cell.type === type && cell.lock === null);

/** A finger that takes its way, as a real one does. */
async function drag(from: Place, to: Place) {
  const finger = await open.page.context().newCDPSession(open.page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', point?: Place) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: point ? [{ x: point.x, y: point.y }] : [] });
  await touch('touchStart', from);
  for (const way of [0.25, 0.5, 0.75, 1]) {
    await touch('touchMove', { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way });
  }
  await touch('touchEnd');
  await finger.detach();
}

const tap = ({ x, y }: Place) => open.page.touchscreen.tap(x, y);

async function shoot(name: string) {
  const { width } = open.page.viewportSize()!;
  if (process.env.SHOTS)
    await open.page.screenshot({ path: `${process.env.SHOTS}/board-${name}-${width}.png` });
}

test.each([
  [844, 390],
  [1024, 768],
])('an ordered item is merged, handed in and paid for at %i × %i', async (width, height) => {
  open = await openPage('/?screen=board', { width, height });
  await ready();
  const [order] = await orders();
  expect(order).toMatchObject({ parts: ['design-tool-2'], isActive: false });
  expect(await shownMoney()).toBe('0');
  await shoot('start');

  const [first, second] = await find('design-tool-1');
  await drag(first, second);
  expect(await find('design-tool-1')).toEqual([]);
  expect(await find('design-tool-2')).toMatchObject([{ x: second.x, y: second.y }]);
  expect((await orders())[0].isActive).toBe(true);

  await tap(await open.page.evaluate(() => window.board.placeOf('order-0')));
  expect(await find('design-tool-2')).toEqual([]);
  const paid = await money();
  expect(paid).toBeGreaterThan(0);
  await expect.poll(shownMoney, PATIENCE).toBe(String(paid));
  await expect.poll(async () => (await orders()).map(({ type }) => type)).not.toContain(order.type);
  await shoot('paid');
  expect(open.errors).toEqual([]);
});

test('the generator is tapped, things are moved about, and all of it is still there after a reload', async () => {
  open = await openPage('/?screen=board');
  await ready();
  const [generator] = await find('design-box-4');
  const filled = async () => (await cells()).filter(({ type }) => type).length;
  const before = await filled();
  // The first tap selects it.
  for (let i = 0; i < 4; i++) await tap(generator);
  expect(await filled()).toBe(before + 3);

  const box = (await cells()).find(({ type }) => type === 'box-1')!;
  const [cup] = await find('design-food-1');
  await drag(box, cup);
  await drag(cup, box);
  // Boxes neither move nor make room: the cup glides to where there is some.
  await expect.poll(async () => (await cells()).filter(({ isAtRest }) => !isAtRest)).toEqual([]);
  expect((await cells()).find(({ x, y }) => x === box.x && y === box.y)?.type).toBe('box-1');
  expect(await filled()).toBe(before + 3);

  const left = await layout();
  await open.page.waitForTimeout(1200);
  await open.page.reload();
  await ready();
  expect(await layout()).toEqual(left);
  expect(await open.page.evaluate(() => window.board.has('energy'))).toBe(97);
  expect(open.errors).toEqual([]);
});
