import { make, type Node, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { BagRowsComponent } from './BagRowsComponent';

const [WIDTH, HEIGHT, SIZE] = [1400, 700, 206];

function bagOf(count: number, isForSale: boolean) {
  const place = () => node({ width: SIZE, height: SIZE, children: [node({ name: 'buy', active: false })] });
  const rows = make(BagRowsComponent, { _width: WIDTH, _height: HEIGHT });
  const bag = node({ anchorY: 1, width: WIDTH, components: [rows] });
  createStage().canvas.addChild(bag);
  const places = Array.from({ length: count }, place);
  for (const each of places) bag.addChild(each);
  const sale = isForSale ? place() : null;
  if (sale) {
    bag.addChild(sale);
    // As cards do: they are told what they hold when they are in their place.
    sale.child('buy')!.active = true;
  }
  return { bag, places, sale };
}

const sides = ({ x, scale }: Node) => ({ left: x - (SIZE / 2) * scale, right: x + (SIZE / 2) * scale });

test.each([
  [5, true],
  [12, true],
  [39, true],
  [40, false],
])('%i places fit into the bag, and what is for sale stands aside (%s)', (count, isForSale) => {
  const { bag, places, sale } = bagOf(count, isForSale);
  for (const { x, y, scale } of [...places, ...(sale ? [sale] : [])]) {
    expect(scale).toBeGreaterThanOrEqual(1);
    expect(Math.abs(x) + (SIZE / 2) * scale).toBeLessThanOrEqual(WIDTH / 2);
    expect(y + (SIZE / 2) * scale).toBeLessThanOrEqual(0);
    expect(y - (SIZE / 2) * scale).toBeGreaterThanOrEqual(-bag.height);
  }
  const last = Math.max(...places.map((place) => sides(place).right));
  if (sale) expect(sides(sale).left - last).toBeGreaterThan(48);
  expect(new Set(places.map(({ x, y }) => `${x} ${y}`)).size).toBe(count);
});

test('few places are large, and need no scrolling', () => {
  const { bag, places } = bagOf(5, true);
  expect(places[0]!.scale).toBeGreaterThan(1.3);
  expect(bag.height).toBeLessThanOrEqual(HEIGHT);
});
