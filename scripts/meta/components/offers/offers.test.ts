import {
  Component,
  component,
  definePrefab,
  globalEvents,
  Layout,
  make,
  type Node,
  node,
  ScrollView,
  Widget,
} from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { AvailableDailyDealIndicator } from '../attention-indicators/AvailableDailyDealIndicator';
import { createTestScene, label, type TestLabel } from '../helpers/kit.fixture';
import { RoomPreviewComponent } from '../interface/RoomPreviewComponent';
import { OfferStatusComponent } from './OfferStatusComponent';
import { OffersComponent } from './OffersComponent';
import { OffersInitComponent } from './OffersInitComponent';
import { OffersRefresherComponent } from './OffersRefresherComponent';
import { OffersScrollTogglerComponent } from './OffersScrollTogglerComponent';
import { RoomPackBadgeComponent, RoomPackBadgeConfig } from './RoomPackBadgeComponent';
import { SingleShopOfferInterfaceComponent } from './SingleShopOfferInterfaceComponent';

/** Any category whose offers are renewed at intervals. */
const CATEGORY = Object.keys(config.general.shop).find(
  (name) => (config.general.shop as Record<string, { refreshTime?: number }>)[name]?.refreshTime,
)!;
/** Milliseconds from one renewal to the next. */
const REFRESH = (config.general.shop as Record<string, { refreshTime?: number }>)[CATEGORY]!.refreshTime!;
const bought = new Set<string>();
let isOnSale = true;
const shopState: Record<string, { startedAt?: number; endedAt?: number }> = {};

@component('shopManagerComponent')
class TestShop extends Component {
  getShopState = () => shopState;
  getOfferCategoryById = () => CATEGORY;
  isCategorySaleAllowed = () => isOnSale;
  isOfferBought = (id: string) => bought.has(id);
  isOfferLockedByOtherOffers = () => false;
  isOfferLockedByRequiredResource = () => false;
  hasFreeDailyDealsOffers = () => !bought.has('dailyoffer1');
}

let kit: ReturnType<typeof createTestScene>;
const run = vi.fn(async () => {});
const pack = { content: null as object | null };
const build = vi.fn(() => ({ shopState, shopConfig: config.general.shop }));
const buy = (id: string): void => {
  bought.add(id);
  globalEvents.emit('shop:offerPurchased', id);
};
beforeEach(() => {
  bought.clear();
  isOnSale = true;
  vi.useFakeTimers({ toFake: ['Date'] });
  // The next renewal is in three seconds.
  shopState[CATEGORY] = { startedAt: Date.now() + 3000 - REFRESH };
  kit = createTestScene({
    ActionManager: { run },
    timerHelper: { formatCountdown: (seconds: number) => `${seconds}s` },
    RoomOffersModule: { getRoomPackWindowContent: () => pack.content },
    LegacyShopWindowContextBuilder: { build },
    metaHelper: { wiggleIcon: () => undefined },
  });
  kit.add(new TestShop());
});
afterEach(() => {
  vi.useRealTimers();
  kit.close();
});

const column = (heights: readonly number[], hidden = 0) =>
  definePrefab(() => {
    const icons = node({
      components: [make(Layout, { type: 'column', resize: 'container' })],
      children: heights.map((height, index) => node({ width: 150, height, active: index >= hidden })),
    });
    const mask = node({ width: 300, height: 999, components: [make(Widget)], children: [icons] });
    const scroll = make(ScrollView, { content: icons });
    const toggler = make(OffersScrollTogglerComponent, { _layout: icons, _scrollView: scroll });
    const offers = make(OffersComponent, { _mask: mask, _layout: icons });
    return node({ height: 400, components: [scroll, toggler, offers, make(Widget)], children: [mask] });
  });

async function offersOf(prefab: ReturnType<typeof column>, fields: Partial<OffersInitComponent> = {}) {
  const place = make(OffersInitComponent, { _offersPrefab: prefab, ...fields });
  node({ components: [place] });
  place.initPrefab();
  // The second call must not make the offers again.
  place.initPrefab();
  kit.add(place);
  await kit.stage.play(0.2);
  const root = place.node.children[0]!;
  return { place, root, mask: root.children[0]! };
}

describe('offers at the side', () => {
  it('scroll when they don’t fit', async () => {
    const { place, root, mask } = await offersOf(column([300, 300]));
    // One set of offers, which consists of the column and its two icons.
    expect([place.node.children.length, place.getInterfaceItemsNodes().length]).toEqual([1, 3]);
    expect(root.getComponent(ScrollView)!.enabled).toBe(true);
    mask.children[0]!.children[0]!.height = 50;
    await kit.stage.play(0.05);
    expect(root.getComponent(ScrollView)!.enabled).toBe(false);
    root.height = 300;
    expect(root.getComponent(ScrollView)!.enabled).toBe(true);
  });

  // Columns are always 220 wide, and rows 220 high.
  it.each<[string, number[], Partial<OffersInitComponent>, [number, number]]>([
    ['two of five icons', [100, 100, 100, 100, 100], { _limitShownOffers: 2 }, [220, 220]],
    ['the only icon', [100], { _limitShownOffers: 3 }, [220, 100]],
    ['two icons in a row', [100, 100], { _limitShownOffers: 2, _horizontalLayout: true }, [320, 220]],
  ])('don’t scroll when limited, and are as large as %s', async (_, heights, fields, [width, height]) => {
    const { root, mask } = await offersOf(column(heights), fields);
    expect([root.getComponent(ScrollView), mask.size]).toEqual([null, { width, height }]);
  });

  it('take more room when another one is shown', async () => {
    const { mask } = await offersOf(column([100, 100, 100], 2), { _limitShownOffers: 2 });
    expect(mask.height).toBe(100);
    const hidden = (mask.children[0] as Node).children.find(({ active }) => !active)!;
    hidden.active = true;
    expect(mask.height).toBe(220);
  });
});

describe('the icon of an offer', () => {
  it('counts down, hides when time is up, and may return with a new level', async () => {
    const icon = make(SingleShopOfferInterfaceComponent, { _offerId: 'pack', _timer: label() });
    kit.add(icon);
    const text = (): string => (icon._timer as TestLabel).text;
    expect([icon.node.active, text()]).toEqual([true, '3s']);
    vi.setSystemTime(Date.now() + 2800);
    await kit.stage.play(1);
    expect([icon.node.active, text()]).toEqual([false, '0s']);
    globalEvents.emit('game:levelUp');
    expect(icon.node.active).toBe(true);
    buy('pack');
    expect(icon.node.active).toBe(false);
    icon.handleClick();
    expect(run).toHaveBeenLastCalledWith('showShopWindow', undefined);
  });

  it('hides when the shop has ended its sale', async () => {
    const icon = kit.add(make(SingleShopOfferInterfaceComponent, { _offerId: 'pack', _timer: label() }));
    shopState[CATEGORY] = {};
    isOnSale = false;
    await kit.stage.play(1.1);
    expect(icon.node.active).toBe(false);
  });

  it('hides when its offer is bought', () => {
    const marked = kit.add(make(OfferStatusComponent, { _offerId: 'pack' }));
    const deal = node();
    kit.add(make(AvailableDailyDealIndicator, { _indicator: deal }), deal);
    kit.stage.advance(0.02);
    expect([marked.node.active, deal.active]).toEqual([true, true]);
    buy('pack');
    buy('dailyoffer1');
    expect([marked.node.active, deal.active]).toEqual([false, false]);
  });

  it('shows the room that a pack is for, and stays hidden once the pack is bought', () => {
    pack.content = { roomId: 7, offerId: 'roomPack' };
    const [one, seven] = [node(), node()];
    const _preview = make(RoomPreviewComponent);
    const setPreview = vi.spyOn(_preview, 'setPreview').mockResolvedValue();
    const badge = make(RoomPackBadgeComponent, {
      _config: [new RoomPackBadgeConfig(1, one), new RoomPackBadgeConfig(7, seven)],
      _preview,
    });
    kit.add(badge);
    expect([badge.node.active, seven.active]).toEqual([true, true]);
    expect(setPreview).toHaveBeenCalledWith(7);
    pack.content = null;
    buy('roomPack');
    pack.content = { roomId: 7, offerId: 'roomPack' };
    buy('other');
    expect(badge.node.active).toBe(false);
  });
});

it('the shop is asked again only when something is due', async () => {
  build.mockClear();
  kit.add(make(OffersRefresherComponent, { _offersToUpdate: [CATEGORY] }));
  await kit.stage.play(2.1);
  expect(build).not.toHaveBeenCalled();
  vi.setSystemTime(Date.now() + 3000);
  // Without a start there is no time for the next renewal, so the shop is asked every second.
  shopState[CATEGORY] = {};
  await kit.stage.play(2);
  expect(build).toHaveBeenCalledTimes(2);
});

it('the shop is left alone during a pause between two sales', async () => {
  const category = 'limitedTime';
  shopState[category] = { endedAt: Date.now() };
  build.mockClear();
  kit.add(make(OffersRefresherComponent, { _offersToUpdate: [category] }));
  await kit.stage.play(2.1);
  expect(build).not.toHaveBeenCalled();
  vi.setSystemTime(Date.now() + config.general.shop[category]!.downTime!);
  await kit.stage.play(1);
  expect(build).toHaveBeenCalledOnce();
});
