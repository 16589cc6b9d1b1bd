import { DI } from '@quorvane/corebits';
import { service } from '#scripts/common/services';
import { packs } from '#scripts/meta/actions/shop/packWindows';
import { behavior } from '#scripts/meta/actions/shop/saleWindow';
import { DatesCompareCondition } from '#scripts/meta/conditions/dates';
import type { EventRecord } from '#scripts/meta/modules/events/EventState';
import type { TaskRecord } from '#scripts/meta/modules/tasks/taskGameStorage';
import { DefaultShopOfferPurchaseBehaviorResolver } from '#scripts/meta/windows/shop/content/purchaseBehavior';
import { caller } from '../../ConfigShortcuts';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { all, any, eventSince, isFreeInRoom, not, now } from '../conditions';
import { EventNames } from '../EventNames';
import { type EventPage, mayBegin, notSince } from '../recipes/event';
import { sale } from '../recipes/offer';
import { DAY, everyYear } from '../recipes/record';
import { isLost, task } from '../recipes/scene';

const { PATRICK_DAY } = EventNames;

const availableAfter = everyYear('03-14T10:00:00');
const availableBefore = everyYear('03-21T10:00:00');
/** When this year's sale begins. */
const firstDay = () => new Date(availableAfter);
const isInTime = () => now({ gte: firstDay, lt: () => new Date(availableBefore) });
/** When the scripted restart was played last. */
const restartedAt = () =>
  service('userStorage').getTaskGameData<TaskRecord>(TaskIds.RESTART_PATRICK_DAY_EVENT).executedAt ??
  Number.NaN;

const { AFTER_PURCHASE } = DefaultShopOfferPurchaseBehaviorResolver;

/** When the player buys the pack that contains all others, the goods on their cards fly, too. */
const everything = {
  purchaseBehaviorResolvers: {
    stpatrickoffer4: behavior({
      blockInputDuringAnimation: true,
      disableUpdatesAfterPurchase: true,
      caller: caller([[AFTER_PURCHASE, ACTIONS.ANIMATE_GROUP_OFFER_PURCHASE]]),
    }),
  },
};

/**
 * Players who bought nothing get a second chance, once the scripted restart has been played. It is never
 * reset, so each player gets only one.
 */
export const patrickDay = {
  ...sale({
    name: PATRICK_DAY,
    window: ACTIONS.SHOW_PATRICK_DAY_OFFER,
    opens: packs(WINDOWS.PATRICK_DAY_OFFER, 'eventPacksPatrickDay', PATRICK_DAY, everything),
    level: 6,
    days: 3,
    restingVisits: 3,
    start: (event) =>
      any(
        mayBegin(event),
        all(
          isFreeInRoom(),
          isInTime(),
          DI.instance(DatesCompareCondition, {
            firstDate: () =>
              service('userStorage').getEventGameData<EventRecord>(PATRICK_DAY).endedAt ?? Number.NaN,
            secondDate: restartedAt,
            lt: true,
          }),
        ),
      ),
    record: { availableAfter, availableBefore, restartAfter: DAY, boughtOffersCountToComplete: 1 },
  }),
  tasks: {
    // Shows nothing, but once it has been played, the offers may begin again.
    restart: task(
      TaskIds.RESTART_PATRICK_DAY_EVENT,
      all(
        isFreeInRoom(),
        isInTime(),
        isLost(PATRICK_DAY),
        // What has ended is this year's sale.
        not(notSince(PATRICK_DAY, firstDay)),
        eventSince(PATRICK_DAY, { sinceEndedgt: DAY }),
      ),
    ),
  },
} satisfies EventPage;
