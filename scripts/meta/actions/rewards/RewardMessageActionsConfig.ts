import { DI } from '@quorvane/corebits';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { SupportMessageViewType } from '../../modules/support/supportMessageServices';
import { ShowCompensationMessageWindowAction } from '../windows/events/ShowCompensationMessageWindowAction';
import { ShowGameBirthdayWindowAction } from '../windows/events/ShowGameBirthdayWindowAction';
import { ShowRewardsListWindowAction } from '../windows/events/ShowRewardsListWindowAction';
import { ShowSupportMessageWindowAction } from '../windows/events/ShowSupportMessageWindowAction';

const texts = (subject: string) => ({
  header: `${subject}Title`,
  message: `${subject}Text`,
  rewardsLabel: 'yourRewards',
});

/** Only by taking what is in it. */
const closedByTaking = { handleEventClose: false };

/** Messages that bring something. Joins the game's table of actions. */
export const RewardMessageActionsConfig = {
  [ACTIONS.SHOW_COMPENSATION_WINDOW]: DI.instance(
    ShowCompensationMessageWindowAction,
    windowAction({
      ...{ window: WINDOWS.SUPPORT_MESSAGE, ...closedByTaking },
      caller: caller([[ShowCompensationMessageWindowAction.CALLER_RECEIVE, ACTIONS.GIVE_REWARD]]),
    }),
  ),
  [ACTIONS.SHOW_SUPPORT_MESSAGE_WINDOW]: DI.instance(
    ShowSupportMessageWindowAction,
    windowAction({
      ...{ window: WINDOWS.SUPPORT_MESSAGE, ...closedByTaking, supportModule: DI.cfg('SupportModule') },
      textsConfig: {
        [SupportMessageViewType.Compensation]: texts('supportCompensation'),
        [SupportMessageViewType.Reward]: texts('supportReward'),
        [SupportMessageViewType.RebalanceReward]: texts('supportRebalance'),
      },
      caller: caller([[ShowSupportMessageWindowAction.CALLER_RECEIVE, ACTIONS.GIVE_REWARD]]),
    }),
  ),
  [ACTIONS.SHOW_GAME_BIRTHDAY_WINDOW]: DI.instance(
    ShowGameBirthdayWindowAction,
    windowAction({
      ...{ window: WINDOWS.GAME_BIRTHDAY, ...closedByTaking },
      caller: caller([[ShowGameBirthdayWindowAction.CALLER_RECEIVE, ACTIONS.GIVE_REWARD]]),
    }),
  ),
  [ACTIONS.SHOW_REWARDS_LIST_WINDOW]: DI.instance(ShowRewardsListWindowAction, windowAction()),
};
