import { instantiate, NodeEvent } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import buyButton from '#assets/resources/prefabs/windows/layouts/shop/offer-cards/buy-button-md';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';
import { ShopButtonControlComponent } from '#scripts/meta/windows/shop/components/ShopButtonControlComponent';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => kit.close());

test('while there is no video to watch, a tap on the button only shows a bubble that says so', async () => {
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
  // The bubble stays for 3 seconds.
  await kit.stage.play(3.2);
  expect([bubble.active, clicked.mock.calls.length]).toEqual([false, 0]);
  ads.hasAd = () => true;
  control.setInteractable(true);
  button.emit(NodeEvent.TOUCH_END);
  expect([bubble.active, clicked.mock.calls.length]).toEqual([false, 1]);
});

test('a long price without an icon gets most of the button’s width', async () => {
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
