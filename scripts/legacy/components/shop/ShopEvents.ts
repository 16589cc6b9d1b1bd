/** What the shop tells the game, on the stage's `globalEvents`. */
export const ShopEvents = {
  /**
   * The ad for an offer wasn't watched, more ads are needed, or the payment couldn't be prepared. Carries the
   * offer's id. Not sent when the player cancels a payment in the store.
   */
  OFFER_PURCHASE_CANCEL: 'shop:offerPurchaseCancel',
  /** The player has watched an ad for an offer. Carries its id and the number of ads. Nothing listens yet. */
  TAKE_ADVERTISING: 'shop:takeAdvertising',
  /** Categories with `useFactory` have new offers. Carries the name of the last such category. */
  CATEGORY_UPDATE: 'shopManager:categotyUpdate',
  /** All offers in sight must be shown anew: they have changed, or the player can pay for more of them. */
  UPDATE_ALL: 'shopManager:updateAll',
  /**
   * An item with which an order pays begins to fly to the storage button. Carries the number of the resource
   * `mergeItem`. Nothing listens yet.
   */
  ANIMATION_BEGIN: 'shop:resourceAnimation:begin',
  /**
   * Rewards have arrived, so the storage button of the merge board must show what is in it now. Some senders
   * add the number of a resource or item, which nobody reads.
   */
  ANIMATION_END: 'shop:resourceAnimation:end',
} as const;
