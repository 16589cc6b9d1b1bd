import { DI } from '@quorvane/corebits';
import { ExecutedYesterdayOrBeforeTaskGameCondition } from '#scripts/meta/conditions/taskGames';
import { ACTIONS } from '../../constants/ActionConstants';
import { TaskIds } from '../../constants/TaskIds';
import {
  all,
  any,
  type Condition,
  endDateIsOver,
  event as eventIs,
  hasLevel,
  isFreeInRoom,
  now,
} from '../conditions';
import { EventNames } from '../EventNames';
import { showWindow } from '../hooks/hookKit';
import { type EventFacts, type EventPage, eventGame, hasLasted, notSince } from '../recipes/event';
import { resetPurchases } from '../recipes/offer';
import { DAY } from '../recipes/record';
import { isActive, task } from '../recipes/scene';
import { lastPaidAt, startedAt } from '../recipes/stored';

const { HARD_CURRNECY_20_EXTRA, HARD_CURRNECY_50_EXTRA } = EventNames;

const timeWithoutPayments = 60 * DAY;
const delayBetween = 2 * DAY;
const durationAfterStarted = 3 * DAY;

const getSecondStart = () =>
  new Date(startedAt(HARD_CURRNECY_20_EXTRA)().getTime() + delayBetween + durationAfterStarted);
const getSecondEnd = () => new Date(getSecondStart().getTime() + durationAfterStarted);

/** A sale that begins at most once after each payment. */
function winBackSale(event: EventFacts, startsIf: Condition, endsIf = hasLasted(event)): EventPage {
  return {
    ...event,
    game: eventGame(event, {
      startCondition: all(
        isFreeInRoom(),
        now({ gte: event.record.getAvailableDate }),
        notSince(event.name, () => new Date(lastPaidAt())),
        startsIf,
      ),
      endCondition: endsIf,
      onBeforeStart: resetPurchases,
    }),
  };
}

/**
 * Bonus crystals for players who haven't paid for a long time, or ever: first 20, then 50 percent more. The
 * second sale comes even if the player has bought something in the first.
 */
export const winBackSales = [
  winBackSale(
    {
      name: HARD_CURRNECY_20_EXTRA,
      record: {
        timeWithoutPayments,
        requiredUserLevel: 8,
        durationAfterStarted,
        getAvailableDate: () => new Date(lastPaidAt() + timeWithoutPayments),
      },
    },
    hasLevel(8),
  ),
  winBackSale(
    {
      name: HARD_CURRNECY_50_EXTRA,
      record: {
        timeWithoutPayments,
        durationAfterStarted,
        delayBetween,
        getAvailableDate: getSecondStart,
        getEndDate: getSecondEnd,
      },
    },
    all(eventIs(HARD_CURRNECY_20_EXTRA, { isEnded: true }), now({ lt: getSecondEnd })),
    // This sale is over at its end date, however late it began.
    endDateIsOver(HARD_CURRNECY_50_EXTRA),
  ),
];

/** During these sales, the shop opens by itself once a day. */
export const winBackReminder = task(
  TaskIds.SHOW_HARD_CURRENCY_OFFER,
  all(isFreeInRoom(), any(isActive(HARD_CURRNECY_20_EXTRA), isActive(HARD_CURRNECY_50_EXTRA))),
  {
    resetCondition: DI.instance(ExecutedYesterdayOrBeforeTaskGameCondition),
    onExecuted: async (actions) => {
      await showWindow(actions, ACTIONS.SHOW_MAIN_SHOP_WINDOW_AND_SCROLL_TO_RUBY);
    },
  },
);
