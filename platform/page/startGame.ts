import type { ActionManager } from '@quorvane/playrig';
import { audio, director, scenesFrom } from '@quorvane/stage';
import { installBrowserBridge } from '#platform/bridge/browserBridge';
import AppDI from '#scripts/AppDI';
import { applyEngineSettings } from '#scripts/configs/applyEngineSettings';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { sdks } from '#scripts/sdks/sdks';

/** From here on the scenes lead the player through the game. */
export async function startGame(): Promise<void> {
  applyEngineSettings();
  installBrowserBridge();
  const signedIn = signIn(AppDI.create('ActionManager'));
  audio.prepare();
  await signedIn;
  director.setSceneSource(scenesFrom((name) => `resources/scenes/${name}`));
  director.loadScene('preloader');
}

/** The player's record is found by his accounts, so they come first. */
async function signIn(actions: ActionManager): Promise<void> {
  await sdks.platform.launch();
  await actions.run(ACTIONS.ASYNC_PREPARE_AUTH_SERVICE);
  await actions.run(ACTIONS.SIGN_UP_FIRST_PROVIDER);
}
