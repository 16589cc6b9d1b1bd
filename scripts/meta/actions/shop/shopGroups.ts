import { DI, type InstanceBuilderDI, type OptionsOf } from '@quorvane/corebits';
import { NotMetaCondition } from '../../conditions/CompositeCondition';
import { LegacyEventsOfferGroupContentBuilder } from '../../windows/shop/content/eventGroups';
import {
  LegacyExtraOfferCardContentBuilder,
  LegacyExtraOfferGroupContentBuilder,
} from '../../windows/shop/content/extraOffers';
import { LegacyOfferCardContentBuilder } from '../../windows/shop/content/LegacyOfferCardContentBuilder';
import { LegacyOfferGroupContentBuilder } from '../../windows/shop/content/LegacyOfferGroupContentBuilder';
import { LegacyRoomPackOfferGroupContentBuilder } from '../../windows/shop/content/LegacyRoomPackOfferGroupContentBuilder';
import { LegacyShopOfferAvailabilityCondition } from '../../windows/shop/content/LegacyShopOfferAvailabilityCondition';
import {
  ByNeededAmountResourceOffersOrderResolver,
  DirectOffersOrderResolver,
} from '../../windows/shop/content/offersOrder';

const card = DI.instance(LegacyOfferCardContentBuilder);
const inOrder = (...offers: readonly string[]) => DI.instance(DirectOffersOrderResolver, offers);

/** A group with the offers of one category. */
export const offersOf = (
  category: string,
  options: OptionsOf<typeof LegacyOfferGroupContentBuilder> = {},
): InstanceBuilderDI =>
  DI.instance(LegacyOfferGroupContentBuilder, { category, offerCardBuilder: card, ...options });

/** A group of merge items, which are sold from the second room on. */
export const itemsOf = (category: string): InstanceBuilderDI =>
  offersOf(category, { shopManagerAvailabilityMethod: 'isMergeItemsSaleAllowed' });

const crystals = (options: OptionsOf<typeof LegacyExtraOfferGroupContentBuilder> = {}): InstanceBuilderDI =>
  DI.instance(LegacyExtraOfferGroupContentBuilder, {
    category: 'hardCurrencyPacks',
    offerCardBuilder: DI.instance(LegacyExtraOfferCardContentBuilder),
    ...options,
  });

/** The packs of an event while it runs. */
export const eventOffers = (
  event: string,
  options: OptionsOf<typeof LegacyEventsOfferGroupContentBuilder> = {},
): InstanceBuilderDI =>
  DI.instance(LegacyEventsOfferGroupContentBuilder, {
    category: 'eventPacks',
    offerCardBuilder: card,
    event,
    ...options,
  });

/** Points for the pictures of an event, sold while it runs. */
export const galleryPoints = (
  category: string,
  availableOnEvent: string,
  options: OptionsOf<typeof LegacyOfferGroupContentBuilder> = {},
): InstanceBuilderDI =>
  offersOf(category, {
    offerAvailabilityCondition: DI.instance(LegacyShopOfferAvailabilityCondition, { availableOnEvent }),
    ...options,
  });

/** Hides offers that are sold out, or paid with an ad while there is none. */
const availableNow = DI.instance(LegacyShopOfferAvailabilityCondition, {
  adOfferUnavailableIfNoAdService: true,
  adOfferUnavailableIfNoAds: true,
  checkPurchaseLimits: true,
});
const withAdService = DI.instance(LegacyShopOfferAvailabilityCondition, {
  adOfferUnavailableIfNoAdService: true,
});
const isTutorialActive = DI.cfg('BuyEnergyTutorialActiveCondition');

export const shopGroups = {
  /** The packs hold more while one of the events in `extraOffers` runs. */
  crystals: crystals(),
  /** Only the first pack that brings more than the player is short of. */
  neededCrystals: crystals({ offersOrderResolver: DI.instance(ByNeededAmountResourceOffersOrderResolver) }),
  energy: offersOf('energyPacks', {
    offersOrderResolver: inOrder('energyOffer1', 'energyOffer3', 'energyOffer2'),
    offerAvailabilityCondition: availableNow,
    // In the tutorial about buying energy, a free offer replaces the first one.
    hiddenConditions: {
      energyOffer1: isTutorialActive,
      energyOffer3: DI.instance(NotMetaCondition, { condition: isTutorialActive }),
    },
  }),
  energyInShop: offersOf('energyPacks', {
    offersOrderResolver: inOrder('energyOffer1', 'energyOffer2'),
    offerAvailabilityCondition: availableNow,
  }),
  eventEnergy: offersOf('eventEnergyPacks', { offerAvailabilityCondition: withAdService }),
  specialEnergy: offersOf('specialEnergyPacks', {
    shopManagerAvailabilityMethod: 'isSpecialEnergySaleAllowed',
  }),
  roomPacks: DI.instance(LegacyRoomPackOfferGroupContentBuilder, {
    category: 'roomPacks',
    offerCardBuilder: card,
    roomOffersModule: DI.cfg('RoomOffersModule'),
    // The builder itself names the only pack, that of the newest room.
    offersOrderResolver: inOrder(),
    charactersConfig: DI.cfg('RoomPackCharactersConfig'),
  }),
  starterPack: (offer: string): InstanceBuilderDI =>
    offersOf('starterPacks', {
      shopManagerAvailabilityMethod: 'isStarterPackSaleAllowed',
      offersOrderResolver: inOrder(offer),
    }),
};
