/** Parameter with the latest purchases whose goods the player has, as the store may still list them. */
export const GRANTED_PURCHASES = 'grantedPurchases';
/** How many purchases it lists: more than a store does at a time. */
export const MAX_GRANTED = 50;

/**
 * Parameter with purchases from games that the player has given up for this one. The store won't bring them again, so
 * their goods come without it.
 */
export const MOVED_PURCHASES = 'movedPurchases';
/** Parameter with passes whose ticket waits for a run that has none: their offers, by the purchase's key. */
export const MOVED_TICKETS = 'movedTickets';

/** Parameter with the time of the player's last payment with real money. */
export const LAST_PAYMENT = 'lastPaymentDate';
/** Parameter with the time when the player last took a gift or prize, which the backend forgets then. */
export const LAST_GIFT = 'lastGiftDate';

/** Parameters that a reset keeps. It drops `LAST_PAYMENT`, but the player still counts as having paid. */
export const PAID_PARAMS = ['isPaidUser', GRANTED_PURCHASES, MOVED_PURCHASES, MOVED_TICKETS];
