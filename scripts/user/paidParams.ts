/** Parameter with the purchases that aren't consumed at the store yet, though the player has the goods. */
export const GRANTED_PURCHASES = 'grantedPurchases';

/** Parameter with the time of the player's last payment with real money. */
export const LAST_PAYMENT = 'lastPaymentDate';

/** Parameters that a reset keeps. It drops `LAST_PAYMENT`, but the player still counts as having paid. */
export const PAID_PARAMS = ['isPaidUser', GRANTED_PURCHASES];
