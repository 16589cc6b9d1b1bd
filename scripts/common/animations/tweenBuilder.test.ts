import { type Node, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { MoveBezierAnimation } from './MoveBezierAnimation';
import { TweenBuilder } from './TweenBuilder';

let stage: TestStage;
let icon: Node;
let bag: Node;
beforeEach(() => {
  stage = createStage();
  icon = node({ x: 100, scale: 0.5 });
  bag = node({ x: 50, y: 60, scale: 0.8 });
  const shelf = node({ x: 200, children: [bag] });
  stage.canvas.addChild(icon).addChild(shelf);
});
afterEach(() => stage.destroy());

async function secondsOf(motion: TweenBuilder): Promise<number> {
  let isOver = false;
  motion.run().then(() => {
    isOver = true;
  });
  let seconds = 0;
  for (; !isOver && seconds < 9; seconds += 0.05) await stage.play(0.05, 0.05);
  return Math.round(seconds * 100) / 100;
}

it('plays motions one after the other', async () => {
  const scales: number[] = [];
  const motion = TweenBuilder.create(icon)
    .accept()
    .call(() => scales.push(icon.scale))
    .catch()
    .call(() => scales.push(icon.scale));
  expect(await secondsOf(motion)).toBeCloseTo(0.8, 1);
  expect(scales).toEqual([1, 1]);
});

it('hides the node when `show` is called, until the motion lets it grow', async () => {
  const motion = TweenBuilder.create(icon).show();
  expect(icon.scale).toBe(0);
  await secondsOf(motion);
  expect([icon.scale, icon.opacity]).toEqual([1, 255]);
});

it('drops or slides a node within the given range, and a dropped one keeps its scale', async () => {
  expect(await secondsOf(TweenBuilder.create(icon).drop({ x: 30, y: 40 }, 0.4))).toBeCloseTo(0.4, 1);
  expect(icon.scale).toBeCloseTo(0.5);
  expect(Math.abs(icon.x - 100)).toBeLessThanOrEqual(30);
  expect(Math.abs(icon.y)).toBeLessThanOrEqual(40);
  const { x, y } = icon;
  await secondsOf(TweenBuilder.create(icon).slide({ x: 0, y: 0 }));
  expect([icon.x, icon.y]).toEqual([x, y]);
});

it.each([
  ['straight', (motion: TweenBuilder) => motion.move(bag)],
  ['along a curve', (motion: TweenBuilder) => motion.moveBezier(bag, 0.5)],
])('flies %s to a node elsewhere, takes on its scale and vanishes there', async (_, fly) => {
  await secondsOf(fly(TweenBuilder.create(icon)).removeSelf());
  expect([icon.x, icon.y, icon.opacity, icon.parent]).toEqual([250, 60, 0, null]);
  expect(icon.scale).toBeCloseTo(0.8);
});

it('bends a curve clockwise by the given angle, and needs a point for each end', () => {
  const off = MoveBezierAnimation.getOffsetCirclePoint({ x: 0, y: 0 }, { x: 10, y: 0 }, 45, 5);
  expect([off.x, off.y]).toEqual([expect.closeTo(5), expect.closeTo(-5)]);
  const curve = TweenBuilder.create(icon);
  expect(() => curve.moveBezier(bag, 1, [[45, 1]])).toThrow('Points length must be equal to 2');
});

it('can be awaited, and also ends when it is skipped or its node destroyed', async () => {
  const motion = TweenBuilder.create(icon).accept(5);
  const end = motion.run();
  icon.destroy();
  await end;
  // Resolving a promise with an animation waits for the animation, too.
  await Promise.resolve<unknown>(motion);
  const skipped = TweenBuilder.create(bag).accept(5);
  const skippedEnd = skipped.run();
  skipped.skip();
  await skippedEnd;
});

it('can be awaited when another motion is to play it at its end, even if that one is skipped', async () => {
  const ended: string[] = [];
  const last = (name: string) => {
    const motion = TweenBuilder.create(bag).accept();
    motion.wait().then(() => ended.push(name));
    return motion;
  };
  await secondsOf(TweenBuilder.create(icon).accept().then(last('played')));
  TweenBuilder.create(icon).accept().then(last('skipped')).start().skip();
  await new Promise((resolve) => setTimeout(resolve));
  expect(ended).toEqual(['played', 'skipped']);
});
