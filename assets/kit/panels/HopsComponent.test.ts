import { make, node, Sprite, SpriteFrame, Texture } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { HopsComponent } from './HopsComponent';

/** Returns in how many of 400 frames, which take 20 seconds, the node has moved. */
function countMovingFrames(sprite: Sprite): number {
  const stage = createStage();
  const thing = node({ components: [sprite, make(HopsComponent)] });
  stage.canvas.addChild(thing);
  let moved = 0;
  for (let frame = 0; frame < 400; frame++) {
    const before = thing.scale;
    stage.advance(0.05);
    if (thing.scale !== before) moved++;
  }
  return moved;
}

test('a picture hops now and then, and a node without a picture never moves', () => {
  const moved = countMovingFrames(make(Sprite, { spriteFrame: new SpriteFrame(new Texture(8, 8)) }));
  expect(moved).toBeGreaterThan(20);
  expect(moved).toBeLessThan(80);
  expect(countMovingFrames(make(Sprite))).toBe(0);
});
