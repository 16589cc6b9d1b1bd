/** Parameter with the purchases whose goods the player has while the store still holds them. */
export const GRANTED_PURCHASES = 'grantedPurchases';

/** Parameter with the time of the player's last payment with real money. */
export const LAST_PAYMENT = 'lastPaymentDate';

/** Parameters that a reset keeps, because they are about what the player has paid for. */
export const PAID_PARAMS = ['isPaidUser', GRANTED_PURCHASES];
