import { DI } from '@quorvane/corebits';
import { ShowResetProgressWindowAction } from '#scripts/meta/actions/windows/player/ShowResetProgressWindowAction';
import { ShowSettingsWindowAction } from '#scripts/meta/actions/windows/ShowSettingsWindowAction';
import { caller, windowAction } from '../ConfigShortcuts';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';
import { WINDOWS } from '../constants/WindowConstants';

const userStorage = DI.cfg('userStorage');

/** Actions of which a platform can change single options. The table of actions refers to them. */
export const SettingsDIConfig = {
  DefaultShowSettingsWindowAction: DI.instance(
    ShowSettingsWindowAction,
    windowAction({
      window: WINDOWS.SETTINGS,
      config: DI.raw(config),
      userStorage,
      sdks: DI.cfg('sdks'),
      languageHelper: DI.cfg('languageHelper'),
      localNotificationService: DI.cfg('LocalNotificationService'),
      screenManager: DI.cfg('ScreenManager'),
      userAuthConfig: DI.cfg('UserAuthConfig'),
      rateConfig: DI.cfg('RateGameConfig'),
      authService: DI.cfg('AuthService'),
      appReviewManager: DI.cfg('AppReviewManager'),
      useAuthPrompt: false,
      caller: caller([
        [ShowSettingsWindowAction.CALLER_RATING_WINDOW, ACTIONS.SHOW_RATING_WINDOW],
        [ShowSettingsWindowAction.CALLER_CHANGE_NAME, ACTIONS.SHOW_STUDIO_NAME_WINDOW],
        [ShowSettingsWindowAction.CALLER_EXIT_GAME, ACTIONS.SHOW_EXIT_GAME_WINDOW],
        [ShowSettingsWindowAction.CALLER_ACCOUNT_LINK, ACTIONS.SHOW_ACCOUNT_LINK_WINDOW],
        [ShowSettingsWindowAction.CALLER_RESET_PROGRESS, ACTIONS.SHOW_RESET_PROGRESS_WINDOW],
        [ShowSettingsWindowAction.CALLER_SELECT_LANGUAGE, ACTIONS.SHOW_SELECT_LANGUAGE_WINDOW],
        [ShowSettingsWindowAction.CALLER_SEND_ANALYTICS, ACTIONS.SEND_ANALYTICS_EVENT],
        [ShowSettingsWindowAction.CALLER_CONNECT_ACCOUNT, ACTIONS.USER_CONNECT_ACCOUNT],
        [ShowSettingsWindowAction.CALLER_OPEN_AUTH_PROMPT, ACTIONS.SHOW_ACCOUNT_CONNECT_WITH_REWARD_WINDOW],
        [ShowSettingsWindowAction.CALLER_OPEN_LINK, ACTIONS.OPEN_LINK_ACTION],
      ]),
    }),
  ),
  ShowSettingsWindowAction: DI.from('DefaultShowSettingsWindowAction'),
  DefaultShowResetProgressWindowAction: DI.instance(
    ShowResetProgressWindowAction,
    windowAction({
      window: WINDOWS.RESET_PROGRESS,
      userStorage,
      caller: caller([
        [ShowResetProgressWindowAction.CALLER_PAUSE_DIRECTOR, ACTIONS.PAUSE_DIRECTOR, { pause: true }],
        [ShowResetProgressWindowAction.CALLER_CLOSE_GAME, ACTIONS.EXIT_GAME],
        [ShowResetProgressWindowAction.CALLER_PLAY_SOUND, ACTIONS.PLAY_SOUND],
      ]),
    }),
  ),
  ShowResetProgressWindowAction: DI.from('DefaultShowResetProgressWindowAction'),
};
