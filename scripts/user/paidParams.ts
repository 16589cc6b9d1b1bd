/** Parameter with the latest purchases whose goods the player has, as the store may still list them. */
export const GRANTED_PURCHASES = 'grantedPurchases';

/** Parameter with the time of the player's last payment with real money. */
export const LAST_PAYMENT = 'lastPaymentDate';

/** Parameters that a reset keeps. It drops `LAST_PAYMENT`, but the player still counts as having paid. */
export const PAID_PARAMS = ['isPaidUser', GRANTED_PURCHASES];
