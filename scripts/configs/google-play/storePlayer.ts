import { DI } from '@quorvane/corebits';
import {
  AuthService,
  DefaultAuthStorage,
  DeviceAuthProvider,
  GooglePlayGamesAuthProvider,
} from '@quorvane/hostlink';
import { AuthConfig, UserAuthConfig } from '#scripts/user/AuthConfig';
import { CompositeUserManagerHandler } from '#scripts/user/CompositeUserManagerHandler';
import { ActivityUserManagerHandler } from '#scripts/user/handlers/ActivityUserManagerHandler';
import {
  PostAnalyticsUserManagerHandler,
  PreAnalyticsUserManagerHandler,
} from '#scripts/user/handlers/analyticsHandlers';
import { BindUserManagerHandler } from '#scripts/user/handlers/BindUserManagerHandler';
import { MergeUserManagerHandler } from '#scripts/user/handlers/MergeUserManagerHandler';
import { AdjustDeviceIdUserManagerHandler } from '#scripts/user/handlers/originHandlers';
import {
  CreateUserManagerHandler,
  DeleteUserManagerHandler,
  ResetUserManagerHandler,
  UpdateCounterUserManagerHandler,
} from '#scripts/user/handlers/recordHandlers';
import { UserDataDefaults } from '#scripts/user/UserDataDefaults';
import { UserPlatform, UserPlatformConstants } from '#scripts/user/UserPlatform';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';

const DEVICE = 'device';
const GAMES = 'googlePlayGames';

const sdks = DI.cfg('sdks');
const defaults = DI.cfg('UserDataDefaults');

const account = (type: string) =>
  DI.instance(AuthConfig, { type, canBind: true, canAutoBind: true, canUnbind: false });

/** How players sign in, and what is done when their record is created, loaded, saved or merged. */
export const storePlayer = {
  UserPlatform: DI.instance(UserPlatform, {
    default: DEVICE,
    keys: {
      [DEVICE]: UserPlatformConstants.DEVICE_PLATFORM_KEY,
      [GAMES]: UserPlatformConstants.GOOGLE_PLAY_GAMES_PLATFORM_KEY,
    },
  }),
  AuthService: DI.singleton(AuthService, {
    providers: [DI.instance(GooglePlayGamesAuthProvider), DI.instance(DeviceAuthProvider)],
    storage: DI.instance(DefaultAuthStorage, [GAMES, DEVICE]),
    handler: DI.cfg('AuthHandler'),
  }),
  UserAuthConfig: DI.singleton(UserAuthConfig, [account(DEVICE), account(GAMES)]),
  UserDataDefaults: DI.instance(UserDataDefaults, {
    resources: DI.raw(config.general.initialResources),
    _appPlatform: config.currentAppPlatform,
    _appInitVersion: config.appVersion,
    // How often `energyOffer2` can be bought in a day. `ConfiguratorsDIConfig.ts` applies it.
    params: { settings: { energy_offer_2_max_purchase_count: 5 } },
  }),
  UserManagerHandler: DI.instance(CompositeUserManagerHandler, [
    DI.instance(PreAnalyticsUserManagerHandler, { sdks }),
    DI.instance(ResetUserManagerHandler, defaults),
    DI.instance(DeleteUserManagerHandler),
    DI.instance(CreateUserManagerHandler, defaults),
    DI.instance(BindUserManagerHandler, DI.cfg('UserAuthConfig')),
    DI.instance(MergeUserManagerHandler, {
      actionManager: DI.cfg('ActionManager'),
      platformLauncher: DI.cfg('PlatformLauncher'),
      mergeAction: ACTIONS.SHOW_USER_DATA_SELECTION_WINDOW,
    }),
    DI.instance(ActivityUserManagerHandler, { activityTracker: DI.cfg('ActivityTracker'), sdks }),
    DI.instance(UpdateCounterUserManagerHandler),
    DI.instance(AdjustDeviceIdUserManagerHandler, { userInstallDataGetter: DI.cfg('UserInstallDataGetter') }),
    DI.instance(PostAnalyticsUserManagerHandler, { sdks }),
  ]),
};
