import { Inject } from '@quorvane/corebits';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { BaseEventGameConfig } from '../event-games/BaseEventGameConfig';
import { EventGroup } from '../event-games/EventGroup';
import { type EventName, EventNames } from '../event-games/EventNames';
import type { MergeItemName } from '../merge/mergeItemsEnum';
import { rooms } from '../meta/rooms';
import { type CollectionGameAction, CollectionGameActions } from './CollectionGameActions';
import { type CollectionGameTask, CollectionGameTasks } from './CollectionGameTasks';
import { cardPackOffers } from './cardPackOffers';
import { type CardSetName, cardSets } from './cardSets';

const A = CollectionGameActions;
const HOUR = 3_600_000;
const MAX_OFFER_DURATION = 4 * HOUR;

/** The fixed settings of a season, whose album is filled with packs from the merge board. */
export interface CollectionGameConfig extends BaseEventGameConfig {
  eventGroup: EventGroup;
  requiredUserLevel: number;
  /** How often the player may start the full album over for better rewards. */
  maxPrestigeCounter: number;
  /** Maps items of the board to the ids of packs in `cardSets`. */
  packMergeItems: Readonly<Partial<Record<MergeItemName, string>>>;
  actions: { showPackOpenWindow: CollectionGameAction };
  openStartWindowAction: CollectionGameAction;
  openEndWindowAction: CollectionGameAction;
  openEventRoomAction: CollectionGameAction;
  /** Explains what packs of cards are for. */
  showInfoWindowAction: CollectionGameAction;
  availableDate: () => Date;
  getStartDate: () => Date;
  getEndDate: () => Date;
  getCanStartBeforeDate: () => Date;
  /** The season's scripted scenes, each played once per run. */
  tasks: Readonly<Record<'showStartWindow' | 'showTutorial' | 'showPrestigeTutorial', CollectionGameTask>>;
  /** The bundle with the season's pictures. */
  bundle: string;
}

const everySeason = {
  eventGroup: EventGroup.Collection,
  requiredUserLevel: 7,
  maxPrestigeCounter: 3,
  packMergeItems: {
    'card-set-1': '1',
    'card-set-2': '2',
    'card-set-3': '3',
    'card-set-4': '4',
    'card-set-5': '5',
  },
  actions: { showPackOpenWindow: A.ShowPackOpenWindow },
  openStartWindowAction: A.ShowEventStartWindow,
  openEndWindowAction: A.ShowEventEndWindow,
  openEventRoomAction: A.ShowCollectionsWindow,
  showInfoWindowAction: A.ShowHowToPlayWindow,
} satisfies Partial<CollectionGameConfig>;

interface Dates {
  from: string;
  /** The season can begin until this date; `to` if left out. */
  startsBefore?: string;
  to: string;
}

function season(
  name: 'Winter2025' | 'Travel2025' | 'Hobby2025' | 'Halloween',
  { from, to, startsBefore = to }: Dates,
  overrides: Partial<CollectionGameConfig> = {},
): CollectionGameConfig {
  return {
    ...everySeason,
    availableDate: () => new Date(from),
    getStartDate: () => new Date(from),
    getEndDate: () => new Date(to),
    getCanStartBeforeDate: () => new Date(startsBefore),
    tasks: {
      showStartWindow: CollectionGameTasks[`Show${name}CollectionGameStartWindow`],
      showTutorial: CollectionGameTasks[`Show${name}CollectionGameTutorial`],
      showPrestigeTutorial: CollectionGameTasks[`Show${name}CollectionGamePrestigeTutorial`],
    },
    bundle: `event-collection-game-${name.toLowerCase()}`,
    ...overrides,
  };
}

/** Returns the end of an offer that starts now: in four hours, or with its season if that ends sooner. */
function endOfOffer(parentEventName: EventName): Date {
  // The function `service` can't be imported here: it is in a higher layer.
  const events = Inject.getRegistry()?.getInject('EventGameManager') as EventGameManager | null | undefined;
  const left = Number(events?.getEventByName(parentEventName)?.timeLeftForEnd);
  return new Date(Date.now() + (left > 0 ? Math.min(left, MAX_OFFER_DURATION) : MAX_OFFER_DURATION));
}

/**
 * The settings of a season's offers. Each run sells one pack: the same as the run before, or the next one if
 * that was bought. Once the last pack is reached, all further runs sell it.
 */
const offers = (
  parentEventName: EventName,
  showEventOfferWindowAction: CollectionGameAction,
  packs: readonly string[],
) =>
  ({
    parentEventName,
    showEventOfferWindowAction,
    durationAfterStarted: MAX_OFFER_DURATION,
    showOfferOnMetaByCounter: true,
    showOfferOnMetaCounterResetValue: 3,
    eventOfferWindowUnavailableInRooms: [rooms.christmasCourtyard, rooms.chilloutXmas],
    getEndDate: () => endOfOffer(parentEventName),
    offersQueue: packs.map((pack) => [pack]),
  }) satisfies BaseEventGameConfig;

export interface CardSeason {
  eventName: EventName;
  config: CollectionGameConfig;
  cards: CardSetName;
  /** The event that sells packs for the season, and its settings. */
  offersName: EventName;
  offers: ReturnType<typeof offers>;
}

const E = EventNames;

/** Only one season runs at a time. */
export const cardSeasons = {
  halloween: {
    eventName: E.HALLOWEEN_COLLECTION,
    config: season('Halloween', { from: '2025-10-14T12:00:00Z', to: '2025-12-08T12:00:00Z' }),
    cards: 'halloween',
    offersName: E.HALLOWEEN_COLLECTION_OFFERS_QUEUE,
    offers: offers(E.HALLOWEEN_COLLECTION, A.ShowHalloweenOffer, cardPackOffers.halloween),
  },
  winter2025: {
    eventName: E.WINTER_2025_COLLECTION,
    config: season(
      'Winter2025',
      { from: '2025-12-08T12:00:00Z', startsBefore: '2026-01-25T12:00:00Z', to: '2026-01-26T12:00:00Z' },
      {
        openEventRoomAction: A.ShowCollectionsWinterWindow,
        openStartWindowAction: A.ShowEventStartWinterWindow,
        openEndWindowAction: A.ShowEventEndWinterWindow,
      },
    ),
    cards: 'winter2025',
    offersName: E.WINTER_2025_COLLECTION_OFFERS_QUEUE,
    offers: offers(E.WINTER_2025_COLLECTION, A.ShowWinter2025Offer, cardPackOffers.winter2025),
  },
  travel2025: {
    eventName: E.TRAVEL_2025_COLLECTION,
    config: season('Travel2025', { from: '2026-03-23T10:00:00Z', to: '2026-05-11T10:00:00Z' }),
    cards: 'travel2025',
    offersName: E.TRAVEL_2025_COLLECTION_OFFERS_QUEUE,
    offers: offers(E.TRAVEL_2025_COLLECTION, A.ShowTravel2025Offer, cardPackOffers.travel2025),
  },
  hobby2025: {
    eventName: E.HOBBY_2025_COLLECTION,
    config: season('Hobby2025', { from: '2025-08-20T16:00:00Z', to: '2025-09-20T16:00:00Z' }),
    cards: 'hobby2025',
    offersName: E.HOBBY_2025_COLLECTION_OFFERS_QUEUE,
    offers: offers(E.HOBBY_2025_COLLECTION, A.ShowHobby2025Offer, cardPackOffers.hobby2025),
  },
} satisfies Record<string, CardSeason>;

/** The settings of each season and of its offers by name. Not used yet. */
export const {
  halloween: { config: HalloweenCollectionGameConfig, offers: HalloweenCollectionGameOffersQueueConfig },
  winter2025: { config: Winter2025CollectionGameConfig, offers: Winter2025CollectionGameOffersQueueConfig },
  travel2025: { config: Travel2025CollectionGameConfig, offers: Travel2025CollectionGameOffersQueueConfig },
  hobby2025: { config: Hobby2025CollectionGameConfig, offers: Hobby2025CollectionGameOffersQueueConfig },
} = cardSeasons;

export const cardSetOf = ({ cards }: CardSeason) => cardSets[cards];
