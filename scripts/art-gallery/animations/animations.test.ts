import { type Node, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { ArtGalleryElementBounceAnimation } from './ArtGalleryElementBounceAnimation';
import { ArtGalleryMolbertAnimation } from './ArtGalleryMolbertAnimation';
import { ArtGalleryProgressBarAnimation } from './ArtGalleryProgressBarAnimation';
import { ArtGalleryRewardPopAnimation } from './ArtGalleryRewardPopAnimation';
import { ProgressRewardScaleAnimation } from './ProgressRewardScaleAnimation';

test.each([
  [ArtGalleryElementBounceAnimation, 0.33, 1.04],
  [ArtGalleryRewardPopAnimation, 0.33, 0.7],
  [ProgressRewardScaleAnimation, 0.3, 1],
  // Begins at the size that the bar has.
  [ArtGalleryProgressBarAnimation, 0.66, 3],
])('%o ends at full size after %d s, and begins at a scale of %d', async (Animation, seconds, startScale) => {
  const stage = createStage();
  const targetNode = node({ scale: 3 });
  stage.canvas.addChild(targetNode);
  let isOver = false;
  void new Animation({ targetNode }).run().then(() => {
    isOver = true;
  });
  expect(targetNode.scaleX).toBe(startScale);
  await stage.play(seconds - 0.04);
  expect(isOver).toBe(false);
  await stage.play(0.08);
  expect([isOver, targetNode.scaleX, targetNode.scaleY]).toEqual([true, 1, 1]);
});

test('the picture fades out even if there is no easel', async () => {
  const stage = createStage();
  const paintingNode: Node = node({});
  stage.canvas.addChild(paintingNode);
  const run = new ArtGalleryMolbertAnimation({ molbertNode: null, paintingNode }).run();
  await stage.play(0.25);
  await run;
  expect(paintingNode.opacity).toBe(0);
});
