import { WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { director, globalEvents, make, node } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import { type InventoryCard, InventoryCardMode } from '../../windows/inventory/InventoryCard';
import { InventoryCardComponent } from '../../windows/inventory/InventoryCardComponent';
import { InventoryWindowLayoutComponent } from '../../windows/inventory/InventoryWindowLayoutComponent';
import { MergeItemLineCardComponent } from '../../windows/merge-item-line/MergeItemLineCardComponent';
import { MergeItemLineWindowLayoutComponent } from '../../windows/merge-item-line/MergeItemLineWindowLayoutComponent';
import type { ShopOfferCardContent } from '../../windows/shop/content/ShopWindowContent';
import { FlashSaleOffers } from './FlashSaleOffers';
import { MergeItemLineFacts } from './MergeItemLineFacts';
import { ShowInventoryWindowAction } from './ShowInventoryWindowAction';
import { ShowMergeItemLineWindowAction } from './ShowMergeItemLineWindowAction';
import { openWindows } from './windows.fixture';

let screen: ReturnType<typeof openWindows>;
afterEach(() => screen?.close());

const metaHelper = { getMergeItemView: () => null };
const mergeHelper = new MergeHelper(MergeEntitiesConfig);
const idOf = (name: keyof typeof mergeItemsEnum): number => mergeItemsEnum[name];

test('the inventory shows its slots, and the price of the next one until there are all six', async () => {
  const shown: string[] = [];
  class Cards extends InventoryWindowLayoutComponent {
    override setContent({ items }: { items: readonly InventoryCard[] }): void {
      shown.push(items.map(textOf).join(' '));
    }
    override removeItem(uid: string, cards: readonly InventoryCard[], removeLast: boolean): void {
      shown.push(`${uid} gone, ${removeLast ? 'sale gone, ' : ''}${cards.map(textOf).join(' ')}`);
    }
  }
  const textOf = (card: InventoryCard): string => {
    if (card.mode === InventoryCardMode.Item) return card.itemUid;
    return card.mode === InventoryCardMode.Buy ? `buy:${card.cost}` : '-';
  };
  screen = openWindows({ layouts: { content: () => make(Cards) } });
  // The record has no item with the uid "lost", so its slot counts as empty.
  const slots: Record<number, string> = { 1: 'pen', 2: 'lost', 3: 'cup' };
  const { CALLER_BUY_SLOT, CALLER_GET_ITEM } = ShowInventoryWindowAction;
  screen.plays['buy'] = () => {
    slots[Object.keys(slots).length + 1] = '';
  };
  let isBoardLocked = true;
  screen.plays['take'] = ({ itemUid }: { itemUid: string }) => {
    const slot = Object.keys(slots).find((key) => slots[Number(key)] === itemUid);
    if (!isBoardLocked) slots[Number(slot)] = '';
  };
  await screen.show(
    new ShowInventoryWindowAction({
      ...screen.options,
      metaHelper,
      userStorage: {
        getInventoryMergeItems: () => slots,
        getMergeItem: (uid: string) => uid !== 'lost' && { uid, id: idOf('design-tool-1') },
      } as never,
      mergeGameManager: {
        getCurrentGameParams: () => ({
          maxInventorySlotsCount: 6,
          inventorySlotsCost: { 4: 40, 5: 50, 6: 60 },
        }),
      },
      caller: screen.callerOf([CALLER_BUY_SLOT, 'buy'], [CALLER_GET_ITEM, 'take']),
    }),
  );
  const { events } = screen.window;
  await events.emit(InventoryCardComponent.EVENT_ITEM_CLICK, 'pen');
  isBoardLocked = false;
  await events.emit(InventoryCardComponent.EVENT_ITEM_CLICK, 'pen');
  await events.emit(InventoryCardComponent.EVENT_BUY_CLICK);
  // A pack with a slot arrives late.
  slots[5] = '';
  globalEvents.emit(InterfaceEvents.OFFER_PURCHASED, 'starteroffer2');
  await events.emit(InventoryCardComponent.EVENT_BUY_CLICK);
  await events.emit(InventoryCardComponent.EVENT_ITEM_CLICK, 'cup');
  // Behind the cards that stay, a taken item leaves an empty slot, and the slot for sale is added anew.
  expect(shown).toEqual([
    'pen - cup buy:40',
    // The board has refused.
    'pen - cup buy:40',
    'pen gone, sale gone, - buy:40',
    '- - cup - buy:50',
    '- - cup - - buy:60',
    '- - cup - - -',
    'cup gone, -',
  ]);
});

const discovered = [idOf('design-tool-1'), idOf('design-tool-5')];
const userStorage = {
  isOpenedMergeItem: (id: number) => discovered.includes(id),
  getAwardedOpenedMergeItems: () => [],
};

test.each<[string, string | number]>([
  ['by number', idOf('design-tool-5')],
  ['by name', 'design-tool-5'],
])(
  '%s, an item is found in its line, with what the player has discovered and what produces it',
  (_, itemId) => {
    const facts = new MergeItemLineFacts({ itemId, mergeHelper, metaHelper, userStorage });
    const items = facts.listItems(() => undefined);
    expect(items.filter(({ showSelection }) => showSelection).map(({ position }) => position)).toEqual([5]);
    expect(items.filter(({ isOpened }) => isOpened).map((item) => item.itemId)).toEqual(discovered);
    expect([items.filter(({ isLast }) => isLast).length, items.at(-1)?.isLast]).toEqual([1, true]);
    expect(facts.listGenerators().map((item) => mergeHelper.getMergeItemLineName(item.itemId))).toContain(
      'design-box',
    );
  },
);

test('a closed chest lists what is inside, and an unknown item has an empty line', () => {
  const of = (itemId: string) => new MergeItemLineFacts({ itemId, mergeHelper, metaHelper, userStorage });
  expect(of('chest-1').listGenerated().length).toBeGreaterThan(0);
  expect([of('nothing-1').listItems(() => undefined), of('nothing-1').listGenerated()]).toEqual([[], []]);
});

test('after `refresh`, the line of an item shows what the shop still has in stock', () => {
  const offer = (offerId: string, mergeItemId: number, outOfStock = false) =>
    ({
      offerId,
      outOfStock,
      layout: { items: [{ reward: { type: resourcesEnum.mergeItem, amount: 1, mergeItemId } }] },
    }) satisfies ShopOfferCardContent;
  const offers = [offer('sold', 1, true), offer('cheap', 1), offer('other', 2)];
  const shop = new FlashSaleOffers({
    mergeGameManager: { getCurrentGameKey: () => 'main' },
    defaultLegacyOfferGroupContentBuilder: {
      category: 'flashSale',
      build: () => ({ layout: { offers } }),
    } as never,
    contextBuilder: { build: () => ({ shopManager: { purchase: () => false } }) } as never,
  });
  expect(shop.find(1)).toBeUndefined();
  shop.refresh();
  // `find` skips what is sold out; `has` still finds it.
  expect([shop.find(1)?.offerId, shop.find(3), shop.has('sold'), shop.has('new')]).toEqual([
    'cheap',
    undefined,
    true,
    false,
  ]);
  // The shop has refused.
  expect(shop.purchase(offers[1], 'line')).toBe(false);
});

test.each([
  ['merge', true],
  ['main', false],
])('in the scene "%s", an item’s window offers to find what makes it: %s', async (name, canFind) => {
  screen = openWindows({
    layouts: {
      footer: () => make(WindowLayoutComponent),
      content: () => make(MergeItemLineWindowLayoutComponent),
    },
  });
  director.scene!.name = name;
  await screen.show(
    new ShowMergeItemLineWindowAction({
      ...screen.options,
      itemId: 'design-tool-5',
      mergeHelper,
      metaHelper,
      userStorage,
      mergeGameManager: { getCurrentGameKey: () => 'main' },
      contextBuilder: { build: () => ({}) } as never,
    }),
  );
  expect(screen.window.getLayout('footer')!.node.active).toBe(canFind);
});

test('what the flash sale has changed while another window was in front is no longer sold', async () => {
  const itemId = idOf('design-tool-5');
  const changed: number[] = [];
  class Line extends MergeItemLineWindowLayoutComponent {
    override updateLineItems = (hasOffer: readonly boolean[]) => void changed.push(hasOffer.indexOf(false));
  }
  screen = openWindows({ layouts: { content: () => make(Line) } });
  const layout = { items: [{ reward: { type: resourcesEnum.mergeItem, amount: 1, mergeItemId: itemId } }] };
  const offer = { offerId: 'flashoffer1', deal: 'for 5 crystals', layout } satisfies ShopOfferCardContent;
  await screen.show(
    new ShowMergeItemLineWindowAction({
      ...screen.options,
      itemId,
      mergeHelper,
      metaHelper,
      userStorage,
      mergeGameManager: { getCurrentGameKey: () => 'main' },
      defaultLegacyOfferGroupContentBuilder: {
        build: () => ({ layout: { offers: [{ ...offer }] } }),
      } as never,
      contextBuilder: { build: () => ({}) } as never,
    }),
  );
  offer.deal = 'for 9 crystals';
  await screen.window.events.emit(WindowComponent.EVENT_SHOW);
  expect(changed).toEqual([-1, 4]);
});

test('the reward for a discovered item and the mark that it is taken are saved together', async () => {
  screen = openWindows({ layouts: { content: () => make(MergeItemLineWindowLayoutComponent) } });
  const { CALLER_AFTER_REWARD, CALLER_GIVE_REWARD } = ShowMergeItemLineWindowAction;
  const itemId = idOf('design-tool-5');
  const action = new ShowMergeItemLineWindowAction({
    ...screen.options,
    itemId,
    mergeHelper,
    metaHelper,
    userStorage,
    caller: screen.callerOf([CALLER_GIVE_REWARD, 'pay'], [CALLER_AFTER_REWARD, 'mark']),
    mergeGameManager: { getCurrentGameKey: () => 'main' },
    contextBuilder: { build: () => ({}) } as never,
  });
  // The payment calls `onPaid` before it saves.
  screen.plays['pay'] = async ({ onPaid }: { onPaid(): Promise<void> }) => {
    await onPaid();
    screen.ran.push('save');
  };
  await screen.show(action);
  const click = { itemId, reward: [{ type: 2, amount: 1, animatedNode: node(), isPrioritized: true }] };
  await screen.window.events.emit(MergeItemLineCardComponent.EVENT_GIVE_REWARD, click);
  expect(screen.optionsOf['pay']).toMatchObject({ waitAnimation: false, reward: click.reward });
  expect(screen.ran).toEqual(['pay', 'mark', 'save']);
  expect(screen.optionsOf['mark']).toEqual({ itemId });
});
