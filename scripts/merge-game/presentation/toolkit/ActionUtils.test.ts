import { node, run, vec2 } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { ActionUtils, type BezierArcOptions } from './ActionUtils';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

test.each<[number, BezierArcOptions, [number, number]]>([
  [100, {}, [50, 30]],
  [100, { side: -1 }, [50, -30]],
  [-100, {}, [-50, -30]],
  [-100, { alwaysUp: true, side: -1 }, [-50, 30]],
  [0, {}, [0, 0]],
])('an arc to x = %i with %j bulges at %j', (x, options, [middleX, middleY]) => {
  const [start, middle, end] = ActionUtils.bezierArc(vec2(0, 0), vec2(x, 0), options);
  expect([start, end]).toEqual([vec2(0, 0), vec2(x, 0)]);
  expect([middle.x, middle.y]).toEqual([expect.closeTo(middleX), expect.closeTo(middleY)]);
});

const fly = (kind: 'spitOut' | 'spitOutAdaptive', far: number) => {
  const item = node({ scale: 0.3, opacity: 0 });
  stage.canvas.addChild(item);
  let landed: number | null = null;
  const uponLanding = (): void => {
    landed = item.x;
  };
  run(item, ActionUtils[kind](vec2(0, 0), vec2(far, 0), { uponLanding }));
  return { item, landing: () => landed };
};

test.each([
  ['spitOut', 40, 0.39, 100, 30],
  ['spitOutAdaptive', 0, 0.39, 120, 0],
  ['spitOutAdaptive', 300, 0.39, 93.7, 292.5],
  ['spitOutAdaptive', 1000, 0.3, 69.4, 975],
] as const)(
  '%s over %i units takes %f s, rises by %f, and lands at %f, from where the item slides on',
  (kind, far, seconds, height, landing) => {
    const flight = fly(kind, far);
    const { item } = flight;
    stage.advance(seconds / 2);
    expect([item.y, item.opacity]).toEqual([expect.closeTo(height, 0), 255]);
    stage.advance(seconds / 2 + 1e-6);
    expect(flight.landing()).toBeCloseTo(landing, 3);
    stage.advance(0.15);
    expect([item.position, item.scale]).toEqual([vec2(far, 0), 1]);
  },
);
