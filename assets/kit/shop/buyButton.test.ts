import { instantiate, NodeEvent } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import buyButton from '#assets/resources/prefabs/windows/layouts/shop/offer-cards/buy-button-md';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';
import { ShopButtonControlComponent } from '#scripts/meta/windows/shop/components/ShopButtonControlComponent';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => kit.close());

test('a tap on a grey "Watch" tells the player that a video is on its way', async () => {
  const ads = { hasAd: () => false };
  kit = createTestScene({ AdService: ads, AnalyticsHandler: { handle: async () => {} } });
  const button = instantiate(buyButton);
  kit.stage.canvas.addChild(button);
  await kit.stage.play(0.1);
  const control = button.getComponent(ShopButtonControlComponent)!;
  const clicked = vi.fn();
  control.events.on(ShopButtonControlComponent.EVENT_CLICK, clicked);
  control.setIcon(false, resourcesEnum.advertising);
  control.setInteractable(false);
  const bubble = button.child('bubble')!;
  button.emit(NodeEvent.TOUCH_END);
  expect(bubble.active).toBe(true);
  await kit.stage.play(3.2);
  expect([bubble.active, clicked.mock.calls.length]).toEqual([false, 0]);
  ads.hasAd = () => true;
  control.setInteractable(true);
  button.emit(NodeEvent.TOUCH_END);
  expect([bubble.active, clicked.mock.calls.length]).toEqual([false, 1]);
});

test('a long price fills the button, as no icon stands beside it', async () => {
  kit = createTestScene();
  const button = instantiate(buyButton);
  kit.stage.canvas.addChild(button);
  const control = button.getComponent(ShopButtonControlComponent)!;
  control.setIcon(false);
  control._label!.string = '1.999,99 US$';
  control.updateLayout();
  await kit.stage.play(0.1);
  expect(control._label!.node.width).toBeGreaterThan(0.7 * button.width);
});
