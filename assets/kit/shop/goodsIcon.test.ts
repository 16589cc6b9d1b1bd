import { bundles, getAsset, loadAsset, memorySource, Sprite, SpriteFrame, Texture } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';
import { GoodsLayoutComponent } from './GoodsLayoutComponent';
import { goodsIcon } from './goodsIcon';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => {
  kit.close();
  bundles.setSource(null);
});

test('the picture of rubies grows with their number, from a single ruby to a cart', async () => {
  const names = [
    'resources/crystal',
    ...['handful', 'bowl', 'sack', 'chest', 'cart'].map((it) => `gems/${it}`),
  ];
  const frames = names.map((name) => [`ui/${name}`, new SpriteFrame(new Texture(10, 10, null, name))]);
  bundles.setSource(memorySource({ resources: Object.fromEntries(frames) }));
  kit = createTestScene({});
  await Promise.all(frames.map(([path]) => loadAsset(`resources/${path}`)));
  const shown = [5, 100, 275, 600, 1300, 7500].map((amount) => {
    const icon = goodsIcon(200);
    const layout = icon.getComponent(GoodsLayoutComponent)!;
    layout.setContent({ reward: { type: resourcesEnum.crystal, amount } });
    const sprite = layout._resourceIconComponent?.getIconNode()?.getComponent(Sprite);
    return names.find((name) => sprite?.spriteFrame === getAsset(SpriteFrame, `resources/ui/${name}`));
  });
  expect(shown).toEqual(names);
});
