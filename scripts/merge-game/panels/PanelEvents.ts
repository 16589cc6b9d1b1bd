/**
 * Events that the panels around the board send and receive through `globalEvents`, besides the game's own.
 */
export const PanelEvents = {
  /** A reward for a new item may have been taken. */
  CHECK_OPENED_ITEMS: 'entityInfo:checkOpenedMergeItems',
  HIDE_ITEM_INFO: 'entityInfo:hideEntityInfo',
  SLOT_PURCHASED: 'inventory:slotPurchased',
} as const;
