import type { ValueGetter } from '@quorvane/corebits';
import { AuthService } from '@quorvane/hostlink';
import type { ActionManager } from '@quorvane/playrig';
import {
  audio,
  currentPicturesShown,
  DownloadWatchdog,
  director,
  globalEvents,
  scenesFrom,
  system,
} from '@quorvane/stage';
import { installBrowserBridge } from '#platform/bridge/browserBridge';
import AppDI from '#scripts/AppDI';
import { GameEvents } from '#scripts/common/GameEvents';
import { SceneEvents } from '#scripts/common/SceneEvents';
import { completeLogin, type LoginRules } from '#scripts/common/start-up/completeLogin';
import { pause } from '#scripts/common/waits';
import { applyEngineSettings } from '#scripts/configs/applyEngineSettings';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { launchScene } from '#scripts/scene-manager/launchScene';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { sdks } from '#scripts/sdks/sdks';
import { handleContextLoss } from './handleContextLoss';
import { notice } from './notice';

/** Milliseconds without progress before the player is told why. */
const NOTICE_DELAY = 5000;
/** Milliseconds without progress before the page may have to start anew. */
const RESTART_DELAY = 60_000;
const RETRY_DELAY = 1000;

/**
 * Sets the page's language to the chosen one. The page's own notices use it, and the browser for characters
 * that the game's font lacks, as in a player's name.
 */
export function followLanguage(): void {
  globalEvents.on(GameEvents.CHANGE_LANGUAGE, (locale: string) => {
    document.documentElement.lang = locale;
  });
}

/** Starts the game, which the scenes then lead the player through. The soak test does so without a page. */
export async function startGame(): Promise<void> {
  applyEngineSettings();
  installBrowserBridge();
  director.setSceneSource(scenesFrom((name) => `resources/scenes/${name}`));
  // Files that fail are requested again when they are needed.
  languageHelper.fetchAhead().catch(() => {});
  if (typeof document !== 'undefined') handleContextLoss(document.querySelector('canvas')!);
  // Preparing the sound holds up some frames, which nobody sees behind the curtain while the last pictures
  // load. Nothing can be heard before the first touch anyway.
  globalEvents.once(SceneEvents.SCENE_BUILT, () => audio.prepare());
  await signIn(AppDI.create('ActionManager'));
  await retryUntilDone(() => launchScene(SceneName.Preloader));
}

/** Removes the page's picture once the scene shows the same one, with the loading progress. */
function uncover(): void {
  if (typeof document === 'undefined') return;
  const takeAway = () => document.getElementById('title')?.remove();
  requestAnimationFrame(() => currentPicturesShown().then(takeAway));
  // When the curtain opens, the page's picture must be gone in any case.
  globalEvents.once(SceneEvents.FADE_OUT_START, takeAway);
}

/** Retries until it succeeds, as nothing else in the game can do so before the first scene is there. */
async function retryUntilDone(launch: () => Promise<unknown>): Promise<void> {
  // As long as something arrives, however slowly, there is a connection. For a watchdog "for later" any
  // download counts.
  const isForLater = true;
  const watch = new DownloadWatchdog(isForLater, NOTICE_DELAY);
  watch.signal.addEventListener('abort', () => notice('noConnectionYet'));
  // Browsers never give up lost requests for fonts and preloaded files. Once these take all connections, no other
  // request gets through until the page restarts. Only then can a bot protection ask the player something, too.
  const longWatch = new DownloadWatchdog(isForLater, RESTART_DELAY);
  longWatch.signal.addEventListener('abort', async () => {
    const isConnectionLost = !(await system.isServed());
    if (isConnectionLost || (await system.isQuestioned())) system.restart(isConnectionLost);
  });
  for (;;) {
    try {
      await launch();
      watch.end();
      longWatch.end();
      notice();
      uncover();
      return;
    } catch (error) {
      console.warn('Cannot load the game; trying again:', error);
      await pause(RETRY_DELAY);
    }
  }
}

/** The player's record is found by his accounts, so they come first. */
async function signIn(actions: ActionManager): Promise<void> {
  await sdks.platform.launch();
  sdks.privacy.ask();
  await actions.run(ACTIONS.ASYNC_PREPARE_AUTH_SERVICE);
  const rules = AppDI.create<ValueGetter<LoginRules>>('LoginRules').get();
  if (rules.signsIn || rules.consents.length > 0) {
    await retryUntilDone(async () => {
      await languageHelper.setLanguage(languageHelper.getLanguage());
      await launchScene(SceneName.Login);
    });
    await completeLogin(rules);
  }
  if (rules.signsIn) return;
  const service = sdks.social.getAuthService();
  // If signing in fails, the game starts anyway and keeps trying. Until then the record stays on this phone.
  const failure = new Promise<void>((resolve) => {
    service.once(AuthService.EVENT_SIGN_UP_FAIL, () => resolve());
  });
  await Promise.race([actions.run(ACTIONS.SIGN_UP_FIRST_PROVIDER), failure]);
}
