import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Node, node } from '../nodes';
import { createStage, type TestStage } from '../testing';
import * as m from '.';

let stage: TestStage;
let star: Node;

beforeEach(() => {
  stage = createStage();
  star = node();
  stage.canvas.addChild(star);
});
afterEach(() => stage.destroy());

const SHAPES: [name: string, easing: m.Easing, at: number, value: number][] = [
  ['linear', m.easings.linear, 0.25, 0.25],
  ['sineOut', m.easings.sineOut, 1 / 3, 0.5],
  ['sineInOut', m.easings.sineInOut, 0.25, 0.146447],
  ['backIn', m.easings.backIn, 0.5, -0.0875],
  ['backOut', m.easings.backOut, 0.5, 1.0875],
  ['easeIn', m.easings.easeIn, 0.5, 0.25],
  ['easeOut', m.easings.easeOut, 0.5, 0.75],
  ['quintOut', m.easings.quintOut, 0.5, 1 - 1 / 32],
  ['easeInExpo', m.easings.easeInExpo, 0.5, 1 / 32],
  ['easeOutInExpo', m.easings.easeOutInExpo, 0.25, 0.5 - 1 / 64],
  ['elasticOut(1)', m.elasticOut(1), 0.5, 1 + 1 / 32],
  ['elasticIn(1)', m.elasticIn(1), 0.5, -1 / 32],
  ['elasticOut(2)', m.elasticOut(2), 0.25, 0.875],
  ['bounceOut', m.easings.bounceOut, 1 / 2.75, 1],
  ['easeInRate(3)', m.easeInRate(3), 0.5, 0.125],
];

test.each(SHAPES)('%s has the right value at one point', (_name, easing, at, value) => {
  expect(easing(at)).toBeCloseTo(value, 6);
});

test('all easings begin at exactly 0 and end at exactly 1', () => {
  const all = [...Object.values(m.easings), ...SHAPES.map(([, easing]) => easing), m.elasticInOut(3)];
  expect(all.map((easing) => [easing(0), easing(1)])).toEqual(all.map(() => [0, 1]));
});

test('an easing applies to a sequence as a whole, and can overshoot its end', () => {
  const two = m.sequence(m.moveBy(1, { x: 100, y: 0 }), m.moveBy(1, { x: 0, y: 100 }));
  void m.run(star, m.ease(two, 'easeIn'));
  stage.advance(1, 0.5);
  expect(star.position).toEqual({ x: 50, y: 0 });
  stage.advance(0.5, 0.5);
  expect(star.position).toEqual({ x: 100, y: 12.5 });
  stage.advance(0.5, 0.5);
  expect(star.position).toEqual({ x: 100, y: 100 });

  void m.run(star, m.ease(m.sequence(m.moveTo(1, { x: 0, y: 0 }), m.moveTo(1, { x: 50, y: 0 })), 'backOut'));
  stage.advance(1, 1);
  // Halfway, `backOut` has reached 1.0875 of the two seconds: 0.175 s more than there are.
  expect(star.x).toBeCloseTo(50 + 50 * 0.175);
  stage.advance(1, 1);
  expect(star.x).toBe(50);
});

test('a group ends exactly at its target after an easing that overshoots it', () => {
  const both = m.parallel(m.moveTo(1, { x: 10, y: 0 }), m.fadeTo(0.5, 100), m.rotateTo(1, 90));
  void m.run(star, m.ease(both, 'backOut'));
  stage.advance(0.75, 0.25);
  expect(star.x).toBeGreaterThan(10);
  stage.advance(0.25, 0.25);
  expect(star).toMatchObject({ x: 10, angle: -90, opacity: 100 });
});

test('an easing that goes back undoes motions, but runs no callback twice', () => {
  const between = vi.fn();
  const parts = [m.moveBy(1, { x: 10, y: 0 }), m.call(between), m.moveBy(1, { x: 10, y: 0 })];
  const thereAndBack = (t: number): number => (t < 0.5 ? t * 2 : t < 0.75 ? 0.25 : t);
  void m.run(star, m.ease(m.sequence(...parts), thereAndBack));
  stage.advance(0.75, 0.75);
  expect(star.x).toBe(15);
  stage.advance(0.25, 0.25);
  expect(star.x).toBe(5);
  stage.advance(1, 0.5);
  expect(star.x).toBe(20);
  expect(between).toHaveBeenCalledTimes(1);
});
