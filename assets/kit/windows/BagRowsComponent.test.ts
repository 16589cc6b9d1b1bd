import { make, type Node, node, ScrollView } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { BagRowsComponent } from './BagRowsComponent';
import { scrollArea } from './scrollArea';

const [WIDTH, HEIGHT, SIZE] = [1400, 700, 206];

function bagOf(count: number, isForSale: boolean) {
  const place = () => node({ width: SIZE, height: SIZE, children: [node({ name: 'buy', active: false })] });
  const rows = make(BagRowsComponent, { _width: WIDTH, _height: HEIGHT });
  const bag = node({ width: WIDTH, components: [rows] });
  const list = scrollArea({ name: 'list', width: WIDTH, height: HEIGHT }, bag);
  createStage().canvas.addChild(list);
  const places = Array.from({ length: count }, place);
  for (const each of places) bag.addChild(each);
  const sale = isForSale ? place() : null;
  if (sale) {
    bag.addChild(sale);
    // A real place shows this node, too, only after it has been added to the bag.
    sale.child('buy')!.active = true;
  }
  return { bag, list: list.getComponent(ScrollView)!, places, sale };
}

const sides = ({ x, scale }: Node) => ({ left: x - (SIZE / 2) * scale, right: x + (SIZE / 2) * scale });

test.each([
  [5, true],
  [12, true],
  [14, true],
  [39, true],
  [40, false],
])('%i places fit into the bag, and the one for sale, if any, stands apart', (count, isForSale) => {
  const { bag, places, sale } = bagOf(count, isForSale);
  for (const { x, y, scale } of [...places, ...(sale ? [sale] : [])]) {
    expect(scale).toBeGreaterThan(0.85);
    expect(Math.abs(x) + (SIZE / 2) * scale).toBeLessThanOrEqual(WIDTH / 2);
    expect(y + (SIZE / 2) * scale).toBeLessThanOrEqual(0);
    expect(y - (SIZE / 2) * scale).toBeGreaterThanOrEqual(-bag.height);
  }
  const last = Math.max(...places.map((place) => sides(place).right));
  // Clearly more than between other places.
  if (sale) expect(sides(sale).left - last).toBeGreaterThan(48);
  expect(new Set(places.map(({ x, y }) => `${x} ${y}`)).size).toBe(count);
});

test('a few places are shown large, and need no scrolling', () => {
  const { bag, places } = bagOf(5, true);
  expect(places[0]!.scale).toBeGreaterThan(1.3);
  expect(bag.height).toBeLessThanOrEqual(HEIGHT);
});

test('a long list shows part of the next row, and keeps the place for sale in sight while it scrolls', () => {
  const { bag, list, places, sale } = bagOf(39, true);
  const ends = ({ y, scale }: Node) => [1, -1].map((side) => bag.y + y + side * (SIZE / 2) * scale);
  const isSaleInSight = () => ends(sale!).every((end) => Math.abs(end) <= HEIGHT / 2);
  /** Whether the lower edge of the list cuts the place, with at least 30 of it in sight. */
  const isCut = (place: Node) => ends(place)[0]! > 30 - HEIGHT / 2 && ends(place)[1]! < -HEIGHT / 2;
  expect([places.some(isCut), isSaleInSight()]).toEqual([true, true]);
  list.scrollToBottom();
  expect([list.scrolled.y > 0, isSaleInSight()]).toEqual([true, true]);
});
