import { Inject, type ObjectFactory, type ValueGetter } from '@quorvane/corebits';
import type {
  AdService,
  AppUpdateManager,
  AuthService,
  DeviceInfo,
  IRemoteConfig,
  LocaleResolver,
  LocalNotificationService,
  PaymentService,
  PlatformLauncher,
  ScreenManager,
  SocialService,
} from '@quorvane/hostlink';
import type { ActionManager, BackdropManager, PresenterManager, WindowManager } from '@quorvane/playrig';
import type { RewardCreator } from '@quorvane/tesselix/view';

/** What is found by its name. Classes of the game add their own lines, each beside itself. */
export interface Services {
  ActionFactory: ObjectFactory;
  ActionManager: ActionManager;
  AdService: AdService;
  AppUpdateManager: AppUpdateManager;
  AuthService: AuthService;
  BackdropManager: BackdropManager;
  DeviceInfo: DeviceInfo;
  LocaleResolver: LocaleResolver;
  LocalNotificationService: LocalNotificationService;
  MergeScenePresenterManager: PresenterManager;
  /** Whether a canvas of another size needs another scene. */
  NeedRebootGameSceneAfterChangeDimensions: ValueGetter<boolean>;
  PaymentService: PaymentService;
  PlatformLauncher: PlatformLauncher;
  RemoteConfig: IRemoteConfig;
  /** A new flight of icons to the player's counters. */
  RewardSpillCollectAnimationCreator: RewardCreator;
  ScreenManager: ScreenManager;
  SocialService: SocialService;
  StylePreferences: { hintEnabled: boolean; collectResourceLabelEnabled: boolean };
  WindowManager: WindowManager;
}

declare module '@quorvane/corebits' {
  interface Registrations extends Services {}
}

/** Looked up at every use, so that nobody needs it to be loaded first. */
export function service<Name extends keyof Services>(name: Name): Services[Name] {
  const registry = Inject.getRegistry();
  if (!registry) throw new Error(`"${name}" is asked for before the game has set up its services`);
  return registry.getInject(name) as Services[Name];
}
