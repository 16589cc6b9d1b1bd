import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type OpenPage, openPage } from './page';

type Point = { x: number; y: number };
type Place = readonly [row: number, col: number];

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

/** Machines without a graphics card play slowly. */
const PATIENCE = { timeout: 60_000, interval: 300 };
const MONEY = 1;

const scene = () => open.page.evaluate(() => window.game?.scene());
const placeOf = (path: string) => open.page.evaluate((path) => window.game.placeOf(path), path);
const money = () => open.page.evaluate((id) => window.game.has(id), MONEY);
const isBoardReady = () => open.page.evaluate(() => window.game.isBoardReady());
const tap = ({ x, y }: Point) => open.page.touchscreen.tap(x, y);

async function placesOf(type: string): Promise<Place[]> {
  const rows = await open.page.evaluate(() => window.game.board());
  return rows.flatMap((items, row) =>
    items.flatMap((item, col): Place[] => (item === type ? [[row, col]] : [])),
  );
}

const cellAt = (place: Place) => open.page.evaluate(([row, col]) => window.game.cellAt(row, col), place);

/** A finger that takes its way, as a real one does. */
async function drag(from: Point, to: Point) {
  const finger = await open.page.context().newCDPSession(open.page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', point?: Point) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: point ? [point] : [] });
  await touch('touchStart', from);
  for (const way of [0.25, 0.5, 0.75, 1]) {
    await touch('touchMove', { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way });
  }
  await touch('touchEnd');
  await finger.detach();
}

/** Takes hold again when the item was still on its way, and waits until everything has come to rest. */
async function merge(from: Place, to: Place, result: string) {
  const isThere = async () => (await placesOf(result)).some((place) => String(place) === String(to));
  const tryAgain = async () => {
    if (!(await isThere())) await drag(await cellAt(from), await cellAt(to));
    return isThere();
  };
  await expect.poll(tryAgain, { ...PATIENCE, interval: 700 }).toBe(true);
  await expect.poll(isBoardReady, PATIENCE).toBe(true);
}

/** Taps where the player is asked to, until the scene is another one. */
async function tapUntil(next: string, path: () => Promise<Point | null>) {
  const tapOnce = async () => {
    const place = await path();
    if (place && (await scene()) !== next) await tap(place);
    return scene();
  };
  await expect.poll(tapOnce, { timeout: 120_000, interval: 700 }).toBe(next);
}

async function shoot(name: string) {
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/game-${name}.png` });
}

test('a new player hears the story, merges, pays the first order and comes back into the room', async () => {
  open = await openPage('/');
  await expect.poll(scene, PATIENCE).toBe('main');
  // The same corner goes on with the talk and leads to the board.
  const { width, height } = open.page.viewportSize()!;
  await tapUntil('merge', async () => ({ x: width - 89, y: height - 28 }));
  await expect.poll(isBoardReady, PATIENCE).toBe(true);
  await shoot('board');

  await merge([3, 5], [3, 4], 'design-box-2');
  await merge([3, 4], [3, 3], 'design-box-3');
  await merge([3, 3], [2, 4], 'design-box-4');
  const [webbed] = await placesOf('design-tool-1');
  await tap(await cellAt([2, 4]));
  await expect.poll(() => placesOf('design-tool-1'), PATIENCE).toHaveLength(2);
  await expect.poll(isBoardReady, PATIENCE).toBe(true);
  const free = (await placesOf('design-tool-1')).find((place) => String(place) !== String(webbed))!;
  const [other] = await placesOf('design-tool-2');
  await merge(free, webbed!, 'design-tool-2');
  await merge(webbed!, other!, 'design-tool-3');

  const order = await placeOf('Canvas/layout/middle/leftBlock/ordersHand');
  await expect.poll(() => placeOf('Canvas/hand'), PATIENCE).toEqual(order);
  await tap(order!);
  await expect.poll(money, PATIENCE).toBe(12);
  await shoot('paid');

  await tapUntil('main', () => placeOf('Canvas/layout/topBlock/back'));
  const openTasks = async () => {
    const button = await placeOf('Canvas/InterfaceComponent/openTasks');
    if (button) await tap(button);
    return open.page.evaluate(() => window.game.window());
  };
  await expect.poll(openTasks, { ...PATIENCE, interval: 1500 }).toBe('tasksList');
  await shoot('back');
  expect(open.errors).toEqual([]);
}, 400_000);
