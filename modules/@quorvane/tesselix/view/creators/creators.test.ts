import { type Node, node, vec2 } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { type Animation, DummyAnimation, FunctionAnimation } from '../animations';
import { AT_ONCE, timesOf } from '../animations/timesOf.fixture';
import {
  type FlightOptions,
  RewardAnimationCreator,
  RewardNodeFadeAnimationCreator,
  type RewardResource,
  RewardSpillCollectAnimationCreator,
  type RewardSpillCollectOptions,
  SequenceAnimationCreator,
  TargetAnimationCreator,
} from '.';

let stage: TestStage;
let log: string[];
beforeEach(() => {
  stage = createStage();
  log = [];
});
afterEach(() => stage.destroy());

const show = (fields: Parameters<typeof node>[0] = {}): Node => {
  const made = node(fields);
  stage.canvas.addChild(made);
  return made;
};

const coins = (amount: number): RewardResource => ({ type: 1, amount, source: null });

test('a sequence makes everything at once and plays it stage after stage', async () => {
  const maker = (name: string) => ({
    create: (subject: string): Animation => {
      log.push(`make ${name} of ${subject}`);
      return new FunctionAnimation(() => log.push(name));
    },
  });
  const sequence = new SequenceAnimationCreator([[maker('a')], { creators: [maker('b')], async: true }, []]);
  const animation = sequence.create('cup');
  expect(log).toEqual(['make a of cup', 'make b of cup']);
  expect(await timesOf(stage, animation)).toEqual(AT_ONCE);
  expect(log.slice(2)).toEqual(['a', 'b']);
});

test('an item that gives a reward fades and grows, and one without a node takes no time', async () => {
  const creator = new RewardNodeFadeAnimationCreator();
  expect(await timesOf(stage, creator.create({ resources: [coins(1)] }))).toEqual(AT_ONCE);
  const entityNode = show({ scale: 0.5 });
  const times = await timesOf(stage, creator.create({ resources: [{ ...coins(1), entityNode }] }));
  expect(times).toEqual([expect.closeTo(0.17, 1), expect.closeTo(0.17, 1)]);
  expect([entityNode.opacity, entityNode.scale]).toEqual([0, 1.25]);
});

/** Logs each icon's flight instead of playing it: "01 > purse 0.5 60" has a delay of 0.5, a range of 60. */
class Flights extends TargetAnimationCreator {
  create(icon: Node, target: Node, { delay = 0, range }: FlightOptions = {}): Animation {
    return new FunctionAnimation(() => log.push(`${icon.name} > ${target.name} ${delay} ${range?.x}`));
  }
}

/**
 * Creates one icon for each unit of a reward: "01" is the second icon of the first reward. Only rewards of
 * type 1 have somewhere to fly to.
 */
const spill = (resources: RewardResource[], options: Partial<RewardSpillCollectOptions> = {}) => {
  const icons = resources.flatMap((reward, index) =>
    Array.from({ length: reward.amount }, (_, i) => ({ reward, node: show({ name: `${index}${i}` }) })),
  );
  const purse = show({ name: 'purse' });
  const creator = new RewardSpillCollectAnimationCreator({
    rewardGenerator: { generate: () => icons },
    targetResolver: { resolveTarget: ({ type }) => [type === 1 ? purse : undefined] },
    animationCreator: new Flights(),
    handler: { handle: ({ amount }) => new FunctionAnimation(() => log.push(`take ${amount}`)) },
    interval: 0.5,
    rangeFactor: 30,
    ...options,
  });
  return { icons, animation: creator.create({ resources }) };
};

test('the icons of a reward fly one after the other, and the rewards are taken when all have arrived', async () => {
  const { icons, animation } = spill([coins(2), coins(1), { ...coins(1), type: 2 }]);
  expect(await timesOf(stage, animation)).toEqual(AT_ONCE);
  // Four icons spread by log2(4) * 30.
  expect(log.filter((line) => line.includes('>'))).toEqual([
    '00 > purse 0 60',
    '01 > purse 0.5 60',
    '10 > purse 0 60',
  ]);
  expect(log.indexOf('take 2')).toBeGreaterThan(log.indexOf('01 > purse 0.5 60'));
  expect(log.filter((line) => line.startsWith('take')).sort()).toEqual(['take 1', 'take 1', 'take 2']);
  expect(icons.some((icon) => icon.node.isValid)).toBe(false);
});

test('with `async`, the animation ends while the icons fly; without icons, it ends at once', async () => {
  const flights = new RewardAnimationCreator({ duration: 1 });
  const { animation } = spill([coins(1)], { async: true, animationCreator: flights });
  expect(await timesOf(stage, animation)).toEqual([0, expect.closeTo(1, 1)]);
  expect(await timesOf(stage, spill([]).animation)).toEqual(AT_ONCE);
});

test('an icon slides out of its place, then turns and flies to its target', async () => {
  const icon = show({ x: 100, opacity: 0 });
  const creator = new RewardAnimationCreator({
    duration: 1,
    slideAppearance: true,
    rotation: { from: -30, to: 20 },
  });
  const flight = creator.create(icon, show({ x: 500 }), { range: vec2(40, 0) });
  expect([icon.x, icon.angle]).toEqual([100, -30]);
  flight.run();
  await stage.play(0.34, 0.01);
  expect(icon.opacity).toBe(255);
  expect(Math.abs(icon.x - 100)).toBeLessThanOrEqual(40);
  expect(await timesOf(stage, flight, false)).toEqual([expect.closeTo(0.67, 1), expect.closeTo(0.67, 1)]);
  expect([icon.position, icon.angle, icon.opacity]).toEqual([vec2(500, 0), 20, 0]);
});

test('an icon that does not slide appears where its flight starts', () => {
  const places = Array.from({ length: 20 }, () => {
    const icon = show({ x: 100, y: 7 });
    new RewardAnimationCreator().create(icon, show(), { range: vec2(10, 0) });
    return icon.position;
  });
  expect(places.every(({ x, y }) => x >= 90 && x < 110 && y === 7)).toBe(true);
  expect(new Set(places.map(({ x }) => x)).size).toBeGreaterThan(1);
});

test('an asynchronous stage ends with its first animation, any other with its last', async () => {
  const never = { create: (): Animation => new FunctionAnimation(() => new Promise(() => {})) };
  const quick = { create: (): Animation => new DummyAnimation() };
  const sequence = new SequenceAnimationCreator([{ creators: [never, quick], async: true }]);
  expect((await timesOf(stage, sequence.create()))[0]).toBe(0);
  expect((await timesOf(stage, new SequenceAnimationCreator([[never, quick]]).create()))[0]).toBeNull();
});
