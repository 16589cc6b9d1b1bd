import type { Getter } from '@quorvane/corebits';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import type { ShopOfferGroupContent } from '../shop/content/ShopWindowContent';

interface Options {
  eventGameGetter: Getter<readonly CollectionEventGame[]>;
}

export function runningSeason({ eventGameGetter }: Options): CollectionEventGame {
  const [eventGame] = eventGameGetter.get();
  if (!eventGame) throw new Error('No active event game');
  return eventGame;
}

/** Builds the group of offers that the season sells for spare cards. */
export class CollectionGameStarsOfferGroupContentBuilder {
  private readonly eventGame: CollectionEventGame;

  constructor(options: Options) {
    this.eventGame = runningSeason(options);
  }

  build(groupId: string): ShopOfferGroupContent {
    const repository = this.eventGame.getRepository();
    const stars = repository.getDuplicateStarsCount();
    const offers = repository.getStarStoreOffers();
    const { length } = offers;
    return {
      header: { groupId, timerDate: null, offersAvailableCount: length, offersMaxCount: length },
      isInAppGroup: false,
      isAdvertisingGroup: false,
      containsLegacyCards: false,
      layout: {
        offers: offers.map(({ id, price, reward }) => ({
          offerId: id,
          buyButton: {
            style: stars >= price ? 'default' : 'tooExpensive',
            icon: { spinner: false },
            accent: false,
            // Even if the player can't afford it: the tap tells what is missing.
            interactable: true,
            label: ['raw', price],
            resourcePrice: { amount: price },
          },
          layout: { items: reward.map((item) => ({ reward: item })) },
        })),
      },
    };
  }
}
