import {
  Clip,
  ClipPlayer,
  delay,
  make,
  moveTo,
  type Node,
  node,
  stopAction,
  tween,
  vec2,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import {
  ActionAnimation,
  ClipAnimation,
  EntityTransformAnimation,
  MoveToNodeAnimation,
  MoveToPositionAnimation,
  SeparateAxisScaleAnimation,
  ShowAnimation,
  SpriteAtlasAnimation,
  TweenAnimation,
} from '.';
import { AT_ONCE, timesOf } from './timesOf.fixture';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const show = (fields: Parameters<typeof node>[0] = {}): Node => {
  const made = node(fields);
  stage.canvas.addChild(made);
  return made;
};

test.each([
  ['an action without a node', () => new ActionAnimation(delay(1))],
  ['a tween animation without a tween', () => new TweenAnimation()],
  ['a clip without a player', () => new ClipAnimation(node(), 'wave', {})],
  [
    'a clip that the player lacks',
    () => new ClipAnimation(node({ components: [make(ClipPlayer)] }), 'wave', {}),
  ],
  ['an atlas animation without a player', () => new SpriteAtlasAnimation(node())],
])('%s is over at once', async (_name, create) => {
  expect(await timesOf(stage, create())).toEqual(AT_ONCE);
});

test('an action lasts until its end, until it is skipped after a stop, or until its node is gone', async () => {
  const TAG = 1238;
  const [a, b, c] = [show(), show(), show()];
  const move = moveTo(0.5, vec2(10, 0));
  const whole = new ActionAnimation(move, a);
  const stopped = new ActionAnimation();
  stopped.addAction(move, b, TAG);
  const orphan = new ActionAnimation(move, c);
  const times = Promise.all([timesOf(stage, stopped), orphan.run().then(() => a.x)]);
  whole.run();
  stopAction(b, TAG);
  c.destroy();
  stopped.skip();
  // When the animation of the destroyed node ended, `a` had not moved yet.
  expect(await times).toEqual([AT_ONCE, 0]);
  expect([a.x, b.x]).toEqual([10, 0]);
});

test('a stopped tween animation lets others go on while the node keeps moving', async () => {
  const box = show();
  const animation = new TweenAnimation(tween<Node>().to(0.2, { x: 10 }), box);
  animation.run();
  animation.stop();
  expect(await timesOf(stage, animation, false)).toEqual(AT_ONCE);
  expect(box.x).toBe(10);
});

test('a new item swells and settles, and one that is too large shrinks smoothly', async () => {
  const box = show();
  const wobble = new EntityTransformAnimation(box);
  wobble.run();
  await stage.play(0.11, 0.01);
  expect([box.scaleX, box.scaleY]).toEqual([expect.closeTo(1.2, 1), expect.closeTo(1.15, 1)]);
  expect(box.scaleX).toBeGreaterThan(box.scaleY);
  const [wait] = await timesOf(stage, wobble, false);
  expect(wait).toBeCloseTo(0.6, 1);
  expect([box.scaleX, box.scaleY]).toEqual([1, 1]);

  const config = { x: { bounceFactor: 1 } };
  const large = show({ scale: 1.3 });
  new EntityTransformAnimation(large, { config }).run();
  // The caller's options stay as they were.
  expect(config).toEqual({ x: { bounceFactor: 1 } });
  await stage.play(0.4, 0.01);
  // Halfway through the linear return to 1.
  expect(large.scaleX).toBeCloseTo(1.15, 1);
});

test('only the chosen axis is scaled', async () => {
  const box = show();
  const animation = new SeparateAxisScaleAnimation(box, 'Y', { scale: 2, delay: 0.1, duration: 0.2 });
  const [wait] = await timesOf(stage, animation);
  expect(wait).toBeCloseTo(0.3, 1);
  expect([box.scaleX, box.scaleY]).toEqual([1, 2]);
});

test('a node appears after its delay, growing if asked to', async () => {
  const box = show({ opacity: 0 });
  new ShowAnimation(box, { delay: 0.1, duration: 0.2, scaleIn: true }).run();
  await stage.play(0.05, 0.01);
  expect([box.opacity, box.scale]).toEqual([0, 0]);
  await stage.play(0.12, 0.01);
  expect(box.opacity).toBe(255);
  expect(box.scale).toBeLessThan(1.2);
  await stage.play(0.2, 0.01);
  expect(box.scale).toBe(1);
});

test('a flight goes to where its target is when it starts, swells on its way and fades at the end', async () => {
  const icon = node({ scale: 0.5 });
  show({ x: 100, scale: 2, children: [icon] });
  const bar = show({ x: 0 });
  const flight = new MoveToNodeAnimation(icon, bar, { scaleMiddle: 2, fadeOut: true });
  bar.x = 300;
  flight.run();
  await stage.play(0.24, 0.01);
  expect(icon.scale).toBeCloseTo(1, 1);
  expect(icon.opacity).toBe(255);
  const [wait] = await timesOf(stage, flight, false);
  expect(wait).toBeCloseTo(0.16, 1);
  expect([icon.position, icon.scale, icon.opacity]).toEqual([vec2(100, 0), 0.5, 0]);
});

test('a subclass can choose where a move ends', async () => {
  class Homing extends MoveToPositionAnimation {
    protected override _getPosition() {
      return vec2(5, 6);
    }
  }
  const box = show();
  await timesOf(stage, new Homing(box, vec2(0, 0), { delay: 0.1 }));
  expect(box.position).toEqual(vec2(5, 6));
});

test('a clip animation ends with its clip, or at once with `resolveImmediate`', async () => {
  const player = make(ClipPlayer, { clips: [new Clip('wave', { length: 0.5 })] });
  const box = show({ components: [player] });
  expect(await timesOf(stage, new ClipAnimation(box, 'wave', {}))).toEqual([0.5, 0.5]);
  const early = new ClipAnimation(box, 'wave', { resolveImmediate: true, additive: true });
  expect(await timesOf(stage, early)).toEqual([0, 0.5]);
});

test('a clip is rewound when it is stopped', async () => {
  const keys = [
    [0, 0],
    [1, 100],
  ] as const;
  const clip = new Clip('wave', { length: 1, loop: true, lines: [{ field: 'x', keys }] });
  const box = show({ components: [make(ClipPlayer, { clips: [clip] })] });
  const animation = new ClipAnimation(box, 'wave', {});
  animation.run();
  await stage.play(0.5);
  expect(box.x).toBeCloseTo(50);
  animation.stop();
  expect(await timesOf(stage, animation, false)).toEqual(AT_ONCE);
  expect(box.x).toBe(0);
});
