import { bundles, instantiate, loadAsset, memorySource, type Node } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import rewards from '#assets/resources/prefabs/interface/rewards';
import lineCard from '#assets/resources/prefabs/windows/layouts/merge-item-line/line-card';
import lineReward from '#assets/resources/prefabs/windows/layouts/merge-item-line/line-reward';
import buyButton from '#assets/resources/prefabs/windows/layouts/shop/offer-cards/buy-button-md';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';
import { RewardsSetComponent } from '#scripts/meta/components/RewardsSetComponent';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => {
  vi.restoreAllMocks();
  kit.close();
  bundles.setSource(null);
});

/** Returns the lower and upper edge on the screen. */
function edges(node: Node): [number, number] {
  const { y, height } = node.ownBox();
  return [node.toWorld({ x: 0, y }).y, node.toWorld({ x: 0, y: y + height }).y];
}

test('the reward for finding an item does not cover the price of the item', async () => {
  // Pictures can't be loaded here.
  vi.spyOn(console, 'warn').mockReturnValue();
  const prefabs = {
    'prefabs/interface/rewards': rewards,
    'prefabs/windows/layouts/merge-item-line/line-reward': lineReward,
  };
  bundles.setSource(memorySource({ resources: prefabs }));
  kit = createTestScene();
  await Promise.all(Object.keys(prefabs).map((path) => loadAsset(`resources/${path}`)));
  const card = instantiate(lineCard);
  kit.stage.canvas.addChild(card);
  const price = instantiate(buyButton);
  card.child('buy')!.addChild(price);
  const gifts = card.child('rewards')!;
  gifts.active = true;
  gifts.getComponent(RewardsSetComponent)!.setReward([{ type: resourcesEnum.crystal, amount: 1 }]);
  await kit.stage.play(0.1);
  const amount = gifts.children[0]!.child('amount')!;
  expect(edges(amount)[0]).toBeGreaterThan(edges(price)[1]);
});
