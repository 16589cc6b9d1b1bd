import { DI } from '@quorvane/corebits';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { ShowGameBirthdayWindowAction } from '../windows/events/ShowGameBirthdayWindowAction';
import { ShowRewardsListWindowAction } from '../windows/events/ShowRewardsListWindowAction';

/** The window closes only when the player takes what is in it. */
const ignoreClose = { handleEventClose: false };

/** Messages with rewards. `ActionConfig` includes this table. */
export const RewardMessageActionsConfig = {
  [ACTIONS.SHOW_GAME_BIRTHDAY_WINDOW]: DI.instance(
    ShowGameBirthdayWindowAction,
    windowAction({
      window: WINDOWS.GAME_BIRTHDAY,
      ...ignoreClose,
      caller: caller([[ShowGameBirthdayWindowAction.CALLER_RECEIVE, ACTIONS.GIVE_REWARD]]),
    }),
  ),
  [ACTIONS.SHOW_REWARDS_LIST_WINDOW]: DI.instance(ShowRewardsListWindowAction, windowAction()),
};
