import { node } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { collisionDetector } from './collisionDetector';

const box = (x: number, y: number, width: number, height: number, rotation = 0) => ({
  x,
  y,
  width,
  height,
  rotation,
});

test.each([
  {
    name: 'touching in the middle of their edges',
    a: box(0, 0, 10, 10),
    b: box(10, 0, 10, 10),
    overlap: true,
  },
  { name: 'far apart', a: box(0, 0, 10, 10, 45), b: box(30, 0, 10, 10, 45), overlap: false },
  { name: 'a corner that does not reach', a: box(0, 0, 10, 10), b: box(13, 0, 10, 10, 45), overlap: false },
  { name: 'a corner that reaches', a: box(0, 0, 10, 10), b: box(11, 0, 10, 10, 45), overlap: true },
  { name: 'long boxes side by side', a: box(0, 0, 100, 4), b: box(0, 6, 100, 4), overlap: false },
  { name: 'long boxes that cross', a: box(0, 0, 100, 4), b: box(0, 6, 100, 4, 20), overlap: true },
])('two boxes ($name) overlap: $overlap', ({ a, b, overlap }) => {
  expect(collisionDetector.check(a, b)).toBe(overlap);
  expect(collisionDetector.check(b, a)).toBe(overlap);
});

test('nodes turn about their anchor, boxes about their centre, and a mirrored node changes sides', () => {
  const lamp = node({ width: 10, height: 20, anchorX: 0, anchorY: 0, angle: 90 });
  const { x, y, rotation } = collisionDetector.getBoundingBoxEx(lamp);
  // The centre of the box, and its angle.
  expect([x + 5, y + 10, rotation]).toEqual([expect.closeTo(-10), expect.closeTo(5), -90]);
  const mirrored = node({ x: 50, width: 10, height: 20, anchorX: 0, anchorY: 0, scaleX: -2 });
  expect(collisionDetector.getBoundingBoxEx(mirrored)).toMatchObject({ x: 30, width: 20 });
  // Only the turned lamp reaches this place.
  expect(collisionDetector.check(lamp, box(-16, 4, 2, 2))).toBe(true);
});

test('the first corner is the upper right one, and turns with the box', () => {
  // `w` and `h` are half the width and the height.
  const form = { center: { x: 100, y: 150 }, w: 20, h: 10, theta: Math.PI / 2 };
  expect(collisionDetector.getVertex(1, { ...form, theta: 0 })).toEqual({ x: 120, y: 160 });
  expect(collisionDetector.getVertex(1, form)).toEqual({ x: expect.closeTo(90), y: expect.closeTo(170) });
});
