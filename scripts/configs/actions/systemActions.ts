import { DI, type OptionsOf } from '@quorvane/corebits';
import { RequestPrivacyConsentAction, WaitCloseWindowsAction } from '@quorvane/playrig';
import { InitAdAction } from '#scripts/ad-service/InitAdAction';
import {
  ExitGameAction,
  PauseDirectorAction,
  RestartGameAction,
} from '#scripts/meta/actions/application/game';
import { SendAnalyticsEventAction, ShowAdAction } from '#scripts/meta/actions/application/platform';
import { BlockUserInputAction } from '#scripts/meta/actions/interface/screen';
import {
  TrackSessionScenesOpened,
  UpdateSceneManagerAction,
} from '#scripts/meta/actions/scenes/sceneChanges';
import { PlaySoundAction, SetBackgroundMusicAction } from '#scripts/meta/actions/scenes/sounds';
import { OpenLinkAction } from '#scripts/meta/actions/sharing/OpenLinkAction';
import { windowFollowUps } from '#scripts/meta/actions/windows/windowFollowUps';
import { REQUEST_PRIVACY_CONSENT } from '#scripts/sdks/privacy';
import { caller } from '../ConfigShortcuts';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';

const ad = (
  controller: 'AdController' | 'InterstitialAdController' | 'BannerAdController',
  options: OptionsOf<typeof ShowAdAction> = {},
) => DI.instance(ShowAdAction, { adController: DI.cfg(controller), ...options });

/** Actions of the program itself: input, sound, ads, reports. */
export const systemActions = {
  [ACTIONS.BLOCK_USER_INPUT]: DI.instance(BlockUserInputAction, {}),
  [ACTIONS.EXIT_GAME]: DI.instance(ExitGameAction),
  [ACTIONS.PAUSE_DIRECTOR]: DI.instance(PauseDirectorAction, {}),
  [ACTIONS.PLAY_SOUND]: DI.instance(PlaySoundAction, {}),
  [ACTIONS.RESTART_GAME]: DI.instance(RestartGameAction),
  [REQUEST_PRIVACY_CONSENT]: DI.instance(RequestPrivacyConsentAction, {
    privacyManager: DI.cfg('PrivacyManager'),
  }),
  [ACTIONS.SEND_ANALYTICS_EVENT]: DI.instance(SendAnalyticsEventAction, {}),
  [ACTIONS.SET_GAME_BGM]: DI.instance(SetBackgroundMusicAction, {
    eventGameManager: DI.cfg('EventGameManager'),
  }),
  [ACTIONS.TRACK_SESSION_SCENES_OPENED]: DI.instance(TrackSessionScenesOpened, {
    userSessionStorage: DI.cfg('UserSessionStorage'),
    metaHelper: DI.cfg('metaHelper'),
  }),
  [ACTIONS.UPDATE_SCENE_MANAGER]: DI.instance(UpdateSceneManagerAction),
  [ACTIONS.WAIT_CLOSE_WINDOWS]: DI.instance(WaitCloseWindowsAction, {
    windowManager: DI.cfg('WindowManager'),
  }),
  [ACTIONS.OPEN_LINK_ACTION]: DI.instance(OpenLinkAction, {
    config: DI.raw(config),
    languageHelper: DI.cfg('languageHelper'),
    windowsHelper: DI.cfg('WindowsHelper'),
    handler: DI.cfg('OpenLinkHandler'),
    caller: caller([
      [OpenLinkAction.CALLER_PLAY_SOUND, ACTIONS.PLAY_SOUND],
      [OpenLinkAction.CALLER_SEND_ANALYTICS, ACTIONS.SEND_ANALYTICS_EVENT],
      [OpenLinkAction.CALLER_SHOW_WEB_VIEW, windowFollowUps.SHOW_WEB_VIEW],
    ]),
  }),
  [ACTIONS.INIT_AD]: DI.instance(InitAdAction, {
    rewardedAdService: DI.cfg('AdService'),
    interstitialAdService: DI.cfg('InterstitialAdService'),
    bannerAdService: DI.cfg('BannerAdService'),
    rewardedTracker: DI.cfg('AdWatchTracker'),
    interstitialTracker: DI.cfg('InterstitialAdWatchTracker'),
    bannerTracker: DI.cfg('BannerAdWatchTracker'),
    adBlockDetector: DI.cfg('AdBlockDetector'),
    windowsActionsTracker: DI.cfg('WindowsActionsTracker'),
    actionManager: DI.cfg('ActionManager'),
  }),
  [ACTIONS.SHOW_REWARDED_AD]: ad('AdController', { isRewarded: true }),
  [ACTIONS.SHOW_INTERSTITIAL_AD]: ad('InterstitialAdController'),
  [ACTIONS.SHOW_BANNER_AD]: ad('BannerAdController'),
};
