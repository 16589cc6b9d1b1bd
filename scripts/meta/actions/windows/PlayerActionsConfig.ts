import { DI } from '@quorvane/corebits';
import { caller, windowAction } from '#scripts/configs/ConfigShortcuts';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { SetStudioNameAction } from '../application/choices';
import { SendAnalyticsEventAction } from '../application/platform';
import { OpenReviewMailAction } from '../sharing/OpenReviewMailAction';
import { UserLinkAccountAction } from '../user-connect/accounts';
import { ShowConnectAccountWindowAction } from './account/ShowConnectAccountWindowAction';
import { ShowLinkAccountWindowAction } from './account/ShowLinkAccountWindowAction';
import { ShowRatingWindowAction } from './player/ShowRatingWindowAction';
import { ShowSelectLanguageWindowAction } from './player/ShowSelectLanguageWindowAction';
import { ShowStudioNameWindowAction } from './player/ShowStudioNameWindowAction';

const followUps = {
  SET_STUDIO_NAME: 'player:setStudioName',
  WRITE_TO_SUPPORT: 'player:writeToSupport',
  LINK_ACCOUNT: 'player:linkAccount',
} as const;

declare module '@quorvane/playrig' {
  interface ActionIds {
    playerFollowUps: (typeof followUps)[keyof typeof followUps];
  }
}

const userStorage = DI.cfg('userStorage');
const languageHelper = DI.cfg('languageHelper');
const rateConfig = DI.cfg('RateGameConfig');

/**
 * Windows in which the player names the studio, chooses the language, rates the game, deletes his progress or
 * connects accounts. `ActionConfig` includes this table.
 */
export const PlayerActionsConfig = {
  // Both actions get what the window passes: the first saves the name, the second reports it to statistics.
  [followUps.SET_STUDIO_NAME]: DI.from('SequenceAction', {
    builders: DI.raw([
      DI.instance(SetStudioNameAction, { userStorage }),
      DI.instance(SendAnalyticsEventAction, {}),
    ]),
  }),
  [followUps.WRITE_TO_SUPPORT]: DI.instance(OpenReviewMailAction, {
    rateConfig,
    userStorage,
    config: DI.raw(config),
  }),
  [followUps.LINK_ACCOUNT]: DI.instance(UserLinkAccountAction, {
    userStorage,
    appUserManager: DI.cfg('UserManager'),
  }),

  [ACTIONS.SHOW_STUDIO_NAME_WINDOW]: DI.instance(
    ShowStudioNameWindowAction,
    windowAction({
      window: WINDOWS.STUDIO_NAME,
      userStorage,
      languageHelper,
      screenManager: DI.cfg('ScreenManager'),
      studioNameKey: 'studioName',
      placeHolderKey: 'officeHouse',
      caller: caller([
        [ShowStudioNameWindowAction.CALLER_SET_NAME, followUps.SET_STUDIO_NAME],
        // The player has entered a name that isn't allowed.
        [ShowStudioNameWindowAction.CALLER_ON_ERROR, ACTIONS.SEND_ANALYTICS_EVENT],
      ]),
    }),
  ),
  [ACTIONS.SHOW_SELECT_LANGUAGE_WINDOW]: DI.instance(
    ShowSelectLanguageWindowAction,
    windowAction({
      window: WINDOWS.SELECT_LANGUAGE,
      userStorage,
      languageHelper,
      caller: caller([
        [ShowSelectLanguageWindowAction.CALLER_BLOCK_USER_INPUT, ACTIONS.BLOCK_USER_INPUT],
        [ShowSelectLanguageWindowAction.CALLER_SEND_ANALYTICS, ACTIONS.SEND_ANALYTICS_EVENT],
        [ShowSelectLanguageWindowAction.CALLER_CLOSE_ALL_WINDOWS, ACTIONS.CLOSE_ALL_WINDOWS],
      ]),
    }),
  ),
  [ACTIONS.SHOW_RATING_WINDOW]: DI.instance(
    ShowRatingWindowAction,
    windowAction({
      window: WINDOWS.RATING_WINDOW,
      userStorage,
      rateConfig,
      appReviewManager: DI.cfg('AppReviewManager'),
      caller: caller([[ShowRatingWindowAction.CALLER_OPEN_REVIEW_MAIL, followUps.WRITE_TO_SUPPORT]]),
    }),
  ),
  [ACTIONS.SHOW_RESET_PROGRESS_WINDOW]: DI.from('ShowResetProgressWindowAction'),

  [ACTIONS.SHOW_ACCOUNT_CONNECT_WITH_REWARD_WINDOW]: DI.instance(
    ShowConnectAccountWindowAction,
    windowAction({
      window: WINDOWS.ACCOUNT_CONNECT,
      config: DI.raw(config),
      message: 'accountConnectText',
      rewardMessage: 'accountConnectRewardText',
      rewardInfo: DI.cfg('SignInRewardConfig'),
      caller: caller([[ShowConnectAccountWindowAction.CALLER_USER_CONNECT, ACTIONS.USER_CONNECT_ACCOUNT]]),
    }),
  ),
  [ACTIONS.SHOW_ACCOUNT_LINK_WINDOW]: DI.instance(
    ShowLinkAccountWindowAction,
    windowAction({
      window: WINDOWS.ACCOUNT_LINK,
      userStorage,
      userAuthConfig: DI.cfg('UserAuthConfig'),
      authService: DI.cfg('AuthService'),
      caller: caller([[ShowLinkAccountWindowAction.CALLER_USER_LINK_DATA, followUps.LINK_ACCOUNT]]),
    }),
  ),
};
