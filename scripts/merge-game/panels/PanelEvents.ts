/** What the panels around the board hear and tell on the stage's `globalEvents`, beside the game's own events. */
export const PanelEvents = {
  /** A reward for a new item may have been taken. */
  CHECK_OPENED_ITEMS: 'entityInfo:checkOpenedMergeItems',
  HIDE_ITEM_INFO: 'entityInfo:hideEntityInfo',
  SLOT_PURCHASED: 'inventory:slotPurchased',
} as const;
