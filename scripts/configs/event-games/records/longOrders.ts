/*
 * Sets up three long orders, each with two offers that follow it in time. longOrder turns item
 * names and amounts into the rewards and the goal of an order, and offer gives the part that all
 * six offers share. What differs is the anchor of an offer's delay: the first counts from the
 * start of the order, the second from the start of the first offer.
 */
import type { ActionId } from '@quorvane/playrig';
import { type EventName, EventNames } from '#scripts/configs/event-games/EventNames';
import { ACTIONS } from '../../constants/ActionConstants';
import { pay } from '../../general/rewardRecord';
import { type MergeItemName, mergeItemsEnum } from '../../merge/mergeItemsEnum';
import { rooms } from '../../meta/rooms';
import {
  crystals,
  DAY,
  type EventGameRecord,
  type EventRecords,
  energy,
  gifts,
  HOUR,
  quietRooms,
} from './entry';

/** One big order: the player merges until he has its last item. */
const longOrder = (
  intro: MergeItemName,
  last: MergeItemName,
  prize: MergeItemName,
  extra: readonly [money: number, energy: number, crystals: number],
): EventGameRecord => ({
  availableFromUserLevel: 6,
  requiredUserLevel: 6,
  introReward: gifts(intro),
  completionReward: gifts(prize),
  completionExtraReward: [pay('money', extra[0]), energy(extra[1]), crystals(extra[2])],
  mergeItemIdToComplete: last,
  completionItemId: mergeItemsEnum[last],
});

/**
 * One purchase completes the offer. It carries no delay for its start, so each use must add
 * firstOffer or secondAfter.
 */
const offer = (relatedOffer: EventName, showEventOfferWindowAction: ActionId): EventGameRecord => ({
  relatedOffer,
  showEventOfferWindowAction,
  boughtOffersCountToComplete: 1,
  durationAfterStarted: 2 * DAY,
  delayAfterEnded: 2 * DAY,
  eventOfferWindowUnavailableInRooms: quietRooms,
});

const firstOffer = { delayAfterRelatedStarted: 2 * DAY };
/**
 * Equal to an offer's duration, so the second comes no earlier than the first runs out. With an
 * order begun on day 0, the first offer can run from day 2 to day 4 and the second from day 4 to
 * day 6.
 */
const secondAfter = (previousOffer: EventName) => ({ previousOffer, delayAfterPreviousStarted: 2 * DAY });

const E = EventNames;

/**
 * The four numbers of days and amounts are not checked by name: the extra rewards go in the order
 * money, energy, crystals, so [670, 100, 30] pays 670 money, 100 energy and 30 crystals.
 */
export const longOrders: EventRecords = {
  [E.LONG_ORDER]: {
    ...longOrder('longorder-petshop-1', 'longorder-cattoy-10', 'longorder-prizebox-1', [670, 100, 30]),
    availableAfter: '2023-10-01T00:00:00',
    relatedRoomConfigId: rooms.officeStudio,
    rewardPeriodForOldEvent: 12 * HOUR,
    showIntroWindowAction: ACTIONS.SHOW_LONG_ORDER_INTRO_WINDOW,
  },
  [E.RUDUR_LONG_ORDER]: {
    ...longOrder('longorder-rudursoven-1', 'longorder-rudurscake-10', 'longorder-box-1', [790, 120, 35]),
    availableAfter: '2024-03-18T00:00:00',
    delayAfterEnded: DAY,
    showIntroWindowAction: ACTIONS.SHOW_RUDUR_LONG_ORDER_INTRO_WINDOW,
  },
  [E.EVA_LONG_ORDER]: {
    ...longOrder('longorder-evagift-1', 'longorder-evatoys-10', 'longorder-box-1', [100, 150, 55]),
    availableAfter: '2024-03-18T00:00:00',
    delayAfterEnded: DAY,
    showIntroWindowAction: ACTIONS.SHOW_EVA_LONG_ORDER_INTRO_WINDOW,
  },
  [E.LONG_ORDER_OFFER_1]: { ...offer(E.LONG_ORDER, ACTIONS.SHOW_LONG_ORDER_OFFER_1), ...firstOffer },
  [E.LONG_ORDER_OFFER_2]: {
    ...offer(E.LONG_ORDER, ACTIONS.SHOW_LONG_ORDER_OFFER_2),
    ...secondAfter(E.LONG_ORDER_OFFER_1),
  },
  [E.RUDUR_LONG_ORDER_OFFER_1]: {
    ...offer(E.RUDUR_LONG_ORDER, ACTIONS.SHOW_RUDUR_LONG_ORDER_OFFER_1),
    ...firstOffer,
  },
  [E.RUDUR_LONG_ORDER_OFFER_2]: {
    ...offer(E.RUDUR_LONG_ORDER, ACTIONS.SHOW_RUDUR_LONG_ORDER_OFFER_2),
    ...secondAfter(E.RUDUR_LONG_ORDER_OFFER_1),
  },
  [E.EVA_LONG_ORDER_OFFER_1]: {
    ...offer(E.EVA_LONG_ORDER, ACTIONS.SHOW_EVA_LONG_ORDER_OFFER_1),
    ...firstOffer,
  },
  [E.EVA_LONG_ORDER_OFFER_2]: {
    ...offer(E.EVA_LONG_ORDER, ACTIONS.SHOW_EVA_LONG_ORDER_OFFER_2),
    ...secondAfter(E.EVA_LONG_ORDER_OFFER_1),
  },
};
