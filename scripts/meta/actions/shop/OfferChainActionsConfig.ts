import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { type EventName, EventNames } from '#scripts/configs/event-games/EventNames';
import { LegacyCinemaAdOfferCardContentBuilder } from '../../windows/shop/content/LegacyCinemaAdOfferCardContentBuilder';
import { LegacyEndlessEventsOfferGroupContentBuilder } from '../../windows/shop/content/LegacyEndlessEventsOfferGroupContentBuilder';
import { LegacyEndlessOfferCardContentBuilder } from '../../windows/shop/content/LegacyEndlessOfferCardContentBuilder';
import { behavior, sale } from './saleWindow';

/** The window stays open for the next link. */
const chain = (
  window: string,
  groupId: string,
  event: EventName,
  Card: typeof LegacyEndlessOfferCardContentBuilder | typeof LegacyCinemaAdOfferCardContentBuilder,
  cardsOnScreen: number,
): InstanceBuilderDI =>
  sale(
    window,
    {
      [groupId]: DI.instance(LegacyEndlessEventsOfferGroupContentBuilder, {
        category: 'eventPacks',
        event,
        offerCardBuilder: DI.instance(Card, { cardsOnScreen }),
      }),
    },
    {
      window,
      defaultPurchaseBehaviorResolver: behavior({ blockInputDuringAnimation: true }),
      highlightInterface: ['crystals', 'energy'],
    },
  );

const { ENDLESS_ADVENTURE, ADS_ADVENTURE, ADS_CINEMA } = EventNames;

/** Joins the game's table of actions. */
export const OfferChainActionsConfig = {
  [ACTIONS.SHOW_ENDLESS_ADVENTURE_OFFER_WINDOW]: chain(
    WINDOWS.ENDLESS_ADVENTURE_OFFER,
    'eventPacksEndlessAdventure',
    ENDLESS_ADVENTURE,
    LegacyEndlessOfferCardContentBuilder,
    4,
  ),
  [ACTIONS.SHOW_ADS_ADVENTURE_OFFER_WINDOW]: chain(
    WINDOWS.ADS_ADVENTURE_OFFER,
    'eventPacksAdsAdventure',
    ADS_ADVENTURE,
    LegacyCinemaAdOfferCardContentBuilder,
    5,
  ),
  [ACTIONS.SHOW_ADS_CINEMA_OFFER_WINDOW]: chain(
    WINDOWS.ADS_CINEMA_OFFER,
    'eventPacksAdsCinema',
    ADS_CINEMA,
    LegacyCinemaAdOfferCardContentBuilder,
    5,
  ),
};
