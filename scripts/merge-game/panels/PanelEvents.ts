/** What the panels around the board hear and tell on the stage's `globalEvents`, beside the game's own events. */
export const PanelEvents = {
  /** A reward for a new item may have been taken. */
  CHECK_OPENED_ITEMS: 'entityInfo:checkOpenedMergeItems',
  HIDE_ITEM_INFO: 'entityInfo:hideEntityInfo',
  SLOT_PURCHASED: 'inventory:slotPurchased',
  /** The category's name, which stands in old listeners as it is here. */
  SHOP_CATEGORY_UPDATED: 'shopManager:categotyUpdate',
  /** A reward has arrived where it flew to. */
  REWARD_ARRIVED: 'shop:resourceAnimation:end',
} as const;
