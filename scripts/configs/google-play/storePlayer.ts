import { DI } from '@quorvane/corebits';
import {
  AuthService,
  DefaultAuthStorage,
  DeviceAuthProvider,
  GooglePlayGamesAuthProvider,
} from '@quorvane/hostlink';
import { AuthConfig } from '../../user/AuthConfig';
import { CompositeUserManagerHandler } from '../../user/CompositeUserManagerHandler';
import { ActivityUserManagerHandler } from '../../user/handlers/ActivityUserManagerHandler';
import { AdjustDeviceIdUserManagerHandler } from '../../user/handlers/AdjustDeviceIdUserManagerHandler';
import { BindUserManagerHandler } from '../../user/handlers/BindUserManagerHandler';
import { CreateUserManagerHandler } from '../../user/handlers/CreateUserManagerHandler';
import { DeleteUserManagerHandler } from '../../user/handlers/DeleteUserManagerHandler';
import { MergeUserManagerHandler } from '../../user/handlers/MergeUserManagerHandler';
import { PostAnalyticsUserManagerHandler } from '../../user/handlers/PostAnalyticsUserManagerHandler';
import { PreAnalyticsUserManagerHandler } from '../../user/handlers/PreAnalyticsUserManagerHandler';
import { ResetUserManagerHandler } from '../../user/handlers/ResetUserManagerHandler';
import { UpdateCounterUserManagerHandler } from '../../user/handlers/UpdateCounterUserManagerHandler';
import { UserAuthConfig } from '../../user/UserAuthConfig';
import { UserDataDefaults } from '../../user/UserDataDefaults';
import { UserPlatform } from '../../user/UserPlatform';
import { UserPlatformConstants } from '../../user/UserPlatformConstants';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';

const DEVICE = 'device';
const GAMES = 'googlePlayGames';

const sdks = DI.cfg('sdks');
const defaults = DI.cfg('UserDataDefaults');

const account = (type: string) =>
  DI.instance(AuthConfig, { type, canBind: true, canAutoBind: true, canUnbind: false });

/** How the player signs in, and what happens around the record. */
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

declare module '@quorvane/corebits' {
  interface Registrations {
    UserPlatform: UserPlatform;
  }
}
