import { TimeBudget } from '@quorvane/hostlink';
import { BundleLoadTask, Loader, PrefabResourceExtractor } from '@quorvane/playrig';
import { reportError, SystemEvent, system } from '@quorvane/stage';
import { untilGameLoaded } from '#scripts/ad-service/InitAdAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WindowPreloaderConfig } from '#scripts/configs/windows/WindowPreloaderConfig';
import { readDeviceRecords } from '#scripts/data-storage/deviceRecords';
import { service } from '../services';

/** Seconds for which outside services together may delay the game. What takes longer goes on by itself. */
const TIMEOUT = 4;

/** The curtain's bar is nine tenths full when it first becomes visible, as most of the wait is over. */
const SERVICES_UP = { current: 9, target: 10 };

/** Starts everything that must run before the first room opens, in order of dependency. */
export async function bringUpServices(): Promise<void> {
  const sdks = service('sdks');
  const userStorage = service('userStorage');
  const fader = service('FaderManager');
  const report = (type: string): unknown => sdks.analytics.event('game', { type });
  sdks.platform.setLoadingProgress(0.01);
  await service('AnalyticsManager').init();
  report('started');
  const patience = new TimeBudget(TIMEOUT);
  // Energy grows while the game is closed. The server's clock decides how much: the device's may be wrong.
  const clock = new Promise((resolve) => service('timerHelper').getActualTime(resolve));
  // A new player most likely begins in the first room.
  if (Object.keys(readDeviceRecords()).length === 0) void service('GameLoader').fetchAhead();
  // The backend looks up the player while the windows load.
  const [{ newUser, backendAvail, isNewUserData }] = await Promise.all([
    userStorage.load(patience),
    loadFirstWindows(),
  ]);
  console.log('User loaded', newUser ? 'new' : '');
  if (!backendAvail) console.warn('The game starts without the backend');
  const startOptional = (complaint: string, start: () => Promise<unknown>): Promise<void> =>
    runOptional(complaint, () => patience.waitFor(start(), 'the start'));
  // The player may not come back.
  system.events.on(SystemEvent.HIDE, async () => {
    await userStorage.saved().catch(reportError);
    await userStorage.delivered();
  });
  report('userLoaded');
  await startOptional('The locale is not known:', () => sdks.social.init());
  await userStorage.checkMigration();
  // Now the player's room is known. Does nothing if it is the one that was guessed above.
  void service('GameLoader').fetchAhead();
  if (backendAvail) await clock;
  userStorage.checkResourcesDepends();
  await userStorage.setupLanguage();
  userStorage.save();
  fader.initLogo();
  fader.setLoadingTextVisible(true);
  fader.updateProgress(SERVICES_UP);

  await startOptional('DeviceInfo error:', () => service('DeviceInfo').init());
  // Without a time limit, as the player may be installing the update.
  await runOptional('AppUpdateManager error:', () => service('AppUpdateManager').runAppUpdate());
  await runOptional('Remote config error:', () => sdks.remoteConfig.afterUserLoad(isNewUserData, patience));
  // Only a player who opens the shop has to wait for it.
  void runOptional('Payment error:', () => service('PaymentService').init());
  await startOptional('Reminders error:', () => sdks.push.afterUserLoad());
  await startOptional('Social modules error:', () => sdks.social.afterUserLoad());
  void runOptional('Ad init error', async () => {
    // Before the question: the game may have loaded by the time the player answers.
    const gameLoaded = untilGameLoaded();
    await sdks.privacy.answered();
    await service('ActionManager').run(ACTIONS.INIT_AD, { gameLoaded });
  });
  await runOptional('Events error:', () => service('EventGameManager').init());
  await runOptional('Scripted scenes error:', () => service('TaskGameManager').init());
  report('preloadCompleted');
}

/** Loads texts in the device's language, and the windows that may open before the record is loaded. */
async function loadFirstWindows(): Promise<void> {
  const prefabs = new PrefabResourceExtractor().extract(WindowPreloaderConfig);
  const texts = runOptional('The first windows have no texts:', () => {
    const languages = service('languageHelper');
    return languages.setLanguage(languages.getLanguage());
  });
  await Promise.all([Loader.load(prefabs.map((prefab) => new BundleLoadTask(prefab))), texts]);
}

/** Runs a step without which the game can still be played. */
async function runOptional(complaint: string, start: () => Promise<unknown>): Promise<void> {
  try {
    await start();
  } catch (error) {
    console.error(complaint, error);
  }
}
