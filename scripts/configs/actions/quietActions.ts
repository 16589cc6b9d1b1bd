import { DI } from '@quorvane/corebits';
import { ACTIONS } from '../constants/ActionConstants';

const nothing = DI.from('RunActions', { actions: [] });

/**
 * What the game asks for although there is nothing to show yet. A row in any other table goes before; whoever adds it
 * takes the line here away.
 */
export const quietActions = {
  // Events of the season
  [ACTIONS.SHOW_TOY_SHOP_WINDOW]: nothing,
  // Packs for sale
  [ACTIONS.SHOW_LIMITED_PACKS_WINDOW]: nothing,
  // Account, friends and the rest
  [ACTIONS.SHOW_JOURNAL_WINDOW]: nothing,
  [ACTIONS.SHOW_PHOTO_CAPTURE_WINDOW]: nothing,
  [ACTIONS.SHOW_SELECT_ITEM_WINDOW_ACTION]: nothing,
  [ACTIONS.SHOW_UNLOCK_ROOM_ITEM_WINDOW]: nothing,
};
