import { DI } from '@quorvane/corebits';
import { service } from '#scripts/common/services';
import { packs } from '#scripts/meta/actions/shop/packWindows';
import { behavior } from '#scripts/meta/actions/shop/saleWindow';
import { DatesCompareCondition } from '#scripts/meta/conditions/dates';
import type { EventRecord } from '#scripts/meta/modules/events/EventState';
import type { TaskRecord } from '#scripts/meta/modules/tasks/taskGameStorage';
import { DefaultShopOfferPurchaseBehaviorResolver } from '#scripts/meta/windows/shop/content/purchaseBehavior';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { caller } from '../../ConfigShortcuts';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { all, any, eventSince, inScene, isFreeInRoom, now } from '../conditions';
import { EventNames } from '../EventNames';
import { type EventPage, mayBegin } from '../recipes/event';
import { sale } from '../recipes/offer';
import { DAY, everyYear } from '../recipes/record';
import { isLost, isPlayerFree, task } from '../recipes/scene';

const { PATRICK_DAY } = EventNames;

const availableAfter = everyYear('03-14T10:00:00');
const availableBefore = everyYear('03-21T10:00:00');
const isInTime = () => now({ gte: () => new Date(availableAfter), lt: () => new Date(availableBefore) });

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
 * reset, so that happens in one year only.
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
            secondDate: () =>
              service('userStorage').getTaskGameData<TaskRecord>(TaskIds.RESTART_PATRICK_DAY_EVENT)
                .executedAt ?? Number.NaN,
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
        inScene(SceneName.Main),
        isInTime(),
        isLost(PATRICK_DAY),
        isPlayerFree(),
        eventSince(PATRICK_DAY, { sinceEndedgt: DAY }),
      ),
    ),
  },
} satisfies EventPage;
