import { make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SpineAnimation } from '.';
import { AT_ONCE, timesOf } from './timesOf.fixture';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const showSkeleton = (): Skeleton => {
  const skeletonData = new SkeletonData({
    animations: {
      raise: { length: 1, events: [{ time: 0.5, name: 'clink' }] },
      nod: { length: 0.2 },
      still: { length: 0 },
    },
  });
  const skeleton = make(Skeleton, { skeletonData, defaultAnimation: 'nod' });
  stage.canvas.addChild(node({ components: [skeleton] }));
  return skeleton;
};

test.each([
  ['plays for its own length', { animationName: 'raise' }, 1, 1],
  ['can be the default one', {}, 0.2, 0.2],
  ['can be given a duration', { animationName: 'raise', animationTime: 2 }, 2, 2],
  ['can play at four times its speed', { animationName: 'raise', timeScale: 4 }, 0.25, 0.25],
  ['ends at once if it loops', { animationName: 'raise', loop: true }, 0, 0],
  ['ends at once if it has no length', { animationName: 'still' }, 0, 0],
  ['lets the next one start at an event', { animationName: 'raise', event: 'clink' }, 0.5, 1],
  ['ends normally if its event never comes', { animationName: 'raise', event: 'clank' }, 1, 1],
])('a skeletal animation %s', async (_name, options, wait, settled) => {
  const times = await timesOf(stage, new SpineAnimation(showSkeleton(), options));
  expect(times).toEqual([expect.closeTo(wait, 1), expect.closeTo(settled, 1)]);
});

test('animations on different tracks end separately; a new one on a track ends the one before', async () => {
  const skeleton = showSkeleton();
  const raise = new SpineAnimation(skeleton, { animationName: 'raise' });
  const nod = new SpineAnimation(skeleton, { animationName: 'nod', track: 1 });
  raise.run();
  expect((await timesOf(stage, nod))[0]).toBeCloseTo(0.2, 1);
  expect(await timesOf(stage, raise, false)).toEqual(AT_ONCE);

  const cut = new SpineAnimation(skeleton, { animationName: 'raise', event: 'clink' });
  cut.run();
  await stage.play(0.6);
  new SpineAnimation(skeleton, { animationName: 'nod' }).run();
  expect(await timesOf(stage, cut, false)).toEqual(AT_ONCE);
});

test('an animation that may not interrupt a busy track is over at once and leaves the track alone', async () => {
  const skeleton = showSkeleton();
  const raise = new SpineAnimation(skeleton, { animationName: 'raise' });
  raise.run();
  const again = new SpineAnimation(skeleton, { animationName: 'raise', playOnce: true });
  const polite = new SpineAnimation(skeleton, { animationName: 'nod', overrideCurrent: false });
  again.run();
  polite.run();
  await stage.play(0.5);
  expect(skeleton.getCurrent(0)).toMatchObject({ animationName: 'raise', position: expect.closeTo(0.5, 1) });
  expect(await timesOf(stage, again, false)).toEqual(AT_ONCE);
  expect(await timesOf(stage, polite, false)).toEqual(AT_ONCE);
});

test('a skeletal animation ends when it can’t play or its node is destroyed', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const skeleton = showSkeleton();
  expect(await timesOf(stage, new SpineAnimation(null))).toEqual(AT_ONCE);
  expect(await timesOf(stage, new SpineAnimation(skeleton, { animationName: 'jump' }))).toEqual(AT_ONCE);
  expect(warn.mock.calls.flat()).toEqual([
    'SpineAnimation target is null',
    'Not found track or track is empty by name: jump',
  ]);
  warn.mockRestore();
  const raise = new SpineAnimation(skeleton, { animationName: 'raise' });
  raise.run();
  skeleton.node.destroy();
  expect(await timesOf(stage, raise, false)).toEqual(AT_ONCE);
});
