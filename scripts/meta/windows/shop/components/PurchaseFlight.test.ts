import { type WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import {
  component,
  definePrefab,
  director,
  globalEvents,
  globals,
  make,
  type Node,
  node,
  Scene,
} from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { HideRequest } from '#scripts/legacy/components/interface/HudRequest';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import { createTestScene } from '../../../components/helpers/kit.fixture';
import { PurchaseFlight } from './PurchaseFlight';
import { ShopOfferCardComponent } from './ShopOfferCardComponent';
import { ShopOfferCardLayoutComponent } from './ShopOfferCardLayoutComponent';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => {
  globalEvents.offOwner(kit);
  kit.close();
});

test.each([
  [
    'is hidden again after the flight',
    true,
    ['show energy', 'lift money,energy', 'lower energy', 'hide energy'],
  ],
  // The others are back in their places by then, and must stay there.
  ['stays visible if the window has closed meanwhile', false, ['show energy', 'lift energy', 'lower energy']],
])('the counter of what was bought %s', async (_, isWindowOpened, expected) => {
  const requests: string[] = [];
  kit = createTestScene({
    WindowsHelper: { isWindowOpened: () => isWindowOpened },
    metaHelper: { getInterfaceItemName: () => 'energy', getResourceInterfaceItemNode: () => null },
  });
  for (const [word, event] of Object.entries({ show: InterfaceEvents.SHOW, hide: InterfaceEvents.HIDE })) {
    const answer = ({ items, onEnd }: HideRequest = {}) => {
      requests.push(`${word} ${items}`);
      onEnd?.();
    };
    globalEvents.on(event, answer, kit);
  }
  const lift = (isOn = false, items: readonly string[] = []) =>
    requests.push(`${isOn ? 'lift' : 'lower'} ${items}`);
  globalEvents.on(InterfaceEvents.HIGHLIGHT, lift, kit);
  const reward = { type: resourcesEnum.energy, amount: 100, isPrioritized: false, animatedNode: node() };
  const cargo = { rewards: [reward], fading: [], options: {}, isForOtherBoard: () => false };
  const isClosing = true;
  const flight = new PurchaseFlight(cargo).run(['money'], isClosing);
  // Keeps the room's messages from covering the flight.
  expect(globals[GameFlags.REWARDS_FLYING]).toBe(true);
  await kit.stage.play(2);
  await flight;
  expect([globals[GameFlags.REWARDS_FLYING], requests]).toEqual([false, expected]);
});

test.each([
  ['its counter slides in', true],
  ['its card fades', false],
])('a purchase changes nothing in the next scene if the player leaves while %s', async (_, isSliding) => {
  kit = createTestScene({
    WindowsHelper: { isWindowOpened: () => true },
    metaHelper: { getInterfaceItemName: () => 'energy', getResourceInterfaceItemNode: () => null },
  });
  const slideIn = ({ onEnd }: HideRequest = {}) => isSliding || onEnd?.();
  globalEvents.on(InterfaceEvents.SHOW, slideIn, kit);
  const reward = { type: resourcesEnum.energy, amount: 100, isPrioritized: false, animatedNode: node() };
  const still = { ...reward, animatedNode: node() };
  kit.stage.canvas.addChild(still.animatedNode);
  const cargo = { rewards: [reward], fading: [still], options: {}, isForOtherBoard: () => false };
  const flight = new PurchaseFlight(cargo).run([], false);
  await kit.stage.play(0.1);
  director.runScene(new Scene('next'));
  const changes = vi.fn();
  for (const event of [InterfaceEvents.HIGHLIGHT, HudEvents.LOCK]) globalEvents.on(event, changes, kit);
  await flight;
  expect(changes).not.toHaveBeenCalled();
});

const energy = { type: resourcesEnum.energy, amount: 100 };
const item = { type: resourcesEnum.mergeItem, amount: 1, mergeItemId: 1 };

@component('TestGoods')
class Goods extends WindowLayoutComponent {
  #reward: ShownReward = energy;
  override setContent({ reward }: { reward: ShownReward }): void {
    this.#reward = reward;
  }
  getAnimatedReward = () => ({ ...this.#reward, animatedNode: this.node });
}

function openCard(reward: ShownReward, counter: Node | null) {
  kit = createTestScene({
    MergeGameManager: { getCurrentGameKey: () => 'main' },
    MergeGameKeyResolver: { resolve: () => 'main' },
    metaHelper: { getInterfaceItemName: () => 'counter', getResourceInterfaceItemNode: () => counter },
  });
  const place = node();
  const card = kit.add(make(ShopOfferCardComponent, { _layoutRoot: place }), place);
  card.window = {} as WindowComponent;
  const items = definePrefab(() => {
    const holder = node();
    const layout = make(ShopOfferCardLayoutComponent, { _holders: [holder] });
    return node({ components: [layout], children: [holder] });
  });
  const goods = definePrefab(() => node({ components: [make(Goods)] }));
  card.initialize({ layout: { prefab: items, item: { prefab: goods } } });
  const content = { offerId: 'offer', layout: { items: [{ reward }] } };
  card.setContent(content);
  const buy = async () => {
    card.prepareRewardNodes();
    const flight = card.animatePurchase(['counter']);
    await kit.stage.play(2);
    await flight;
  };
  return {
    buy,
    refill: () => card.updateContent(content),
    isFull: () => place.getComponentInChildren(Goods) !== null,
  };
}

test('bought goods are shown in their card again for the next purchase', async () => {
  const { buy, refill, isFull } = openCard(energy, null);
  for (const _ of ['once', 'and again']) {
    expect(isFull()).toBe(true);
    await buy();
    expect(isFull()).toBe(false);
    refill();
  }
});

test('the storage button is updated for a second item, too, even while the card is still empty', async () => {
  const { buy } = openCard(item, node());
  const heard = vi.fn();
  globalEvents.on(ShopEvents.ANIMATION_END, heard, kit);
  await buy();
  await buy();
  expect(heard).toHaveBeenCalledTimes(2);
});
