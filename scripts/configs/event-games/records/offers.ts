/*
 * Lists the offers that are sold for a limited time, in three families. Sales open in a calendar
 * window from some player level on, the chained ones go along with a parent event, and two offers
 * of extra currency depend on when the player last paid. The helpers supply what a family shares,
 * and each record adds its dates and limits. Dates that depend on the clock or on stored times are
 * functions, evaluated when asked for and not at load.
 */
import type { ActionId } from '@quorvane/playrig';
import { type EventName, EventNames } from '#scripts/configs/event-games/EventNames';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { rooms } from '../../meta/rooms';
import { mostRecentHour } from '../schedules/mostRecentHour';
import { threeWindows } from '../schedules/threeWindows';
import { DAY, type EventGameRecord, type EventRecords, everyYear, HOUR, on, quietRooms } from './entry';
import { lastPaidAt, startedAt } from './stored';

/** Packs that are sold for some days from a player's level on. */
const sale = (
  showEventOfferWindowAction: ActionId,
  level: number,
  durationAfterStarted: number,
  more: EventGameRecord = {},
): EventGameRecord => ({
  showEventOfferWindowAction,
  durationAfterStarted,
  availableFromUserLevel: level,
  requiredUserLevel: level,
  eventOfferWindowUnavailableInRooms: quietRooms,
  ...more,
});

/**
 * Both bounds are strings: fixed dates for a single year, or the result of everyYear for a window
 * that comes back, as for PATRICK_DAY.
 */
const between = (availableAfter: string, availableBefore: string) => ({ availableAfter, availableBefore });

/** It shows itself in the room scene, and then not for so many visits. */
const restingVisits = (count: number) => ({
  showOfferOnMetaByCounter: true,
  showOfferOnMetaCounterResetValue: count,
});

/** One of a chain that goes along with an event. */
const chained = (
  parentEventName: EventName,
  showEventOfferWindowAction: ActionId,
  requiredCompletedEvent?: EventName,
): EventGameRecord => ({
  parentEventName,
  showEventOfferWindowAction,
  requiredCompletedEvent,
  durationAfterStarted: 2 * DAY,
  boughtOffersCountToComplete: 1,
});

/**
 * Longer than each window it is used with, which last 6, 10 and 5 days, so a run that has ended
 * does not start again within the same window.
 */
const again = { restartDelayAfterEnded: 15 * DAY };
const E = EventNames;

/**
 * Used for the length of the first extra offer and again for the date of the second, so that the
 * two stay in step when it changes.
 */
const EXTRA_20_DURATION = 3 * DAY;
const BETWEEN_EXTRAS = 2 * DAY;

/**
 * Spread into both extra offers, and also read to find the date of the first, so the gap is set in
 * one place.
 */
const payGap = { timeWithoutPayments: 60 * DAY };
/**
 * Counts from the stored start of the first extra offer: its 3 days, then a pause of 2. Started on
 * the 1st at noon, it ends on the 4th, and the second becomes available on the 6th at noon. The
 * start is read anew at each call, because it is not fixed when the module loads.
 */
const getSecondExtraDate = () =>
  new Date(startedAt(E.HARD_CURRNECY_20_EXTRA)().getTime() + BETWEEN_EXTRAS + EXTRA_20_DURATION);

/**
 * In the chains, each later offer names the one before as requiredCompletedEvent, and one purchase
 * completes an offer; so buying the first opens the way to the second, and that to the third. The
 * first of a chain leaves the requirement undefined.
 */
export const offers: EventRecords = {
  [E.SUMMERS_END]: sale(ACTIONS.SHOW_SUMMERS_END_OFFER_WINDOW, 8, 2 * DAY, {
    ...between('2023-08-24T00:00:00', '2023-09-07T00:00:00'),
  }),
  [E.ENDLESS_ADVENTURE]: sale(ACTIONS.SHOW_ENDLESS_ADVENTURE_OFFER_WINDOW, 7, 2 * DAY, {
    ...threeWindows([
      ['2026-03-19T10:00:00', '2026-03-21T10:00:00', '2026-03-21T10:00:00'],
      ['2026-03-26T10:00:00', '2026-03-28T10:00:00', '2026-03-28T10:00:00'],
      ['2026-04-02T10:00:00', '2026-04-04T10:00:00', '2026-04-04T10:00:00'],
    ]),
    availableAfter: '2026-03-19T10:00:00',
    availableDate: on('2026-03-19T10:00:00'),
    getStartedAt: startedAt(E.ENDLESS_ADVENTURE),
    ...restingVisits(2),
  }),
  [E.ADS_ADVENTURE]: sale(ACTIONS.SHOW_ADS_ADVENTURE_OFFER_WINDOW, 4, 2 * DAY, {
    ...between('2023-10-10T00:00:00', '2023-10-17T22:00:00'),
    ...restingVisits(1),
    boughtOffersCountToComplete: 19,
  }),
  [E.ADS_CINEMA]: sale(ACTIONS.SHOW_ADS_CINEMA_OFFER_WINDOW, 8, 2 * DAY, {
    ...between('2023-11-09T00:00:00', '2023-11-20T22:00:00'),
    ...restingVisits(1),
    boughtOffersCountToComplete: 19,
  }),
  [E.THANKSGIVING]: sale(ACTIONS.SHOW_THANKSGIVING_OFFER_WINDOW, 7, 3 * DAY, {
    ...between('2025-11-24T00:00:00', '2025-11-30T00:00:00'),
    ...restingVisits(3),
    ...again,
  }),
  [E.BLACK_FRIDAY]: sale(ACTIONS.SHOW_BLACK_FRIDAY_OFFER_WINDOW, 9, 3 * DAY, {
    ...between('2025-11-21T00:00:00', '2025-12-01T00:00:00'),
    ...restingVisits(4),
    ...again,
  }),
  [E.CHINESE_NEW_YEAR_OFFER]: sale(ACTIONS.SHOW_CHINESE_NEW_YEAR_EVENT_OFFER_WINDOW, 8, 5 * DAY, {
    availableAfter: '2024-02-08T10:00:00',
    availableDate: on('2024-02-08T10:00:00'),
    startDate: on('2024-02-08T10:00:00'),
    endDate: on('2024-02-12T10:00:00'),
    ...restingVisits(3),
  }),
  [E.GAME_BIRTHDAY_2025_OFFERS]: sale(ACTIONS.SHOW_BIRTHDAY_2025_OFFER_WINDOW, 8, 3 * DAY, {
    ...between('2025-07-25T12:00:00', '2025-07-30T12:00:00'),
    ...restingVisits(4),
    ...again,
    skipShowOfferOnStart: true,
    boughtOffersCountToComplete: 1,
  }),
  [E.PATRICK_DAY]: sale(ACTIONS.SHOW_PATRICK_DAY_OFFER, 6, 3 * DAY, {
    ...between(everyYear('03-14T10:00:00'), everyYear('03-21T10:00:00')),
    ...restingVisits(3),
    restartAfter: DAY,
    boughtOffersCountToComplete: 1,
  }),
  [E.DAILY_LIMITED_PACKS]: sale(ACTIONS.SHOW_DAILY_LIMITED_PACKS_OFFER, 10, DAY, {
    disableEventOfferAutoShow: true,
  }),
  // Every day anew, in the room where the new year is celebrated.
  [E.NEW_YEAR_OFFER]: {
    ...between('2025-12-26T12:00:00', '2026-01-06T12:00:00'),
    // At 3:00 on 1 January this is 31 December, 5:00, so the night still belongs to the day
    // before. The hour 5 also stands in getStartDate, startingHour and restartHour; change all
    // four together, or the day would begin at different times.
    getAvailableDate: () => mostRecentHour(5),
    getStartDate: () => mostRecentHour(5),
    maxDuration: 24 * HOUR,
    startingHour: 5,
    restartHour: 5,
    relatedOffer: E.NEW_YEAR,
    relatedRoomConfigId: rooms.christmasCourtyard,
    eventOfferWindowAvailableInRooms: [rooms.christmasCourtyard],
    eventOfferWindowUnavailableInRooms: [rooms.officePartyNew, rooms.chilloutXmas],
    showOnlyInRelatedRoom: true,
    needToSkipShowOfferOnStart: true,
    showEventOfferAfterMinRoomTutorialStep: 3,
    boughtOffersCountToComplete: 3,
    showEventOfferWindowAction: ACTIONS.SHOW_NEW_YEAR_EVENT_OFFER_WINDOW,
  },

  // For players who have not paid for long: first 20, then 50 percent more.
  [E.HARD_CURRNECY_20_EXTRA]: {
    ...payGap,
    requiredUserLevel: 8,
    durationAfterStarted: EXTRA_20_DURATION,
    // lastPaidAt is added as a number of milliseconds: a last payment on 1 March makes the offer
    // available on 30 April.
    getAvailableDate: () => new Date(lastPaidAt() + payGap.timeWithoutPayments),
  },
  [E.HARD_CURRNECY_50_EXTRA]: {
    ...payGap,
    durationAfterStarted: 3 * DAY,
    delayBetween: BETWEEN_EXTRAS,
    getAvailableDate: getSecondExtraDate,
    // The 3 days repeat durationAfterStarted above and have to change with it. With the second
    // offer available on the 6th at noon, the end is the 9th at noon, however late the player
    // starts it.
    getEndDate: () => new Date(getSecondExtraDate().getTime() + 3 * DAY),
  },

  [E.EASTER_OFFER_1]: chained(E.EASTER, eventFollowUps.SHOW_EASTER_OFFER_1),
  [E.EASTER_OFFER_2]: chained(E.EASTER, eventFollowUps.SHOW_EASTER_OFFER_2, E.EASTER_OFFER_1),
  [E.EASTER_OFFER_3]: chained(E.EASTER, eventFollowUps.SHOW_EASTER_OFFER_3, E.EASTER_OFFER_2),
  [E.OFFICE_PARTY_NEW_OFFER_1]: chained(E.OFFICE_PARTY_NEW, ACTIONS.SHOW_OFFICE_PARTY_NEW_OFFER_1),
  [E.OFFICE_PARTY_NEW_OFFER_2]: chained(
    E.OFFICE_PARTY_NEW,
    ACTIONS.SHOW_OFFICE_PARTY_NEW_OFFER_2,
    E.OFFICE_PARTY_NEW_OFFER_1,
  ),
  [E.OFFICE_PARTY_NEW_OFFER_3]: chained(
    E.OFFICE_PARTY_NEW,
    ACTIONS.SHOW_OFFICE_PARTY_NEW_OFFER_3,
    E.OFFICE_PARTY_NEW_OFFER_2,
  ),
};
