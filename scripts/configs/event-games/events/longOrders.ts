import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import type { ActionId } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { HudEvents } from '#scripts/common/HudEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { packs } from '#scripts/meta/actions/shop/packWindows';
import { gift, plain } from '#scripts/meta/actions/windows/events/eventRows';
import { CompleteMergeTutorialCondition } from '#scripts/meta/conditions/board';
import { IsRewardReceivedCondition } from '#scripts/meta/conditions/eventRewards';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { pay } from '../../general/rewardRecord';
import { type MergeItemName, mergeItemsEnum } from '../../merge/mergeItemsEnum';
import { metaItemsEnum } from '../../meta/metaItemsEnum';
import { rooms } from '../../meta/rooms';
import { all, any, event as eventIs, eventSince, inScene, isFreeInRoom, not, param } from '../conditions';
import { type EventName, EventNames } from '../EventNames';
import { tidyBoards } from '../hooks/hookKit';
import { offerGift } from '../hooks/taskHooks';
import {
  type EventFacts,
  type EventPage,
  eventGame,
  hasLasted,
  isAnnounced,
  mayBegin,
} from '../recipes/event';
import { isCompleted, isSoldOut, resetPurchases } from '../recipes/offer';
import {
  crystals,
  DAY,
  type EventGameRecord,
  energy,
  gifts,
  HOUR,
  roomsWithoutOffers,
} from '../recipes/record';
import { before, isActive, isWon, task } from '../recipes/scene';

type Key = 'LONG_ORDER' | 'RUDUR_LONG_ORDER' | 'EVA_LONG_ORDER';

interface LongOrder {
  key: Key;
  /** The order that must have been over for `delayAfterEnded` before this one begins. */
  previous?: EventName;
  /** The gift with which the order begins. */
  intro: MergeItemName;
  /** The item that the customer wants. */
  last: MergeItemName;
  /** Paid when the player delivers that item. */
  prize: MergeItemName;
  /** Paid afterwards, when the customer says thanks. */
  extra: readonly [money: number, energy: number, crystals: number];
  /** The lesson that shows how to deliver the last item. */
  lesson: string;
  /** The dialog in which the customer says thanks. */
  thanks: string;
  rewardSource: string;
  /** Called when the order begins. */
  onBegun?(): void;
  /** Called when `lesson` is over, and again when the order is paid. */
  onDone?(): void;
  record: EventGameRecord;
}

/** One big order without a time limit: the player merges until its last item is there. */
function longOrder({ key, previous, intro, last, prize, extra, record, ...scenes }: LongOrder) {
  const name = EventNames[key];
  const completionExtraReward = [pay('money', extra[0]), energy(extra[1]), crystals(extra[2])];
  const event: EventFacts = {
    name,
    record: {
      availableFromUserLevel: 6,
      requiredUserLevel: 6,
      introReward: gifts(intro),
      completionReward: gifts(prize),
      completionExtraReward,
      mergeItemIdToComplete: last,
      completionItemId: mergeItemsEnum[last],
      ...record,
    },
  };
  const { rewardPeriodForOldEvent, delayAfterEnded } = record;
  const gotIntro = param(name, 'isStartingRewardReceived', (value) => value === true);
  return {
    ...event,
    game: eventGame(event, {
      availableCondition: isAnnounced(event),
      startCondition: all(
        mayBegin(event),
        not(eventIs(name, { isEnded: true })),
        ...(previous
          ? [eventIs(previous, { isEnded: true }), eventSince(previous, { sinceEndedgte: delayAfterEnded })]
          : []),
      ),
      completeCondition: DI.instance(IsRewardReceivedCondition, { di: DI.self(), eventName: name }),
      onBeforeStart: (_actions, game) => game.resetParams(),
      onStarted: scenes.onBegun,
      onEnded: (actions, game) => {
        // The player may pay the order before the task `done` has run.
        scenes.onDone?.();
        return tidyBoards(actions, game);
      },
    }),
    tasks: {
      done: task(
        TaskIds[`SHOW_${key}_COMPLETE_WINDOW`],
        all(
          inScene(SceneName.Merge),
          isActive(name),
          DI.instance(CompleteMergeTutorialCondition, {
            userStorage: DI.cfg('userStorage'),
            mergeGame: 'main',
            tutorialId: scenes.lesson,
          }),
        ),
        {
          onExecuted: async (actions) => {
            scenes.onDone?.();
            globalEvents.emit(HudEvents.LONG_ORDER_COMPLETE);
            await actions.run(ACTIONS[`SHOW_${key}_COMPLETE_WINDOW`]);
          },
        },
      ),
      thanks: task(
        TaskIds[`SHOW_${key}_END_WINDOW`],
        all(
          isFreeInRoom(),
          isWon(name),
          // Older versions didn't note the first gift. Their orders pay only for a while after the end.
          any(
            ...(rewardPeriodForOldEvent ? [eventSince(name, { sinceEndedlt: rewardPeriodForOldEvent })] : []),
            gotIntro,
          ),
        ),
        before((actions, self) =>
          offerGift(actions, self, ACTIONS[`SHOW_${key}_END_WINDOW`], {
            dialog: scenes.thanks,
            reward: completionExtraReward,
            rewardSource: scenes.rewardSource,
          }),
        ),
      ),
    },
  } satisfies EventPage;
}

/** Players see the cat when they next come to the studio. */
function bringCat(): void {
  const storage = service('userStorage');
  const room = storage.getRoomByConfigId(rooms.officeStudio);
  if (room) storage.addRoomItem(room.uid, metaItemsEnum.House_Studio_Office_Cat, { applied: true });
}

/** Removes the cat from the studio once it has its house. */
function takeCatAway(): void {
  const storage = service('userStorage');
  const room = storage.getRoomByConfigId(rooms.officeStudio);
  if (!room) return;
  for (const uid of Object.keys(storage.findRoomItems(room.uid, metaItemsEnum.House_Studio_Office_Cat) || {}))
    storage.deleteRoomItem(room.uid, uid);
}

const E = EventNames;

export const catOrder = {
  ...longOrder({
    key: 'LONG_ORDER',
    intro: 'longorder-petshop-1',
    last: 'longorder-cattoy-10',
    prize: 'longorder-prizebox-1',
    extra: [670, 100, 30],
    lesson: 'longOrderHouseTutorial',
    thanks: 'dialog_cat_order_finish',
    rewardSource: 'longOrderFinalReward',
    onBegun: bringCat,
    onDone: takeCatAway,
    record: {
      availableAfter: '2023-10-01T00:00:00',
      // The cat waits here for its house.
      relatedRoomConfigId: rooms.officeStudio,
      rewardPeriodForOldEvent: 12 * HOUR,
      showIntroWindowAction: ACTIONS.SHOW_LONG_ORDER_INTRO_WINDOW,
    },
  }),
  actions: {
    [ACTIONS.SHOW_LONG_ORDER_INTRO_WINDOW]: gift('LONG_ORDER_INTRO'),
    [ACTIONS.SHOW_LONG_ORDER_COMPLETE_WINDOW]: plain('LONG_ORDER_COMPLETE', opensDuring.checks),
    [ACTIONS.SHOW_LONG_ORDER_END_WINDOW]: gift('LONG_ORDER_EVENT_END'),
  },
} satisfies EventPage;

export const rudurOrder = {
  ...longOrder({
    key: 'RUDUR_LONG_ORDER',
    previous: E.LONG_ORDER,
    intro: 'longorder-rudursoven-1',
    last: 'longorder-rudurscake-10',
    prize: 'longorder-box-1',
    extra: [790, 120, 35],
    lesson: 'rudurLongOrderCakeTutorial',
    thanks: 'dialog_rudur_order_finish',
    rewardSource: 'rudurLongOrderFinalReward',
    record: {
      availableAfter: '2024-03-18T00:00:00',
      delayAfterEnded: DAY,
      showIntroWindowAction: ACTIONS.SHOW_RUDUR_LONG_ORDER_INTRO_WINDOW,
    },
  }),
  actions: {
    [ACTIONS.SHOW_RUDUR_LONG_ORDER_INTRO_WINDOW]: gift('RUDUR_LONG_ORDER_INTRO'),
    [ACTIONS.SHOW_RUDUR_LONG_ORDER_COMPLETE_WINDOW]: plain('RUDUR_LONG_ORDER_COMPLETE', opensDuring.checks),
    [ACTIONS.SHOW_RUDUR_LONG_ORDER_END_WINDOW]: gift('RUDUR_LONG_ORDER_EVENT_END'),
  },
} satisfies EventPage;

export const evaOrder = {
  ...longOrder({
    key: 'EVA_LONG_ORDER',
    previous: E.RUDUR_LONG_ORDER,
    intro: 'longorder-evagift-1',
    last: 'longorder-evatoys-10',
    prize: 'longorder-box-1',
    extra: [100, 150, 55],
    lesson: 'evaLongOrderToyTutorial',
    thanks: 'dialog_eve_order_finish',
    rewardSource: 'evaLongOrderFinalReward',
    record: {
      availableAfter: '2024-03-18T00:00:00',
      delayAfterEnded: DAY,
      showIntroWindowAction: ACTIONS.SHOW_EVA_LONG_ORDER_INTRO_WINDOW,
    },
  }),
  actions: {
    [ACTIONS.SHOW_EVA_LONG_ORDER_INTRO_WINDOW]: gift('EVA_LONG_ORDER_INTRO'),
    [ACTIONS.SHOW_EVA_LONG_ORDER_COMPLETE_WINDOW]: plain('EVA_LONG_ORDER_COMPLETE', opensDuring.checks),
    [ACTIONS.SHOW_EVA_LONG_ORDER_END_WINDOW]: gift('EVA_LONG_ORDER_EVENT_END'),
  },
} satisfies EventPage;

/**
 * An offer that helps with a long order. The first one comes two days after the order has begun, the second
 * two days later. Until something is bought, each returns two days after its end.
 */
function offer<Id extends ActionId>(
  name: EventName,
  order: EventName,
  window: Id,
  opens: InstanceBuilderDI,
  previous?: EventName,
) {
  const event: EventFacts = {
    name,
    record: {
      relatedOffer: order,
      showEventOfferWindowAction: window,
      boughtOffersCountToComplete: 1,
      durationAfterStarted: 2 * DAY,
      delayAfterEnded: 2 * DAY,
      eventOfferWindowUnavailableInRooms: roomsWithoutOffers,
      ...(previous
        ? { previousOffer: previous, delayAfterPreviousStarted: 2 * DAY }
        : { delayAfterRelatedStarted: 2 * DAY }),
    },
  };
  const { delayAfterEnded, delayAfterRelatedStarted, delayAfterPreviousStarted } = event.record;
  return {
    ...event,
    game: eventGame(event, {
      startCondition: all(
        isFreeInRoom(),
        isActive(order),
        not(isCompleted(name)),
        eventSince(name, { sinceEndedgte: delayAfterEnded }),
        eventSince(order, { sinceStartedgte: delayAfterRelatedStarted }),
        ...(previous
          ? [
              eventIs(previous, { isEnded: true }),
              eventSince(previous, { sinceStartedgte: delayAfterPreviousStarted }),
            ]
          : []),
      ),
      completeCondition: isSoldOut(event),
      endCondition: any(hasLasted(event), not(isActive(order))),
      onBeforeStart: resetPurchases,
    }),
    actions: { [window]: opens } as Record<Id, InstanceBuilderDI>,
  } satisfies EventPage;
}

export const longOrderOffers = [
  offer(
    E.LONG_ORDER_OFFER_1,
    E.LONG_ORDER,
    ACTIONS.SHOW_LONG_ORDER_OFFER_1,
    packs(WINDOWS.LONG_ORDER_OFFER_1, 'eventPacksLongOrder1', E.LONG_ORDER_OFFER_1),
  ),
  offer(
    E.LONG_ORDER_OFFER_2,
    E.LONG_ORDER,
    ACTIONS.SHOW_LONG_ORDER_OFFER_2,
    packs(WINDOWS.LONG_ORDER_OFFER_2, 'eventPacksLongOrder2', E.LONG_ORDER_OFFER_2),
    E.LONG_ORDER_OFFER_1,
  ),
  offer(
    E.RUDUR_LONG_ORDER_OFFER_1,
    E.RUDUR_LONG_ORDER,
    ACTIONS.SHOW_RUDUR_LONG_ORDER_OFFER_1,
    packs(WINDOWS.RUDUR_LONG_ORDER_OFFER_1, 'eventPacksRudurLongOrder1', E.RUDUR_LONG_ORDER_OFFER_1),
  ),
  offer(
    E.RUDUR_LONG_ORDER_OFFER_2,
    E.RUDUR_LONG_ORDER,
    ACTIONS.SHOW_RUDUR_LONG_ORDER_OFFER_2,
    packs(WINDOWS.RUDUR_LONG_ORDER_OFFER_2, 'eventPacksRudurLongOrder2', E.RUDUR_LONG_ORDER_OFFER_2),
    E.RUDUR_LONG_ORDER_OFFER_1,
  ),
  offer(
    E.EVA_LONG_ORDER_OFFER_1,
    E.EVA_LONG_ORDER,
    ACTIONS.SHOW_EVA_LONG_ORDER_OFFER_1,
    packs(WINDOWS.EVA_LONG_ORDER_OFFER_1, 'eventPacksEvaLongOrder1', E.EVA_LONG_ORDER_OFFER_1),
  ),
  offer(
    E.EVA_LONG_ORDER_OFFER_2,
    E.EVA_LONG_ORDER,
    ACTIONS.SHOW_EVA_LONG_ORDER_OFFER_2,
    packs(WINDOWS.EVA_LONG_ORDER_OFFER_2, 'eventPacksEvaLongOrder2', E.EVA_LONG_ORDER_OFFER_2),
    E.EVA_LONG_ORDER_OFFER_1,
  ),
];
