/** What the shop tells the game, on the stage's `globalEvents`. */
export const ShopEvents = {
  /** The offer. The player hasn't got it, or not yet. */
  OFFER_PURCHASE_CANCEL: 'shop:offerPurchaseCancel',
  /** The offer, and how many ads have been watched for it. */
  TAKE_ADVERTISING: 'shop:takeAdvertising',
  /** The category, which has new offers. */
  CATEGORY_UPDATE: 'shopManager:categotyUpdate',
  /** Whatever is shown of the shop is out of date. */
  UPDATE_ALL: 'shopManager:updateAll',
  /** Rewards fly to their counters, and have arrived. */
  ANIMATION_BEGIN: 'shop:resourceAnimation:begin',
  ANIMATION_END: 'shop:resourceAnimation:end',
} as const;
