/** What the shop tells the game, on the stage's `globalEvents`. */
export const ShopEvents = {
  /** With the offer's id: it wasn't bought, or needs more ads. */
  OFFER_PURCHASE_CANCEL: 'shop:offerPurchaseCancel',
  /** With the offer's id and the number of ads watched for it. */
  TAKE_ADVERTISING: 'shop:takeAdvertising',
  /** With the category that has new offers. */
  CATEGORY_UPDATE: 'shopManager:categotyUpdate',
  /** Whatever is shown of the shop is out of date. */
  UPDATE_ALL: 'shopManager:updateAll',
  /** Rewards fly to their counters, and have arrived. */
  ANIMATION_BEGIN: 'shop:resourceAnimation:begin',
  ANIMATION_END: 'shop:resourceAnimation:end',
} as const;
