/** What the shop tells the game, on the stage's `globalEvents`. */
export const ShopEvents = {
  /** The offer, its product in the store, and what the player got. */
  OFFER_PURCHASED: 'shop:offerPurchased',
  /** The offer. The player hasn't got it, or not yet. */
  OFFER_PURCHASE_CANCEL: 'shop:offerPurchaseCancel',
  /** The offer, and how many ads have been watched for it. */
  TAKE_ADVERTISING: 'shop:takeAdvertising',
  /** The category, which has new offers. */
  CATEGORY_UPDATE: 'shopManager:categotyUpdate',
  /** Whatever is shown of the shop is out of date. */
  UPDATE_ALL: 'shopManager:updateAll',
  ANIMATION_END: 'shop:resourceAnimation:end',
} as const;
