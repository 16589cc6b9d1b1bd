import { expect, test } from 'vitest';
import { Uint8Store } from '../stores/lib/Uint8Store';
import { Geometry } from './Geometry';
import { Matrix } from './Matrix';
import { Vector2D } from './Vector2D';

const at = Vector2D.from;
const pairs = (points: Iterable<Vector2D>): number[][] => [...points].map(({ x, y }) => [x, y]);

test.each([
  [
    at(0, 0),
    at(3, 1),
    [
      [0, 0],
      [1, 0],
      [2, 1],
      [3, 1],
    ],
  ],
  [
    at(2, 3),
    at(1, 0),
    [
      [2, 3],
      [2, 2],
      [1, 1],
      [1, 0],
    ],
  ],
  [at(5, 5), at(5, 5), [[5, 5]]],
])('a line from %j to %j passes the cells %j; its ends are only included on request', (from, to, points) => {
  expect(pairs(Geometry.bresenhamLineArray(from, to, true))).toEqual(points);
  expect(pairs(Geometry.bresenhamLineArray(from, to))).toEqual(points.slice(1, -1));
});

test('a point lies in one cell, and a circle around it reaches only the neighbours within its radius', () => {
  expect(pairs([Geometry.convertPoint(at(17.5, 3.2), 4)])).toEqual([[4, 0]]);
  // Close to the left and bottom borders of cell (1, 1).
  expect(pairs(Geometry.findSiblings(at(10.5, 18), 10, 2))).toEqual([
    [0, 1],
    [1, 2],
  ]);
  expect(pairs(Geometry.findSiblings(at(15, 15), 10, 0, true))).toEqual([[1, 1]]);
});

test('a matrix is walked row after row', () => {
  const matrix = Matrix.fromArray2D(['abc', 'def'].map((line) => [...line]));
  expect([...matrix].map(([item, { x, y }]) => `${item}${x}${y}`).join(' ')).toBe('a00 b10 c20 d01 e11 f21');
  expect([matrix.getItemByIndex(4), matrix.getItem(at(2, 0))]).toEqual(['e', 'c']);
  expect(pairs([matrix.centerPosition])).toEqual([[1, 1]]);
});

test('a store ignores values beyond its size, and keeps the old ones where none is given', () => {
  const store = new Uint8Store(2, 2, [1, 2, 3, 4, 5, 6]);
  store.load([9]);
  // A pixel is one byte, so 257 becomes 1.
  store.setPixel(257, at(1, 1));
  store.setPixelByIndex(7, 4);
  expect([...store]).toEqual([9, 2, 3, 1]);
  expect(store.getPixelByIndex(4)).toBeUndefined();
});
