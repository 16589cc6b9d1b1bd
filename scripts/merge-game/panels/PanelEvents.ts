/**
 * Events that the panels around the board send and receive through `globalEvents`, besides the game's own.
 */
export const PanelEvents = {
  /** The player may have taken a reward for a new item: the item panel must update its sign for these. */
  CHECK_OPENED_ITEMS: 'entityInfo:checkOpenedMergeItems',
  /** The item panel must stop showing the selected item, because a reward is about to be given. */
  HIDE_ITEM_INFO: 'entityInfo:hideEntityInfo',
  /** The player has bought an inventory slot. */
  SLOT_PURCHASED: 'inventory:slotPurchased',
} as const;
