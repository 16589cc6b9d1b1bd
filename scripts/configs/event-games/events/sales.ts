import { chain, nextPack, packs, packsWithInfo } from '#scripts/meta/actions/shop/packWindows';
import { shopLooks } from '#scripts/meta/actions/shop/shopLooks';
import {
  LegacyCinemaAdOfferCardContentBuilder,
  LegacyEndlessOfferCardContentBuilder,
} from '#scripts/meta/windows/shop/content/chainCards';
import { ACTIONS } from '../../constants/ActionConstants';
import { WINDOWS } from '../../constants/WindowConstants';
import { all, any, endDateIsOver, hasLevel, isFreeInRoom, now } from '../conditions';
import { EventNames } from '../EventNames';
import { type EventFacts, type EventPage, eventGame, mayBegin, notSince } from '../recipes/event';
import { resetPurchases, sale } from '../recipes/offer';
import { DAY, on, roomsWithoutOffers } from '../recipes/record';
import { startedAt } from '../recipes/stored';
import { mostRecentHour } from '../schedules/mostRecentHour';
import { threeWindows } from '../schedules/threeWindows';

export const summersEnd = sale({
  name: EventNames.SUMMERS_END,
  window: ACTIONS.SHOW_SUMMERS_END_OFFER_WINDOW,
  opens: nextPack(WINDOWS.SUMMERS_END_OFFER, EventNames.SUMMERS_END),
  level: 8,
  days: 2,
  record: { availableAfter: '2023-08-24T00:00:00', availableBefore: '2023-09-07T00:00:00' },
});

/** The number of offers in each chain that is mostly paid with ads. The event ends with the last one. */
const AD_CHAIN_LENGTH = 19;

export const adsAdventure = sale({
  name: EventNames.ADS_ADVENTURE,
  window: ACTIONS.SHOW_ADS_ADVENTURE_OFFER_WINDOW,
  opens: chain(
    WINDOWS.ADS_ADVENTURE_OFFER,
    'eventPacksAdsAdventure',
    EventNames.ADS_ADVENTURE,
    LegacyCinemaAdOfferCardContentBuilder,
    5,
  ),
  level: 4,
  days: 2,
  restingVisits: 1,
  record: {
    availableAfter: '2023-10-10T00:00:00',
    availableBefore: '2023-10-17T22:00:00',
    boughtOffersCountToComplete: AD_CHAIN_LENGTH,
  },
});

export const adsCinema = sale({
  name: EventNames.ADS_CINEMA,
  window: ACTIONS.SHOW_ADS_CINEMA_OFFER_WINDOW,
  opens: chain(
    WINDOWS.ADS_CINEMA_OFFER,
    'eventPacksAdsCinema',
    EventNames.ADS_CINEMA,
    LegacyCinemaAdOfferCardContentBuilder,
    5,
  ),
  level: 8,
  days: 2,
  restingVisits: 1,
  record: {
    availableAfter: '2023-11-09T00:00:00',
    availableBefore: '2023-11-20T22:00:00',
    boughtOffersCountToComplete: AD_CHAIN_LENGTH,
  },
});

export const thanksgiving = sale({
  name: EventNames.THANKSGIVING,
  window: ACTIONS.SHOW_THANKSGIVING_OFFER_WINDOW,
  opens: nextPack(WINDOWS.THANKSGIVING_OFFER, EventNames.THANKSGIVING),
  level: 7,
  days: 3,
  restingVisits: 3,
  record: {
    availableAfter: '2025-11-24T00:00:00',
    availableBefore: '2025-11-30T00:00:00',
    restartDelayAfterEnded: 15 * DAY,
  },
});

export const blackFriday = sale({
  name: EventNames.BLACK_FRIDAY,
  window: ACTIONS.SHOW_BLACK_FRIDAY_OFFER_WINDOW,
  opens: packs(WINDOWS.BLACK_FRIDAY_OFFER, 'eventPacksBlackFriday', EventNames.BLACK_FRIDAY),
  level: 9,
  days: 3,
  restingVisits: 4,
  record: {
    availableAfter: '2025-11-21T00:00:00',
    availableBefore: '2025-12-01T00:00:00',
    restartDelayAfterEnded: 15 * DAY,
  },
});

// Each run has a start, a last moment in which it can begin, and an end.
const runs = threeWindows([
  ['2026-03-19T10:00:00', '2026-03-21T10:00:00', '2026-03-21T10:00:00'],
  ['2026-03-26T10:00:00', '2026-03-28T10:00:00', '2026-03-28T10:00:00'],
  ['2026-04-02T10:00:00', '2026-04-04T10:00:00', '2026-04-04T10:00:00'],
]);

export const endlessAdventure = sale({
  name: EventNames.ENDLESS_ADVENTURE,
  window: ACTIONS.SHOW_ENDLESS_ADVENTURE_OFFER_WINDOW,
  opens: chain(
    WINDOWS.ENDLESS_ADVENTURE_OFFER,
    'eventPacksEndlessAdventure',
    EventNames.ENDLESS_ADVENTURE,
    LegacyEndlessOfferCardContentBuilder,
    4,
  ),
  level: 7,
  days: 2,
  restingVisits: 2,
  start: ({ name }) =>
    all(
      isFreeInRoom(),
      hasLevel(7),
      any(
        now({ gte: runs.startDate, lt: runs.startEndDate }),
        now({ gte: runs.secondStartDate, lt: runs.secondStartEndDate }),
        now({ gte: runs.thirdStartDate, lt: runs.thirdStartEndDate }),
      ),
      endDateIsOver(name),
    ),
  record: {
    ...runs,
    availableAfter: '2026-03-19T10:00:00',
    availableDate: on('2026-03-19T10:00:00'),
    getStartedAt: startedAt(EventNames.ENDLESS_ADVENTURE),
  },
});

/** A sale that returns every day. */
export const dailyLimitedPacks = sale({
  name: EventNames.DAILY_LIMITED_PACKS,
  window: ACTIONS.SHOW_DAILY_LIMITED_PACKS_OFFER,
  opens: packsWithInfo(
    WINDOWS.DAILY_LIMITED_PACKS_OFFER,
    'eventPacksDailyLimited',
    EventNames.DAILY_LIMITED_PACKS,
    { window: { key: WINDOWS.DAILY_LIMITED_PACKS_OFFER, options: shopLooks.daily } },
  ),
  level: 10,
  days: 1,
  start: (event) =>
    mayBegin(
      event,
      notSince(event.name, () => mostRecentHour(0)),
    ),
  record: { disableEventOfferAutoShow: true },
});

const lunar: EventFacts = {
  name: EventNames.CHINESE_NEW_YEAR_OFFER,
  record: {
    availableFromUserLevel: 8,
    requiredUserLevel: 8,
    availableDate: on('2024-02-08T10:00:00'),
    startDate: on('2024-02-08T10:00:00'),
    endDate: on('2024-02-12T10:00:00'),
    // Most sales begin and end by these two. Here they have no effect, as the dates above count.
    availableAfter: '2024-02-08T10:00:00',
    durationAfterStarted: 5 * DAY,
    showEventOfferWindowAction: ACTIONS.SHOW_CHINESE_NEW_YEAR_EVENT_OFFER_WINDOW,
    eventOfferWindowUnavailableInRooms: roomsWithoutOffers,
    showOfferOnMetaByCounter: true,
    showOfferOnMetaCounterResetValue: 3,
  },
};

/** Ends for all players at the same moment, whatever they have bought. */
export const chineseNewYear = {
  ...lunar,
  game: eventGame(lunar, {
    availableCondition: all(hasLevel(8), now({ gte: lunar.record.availableDate, lt: lunar.record.endDate })),
    startCondition: all(
      hasLevel(8),
      now({ gte: lunar.record.startDate, lt: lunar.record.endDate }),
      endDateIsOver(lunar.name),
    ),
    endCondition: endDateIsOver(lunar.name),
    onBeforeStart: resetPurchases,
  }),
  actions: {
    [ACTIONS.SHOW_CHINESE_NEW_YEAR_EVENT_OFFER_WINDOW]: packs(
      WINDOWS.CHINESE_NEW_YEAR_OFFER_WINDOW,
      'eventPacksChineseNewYear',
      lunar.name,
    ),
  },
} satisfies EventPage;
