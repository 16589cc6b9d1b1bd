import { globalEvents, make, node, Prefab, Skeleton, SkeletonData, Sprite, vec2 } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { insaComponentPool } from './insaComponentPool';
import { officeFloorSpawn } from './officeFloorSpawn';
import { particlePlayer } from './particlePlayer';
import { trailParticle } from './trailParticle';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const dust = new Prefab(() => {
  const skeletonData = new SkeletonData({ animations: { play: { length: 0.5 } } });
  return node({
    name: 'dust',
    components: [Object.assign(new Skeleton(), { skeletonData }), new officeFloorSpawn()],
  });
});

const trail = new Prefab(() => {
  const star = node({ name: 'star', children: [node({ name: 'sprite' })] });
  const flight = Object.assign(new trailParticle(), {
    roomBeautyStar: star,
    starsParticleSystem: new Prefab(() => node({ name: 'stars' })),
  });
  return node({ name: 'trail', components: [make(Sprite), flight], children: [star] });
});

function openPlayer() {
  const player = Object.assign(new particlePlayer(), { officeFloorSpawn: dust, endTrail: trail });
  const lasting = node({ name: 'persistNode', x: 960, y: 540, components: [player] });
  stage.scene.addChild(lasting);
  return {
    ask(request: object) {
      const onEnd = vi.fn();
      globalEvents.emit('playParticle', { ...request, onEnd });
      return onEnd;
    },
    playing: (name: string) => lasting.children.filter((child) => child.name === name && child.active),
  };
}

test('an effect plays once at the requested place, and a request that cannot be met ends at once', async () => {
  const { ask, playing } = openPlayer();
  // The animation loops, but the effect ends with its first pass.
  const first = ask({
    name: 'officeFloorSpawn',
    type: 'play',
    pos: vec2(30, 40),
    loop: true,
    scale: 2,
    scaleY: 0.5,
  });
  // Only one effect of this name can play at a time.
  const second = ask({ name: 'officeFloorSpawn', type: 'play' });
  const unknown = ask({ name: 'fireworks' });
  expect([first, second, unknown].map((onEnd) => onEnd.mock.calls.length)).toEqual([0, 1, 1]);
  expect(playing('dust')).toMatchObject([{ x: 30, y: 40, scaleX: 2, scaleY: 0.5 }]);
  await stage.play(0.7);
  expect([first.mock.calls.length, playing('dust')]).toEqual([1, []]);
  const faulty = ask({ name: 'officeFloorSpawn', type: 'missing' });
  expect([faulty.mock.calls.length, playing('dust')]).toEqual([1, []]);
});

test('a trail flies to its target in an upward arc, and can fly again afterwards', async () => {
  const { ask, playing } = openPlayer();
  const request = {
    name: 'trailParticle',
    isWorldPos: true,
    pos: vec2(960, 540),
    subType: 'money',
    scale: 1.5,
  };
  const onEnd = ask({ ...request, target: vec2(60, 540) });
  const [money] = playing('trail');
  expect(money).toMatchObject({ x: 0, y: 0, scale: 1.5 });
  const shown = () => [money!.getComponent(Sprite)!.enabled, money!.child('star')!.active];
  expect(shown()).toEqual([true, false]);
  await stage.play(0.75);
  expect(money!.y).toBeGreaterThan(20);
  expect(onEnd).not.toHaveBeenCalled();
  await stage.play(0.55);
  expect([money!.x, onEnd.mock.calls.length]).toEqual([-900, 1]);
  await stage.play(0.4);
  expect([money!.active, money!.opacity]).toEqual([false, 255]);

  const star = { ...request, subType: 'roomBeautyStar' };
  // Only four can fly at once.
  const flights = [1, 2, 3, 4, 5].map(() => ask({ ...star, target: vec2(960, 540) }));
  expect(flights.map(({ mock }) => mock.calls.length)).toEqual([0, 0, 0, 0, 1]);
  await stage.play(1.5);
  ask({ ...star, target: vec2(960, 540) });
  expect(money!.child('star')!.children.map(({ name }) => name)).toEqual(['stars', 'sprite']);
  // No coins stick out behind the star.
  expect(shown()).toEqual([false, true]);
  // Without a target there is no flight to wait for.
  expect(ask(star)).toHaveBeenCalledOnce();
});

test('a pool lends the longest free effect, skips destroyed ones and takes back playing ones', () => {
  const pool = new insaComponentPool();
  const [first, second, third] = [1, 2, 3].map(() => {
    const flight = new trailParticle();
    node({ components: [flight] });
    pool.put(flight, true, stage.canvas);
    return flight;
  });
  first!.node.destroy();
  expect([pool.get(), pool.get(), pool.get()]).toEqual([second, third, false]);
  pool.put(second!);
  pool.put(second!);
  pool.prepare(stage.canvas);
  pool.utilize(stage.canvas);
  expect([pool.get(), pool.get(), pool.get()]).toEqual([second, third, false]);
  pool.clear();
  expect([second!.node.isValid, pool.get()]).toEqual([false, false]);
});
