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

/** Services that are found by name. Classes of the game add their own lines, each in its own file. */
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
  /** Whether the merge scene is loaded anew after the canvas has changed much in size. */
  NeedRebootGameSceneAfterChangeDimensions: ValueGetter<boolean>;
  PaymentService: PaymentService;
  PlatformLauncher: PlatformLauncher;
  RemoteConfig: IRemoteConfig;
  /** Makes icons fly to the player's counters. */
  RewardSpillCollectAnimationCreator: RewardCreator;
  ScreenManager: ScreenManager;
  SocialService: SocialService;
  /** Whether the dice board shows hints over the piece, and whether merge boards show what a tap collects. */
  StylePreferences: { hintEnabled: boolean; collectResourceLabelEnabled: boolean };
  WindowManager: WindowManager;
}

declare module '@quorvane/corebits' {
  interface Registrations extends Services {}
}

/** Returns a service. Call it where the service is used, not while modules load: none is set up by then. */
export function service<Name extends keyof Services>(name: Name): Services[Name] {
  const registry = Inject.getRegistry();
  if (!registry) throw new Error(`Service "${name}" is requested before the services are set up`);
  return registry.getInject(name) as Services[Name];
}
