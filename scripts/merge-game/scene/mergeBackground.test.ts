import { bundles, loadAsset, make, memorySource, Node, Sprite, SpriteFrame, Texture } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { afterEach, expect, test } from 'vitest';
import { openPlayer } from '../player.fixture';
import { mergeBackgroundMergeComponent } from './mergeBackgroundMergeComponent';
import { RoomSprite } from './RoomSprite';

afterEach(() => bundles.setSource(null));

const picture = () => new SpriteFrame(new Texture(1, 1));

test.each<[room: number | undefined, shown: string]>([
  [0, 'yard'],
  [2, 'garden'],
  [9, 'usual'],
  [undefined, 'usual'],
])('if the current room is %s, the picture behind the board is "%s"', async (room, shown) => {
  const stage = createStage();
  await openPlayer({ params: { currentRoomConfigId: room } });
  const pictures: Record<string, SpriteFrame> = { yard: picture(), garden: picture(), usual: picture() };
  bundles.setSource(memorySource({ resources: pictures }));
  const backgroundView = make(Sprite, { spriteFrame: pictures['usual']! });
  const backgrounds = [
    new RoomSprite(0, 'resources/yard'),
    new RoomSprite(2, 'resources/garden'),
    // Ignored, because the room already has a picture.
    new RoomSprite(2, 'resources/yard'),
  ];
  const background = new Node();
  background.attach(backgroundView);
  background.attach(make(mergeBackgroundMergeComponent, { backgroundView, backgrounds }));
  stage.scene.addChild(background);
  // Loaded last, so everything requested before it has arrived.
  await loadAsset('resources/usual');
  expect(backgroundView.spriteFrame).toBe(pictures[shown]);
  stage.destroy();
});
