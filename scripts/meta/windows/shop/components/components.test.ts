import { EventEmitter } from '@quorvane/corebits';
import type { WindowComponent } from '@quorvane/playrig';
import { definePrefab, Layout, make, type Node, node, ScrollView, Skeleton } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { CardDisappearScaleAnimation } from '#scripts/animations/endless-offer/endlessOfferAnimations';
import { Animations } from '#scripts/configs/constants/Animations';
import { CountdownTimerComponent } from '../../../components/CountdownTimerComponent';
import { createTestScene, label } from '../../../components/helpers/kit.fixture';
import { AdsCinemaShopCardComponent } from '../../events/AdsCinemaShopCardComponent';
import { AdsCinemaShopWindowLayoutComponent } from '../../events/AdsCinemaShopWindowLayoutComponent';
import { EndlessOfferShopCardComponent } from '../../events/EndlessOfferShopCardComponent';
import { EndlessOfferShopWindowLayoutComponent } from '../../events/EndlessOfferShopWindowLayoutComponent';
import type { ShopOfferCardContent, ShopOfferGroupContent } from '../content/ShopWindowContent';
import { isDiscounted, oldPriceText } from './priceTexts';
import { RefreshableShopOfferGroupHeaderComponent } from './RefreshableShopOfferGroupHeaderComponent';
import { ShopButtonControlComponent } from './ShopButtonControlComponent';
import { ShopMoreButtonComponent } from './ShopMoreButtonComponent';
import { ShopOfferCardComponent } from './ShopOfferCardComponent';
import { ShopOfferCardRackLayoutComponent } from './ShopOfferCardRackLayoutComponent';
import { ShopOfferGroupComponent } from './ShopOfferGroupComponent';
import { ShopOfferGroupHeaderComponent } from './ShopOfferGroupHeaderComponent';
import { ShopOfferGroupLayoutComponent } from './ShopOfferGroupLayoutComponent';
import { ShopOfferGroupWithHeaderComponent } from './ShopOfferGroupWithHeaderComponent';
import { ShopWindowLayoutComponent } from './ShopWindowLayoutComponent';
import { StackShopOfferGroupLayoutComponent } from './StackShopOfferGroupLayoutComponent';

let kit: ReturnType<typeof createTestScene>;
const events = new EventEmitter();
const window = { events, node: node() } as unknown as WindowComponent;

beforeEach(() => {
  // All animations only make their card visible.
  const AnimationManager = {
    run: async (_: string, { targetNode }: { targetNode: Node }) => {
      targetNode.opacity = 255;
    },
  };
  kit = createTestScene({ MergeGameManager: {}, MergeGameKeyResolver: {}, AnimationManager });
});
afterEach(() => {
  events.removeAll();
  kit.close();
});

const cardPrefab = definePrefab(() =>
  node({ width: 100, height: 100, components: [make(ShopOfferCardComponent)] }),
);
const offersOf = (ids: string): ShopOfferCardContent[] => ids.split(' ').map((offerId) => ({ offerId }));

describe('cards', () => {
  const open = (ids: string, Cards = ShopOfferGroupLayoutComponent) => {
    const root = node();
    const layout = make(Cards, { _offersRoot: root });
    kit.add(layout, root);
    layout.initialize({ defaultCard: { prefab: cardPrefab } });
    layout.setContent({ offers: offersOf(ids) });
    const seen = () =>
      root.children.map((card) => card.getComponent(ShopOfferCardComponent)?.getContent()?.offerId);
    return { layout, root, seen };
  };

  it('follow the order of the offers, and those that remain are reused', () => {
    const { layout, seen } = open('a b c');
    const kept = layout.getOffer('c');
    layout.updateContent({ offers: offersOf('c d a') });
    expect([seen(), layout.getOffer('c') === kept]).toEqual([['c', 'd', 'a'], true]);
  });

  it('in a stack can be leafed through both ways, one swipe at a time, and disappear when bought', async () => {
    const { layout, root } = open('a b c', StackShopOfferGroupLayoutComponent);
    const stack = layout as StackShopOfferGroupLayoutComponent;
    const front = () =>
      [...root.children]
        .sort((a, b) => b.zIndex - a.zIndex)[0]
        ?.getComponent(ShopOfferCardComponent)
        ?.getContent()?.offerId;
    stack.handleSwipeLeft();
    stack.handleSwipeLeft();
    await kit.stage.play(0.5);
    expect(front()).toBe('b');
    for (const _ of [1, 2]) {
      stack.handleSwipeRight();
      await kit.stage.play(0.5);
    }
    // Only the first card and the one behind it are visible.
    const visible = root.children.filter(({ active }) => active);
    expect([front(), visible.length]).toEqual(['c', 2]);
    stack.handleSwipeLeft();
    await kit.stage.play(0.5);
    // The last one is bought, then the second.
    for (const remaining of ['a b', 'a']) {
      stack.updateContent({ offers: offersOf(remaining) });
      await kit.stage.play(0.5);
      expect(front()).toBe('a');
    }
  });
});

describe('a window', () => {
  const group = definePrefab(() => {
    const cards = node();
    return node({
      width: 200,
      components: [make(ShopOfferGroupComponent, { _layoutRoot: cards })],
      children: [cards],
    });
  });
  const row = definePrefab(() => {
    const offers = node();
    return node({
      components: [make(ShopOfferGroupLayoutComponent, { _offersRoot: offers })],
      children: [offers],
    });
  });
  const more = definePrefab(() => node({ components: [make(ShopMoreButtonComponent)] }));
  const content = (id: string) => ({ layout: { offers: offersOf(id) } }) as unknown as ShopOfferGroupContent;

  it('shows the hidden groups with their current offers when the player asks for more', () => {
    const groups = node({ anchorX: 0, components: [make(Layout, { type: 'row', resize: 'container' })] });
    const view = node({
      width: 100,
      components: [make(ScrollView, { content: groups, horizontal: true })],
      children: [groups],
    });
    const layout = make(ShopWindowLayoutComponent, {
      _groupsRoot: groups,
      _groupsScrollView: view.getComponent(ScrollView),
    });
    kit.add(layout, view);
    layout.window = window;
    const defaultGroup = { prefab: group, layout: { prefab: row, defaultCard: { prefab: cardPrefab } } };
    layout.initialize({ defaultGroup, moreButton: { prefab: more } });
    const offerGroups = { a: content('a1'), b: content('b1'), c: content('c1') };
    layout.setContent({ offerGroups, extraContent: {}, shownGroups: ['a'], hiddenGroups: ['b', 'c'] });
    // Besides the group, there is the button for more.
    expect([layout.getGroupIds(), groups.children.length]).toEqual([['a'], 2]);
    layout.updateGroup('b', content('b2'));
    layout.updateGroup('c', null);
    layout.showMore();
    // A second tap adds nothing. The button is gone, so only the two groups are left.
    layout.showMore();
    expect(layout.getOffers().map((card) => card.getContent()?.offerId)).toEqual(['a1', 'b2']);
    expect(groups.children).toHaveLength(2);
    layout.updateGroup('a', null);
    expect(layout.getGroupIds()).toEqual(['b']);
  });

  it('shows new offers if the time of the old ones ran out behind the button for more', () => {
    kit.services['timerHelper'] = { format: () => '' };
    const header = definePrefab(() => {
      const _timer = make(CountdownTimerComponent);
      return node({ components: [make(ShopOfferGroupHeaderComponent, { _timer }), _timer] });
    });
    const timedGroup = definePrefab(() => {
      const [_headerRoot, _layoutRoot] = [node(), node()];
      const component = make(ShopOfferGroupWithHeaderComponent, { _headerRoot, _layoutRoot });
      return node({ components: [component], children: [_headerRoot, _layoutRoot] });
    });
    const layout = make(ShopWindowLayoutComponent, {
      _groupsRoot: node(),
      _groupsScrollView: make(ScrollView),
    });
    kit.add(layout, layout._groupsRoot!);
    layout.window = window;
    const cards = { prefab: row, defaultCard: { prefab: cardPrefab } };
    layout.initialize({ defaultGroup: { prefab: timedGroup, header: { prefab: header }, layout: cards } });
    const until = (time: number, id: string) =>
      ({ ...content(id), header: { groupId: 'sale', timerDate: new Date(time) } }) as ShopOfferGroupContent;
    events.on(ShopOfferGroupHeaderComponent.EVENT_TIMES_UP, () =>
      layout.updateGroup('sale', until(Date.now() + 60_000, 'new'), true),
    );
    layout.setContent({ offerGroups: { sale: until(0, 'old') }, extraContent: {}, hiddenGroups: ['sale'] });
    layout.showMore();
    expect(layout.getOffers().map((card) => card.getContent()?.offerId)).toEqual(['new']);
  });

  /** Opens a chain of seven offers, of which two are bought. */
  const openChain = async (layout: ShopWindowLayoutComponent, makeCard: () => ShopOfferCardComponent) => {
    const prefab = definePrefab(() => node({ width: 100, components: [makeCard()] }));
    const defaultGroup = { prefab: group, layout: { prefab: row, defaultCard: { prefab } } };
    layout.window = window;
    layout.initialize({ defaultGroup });
    const offers = [-2, -1, 0, 1, 2, 3, 4].map((positionIndex, index) => ({
      offerId: `link${index}`,
      positionIndex,
      showCard: positionIndex >= 0 && positionIndex < 4,
      activeCard: positionIndex === 0,
      scrollIndex: index,
      skipAnimation: true,
    }));
    const chain = { layout: { offers } } as unknown as ShopOfferGroupContent;
    layout.setContent({ offerGroups: { chain }, extraContent: {}, shownGroups: ['chain'] });
    kit.add(layout);
    await kit.stage.play(1);
  };

  it('shows four offers of a chain, starting with the next one to buy', async () => {
    const layout = make(EndlessOfferShopWindowLayoutComponent, { _groupsRoot: node() });
    node({ components: [layout], children: [layout._groupsRoot!] });
    await openChain(layout, () => make(EndlessOfferShopCardComponent));
    expect(layout.getOffers().map((card) => card.node.opacity)).toEqual([0, 0, 255, 255, 255, 255, 0]);
  });

  it('shows a bought offer of an endless chain at full size when it returns at the end', async () => {
    Object.assign(kit.services['AnimationManager'] as object, {
      run: async (key: string, options: { targetNode: Node; initialScale: number }) => {
        if (key === Animations.EndlessOfferCardDisappearScale)
          await new CardDisappearScaleAnimation(options).run();
      },
    });
    const _cardSpine = make(Skeleton);
    const back = node({ components: [_cardSpine] });
    const card = kit.add(make(EndlessOfferShopCardComponent, { _cardSpine }), back);
    card.window = window;
    card.initialize();
    card.setContent({ offerId: 'link', positionIndex: 0, showCard: true });
    const buying = card.animatePurchase().then(() => {
      expect(card.node.active).toBe(false);
      card.updateContent({ offerId: 'link', positionIndex: 6, resetContent: true });
    });
    await Promise.all([buying, kit.stage.play(3)]);
    expect([card.node.active, back.scaleX]).toEqual([true, 1]);
  });

  it('scrolls to the offer that can be bought', async () => {
    const groups = node({ anchorX: 0, width: 700 });
    const view = make(ScrollView, { content: groups, horizontal: true });
    const layout = make(AdsCinemaShopWindowLayoutComponent, { _groupsRoot: groups });
    const list = node({ width: 100, components: [view], children: [groups] });
    node({ components: [layout], children: [list] });
    await openChain(layout, () => make(AdsCinemaShopCardComponent, { _cardsNode: node() }));
    // The list begins at -50, and the two bought offers, each 100 wide, have moved out of it.
    expect(groups.x).toBeCloseTo(-50 - 200);
  });
});

it('the button for new offers ignores further taps for a second', async () => {
  const header = make(RefreshableShopOfferGroupHeaderComponent);
  kit.add(header);
  header.window = window;
  header.setContent({
    groupId: 'flashSale',
    timerDate: null,
    offersAvailableCount: 1,
    offersMaxCount: 2,
    refreshPrice: 10,
  });
  const refreshed: string[] = [];
  events.on(
    RefreshableShopOfferGroupHeaderComponent.EVENT_REFRESH_CLICK,
    (id: string) => void refreshed.push(id),
  );
  header.handleRefreshClick();
  header.handleRefreshClick();
  await kit.stage.play(1.1);
  header.handleRefreshClick();
  expect(refreshed).toEqual(['flashSale', 'flashSale']);
});

describe('a price', () => {
  it.each([
    ['3,99 €', '7.99', true, '7,99 €'],
    ['$1,299.00', '1599', true, '$1,599.00'],
    ['₽ 1 299', '1 299,00', false, ''],
    ['$1,299.00', '1299', false, ''],
    ['', '5', false, ''],
    ['$5', '', false, ''],
  ])(
    'of "%s" after "%s" is a discount: %s, with the old price shown as "%s"',
    (price, before, isCheaper, old) => {
      expect([isDiscounted(price, before), isCheaper ? oldPriceText(price, before) : '']).toEqual([
        isCheaper,
        old,
      ]);
    },
  );

  it('that was lowered is shown beside the old one until the discount is over', () => {
    const [usual, current, old] = [label(), label(), label()];
    const container = node();
    const button = make(ShopButtonControlComponent, {
      _discountPriceContainer: container,
      _currentPriceLabel: current,
      _oldPriceLabel: old,
    });
    kit.add(button);
    Object.assign(button, { _label: { node: usual.node, string: '$4' } });
    button.setPreDiscountPrice('$7');
    button.setDiscountContainer(true);
    expect([container.active, usual.node.active, old.text, current.text]).toEqual([true, false, '$7', '$4']);
    button.setDiscountContainer(false);
    expect([container.active, usual.node.active]).toEqual([false, true]);
  });

  it('that has just changed can’t be paid for a second, as the finger may have meant the old one', async () => {
    const root = node();
    const card = make(ShopOfferCardComponent, { _buyButtonRoot: root });
    kit.add(card, root);
    card.window = window;
    const prefab = definePrefab(() => node({ components: [make(ShopButtonControlComponent)] }));
    card.initialize({ buyButton: { prefab } });
    const buyButton = { style: '', icon: { spinner: false }, accent: false, interactable: true };
    const costs = (deal: string) =>
      ({ offerId: 'energy', deal, buyButton }) as unknown as ShopOfferCardContent;
    card.setContent(costs('10'));
    expect(card.getBuyButton()?.interactable).toBe(true);
    card.updateContent(costs('20'));
    card.updateContent(costs('20'));
    expect(card.getBuyButton()?.interactable).toBe(false);
    await kit.stage.play(1.1);
    expect(card.getBuyButton()?.interactable).toBe(true);
  });
});

it('a rack chooses the layout of an item by its index, else by its place in its row, else by its row', () => {
  const place = (name: string) => ({ prefab: definePrefab(() => node({ name })) });
  const rack = make(ShopOfferCardRackLayoutComponent);
  kit.add(rack);
  rack.initialize({
    columns: [3, 3],
    defaultItem: { 0: place('in row 0'), 1: place('in row 1') },
    itemRowIndexReplace: { 1: { last: place('last in row 1') } },
    replaceItems: { 0: place('item 0') },
  });
  const itemCount = 5;
  const nameOf = (index: number): string =>
    (rack.getItemPrefab(index, itemCount).prefab as { build(): Node }).build().name;
  expect([0, 1, 2, 3, 4].map(nameOf)).toEqual([
    'item 0',
    'in row 0',
    'in row 0',
    'in row 1',
    'last in row 1',
  ]);
});
