import { notice } from './families';
import { button, controls, layout, purse, resource, type WindowRows } from './parts';
import { buyButton } from './shopParts';
import { windowEvents } from './windowEvents';

const sellButton = button('sellFor', 'sell', { prefab: 'resources/prefabs/interface/button-wide' });

/** The windows of the merge board. */
export const boardWindows = {
  MERGE_ITEM_LINE: {
    parent: 'wood',
    layouts: {
      purse,
      content: layout('merge-item-line/content', {
        itemLineCard: layout('merge-item-line/line-card', { buyButton }),
        itemCard: layout('merge-item-line/item-card'),
      }),
      footer: controls({ find: button('find', windowEvents.findGenerators) }),
    },
  },
  INVENTORY: {
    parent: 'wood',
    layouts: {
      header: { title: 'inventoryTitle' },
      purse,
      content: layout('inventory/content', { itemCard: layout('inventory/card') }),
    },
  },
  CONFIRM_ITEM_SALE: {
    parent: 'woodSmall',
    layouts: {
      header: { title: 'confirmItemSaleTitle' },
      content: layout('confirm-item-sale/content', { resource, text: 'confirmItemSaleText' }),
      footer: controls({ sell: sellButton }),
    },
  },
  BREAK_BUBBLE_CONFIRMATION_WINDOW: {
    parent: 'woodSmall',
    layouts: {
      header: { title: 'breakBubbleTitle' },
      // The colon is part of the text key.
      content: layout('confirm-item-sale/bubble', { resource, text: 'breakBubbleConfirmText:' }),
      footer: controls({ okay: button('yes', 'success') }),
    },
  },
  NO_MONEY: notice('noMoney', controls({ play: button('play', 'play') }), 'money'),
} satisfies WindowRows;
