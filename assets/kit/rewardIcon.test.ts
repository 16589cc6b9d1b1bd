import {
  bundles,
  definePrefab,
  instantiateFrom,
  memorySource,
  Sprite,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { rewardIcon } from './rewardIcon';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => kit.close());

test('loading the reward icon loads every picture that it can show', async () => {
  kit = createTestScene();
  const frames = Object.fromEntries(
    Object.keys(resourcesEnum).map((name) => [`ui/resources/${name}`, new SpriteFrame(new Texture(1, 1))]),
  );
  bundles.setSource(memorySource({ resources: { ...frames, icon: definePrefab(() => rewardIcon(100)) } }));
  await (await bundles.load('resources')).load('icon');
  const look = instantiateFrom('resources/icon').getComponent(ResourceIconComponent)!;
  kit.add(look);
  const { crystal, inventorySlot, boardGameCrystal } = resourcesEnum;
  const shown = [crystal, inventorySlot, boardGameCrystal].map((type) => {
    look.setReward({ type, amount: 1 });
    const picture = look.getIconNode()!;
    return picture.active && picture.getComponent(Sprite)!.spriteFrame!.name;
  });
  expect(shown).toEqual(['crystal', 'inventorySlot', 'boardGameCrystal']);
});
