import { make, Skeleton, SkeletonData } from '@quorvane/stage';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { createTestScene } from '../helpers/kit.fixture';
import { MergeEffectAnimationViewComponent } from './MergeEffectAnimationViewComponent';
import { SpineAnimationViewComponent } from './SpineAnimationViewComponent';
import { SpineAutorunAnimation } from './SpineAutorunAnimation';

let kit: ReturnType<typeof createTestScene>;
let skeleton: Skeleton;
beforeEach(() => {
  kit = createTestScene();
  const animations = { rise: { length: 0.5 }, wave: { length: 0.5 } };
  skeleton = make(Skeleton, {
    skeletonData: new SkeletonData({ bones: [{ name: 'root' }], slots: [], skins: {}, animations }),
  });
  kit.add(skeleton);
});
afterEach(() => kit.close());

it('a chain plays in order, repeats its last animation, and starts over when enabled again', async () => {
  const chain = kit.add(
    make(SpineAutorunAnimation, { _skeleton: skeleton, _animationNameChain: ['rise', 'wave'] }),
  );
  expect([skeleton.animation, skeleton.loop]).toEqual(['rise', false]);
  await kit.stage.play(0.6);
  expect([skeleton.animation, skeleton.loop]).toEqual(['wave', true]);
  await kit.stage.play(2);
  chain.enabled = false;
  chain.enabled = true;
  expect(skeleton.animation).toBe('rise');
});

it('an effect is hidden until it plays, and ends at once when it can’t play', async () => {
  const effect = make(MergeEffectAnimationViewComponent, { _skeleton: skeleton, _animationKey: 'wave' });
  kit.add(effect);
  expect(skeleton.node.active).toBe(false);
  let isOver = false;
  effect.run().then(() => {
    isOver = true;
  });
  await kit.stage.play(0.3);
  // The effect is mirrored at random.
  expect([skeleton.node.active, isOver, Math.abs(skeleton.node.scaleX)]).toEqual([true, false, 1]);
  await kit.stage.play(0.3);
  expect(isOver).toBe(true);
  await make(SpineAnimationViewComponent, { _skeleton: skeleton, _animationKey: 'unknown' }).run();
  // It also ends when its node is destroyed.
  const cut = effect.run();
  skeleton.node.destroy();
  await cut;
});
