import { DI, ValueGetter } from '@quorvane/corebits';
import { BackendRequester } from '#scripts/backend/BackendRequester';
import { playersUrl } from '#scripts/backend/playersUrl';
import { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import { UserAuthConfig } from '#scripts/user/AuthConfig';
import { CompositeUserManagerHandler } from '#scripts/user/CompositeUserManagerHandler';
import { DeviceOnlyRequester } from '#scripts/user/DeviceOnlyRequester';
import {
  CreateUserManagerHandler,
  DeleteUserManagerHandler,
  ResetUserManagerHandler,
  UpdateCounterUserManagerHandler,
} from '#scripts/user/handlers/recordHandlers';
import { UserAdapter } from '#scripts/user/UserAdapter';
import { UserAttributesResolver } from '#scripts/user/UserAttributesResolver';
import { UserBackendStorage } from '#scripts/user/UserBackendStorage';
import { UserDataDefaults } from '#scripts/user/UserDataDefaults';
import { UserLocalStorage } from '#scripts/user/UserLocalStorage';
import { UserManager } from '#scripts/user/UserManager';
import { config } from '../config';

const { currentAppPlatform: platform, appVersion, backendUrl } = config;

/** The player's record, on the device and on the backend. */
export const UserDIConfig = {
  UserSessionStorage: DI.singleton(UserSessionStorage),
  UserManager: DI.singleton(UserManager, {
    authService: DI.cfg('AuthService'),
    handler: DI.cfg('UserManagerHandler'),
    localStorage: DI.instance(UserLocalStorage, { platform }),
    backendStorage: DI.instance(UserBackendStorage, {
      platform,
      backendRequester: DI.cfg('BackendRequester'),
      appAnalyticsService: DI.cfg('AnalyticsService'),
      // Milliseconds. Saves can wait, as the device has each change much earlier. Each save sends whole
      // parts of the record, however little has changed.
      savingDelay: 10_000,
    }),
  }),
  UserManagerHandler: DI.instance(CompositeUserManagerHandler, [
    DI.instance(ResetUserManagerHandler, DI.cfg('UserDataDefaults')),
    DI.instance(DeleteUserManagerHandler),
    DI.instance(CreateUserManagerHandler, DI.cfg('UserDataDefaults')),
    DI.instance(UpdateCounterUserManagerHandler),
  ]),
  UserAdapter: DI.singleton(UserAdapter, { userManager: DI.cfg('UserManager') }),
  UserDataDefaults: DI.instance(UserDataDefaults, {
    resources: DI.raw(config.general.initialResources),
    _appPlatform: platform,
    _appInitVersion: appVersion,
  }),
  UserAuthConfig: DI.singleton(UserAuthConfig, []),
  BackendRequester: backendUrl
    ? DI.singleton(BackendRequester, { backendUrl: playersUrl(backendUrl) })
    : DI.singleton(DeviceOnlyRequester, DI.instance(UserLocalStorage, { platform })),
  UserAttributesResolver: DI.instance(UserAttributesResolver, { userStorage: DI.cfg('userStorage') }),
  /** What a platform knows about the installation, such as its id at the attribution service. */
  UserInstallDataGetter: DI.instance(ValueGetter, {}),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    BackendRequester: object;
    UserAttributesResolver: UserAttributesResolver;
    UserAuthConfig: UserAuthConfig;
    UserDataDefaults: UserDataDefaults;
    UserInstallDataGetter: ValueGetter<object>;
    UserManager: UserManager;
    UserManagerHandler: CompositeUserManagerHandler;
    UserSessionStorage: UserSessionStorage;
  }
}
