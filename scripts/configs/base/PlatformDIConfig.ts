import { DI, HttpClient, ValueGetter } from '@quorvane/corebits';
import {
  AdjustSDK,
  AppUpdateManager,
  AuthService,
  DeviceInfo,
  LocalAuthProvider,
  LocalNotificationHandlers,
  LocalNotificationProvider,
  LocalNotificationService,
  MockScreenProvider,
  MockUtmProvider,
  PlatformLauncher,
  PrivacyManager,
  ScreenManager,
  SocialService,
  SystemLocaleResolver,
  URLAppReviewManager,
} from '@quorvane/hostlink';
import { LocalStorage, ValueCondition } from '@quorvane/playrig';
import { AppFetch } from '#scripts/analytics/AppFetch';
import { UserManagerAuthHandler } from '#scripts/auth-service/authHandlers';
import type { LoginRules } from '#scripts/common/start-up/completeLogin';
import { OpenLinkActionHandler } from '#scripts/meta/actions/sharing/OpenLinkActionHandler';
import { PrepareAuthServiceAction } from '#scripts/meta/actions/sign/PrepareAuthServiceAction';
import { UserConnectAccountAction } from '#scripts/meta/actions/user-connect/accounts';
import { UserConnectSignInStrategyRestartGame } from '#scripts/meta/actions/user-connect/UserConnectSignInStrategy';
import { caller } from '../ConfigShortcuts';
import { config } from '../config';
import { ACTIONS } from '../constants/ActionConstants';

/** Services of the device and the platform. A platform replaces those that work differently there. */
export const PlatformDIConfig = {
  AppUpdateManager: DI.singleton(AppUpdateManager),
  AppReviewManager: DI.singleton(URLAppReviewManager, {}),
  PlatformLauncher: DI.singleton(PlatformLauncher),
  SocialService: DI.singleton(SocialService, []),
  AuthService: DI.singleton(AuthService, {
    providers: [DI.instance(LocalAuthProvider)],
    handler: DI.cfg('AuthHandler'),
  }),
  AuthHandler: DI.singleton(UserManagerAuthHandler),
  PrepareAuthServiceAction: DI.instance(PrepareAuthServiceAction),
  UserConnectSignInStrategy: DI.instance(UserConnectSignInStrategyRestartGame, {
    caller: caller([[UserConnectAccountAction.CALLER_END_SIGN_IN, ACTIONS.RESTART_GAME]]),
  }),
  // With nothing to agree to and no account to choose, the game skips its login scene.
  LoginRules: DI.instance(ValueGetter, DI.raw<LoginRules>({ consents: [], signsIn: false })),
  LocaleResolver: DI.singleton(SystemLocaleResolver, { defaultLocale: 'en' }),
  DeviceInfo: DI.singleton(DeviceInfo),
  PrivacyManager: DI.singleton(PrivacyManager),
  /** Whether the player may be tracked across apps. Nothing asks yet. */
  AppTrackingCondition: DI.instance(ValueCondition, true),
  UtmProvider: DI.singleton(MockUtmProvider),
  AdjustSDK: DI.instance(AdjustSDK),
  ScreenManager: DI.singleton(ScreenManager, { screenProvider: DI.cfg('ScreenProvider') }),
  ScreenProvider: DI.instance(MockScreenProvider),
  /** Whether an age rating is shown while the game starts. */
  NeedAgeRating: DI.instance(ValueGetter, false),
  /** Whether the merge board's scene is loaded again, once, after a large change of the screen's size. */
  NeedRebootGameSceneAfterChangeDimensions: DI.instance(ValueGetter, false),
  Storage: DI.singleton(LocalStorage),
  HttpClient: DI.instance(HttpClient, DI.raw(AppFetch), {
    headers: { 'Content-Type': 'application/json' },
    stringifyBody: true,
  }),
  OpenLinkHandler: DI.singleton(OpenLinkActionHandler, { config: DI.raw(config) }),
  LocalNotificationHandlers: DI.instance(LocalNotificationHandlers),
  LocalNotificationProvider: DI.instance(LocalNotificationProvider),
  LocalNotificationService: DI.singleton(LocalNotificationService, {
    provider: DI.cfg('LocalNotificationProvider'),
    handlers: DI.cfg('LocalNotificationHandlers'),
  }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    AdjustSDK: AdjustSDK;
    AppReviewManager: URLAppReviewManager;
    AuthHandler: UserManagerAuthHandler;
    HttpClient: HttpClient;
    LocalNotificationHandlers: LocalNotificationHandlers;
    LocalNotificationProvider: LocalNotificationProvider;
    LoginRules: ValueGetter<LoginRules>;
    NeedAgeRating: ValueGetter<boolean>;
    OpenLinkHandler: OpenLinkActionHandler;
    PrepareAuthServiceAction: PrepareAuthServiceAction;
    PrivacyManager: PrivacyManager;
    ScreenProvider: MockScreenProvider;
    Storage: LocalStorage;
    UserConnectSignInStrategy: UserConnectSignInStrategyRestartGame;
  }
}
