/** What the panels around the board are told through `globalEvents`, besides the game's own events. */
export const PanelEvents = {
  /** The item panel must check whether the selected item's line still has a reward to take. */
  CHECK_OPENED_ITEMS: 'entityInfo:checkOpenedMergeItems',
  /** A reward is due: the item panel must hide the selected item and any offer to undo a sale. */
  HIDE_ITEM_INFO: 'entityInfo:hideEntityInfo',
  /** The player has bought an inventory slot. */
  SLOT_PURCHASED: 'inventory:slotPurchased',
} as const;
