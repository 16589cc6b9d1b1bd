import type { ShopOffer } from './ShopState';

/** What the player has been promised for which price. Two deals are the same when their texts are. */
export const dealOf = ({ take, give }: ShopOffer): string => JSON.stringify([take, give]);
