import type { EventIds } from '#scripts/configs/event-games/EventIds';

/** What stands on the button of an event that has something to sell. */
export const eventOffers = {
  endlessAdventure: 'adventure',
  adsAdventure: 'ads',
  adsCinema: 'cinema',
  dailyLimitedPacks: 'daily',
  gardenParty: 'gardenParty',
  halloween: 'halloween',
  xmas: 'xmas',
  newYearOffer: 'newYear',
  swimDay: 'swimDay',
  artGallery: 'gallery',
  artGallery2025: 'gallery',
  photoGallery: 'gallery',
  makeover1: 'makeover',
  makeover2: 'makeover',
  makeover3: 'makeover',
  makeoverRudur1: 'makeoverRudur',
  makeoverRudur2: 'makeoverRudur',
  makeoverRudur3: 'makeoverRudur',
  longOrderOffer1: 'longOrder',
  longOrderOffer2: 'longOrder',
  rudurLongOrderOffer1: 'longOrder',
  rudurLongOrderOffer2: 'longOrder',
  evaLongOrderOffer1: 'longOrder',
  evaLongOrderOffer2: 'longOrder',
  officePartyNewOffer1: 'officeParty',
  officePartyNewOffer2: 'officeParty',
  officePartyNewOffer3: 'officeParty',
  summersEnd: 'summersEnd',
  thanksgiving: 'thanksgiving',
  blackFriday: 'blackFriday',
  chineseNewYearOffer: 'chineseNewYear',
  patrickDay: 'patrickDay',
  halloweenCollectionGameOffersQueue: 'cards',
  winter2025CollectionGameOffersQueue: 'cards',
  travel2025CollectionGameOffersQueue: 'cards',
  hobby2025CollectionGameOffersQueue: 'cards',
} as const satisfies Partial<Record<keyof typeof EventIds, string>>;

export type OfferPicture =
  (typeof eventOffers)[keyof typeof eventOffers] | 'starter' | 'limited' | 'roomPack';
