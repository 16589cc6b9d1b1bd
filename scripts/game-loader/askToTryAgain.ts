import { isCodeStuck, system } from '@quorvane/stage';
import { pause } from '#scripts/common/waits';
import type { SceneManagerContext } from '#scripts/scene-manager/SceneManagerContext';
import { showConnectionError } from '#scripts/scene-manager/showConnectionError';

/** Milliseconds until the next try when the window can't be shown. */
const RETRY_DELAY = 1000;
/** Milliseconds to wait for the page to unload. */
const RELOAD_TIMEOUT = 5000;

/**
 * Tells the player that the connection is lost, and completes when the window is closed. The game then
 * restarts if nothing else would help, as when it `isOutdated`.
 */
export async function askToTryAgain(
  { actionManager, sdks }: SceneManagerContext,
  isOutdated: boolean,
): Promise<void> {
  let close = (): void => {};
  const closed = new Promise<void>((resolve) => {
    close = resolve;
  });
  try {
    // By default, closing the window restarts the game.
    await showConnectionError(actionManager, sdks, { customCallback: close, disableDefaultCallback: true });
  } catch (error) {
    console.error(error);
    setTimeout(close, RETRY_DELAY);
  }
  await closed;
  const isRestartNeeded = isOutdated || isCodeStuck() ? system.isServed() : system.isQuestioned();
  if (!(await isRestartNeeded)) return;
  system.restart();
  await pause(RELOAD_TIMEOUT);
}
