/** What the shop tells the game, on the stage's `globalEvents`. */
export const ShopEvents = {
  /** An offer wasn't bought, or needs more ads. Carries its id. */
  OFFER_PURCHASE_CANCEL: 'shop:offerPurchaseCancel',
  /** The player has watched an ad for an offer. Carries its id and the number of ads. Nothing listens. */
  TAKE_ADVERTISING: 'shop:takeAdvertising',
  /**
   * Categories whose offers are put together in the game have new ones. Carries the name of the last such
   * category.
   */
  CATEGORY_UPDATE: 'shopManager:categotyUpdate',
  /** All offers in sight must be shown anew: they have changed, or the player can pay for more of them. */
  UPDATE_ALL: 'shopManager:updateAll',
  /** A reward begins to fly to its counter. Carries the resource. Nothing listens. */
  ANIMATION_BEGIN: 'shop:resourceAnimation:begin',
  /** Rewards have arrived, so the storage button of the merge board must show what is in it now. */
  ANIMATION_END: 'shop:resourceAnimation:end',
} as const;
