import { system } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { restartWithLess } from './lowMemory';
import { notice } from './notice';

const SECOND = 1000;
/** Seconds of a frozen picture before the game restarts. Most phones return the graphics card at once. */
const RESTART_DELAY = 10;

async function restart(canvas: HTMLCanvasElement, isMissing: () => boolean): Promise<void> {
  const userStorage = service('userStorage');
  try {
    if (userStorage.inited) await userStorage.saved();
    // Waiting may have taken a while, so the card could be back by now.
    if (!(await system.isServed()) || !isMissing() || restartWithLess()) return;
    notice('startFailed');
    canvas.addEventListener('webglcontextrestored', () => notice(), { once: true });
  } catch (error) {
    console.warn('Cannot save the game, so the page is not reloaded:', error);
  }
}

/**
 * Some phones never return a graphics card that they have taken away, and the picture would stay frozen. The
 * game then restarts once, after everything is saved.
 */
export function handleContextLoss(canvas: HTMLCanvasElement): void {
  let watch: ReturnType<typeof setInterval> | undefined;
  const stop = (): void => {
    clearInterval(watch);
    watch = undefined;
  };
  const start = (): void => {
    let seen = 0;
    stop();
    watch = setInterval(() => {
      // Only visible time counts: somebody who returns to the game gets the card back a moment later.
      seen = document.visibilityState === 'visible' ? seen + 1 : 0;
      // Tried again every ten seconds: saving may fail, and the server may not answer.
      if (seen > 0 && seen % RESTART_DELAY === 0) void restart(canvas, () => watch !== undefined);
    }, SECOND);
  };
  canvas.addEventListener('webglcontextrestored', stop);
  canvas.addEventListener('webglcontextlost', start);
  // It may be gone since before the game's code had loaded.
  if (canvas.getContext('webgl2')?.isContextLost()) start();
}
