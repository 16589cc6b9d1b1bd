import { bundles, CLICK, loadAsset, memorySource, SpriteFrame, Texture, vec2 } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';
import { itemPanel } from './itemPanel';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => kit.close());

/** The transparent rim of the sign's picture. */
const RIM = 4;

test('the reward sign of an item never rises above its panel', async () => {
  kit = createTestScene({ metaHelper });
  const alert = new SpriteFrame(new Texture(72, 72));
  bundles.setSource(memorySource({ resources: { 'ui/marks/alert': alert } }));
  await loadAsset(SpriteFrame, 'resources/ui/marks/alert');
  const panel = itemPanel(840);
  kit.stage.canvas.addChild(panel);
  // In its first frame, the panel hides the item's place, as nothing is selected.
  kit.stage.advance(0);
  panel.find('row/item')!.active = true;
  panel.getComponentInChildren(BaseAttentionIndicator)!.showIndicator(true);
  const sign = panel.find('row/item/picture/news/sign')!;
  let highest = 0;
  for (let frame = 0; frame < 20; frame++) {
    kit.stage.advance(0.05);
    const { c, d } = sign.worldMatrix();
    const radius = (Math.hypot(c, d) * sign.height) / 2;
    highest = Math.max(highest, sign.toWorld(vec2()).y + radius - panel.toWorld(vec2()).y);
  }
  expect(highest).toBeLessThan(panel.height / 2 + RIM);
});

test('the sign at an item’s corner can be tapped as far as it reaches', () => {
  kit = createTestScene({ metaHelper });
  const panel = itemPanel(840);
  kit.stage.canvas.addChild(panel);
  panel.find('row/item')!.active = true;
  const picture = panel.find('row/item/picture')!;
  let taps = 0;
  picture.on(CLICK, () => taps++);
  kit.stage.tap(picture.child('info')!.toWorld(vec2(25, 25)));
  expect(taps).toBe(1);
});
