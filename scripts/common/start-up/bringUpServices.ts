import { type ActionManager, BundleLoadTask, Loader, PrefabResourceExtractor } from '@quorvane/playrig';
import { system } from '@quorvane/stage';
import { ACTIONS } from '../../configs/constants/ActionConstants';
import { WindowPreloaderConfig } from '../../configs/windows/WindowPreloaderConfig';
import type { FaderManagerController } from '../../fader-manager/FaderManagerController';
import type { Sdks } from '../services/Sdks';
import type { StartedServices } from '../services/startedServices';
import type { UserStorage } from '../services/UserStorage';

export interface StartUpServices extends StartedServices {
  ActionManager: ActionManager;
  FaderManager: FaderManagerController;
  sdks: Sdks;
  userStorage: UserStorage;
}

/** Everything that must run before the first scene, in the order in which one needs the other. */
export async function bringUpServices(services: StartUpServices): Promise<void> {
  const { sdks, userStorage, FaderManager: fader } = services;
  const tell = (type: string): unknown => sdks.analytics.event('game', { type });
  sdks.platform.setLoadingProgress(0.01);
  await services.AnalyticsManager.init();
  tell('started');
  await loadFirstWindows();

  const { newUser, backendAvail, isNewUserData } = await userStorage.load();
  console.log('User loaded', newUser ? 'new' : '');
  if (!backendAvail && !system.isNative) throw new Error('Backend is not available in web');
  tell('userLoaded');
  await sdks.social.init();
  await userStorage.checkMigration();
  userStorage.checkResourcesDepends();
  await userStorage.setupLanguage();
  userStorage.save();
  fader.initLogo();
  fader.setLoadingTextVisible(true);

  await services.DeviceInfo.init();
  await unlessFailing('AppUpdateManager error:', () => services.AppUpdateManager.runAppUpdate());
  await sdks.remoteConfig.afterUserLoad(isNewUserData);
  await services.PaymentService.init();
  await sdks.push.afterUserLoad();
  await sdks.social.afterUserLoad();
  await unlessFailing('Ad init error', () => services.ActionManager.run(ACTIONS.INIT_AD));
  await services.EventGameManager.init();
  await services.TaskGameManager.init();
  tell('preloadCompleted');
}

/** Those that may have to open before there is a scene for them. */
function loadFirstWindows(): Promise<void> {
  const prefabs = new PrefabResourceExtractor().extract(WindowPreloaderConfig);
  return Loader.load(prefabs.map((prefab) => new BundleLoadTask(prefab)));
}

/** The game can be played without it. */
async function unlessFailing(complaint: string, start: () => Promise<unknown>): Promise<void> {
  try {
    await start();
  } catch (error) {
    console.error(complaint, error);
  }
}
