import { button, controls, layout, type WindowRows } from './parts';
import { windowEvents } from './windowEvents';

export const SelectItemWindow = {
  SELECT_ITEM: {
    parent: 'wood',
    layouts: {
      content: layout('select-item/content', { itemCard: layout('select-item/card'), itemsCount: 3 }),
      footer: controls({ okay: button('receive', windowEvents.selectConfirmed) }, { scale: 1.5 }),
    },
  },
} satisfies WindowRows;
