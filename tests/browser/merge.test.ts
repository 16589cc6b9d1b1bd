import { afterAll, afterEach, expect, test } from 'vitest';
import { closeBrowser, type OpenPage, openPage } from './page';

type Place = readonly [row: number, col: number];

let open: OpenPage;
afterEach(() => open.close());
afterAll(closeBrowser);

/** Machines without a graphics card play slowly. */
const PATIENCE = { timeout: 60_000, interval: 100 };

const board = () => open.page.evaluate(() => window.merge.board());
const isListening = () => open.page.evaluate(() => window.merge?.isListening() === true);
const ready = () => expect.poll(isListening, PATIENCE).toBe(true);

async function placesOf(type: string): Promise<Place[]> {
  const rows = (await board()).map((row) => row.split(' '));
  return rows.flatMap((items, row) =>
    items.flatMap((item, col): Place[] => (item === type ? [[row, col]] : [])),
  );
}

async function drag(...places: [from: Place, to: Place]) {
  const [from, to] = await open.page.evaluate(
    (places) => places.map(([row, col]) => window.merge.placeOf(row, col)),
    places,
  );
  const { mouse } = open.page;
  await mouse.move(from.x, from.y);
  await mouse.down();
  await mouse.move((from.x + to.x) / 2, (from.y + to.y) / 2, { steps: 4 });
  await mouse.move(to.x, to.y, { steps: 4 });
  await mouse.up();
}

/** Takes hold again when the item was still on its way, and waits until everything has come to rest. */
async function dragTo(from: Place, to: Place, result: string) {
  const isThere = async () => (await placesOf(result)).some((place) => String(place) === String(to));
  const tryAgain = async () => {
    if (!(await isThere())) await drag(from, to);
    return isThere();
  };
  await expect.poll(tryAgain, { ...PATIENCE, interval: 500 }).toBe(true);
  await ready();
}

async function placeOfNode(path: string) {
  const { x, y } = await open.page.evaluate((path) => window.merge.placeOfNode(path), path);
  return { x: Math.round(x), y: Math.round(y) };
}

async function tap(point: { x: number; y: number }) {
  await open.page.mouse.click(point.x, point.y);
}

async function shoot(name: string) {
  if (process.env.SHOTS) await open.page.screenshot({ path: `${process.env.SHOTS}/merge-${name}.png` });
}

test('the first lesson of the merge board is played by hand, paid and kept', async () => {
  open = await openPage('/tests/browser/pages/merge.html', { touch: false });
  await ready();
  await shoot('start');
  await dragTo([3, 5], [3, 4], 'design-box-2');
  // Who puts it aside first can go on with the lesson all the same.
  await dragTo([3, 4], [3, 5], 'design-box-2');
  await dragTo([3, 5], [3, 3], 'design-box-3');
  await dragTo([3, 3], [2, 4], 'design-box-4');

  // The box drops its first thing anywhere.
  const [webbed] = await placesOf('design-tool-1');
  await tap(await open.page.evaluate(() => window.merge.placeOf(2, 4)));
  await expect.poll(() => placesOf('design-tool-1'), PATIENCE).toHaveLength(2);
  await ready();
  const free = (await placesOf('design-tool-1')).find((place) => String(place) !== String(webbed))!;
  const [other] = await placesOf('design-tool-2');
  await dragTo(free, webbed, 'design-tool-2');
  await dragTo(webbed, other, 'design-tool-3');
  const order = await placeOfNode('layout/middle/leftBlock/ordersHand');
  // The order takes no touch before the hand points at it.
  await expect.poll(() => placeOfNode('hand'), PATIENCE).toEqual(order);
  await shoot('order');
  await tap(order);
  await expect.poll(() => open.page.evaluate(() => window.merge.money()), PATIENCE).toBe(12);
  await ready();
  await shoot('paid');

  const left = await board();
  await open.page.reload();
  await ready();
  expect(await board()).toEqual(left);
  expect(open.errors).toEqual([]);
}, 240_000);
