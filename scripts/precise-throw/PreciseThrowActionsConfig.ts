import { DI } from '@quorvane/corebits';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { sale } from '#scripts/meta/actions/shop/saleWindow';
import { eventOffers } from '#scripts/meta/actions/shop/shopGroups';
import { shopLooks } from '#scripts/meta/actions/shop/shopLooks';
import { plain } from '#scripts/meta/actions/windows/events/eventRows';
import { windowFollowUps } from '#scripts/meta/actions/windows/windowFollowUps';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { EventDateTimerResolver } from '#scripts/meta/windows/shop/content/dateTimers';
import { ShowPreciseThrowEndRewardsWindowAction as EndRewards } from './ShowPreciseThrowEndRewardsWindowAction';
import { ShowPreciseThrowWindowAction } from './ShowPreciseThrowWindowAction';

const event = DI.closure(
  (games: EventGameManager) => games.getEventByName(EventNames.PRECISE_THROW),
  DI.cfg('EventGameManager'),
);

/** The throw game's part of the game's table of actions. */
export const PreciseThrowActionsConfig = {
  [ACTIONS.SHOW_PRECISE_THROW_START_WINDOW]: plain('PRECISE_THROW_START_WINDOW'),
  [ACTIONS.SHOW_PRECISE_THROW_INFO_WINDOW]: plain('PRECISE_THROW_INFO_WINDOW'),
  [ACTIONS.SHOW_PRECISE_THROW_COMPLETE_WINDOW]: plain('PRECISE_THROW_COMPLETE_WINDOW'),
  [ACTIONS.SHOW_PRECISE_THROW_END_WINDOW]: plain('PRECISE_THROW_END_WINDOW'),
  [ACTIONS.SHOW_PRECISE_THROW_OFFER_WINDOW]: sale(
    WINDOWS.PRECISE_THROW_OFFER_WINDOW,
    {
      eventPacksPreciseThrow: eventOffers(EventNames.PRECISE_THROW_OFFER, {
        // The game goes on after the offer, and the darts last until its end.
        dateTimerResolver: DI.instance(EventDateTimerResolver, { eventName: EventNames.PRECISE_THROW }),
      }),
    },
    { window: { key: WINDOWS.PRECISE_THROW_OFFER_WINDOW, options: shopLooks.darts } },
  ),
  [ACTIONS.SHOW_PRECISE_THROW_WINDOW]: DI.instance(
    ShowPreciseThrowWindowAction,
    windowAction({
      window: WINDOWS.PRECISE_THROW_WINDOW,
      engine: DI.cfg('PreciseThrow'),
      presenterManager: DI.cfg('PreciseThrowPresenterManager'),
      presenterName: 'PreciseThrow',
      event: DI.ctx('GameEvent'),
      caller: caller([
        [ShowPreciseThrowWindowAction.CALLER_SHOW_INFO_WINDOW, ACTIONS.SHOW_PRECISE_THROW_INFO_WINDOW],
        [ShowPreciseThrowWindowAction.CALLER_SHOW_OFFER_WINDOW, ACTIONS.SHOW_PRECISE_THROW_OFFER_WINDOW],
      ]),
    }),
    // `PreciseThrow` reads the event from the context, too.
  ).ctx({ GameEvent: event }),
  [windowFollowUps.PRECISE_THROW_END_REWARDS]: DI.instance(
    EndRewards,
    windowAction({
      window: WINDOWS.PRECISE_THROW_END_REWARDS_WINDOW,
      event,
      caller: caller([
        [EndRewards.ADD_REWARD_TO_STORAGE, ACTIONS.ADD_REWARD_TO_STORAGE],
        [EndRewards.REWARD_TO_STORAGE_ANIMATION, ACTIONS.GIVE_REWARD],
      ]),
    }),
  ),
};
