/** What the shop tells the game, on the stage's `globalEvents`. */
export const ShopEvents = {
  /**
   * The ad for an offer wasn't watched, more ads are needed, or the payment couldn't be prepared. Carries the
   * offer's id. Not sent when the player cancels a payment in the store.
   */
  OFFER_PURCHASE_CANCEL: 'shop:offerPurchaseCancel',
  /** The player has watched an ad for an offer. Carries its id and the number of ads. Nothing listens yet. */
  TAKE_ADVERTISING: 'shop:takeAdvertising',
  /**
   * Categories whose offers are put together in the game have new ones. Carries the name of the last such
   * category.
   */
  CATEGORY_UPDATE: 'shopManager:categotyUpdate',
  /** All offers in sight must be shown anew: they have changed, or the player can pay for more of them. */
  UPDATE_ALL: 'shopManager:updateAll',
  /** A reward begins to fly to its counter. Carries the resource. Nothing listens yet. */
  ANIMATION_BEGIN: 'shop:resourceAnimation:begin',
  /** Rewards have arrived, so the storage button of the merge board must show what is in it now. */
  ANIMATION_END: 'shop:resourceAnimation:end',
} as const;
