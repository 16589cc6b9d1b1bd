import { DI, type RegisteredName } from '@quorvane/corebits';
import { AdService, MockAdProvider, ScreenAdProvider } from '@quorvane/hostlink';
import { AdController } from '#scripts/ad/AdController';
import {
  ActionExecutedInWindowAdCondition,
  AdWatchTimeoutAdCondition,
  CheckDataAdCondition,
  MetaAdCondition,
} from '#scripts/ad/adConditions';
import { AnalyticsAdControllerHandler } from '#scripts/ad/handlers/AnalyticsAdControllerHandler';
import { ToggleMusicAdControllerHandler } from '#scripts/ad/handlers/ToggleMusicAdControllerHandler';
import { MockAdController } from '#scripts/ad/MockAdController';
import { AdWatchTracker } from '#scripts/ad-service/AdWatchTracker';
import { MockAdBlockDetector } from '#scripts/ad-service/MockAdBlockDetector';
import { IsMobileCondition } from '#scripts/meta/conditions/device';
import { ResourceCondition, UserIsNotPayerCondition } from '#scripts/meta/conditions/player';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { config } from './config';
import { ACTIONS } from './constants/ActionConstants';
import { Interstitial } from './constants/AdPlacements';
import { WINDOWS } from './constants/WindowConstants';
import { resourcesEnum } from './general/resourcesEnum';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const userStorage = DI.cfg('userStorage');
const _debug = !config.isProduction;

const tracker = (userStorageParam: string) => DI.singleton(AdWatchTracker, { userStorage, userStorageParam });
const music = () => DI.instance(ToggleMusicAdControllerHandler, userStorage);
const reports = (key: RegisteredName) =>
  DI.instance(AnalyticsAdControllerHandler, DI.cfg('sdks'), DI.cfg(key));

/** Allows an ad two minutes after the last one that the tracker `key` has counted. */
const after = (_name: string, key: RegisteredName) =>
  DI.instance(AdWatchTimeoutAdCondition, {
    adWatchTracker: DI.cfg(key),
    timeout: 2 * MINUTE,
    _name,
    _debug,
  });

const notPaidFor = (days: number) =>
  DI.instance(MetaAdCondition, {
    condition: DI.instance(UserIsNotPayerCondition, { userStorage, lastPaymentTimeout: days * DAY }),
    _name: 'UserIsNotPayer',
  });

/** Allows an ad at `placement` only if the data that comes with the request is one of `values`. */
const onlyWith = (_name: string, placement: string, values: readonly string[]) =>
  DI.instance(CheckDataAdCondition, { placements: [placement], values, _name });

/** Ads that pay a reward. */
const rewarded = {
  AdService: DI.singleton(AdService, DI.cfg('AdProvider'), {
    timeoutLoadAd: 30,
    timeoutExpireAd: 300,
    hasTimeoutFirstLoad: false,
  }),
  AdProvider: DI.instance(ScreenAdProvider, {
    provider: DI.instance(MockAdProvider),
    screenManager: DI.cfg('ScreenManager'),
    enabled: true,
    toggleFullscreenOnWatchAd: false,
  }),
  AdWatchTracker: tracker('rewardedAdWatchTracker'),
  AdController: DI.singleton(AdController, {
    handlers: [music(), reports('AdWatchTracker')],
    adService: DI.cfg('AdService'),
    _name: 'AdController',
    _debug,
  }),
};

/**
 * Full-screen ads during breaks in play. Platforms with them derive their controller from the template, and
 * choose its conditions from those below.
 */
const interstitial = {
  InterstitialAdService: DI.singleton(AdService, DI.cfg('InterstitialAdProvider'), {
    hasTimeoutFirstLoad: true,
    timeoutLoadAd: 61,
  }),
  InterstitialAdProvider: DI.instance(MockAdProvider),
  InterstitialAdWatchTracker: tracker('interstitialAdWatchTracker'),
  InterstitialAdController: DI.singleton(MockAdController),
  InterstitialAdControllerTemplate: DI.singleton(AdController, {
    conditions: [],
    handlers: [music(), reports('InterstitialAdWatchTracker')],
    adService: DI.cfg('InterstitialAdService'),
    _name: 'InterstitialAdController',
    _debug,
  }),
  InterstitialAdControllerInterstitialTimeoutCondition: after(
    'InterstitialTimeout',
    'InterstitialAdWatchTracker',
  ),
  InterstitialAdControllerRewardedTimeoutCondition: after('RewardedTimeout', 'AdWatchTracker'),
  InterstitialAdControllerUserIsNotPayerCondition: notPaidFor(30),
  InterstitialAdControllerCloseWindowsCondition: DI.instance(ActionExecutedInWindowAdCondition, {
    placements: [Interstitial.CloseWindows],
    windowsActionsTracker: DI.cfg('WindowsActionsTracker'),
    targetActions: [
      ACTIONS.ADD_REWARD_TO_STORAGE,
      ACTIONS.SHOW_ENERGY_SHOP_WINDOW,
      ACTIONS.SHOW_ENERGY_SHOP_WINDOW_WITH_LOCK,
    ],
    excludeWindows: [
      WINDOWS.PHOTO_SHARE,
      WINDOWS.SUPPORT_MESSAGE,
      WINDOWS.MERGE_ITEM_LINE,
      WINDOWS.GROUP_SUBSCRIPTION,
      WINDOWS.WELCOME_BACK,
    ],
  }),
  InterstitialAdControllerChangeSceneCondition: onlyWith('CheckChangedSceneName', Interstitial.SceneChanged, [
    SceneName.Main,
    SceneName.Merge,
  ]),
  // By default, no order is followed by an ad.
  InterstitialAdControllerMergeTaskCompletedCondition: onlyWith(
    'CheckCompletedMergeTask',
    Interstitial.MergeTaskCompleted,
    [],
  ),
  // Ranks of rooms in the story. Once the player has reached the room of tier 1, the shop tells how to turn
  // these ads off. The other tiers are not read yet.
  StartingRoomRankInterstitialTier1: DI.value(5),
  StartingRoomRankInterstitialTier2: DI.value(10),
  StartingRoomRankInterstitialTier3: DI.value(16),
  StartingRoomRankInterstitialTier4: DI.value(21),
};

/** The strip at the edge of the screen, which only computers show. */
const banner = {
  BannerAdService: DI.singleton(AdService, DI.cfg('BannerAdProvider')),
  BannerAdProvider: DI.instance(MockAdProvider),
  BannerAdWatchTracker: tracker('bannerAdWatchTracker'),
  BannerAdController: DI.singleton(AdController, {
    conditions: [
      // `false`: not on phones.
      DI.instance(MetaAdCondition, { condition: DI.instance(IsMobileCondition, false), _name: 'IsMobile' }),
      DI.instance(MetaAdCondition, {
        condition: DI.instance(ResourceCondition, {
          userStorage,
          resource: resourcesEnum.experienceLevel,
          gte: DI.cfg('BannerAdAvailableFromUserLevel'),
        }),
        _name: 'UserLevel',
      }),
      notPaidFor(180),
    ],
    handlers: [reports('BannerAdWatchTracker')],
    adService: DI.cfg('BannerAdService'),
    _name: 'BannerAdController',
    _debug,
  }),
  BannerAdAvailableFromUserLevel: DI.value(2),
};

/** All ads of the game, and the conditions that limit them. */
export const AdDIConfig = {
  AdBlockDetector: DI.singleton(MockAdBlockDetector, { value: false }),
  ...rewarded,
  ...interstitial,
  ...banner,
};

declare module '@quorvane/corebits' {
  interface Registrations {
    AdController: AdController;
    BannerAdController: AdController;
    InterstitialAdController: AdController;
    AdBlockDetector: MockAdBlockDetector;
    AdProvider: ScreenAdProvider;
    AdWatchTracker: AdWatchTracker;
    BannerAdAvailableFromUserLevel: number;
    BannerAdProvider: MockAdProvider;
    BannerAdService: AdService;
    BannerAdWatchTracker: AdWatchTracker;
    InterstitialAdProvider: MockAdProvider;
    InterstitialAdService: AdService;
    InterstitialAdWatchTracker: AdWatchTracker;
    StartingRoomRankInterstitialTier1: number;
  }
}
