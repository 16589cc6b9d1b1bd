import { system, tabFlags } from '@quorvane/stage';

/** Set in the tab as long as the game is visible. */
const PLAYING = 'playing';
/** Set in the tab once the game has ended while it was visible. */
const KILLED = 'killed';

/**
 * Phones end a page that takes more memory than they have, and silently open it again. Such a tab has to get
 * along with less from then on.
 */
export function wasKilled(): boolean {
  if (tabFlags.has(PLAYING)) tabFlags.add(KILLED);
  const noteSight = (): void => {
    // A hidden page may be ended whatever its size.
    if (document.visibilityState === 'visible') tabFlags.add(PLAYING);
    else tabFlags.remove(PLAYING);
  };
  noteSight();
  document.addEventListener('visibilitychange', noteSight);
  addEventListener('pagehide', () => tabFlags.remove(PLAYING));
  return tabFlags.has(KILLED);
}

/** Restarts the game so that it needs less memory. Used when the graphics card doesn't come back. */
export function restartWithLess(): void {
  if (tabFlags.add(KILLED)) system.restartOnce('no graphics card');
}
