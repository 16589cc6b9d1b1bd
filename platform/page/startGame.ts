import type { ValueGetter } from '@quorvane/corebits';
import { AuthService } from '@quorvane/hostlink';
import type { ActionManager } from '@quorvane/playrig';
import {
  audio,
  director,
  globalEvents,
  presentPicturesShown,
  SilenceWatch,
  scenesFrom,
} from '@quorvane/stage';
import { installBrowserBridge } from '#platform/bridge/browserBridge';
import AppDI from '#scripts/AppDI';
import { GameEvents } from '#scripts/common/GameEvents';
import { SceneEvents } from '#scripts/common/SceneEvents';
import { type LoginRules, passLogin } from '#scripts/common/start-up/passLogin';
import { pause } from '#scripts/common/waits';
import { applyEngineSettings } from '#scripts/configs/applyEngineSettings';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { launchScene } from '#scripts/scene-manager/launchScene';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { sdks } from '#scripts/sdks/sdks';
import { missCard } from './missCard';
import { notice } from './notice';

/** Milliseconds in which nothing comes until the player is told why. */
const PATIENCE = 5000;
const PAUSE = 1000;

/** Letters that the game's font lacks, as in a player's name, are drawn the way the chosen language writes them. */
export function followLanguage(): void {
  globalEvents.on(GameEvents.CHANGE_LANGUAGE, (locale: string) => {
    document.documentElement.lang = locale;
  });
}

/** From here on the scenes lead the player through the game. */
export async function startGame(): Promise<void> {
  applyEngineSettings();
  installBrowserBridge();
  director.setSceneSource(scenesFrom((name) => `resources/scenes/${name}`));
  void languageHelper.fetchAhead();
  if (typeof document !== 'undefined') missCard(document.querySelector('canvas')!);
  // Nothing can be heard before the first touch. It holds up some frames, which nobody sees behind the curtain: there
  // people greet, and the last pictures come.
  globalEvents.once(SceneEvents.SCENE_BUILT, () => audio.prepare());
  await signIn(AppDI.create('ActionManager'));
  await inTheEnd(() => launchScene(SceneName.Preloader));
}

/** The scene shows the same picture as the page, if there is one, and how far the game has come. */
function uncover(): void {
  if (typeof document === 'undefined') return;
  const takeAway = () => document.getElementById('title')?.remove();
  requestAnimationFrame(() => presentPicturesShown().then(takeAway));
  globalEvents.once(SceneEvents.FADE_OUT_START, takeAway);
}

/** Until the first scene is there, nothing in the game could tell of a lost connection and try again. */
async function inTheEnd(launch: () => Promise<unknown>): Promise<void> {
  // However slowly something comes, there is a line.
  const watch = new SilenceWatch(true, PATIENCE);
  watch.signal.addEventListener('abort', () => notice('noConnectionYet'));
  for (;;) {
    try {
      await launch();
      watch.end();
      notice();
      uncover();
      return;
    } catch (error) {
      console.warn('The game could not be loaded yet:', error);
      await pause(PAUSE);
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
    await inTheEnd(async () => {
      await languageHelper.setLanguage(languageHelper.getLanguage());
      await launchScene(SceneName.Login);
    });
    await passLogin(rules);
  }
  if (rules.signsIn) return;
  const service = sdks.social.getAuthService();
  // Whoever can't sign in plays on his phone alone. It is tried on, so that his record can leave it.
  const failure = new Promise<void>((resolve) => {
    service.once(AuthService.EVENT_SIGN_UP_FAIL, () => resolve());
  });
  await Promise.race([actions.run(ACTIONS.SIGN_UP_FIRST_PROVIDER), failure]);
}
