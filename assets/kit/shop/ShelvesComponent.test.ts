import { make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { CardRowsLayout, ShelvesComponent } from './ShelvesComponent';

const [ROW, ABOVE] = [200, 50];

/** Hangs cards of 100 × 180 on a wall. `look` returns their places, from the upper left one on. */
function hang(count: number, height: number) {
  const stage = createStage();
  const cards = Array.from({ length: count }, () => node({ width: 100, height: 180 }));
  const group = node({ components: [make(CardRowsLayout, { height: ROW, spacingX: 20 })], children: cards });
  const shelves = make(ShelvesComponent, { headerHeight: ABOVE, rowHeight: ROW });
  const wall = node({ height, children: [node({ components: [shelves], children: [group] })] });
  stage.canvas.addChild(wall);
  const look = () => {
    stage.advance(0.05);
    return cards.map(({ x, y }) => [Math.round(x), Math.round(y)]);
  };
  return { wall, shelves, group, look };
}

test('where the wall is high, cards hang in two rows, and in one again when the phone is turned', () => {
  const { wall, shelves, group, look } = hang(5, 250);
  const row = [-240, -120, 0, 120, 240].map((x) => [x, 0]);
  expect(look()).toEqual(row);
  wall.height = 400;
  expect(look()).toEqual([
    [-120, 100],
    [0, 100],
    [120, 100],
    [-60, -100],
    [60, -100],
  ]);
  expect([group.width, group.height]).toEqual([340, 2 * ROW]);
  // The whole shelf is in sight.
  expect(shelves.node.height * shelves.node.scaleY).toBeCloseTo(400);
  wall.height = 250;
  expect(look()).toEqual(row);
});

test('where there are two rows, a single card hangs halfway between them', () => {
  expect(hang(1, 450).look()).toEqual([[0, 0]]);
});
