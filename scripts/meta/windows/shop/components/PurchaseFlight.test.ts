import { type WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { component, definePrefab, globalEvents, globals, make, node } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { HideRequest } from '#scripts/legacy/components/interface/HudRequest';
import { openKit } from '../../../components/helpers/kit.fixture';
import { PurchaseFlight } from './PurchaseFlight';
import { ShopOfferCardComponent } from './ShopOfferCardComponent';
import { ShopOfferCardLayoutComponent } from './ShopOfferCardLayoutComponent';

let kit: ReturnType<typeof openKit>;
afterEach(() => {
  globalEvents.offOwner(kit);
  kit.close();
});

test.each([
  ['goes with the goods while the window is open', true, ['show energy', 'hide energy']],
  ['stays when the window has closed meanwhile', false, ['show energy']],
])('the counter of what was bought %s', async (_, isWindowOpened, expected) => {
  const asked: string[] = [];
  kit = openKit({
    WindowsHelper: { isWindowOpened: () => isWindowOpened },
    metaHelper: { getInterfaceItemName: () => 'energy', getResourceInterfaceItemNode: () => null },
  });
  for (const [word, event] of Object.entries({ show: InterfaceEvents.SHOW, hide: InterfaceEvents.HIDE })) {
    const answer = ({ items, onEnd }: HideRequest = {}) => {
      asked.push(`${word} ${items}`);
      onEnd?.();
    };
    globalEvents.on(event, answer, kit);
  }
  const reward = { type: resourcesEnum.energy, amount: 100, isPrioritized: false, animatedNode: node() };
  const cargo = { rewards: [reward], fading: [], options: {}, isForOtherBoard: () => false };
  const flight = new PurchaseFlight(cargo).run([], true);
  // What the room has to tell would lie over it.
  expect(globals[GameFlags.REWARDS_FLYING]).toBe(true);
  await kit.stage.play(2);
  await flight;
  expect([globals[GameFlags.REWARDS_FLYING], asked]).toEqual([false, expected]);
});

const energy = { type: resourcesEnum.energy, amount: 100 };

@component('TestGoods')
class Goods extends WindowLayoutComponent {
  override setContent(): void {}
  getAnimatedReward = () => ({ ...energy, animatedNode: this.node });
}

test('what was bought lies in its card again for the next one who wants it', async () => {
  kit = openKit({
    MergeGameManager: { getCurrentGameKey: () => 'main' },
    MergeGameKeyResolver: { resolve: () => 'main' },
    metaHelper: { getInterfaceItemName: () => 'energy', getResourceInterfaceItemNode: () => null },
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
  const content = { offerId: 'energy', layout: { items: [{ reward: energy }] } };
  card.setContent(content);
  const isFull = () => place.getComponentInChildren(Goods) !== null;
  for (const _ of ['once', 'and again']) {
    expect(isFull()).toBe(true);
    card.prepareRewardNodes();
    const flight = card.animatePurchase(['energy']);
    await kit.stage.play(2);
    await flight;
    expect(isFull()).toBe(false);
    card.updateContent(content);
  }
});
