import { DI } from '@quorvane/corebits';
import { service } from '#scripts/common/services';
import { DatesCompareCondition } from '#scripts/meta/conditions/dates/DatesCompareCondition';
import { RestartableEventEndCondition } from '#scripts/meta/conditions/events/RestartableEventEndCondition';
import type { EventHook } from '#scripts/meta/modules/events/EventGame';
import type { EventRecord } from '#scripts/meta/modules/events/EventRecord';
import type { TaskRecord } from '#scripts/meta/modules/tasks/taskGameStorage';
import { TaskIds } from '../../constants/TaskIds';
import {
  all,
  any,
  type Condition,
  endDateIsOver,
  event,
  eventSince,
  hasItem,
  hasLevel,
  isFreeInRoom,
  isNoPayer,
  not,
  now,
  param,
  played,
} from '../conditions';
import { type EventName, EventNames } from '../EventNames';
import { DAY } from '../records/entry';
import { lastPaidAt } from '../records/stored';
import { mostRecentHour } from '../schedules/mostRecentHour';
import { eventGame, hasLasted, isAnnounced, mayBegin, notSince, recordOf } from './recipe';

const E = EventNames;

/** Nothing counts as bought yet. */
const forgetPurchases: EventHook = (_actions, game) => game.resetParams();

/** As many of its offers are bought as there are to buy. */
const isSoldOut = (eventName: EventName): Condition => {
  const { boughtOffersCountToComplete: count = Number.POSITIVE_INFINITY } = recordOf(eventName);
  return param(eventName, 'boughtEventOffers', (bought) => Array.isArray(bought) && bought.length >= count);
};

/** Packs that are sold for some days. */
const sale = (eventName: EventName, startCondition = mayBegin(eventName)) =>
  eventGame(eventName, {
    availableCondition: isAnnounced(eventName),
    startCondition,
    completeCondition: isSoldOut(eventName),
    endCondition: hasLasted(eventName),
    onBeforeStart: forgetPurchases,
  });

const parentIsActive = (eventName: EventName): Condition =>
  event(recordOf(eventName).parentEventName!, { isActive: true });
const isCompleted = (eventName: EventName): Condition => event(eventName, { isCompleted: true });
const requiredIsCompleted = (eventName: EventName): Condition =>
  isCompleted(recordOf(eventName).requiredCompletedEvent!);

/** From five in the morning after the last offer of the family has begun. */
const isOfferDay = (family: readonly EventName[]): Condition =>
  now({
    gte: () => {
      const starts = family.map((name) => {
        const { startedAt } = service('userStorage').getEventGameData<EventRecord>(name);
        return startedAt ? Date.parse(startedAt) : 0;
      });
      const day = new Date(Math.max(...starts) + DAY);
      day.setHours(5, 0, 0, 0);
      return day;
    },
  });

/** An offer of a chain lives as long as the event to which it belongs. */
const chained = (eventName: EventName, start: readonly Condition[], end: readonly Condition[] = []) =>
  eventGame(eventName, {
    startCondition: all(parentIsActive(eventName), ...start),
    completeCondition: isSoldOut(eventName),
    endCondition: any(hasLasted(eventName), not(parentIsActive(eventName)), ...end),
    onBeforeStart: forgetPurchases,
  });

const chineseNewYearRecord = recordOf(E.CHINESE_NEW_YEAR_OFFER);
const chineseNewYear = eventGame(E.CHINESE_NEW_YEAR_OFFER, {
  availableCondition: all(
    hasLevel(chineseNewYearRecord.availableFromUserLevel!),
    now({ gte: chineseNewYearRecord.availableDate, lt: chineseNewYearRecord.endDate }),
  ),
  startCondition: all(
    hasLevel(chineseNewYearRecord.requiredUserLevel!),
    now({ gte: chineseNewYearRecord.startDate, lt: chineseNewYearRecord.endDate }),
    endDateIsOver(E.CHINESE_NEW_YEAR_OFFER),
  ),
  endCondition: endDateIsOver(E.CHINESE_NEW_YEAR_OFFER),
  onBeforeStart: forgetPurchases,
});

const easterFamily = [E.EASTER_OFFER_1, E.EASTER_OFFER_2, E.EASTER_OFFER_3] as const;
const hasEasterEgg = () => [hasItem(recordOf(E.EASTER).mergeItemIdToComplete!)];
const isNoLatePayer = () => isNoPayer(30 * DAY);

const easterOffers = [
  chained(
    E.EASTER_OFFER_1,
    [
      played(TaskIds.SHOW_EASTER_INTRO_REWARD_WINDOW),
      isOfferDay(easterFamily),
      not(isCompleted(E.EASTER_OFFER_1)),
      isNoLatePayer(),
    ],
    hasEasterEgg(),
  ),
  chained(
    E.EASTER_OFFER_2,
    [
      isOfferDay(easterFamily),
      not(isCompleted(E.EASTER_OFFER_2)),
      any(requiredIsCompleted(E.EASTER_OFFER_2), not(isNoLatePayer())),
    ],
    hasEasterEgg(),
  ),
  chained(
    E.EASTER_OFFER_3,
    [isOfferDay(easterFamily), requiredIsCompleted(E.EASTER_OFFER_3)],
    hasEasterEgg(),
  ),
];

const partyFamily = [E.OFFICE_PARTY_NEW_OFFER_1, E.OFFICE_PARTY_NEW_OFFER_2, E.OFFICE_PARTY_NEW_OFFER_3];
const partyOffer = (eventName: EventName, condition: Condition) =>
  chained(eventName, [isOfferDay(partyFamily), not(isCompleted(eventName)), condition]);

const officePartyOffers = [
  partyOffer(E.OFFICE_PARTY_NEW_OFFER_1, played(TaskIds.SHOW_OFFICE_PARTY_NEW_INTRO_REWARD_WINDOW)),
  partyOffer(E.OFFICE_PARTY_NEW_OFFER_2, requiredIsCompleted(E.OFFICE_PARTY_NEW_OFFER_2)),
  partyOffer(E.OFFICE_PARTY_NEW_OFFER_3, requiredIsCompleted(E.OFFICE_PARTY_NEW_OFFER_3)),
];

/** Helps with a long order that takes its time. The second one comes two days after the first. */
const longOrderOffer = (eventName: EventName) => {
  const {
    relatedOffer,
    previousOffer,
    delayAfterRelatedStarted,
    delayAfterPreviousStarted,
    delayAfterEnded,
  } = recordOf(eventName);
  return eventGame(eventName, {
    startCondition: all(
      isFreeInRoom(),
      event(relatedOffer!, { isActive: true }),
      not(isCompleted(eventName)),
      eventSince(eventName, { sinceEndedgte: delayAfterEnded }),
      eventSince(relatedOffer!, { sinceStartedgte: delayAfterRelatedStarted }),
      ...(previousOffer
        ? [
            event(previousOffer, { isEnded: true }),
            eventSince(previousOffer, { sinceStartedgte: delayAfterPreviousStarted }),
          ]
        : []),
    ),
    completeCondition: isSoldOut(eventName),
    endCondition: any(hasLasted(eventName), not(event(relatedOffer!, { isActive: true }))),
    onBeforeStart: forgetPurchases,
  });
};

const threeDates = recordOf(E.ENDLESS_ADVENTURE);
const endlessAdventure = sale(
  E.ENDLESS_ADVENTURE,
  all(
    isFreeInRoom(),
    hasLevel(threeDates.requiredUserLevel!),
    any(
      now({ gte: threeDates.startDate, lt: threeDates.startEndDate }),
      now({ gte: threeDates.secondStartDate, lt: threeDates.secondStartEndDate }),
      now({ gte: threeDates.thirdStartDate, lt: threeDates.thirdStartEndDate }),
    ),
    endDateIsOver(E.ENDLESS_ADVENTURE),
  ),
);

/** Who has bought nothing gets a second chance, once the scripted restart has been played. */
const restart = recordOf(E.PATRICK_DAY);
const patrickDay = sale(
  E.PATRICK_DAY,
  any(
    mayBegin(E.PATRICK_DAY),
    all(
      isFreeInRoom(),
      now({ gte: () => new Date(restart.availableAfter!), lt: () => new Date(restart.availableBefore!) }),
      DI.instance(DatesCompareCondition, {
        firstDate: () =>
          service('userStorage').getEventGameData<EventRecord>(E.PATRICK_DAY).endedAt ?? Number.NaN,
        secondDate: () =>
          service('userStorage').getTaskGameData<TaskRecord>(TaskIds.RESTART_PATRICK_DAY_EVENT).executedAt ??
          Number.NaN,
        lt: true,
      }),
    ),
  ),
);

const daily = recordOf(E.NEW_YEAR_OFFER);
const newYearOffer = eventGame(E.NEW_YEAR_OFFER, {
  startCondition: all(
    event(E.NEW_YEAR, { isActive: true }),
    now({ gte: () => new Date(daily.availableAfter!), lt: () => new Date(daily.availableBefore!) }),
    notSince(E.NEW_YEAR_OFFER, () => mostRecentHour(daily.startingHour!)),
  ),
  completeCondition: isSoldOut(E.NEW_YEAR_OFFER),
  endCondition: any(
    not(event(E.NEW_YEAR, { isActive: true })),
    DI.instance(RestartableEventEndCondition, {
      eventName: E.NEW_YEAR_OFFER,
      maxDuration: daily.maxDuration,
      startingHour: daily.startingHour,
      eventStorageAdapter: DI.cfg('EventGameStorageAdapter'),
    }),
  ),
  onBeforeStart: forgetPurchases,
});

/** Crystals with a bonus for those who have not paid for long, or never. */
const payGap = (eventName: EventName, ...more: readonly Condition[]) =>
  eventGame(eventName, {
    startCondition: all(
      isFreeInRoom(),
      now({ gte: recordOf(eventName).getAvailableDate }),
      notSince(eventName, () => new Date(lastPaidAt())),
      ...more,
    ),
    endCondition: hasLasted(eventName),
    onBeforeStart: forgetPurchases,
  });

const extra50 = recordOf(E.HARD_CURRNECY_50_EXTRA);

export const offers = {
  chineseNewYear,
  easterOffers,
  officePartyOffers,
  sales: [
    ...[E.SUMMERS_END, E.ADS_ADVENTURE, E.ADS_CINEMA, E.THANKSGIVING, E.BLACK_FRIDAY].map((name) =>
      sale(name),
    ),
    endlessAdventure,
    sale(E.GAME_BIRTHDAY_2025_OFFERS),
    sale(
      E.DAILY_LIMITED_PACKS,
      mayBegin(
        E.DAILY_LIMITED_PACKS,
        notSince(E.DAILY_LIMITED_PACKS, () => mostRecentHour(0)),
      ),
    ),
    patrickDay,
    newYearOffer,
    payGap(E.HARD_CURRNECY_20_EXTRA, hasLevel(recordOf(E.HARD_CURRNECY_20_EXTRA).requiredUserLevel!)),
    payGap(
      E.HARD_CURRNECY_50_EXTRA,
      event(E.HARD_CURRNECY_20_EXTRA, { isEnded: true }),
      now({ lt: extra50.getEndDate }),
    ),
  ],
  longOrders: [
    E.LONG_ORDER_OFFER_1,
    E.LONG_ORDER_OFFER_2,
    E.RUDUR_LONG_ORDER_OFFER_1,
    E.RUDUR_LONG_ORDER_OFFER_2,
    E.EVA_LONG_ORDER_OFFER_1,
    E.EVA_LONG_ORDER_OFFER_2,
  ].map(longOrderOffer),
};
