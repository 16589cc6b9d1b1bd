import type { InstanceBuilderDI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import type { EventHook } from '#scripts/meta/modules/events/EventGame';
import type { EventRecord } from '#scripts/meta/modules/events/EventState';
import { dayAfter } from '#scripts/utils/calendar';
import { all, any, type Condition, event, not, now, param } from '../conditions';
import type { EventName } from '../EventNames';
import { type EventFacts, type EventPage, eventGame, hasLasted, isAnnounced, mayBegin } from './event';
import { DAY, type EventGameRecord, roomsWithoutOffers } from './record';

/** Resets the event, so that nothing counts as bought. */
export const resetPurchases: EventHook = (_actions, game) => game.resetParams();

/** True when the player has bought `boughtOffersCountToComplete` of the event's offers; never without it. */
export const isSoldOut = ({ name, record }: EventFacts): Condition => {
  const { boughtOffersCountToComplete: count = Number.POSITIVE_INFINITY } = record;
  return param(name, 'boughtEventOffers', (bought) => Array.isArray(bought) && bought.length >= count);
};

export const isCompleted = (name: EventName): Condition => event(name, { isCompleted: true });

/** True from 5 a.m. on the day after the latest offer of the family began, or if none ever did. */
export const isOfferDay = (family: readonly EventName[]): Condition =>
  now({
    gte: () => {
      const starts = family.map((name) => {
        const { startedAt } = service('userStorage').getEventGameData<EventRecord>(name);
        return startedAt ? Date.parse(startedAt) : 0;
      });
      const day = dayAfter(new Date(Math.max(...starts)));
      day.setHours(5, 0, 0, 0);
      return day;
    },
  });

/** The page must contain the action that opens its window. */
type Selling<Id extends ActionId> = Omit<EventPage, 'actions'> & {
  actions: Readonly<Record<Id, InstanceBuilderDI>>;
};

interface Companion<Id extends ActionId> {
  name: EventName;
  /** The offer ends with this event. */
  parent: EventName;
  /** The offer before this one. No code reads it: `start` has to check that the former offer has sold out. */
  previous?: EventName;
  /** The id of the action that opens the offer's window. */
  window: Id;
  /** The action with that id. */
  opens: InstanceBuilderDI;
  /** All of these must hold for the offer to begin. The parent must be running, too. */
  start: readonly Condition[];
  /** Any of these ends the offer before its two days are over. */
  end?: readonly Condition[];
}

/** Makes one offer of a chain that accompanies an event. */
export function companion<Id extends ActionId>({
  name,
  parent,
  previous,
  window,
  opens,
  start,
  end = [],
}: Companion<Id>): Selling<Id> {
  const offer: EventFacts = {
    name,
    record: {
      parentEventName: parent,
      showEventOfferWindowAction: window,
      requiredCompletedEvent: previous,
      durationAfterStarted: 2 * DAY,
      boughtOffersCountToComplete: 1,
      disableEventOfferAutoShow: true,
    },
  };
  const parentIsActive = () => event(parent, { isActive: true });
  return {
    ...offer,
    game: eventGame(offer, {
      startCondition: all(parentIsActive(), ...start),
      completeCondition: isSoldOut(offer),
      endCondition: any(hasLasted(offer), not(parentIsActive()), ...end),
      onBeforeStart: resetPurchases,
    }),
    actions: { [window]: opens } as Record<Id, InstanceBuilderDI>,
  };
}

interface Sale<Id extends ActionId> {
  name: EventName;
  /** The id of the action that opens the offer's window. */
  window: Id;
  /** The action with that id. */
  opens: InstanceBuilderDI;
  /** From this player level on. */
  level: number;
  days: number;
  /**
   * After its window has opened by itself in the room, it doesn't do so again for this many visits. If left
   * out, the window only opens by itself when the game starts.
   */
  restingVisits?: number;
  /** When the sale may begin; `mayBegin` by default. */
  start?(event: EventFacts): Condition;
  record?: EventGameRecord;
}

/** Packs that are sold for some days. */
export function sale<Id extends ActionId>({
  name,
  window,
  opens,
  level,
  days,
  restingVisits,
  start = mayBegin,
  record,
}: Sale<Id>): Selling<Id> {
  const event: EventFacts = {
    name,
    record: {
      showEventOfferWindowAction: window,
      durationAfterStarted: days * DAY,
      availableFromUserLevel: level,
      requiredUserLevel: level,
      eventOfferWindowUnavailableInRooms: roomsWithoutOffers,
      ...(restingVisits && {
        showOfferOnMetaByCounter: true,
        showOfferOnMetaCounterResetValue: restingVisits,
      }),
      ...record,
    },
  };
  return {
    ...event,
    game: eventGame(event, {
      availableCondition: isAnnounced(event),
      startCondition: start(event),
      completeCondition: isSoldOut(event),
      endCondition: hasLasted(event),
      onBeforeStart: resetPurchases,
    }),
    actions: { [window]: opens } as Record<Id, InstanceBuilderDI>,
  };
}
