import { make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { RowsComponent } from './RowsComponent';

/** The size of a card. Each of its goods is 100 × 100 before it is scaled. */
const CARD = { width: 400, height: 360 };

function shown(count: number) {
  const goods = [0, 1, 2, 3, 4, 5].map((index) => node({ width: 100, height: 100, active: index < count }));
  const rows = node({ components: [make(RowsComponent, { fills: true, spacing: 10 })], children: goods });
  createStage().canvas.addChild(node({ ...CARD, children: [rows] }));
  return goods.slice(0, count);
}

test('the fewer goods there are, the larger they are shown', () => {
  const scales = [1, 2, 3, 4, 5, 6].map((count) => shown(count)[0]!.scale);
  expect(scales).toEqual([...scales].sort((a, b) => b - a));
  expect(scales[0]).toBeGreaterThan(1.3 * scales[5]!);
});

test.each([1, 2, 3, 4, 5, 6])('%i goods fit on their card without overlapping', (count) => {
  const boxes = shown(count).map(({ x, y, scale }) => ({ x, y, half: 50 * scale }));
  for (const [index, { x, y, half }] of boxes.entries()) {
    expect(Math.abs(x) + half).toBeLessThanOrEqual(CARD.width / 2);
    expect(Math.abs(y) + half).toBeLessThanOrEqual(CARD.height / 2);
    for (const other of boxes.slice(index + 1))
      expect(Math.max(Math.abs(other.x - x), Math.abs(other.y - y))).toBeGreaterThan(2 * half);
  }
});
