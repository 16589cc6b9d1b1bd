/** Purchases whose goods the player has while the store still holds them. */
export const GRANTED_PURCHASES = 'grantedPurchases';

/** When the player has last paid with real money. */
export const LAST_PAYMENT = 'lastPaymentDate';

/** What a player has paid for outlives a new start. */
export const PAID_PARAMS = ['isPaidUser', GRANTED_PURCHASES];
