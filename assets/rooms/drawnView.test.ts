import {
  bundles,
  instantiate,
  make,
  memorySource,
  NodeEvent,
  node,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { afterEach, expect, test } from 'vitest';
import { itemViewMetaComponent } from '#scripts/legacy/components/meta/items/itemViewMetaComponent';
import { itemTaskAnimationMetaComponent } from '#scripts/legacy/components/meta/items/taskAnimations/itemTaskAnimationMetaComponent';
import { drawnView } from './drawnView';

afterEach(() => bundles.setSource(null));

const place = { x: 0, y: 0, layer: 1, scale: 0.5, sizedBy: 1, foot: 0 };

test('parts that change with a task know the thing on which they sparkle', () => {
  const animation = make(itemTaskAnimationMetaComponent);
  const moving = () => ({ nodes: [node({ components: [animation] })], animation });
  const view = instantiate(drawnView('', { ...place, moving }, 1));
  expect(animation.viewNode).toBe(view);
});

test('the outline of a thing leaves out the transparent margins of its picture', async () => {
  // A tree in the upper half of its picture, as its foot is in the middle.
  const tree = new SpriteFrame(new Texture(100, 400), {
    offset: { x: 50, y: 0 },
    originalSize: { width: 200, height: 800 },
  });
  bundles.setSource(memorySource({ resources: { tree } }));
  await (await bundles.load('resources')).loadFolder('');
  const view = instantiate(drawnView('resources/tree', place, 1)).getComponent(itemViewMetaComponent)!;
  expect(view.roomOutline!.boundingBox()).toEqual({ x: -25, y: 0, width: 50, height: 200 });
});

test('a tap between the lights on a van reaches the van', async () => {
  const van = new SpriteFrame(new Texture(400, 400));
  const lights = new SpriteFrame(new Texture(400, 400), { solid: [{ x: 0, y: 0, width: 400, height: 100 }] });
  bundles.setSource(memorySource({ resources: { van, lights } }));
  await (await bundles.load('resources')).loadFolder('');
  const stage = createStage();
  const tapped: string[] = [];
  for (const name of ['van', 'lights']) {
    const { room, hitboxes } = instantiate(drawnView(`resources/${name}`, place, 1)).getComponent(
      itemViewMetaComponent,
    )!;
    stage.canvas.addChild(room!);
    hitboxes!.children[0]!.on(NodeEvent.TOUCH_END, () => tapped.push(name));
  }
  const at = (y: number) => stage.canvas.toWorld({ x: 0, y });
  for (const y of [75, 0]) stage.tap(at(y));
  expect(tapped).toEqual(['lights', 'van']);
});
