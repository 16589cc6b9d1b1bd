import { system, tabFlags } from '@quorvane/stage';

/** Set in the tab as long as the game is visible. */
const PLAYING = 'playing';
/**
 * Set in the tab once the phone has ended the game while it was visible, or has taken the graphics card away
 * without returning it.
 */
const KILLED = 'killed';

/**
 * Returns whether the game has to get along with less memory in this tab, and starts noting what tells this
 * to the next start. Phones end a page that takes more than they have, and silently open it again.
 */
export function wasKilled(): boolean {
  if (tabFlags.has(PLAYING)) tabFlags.add(KILLED);
  const noteVisibility = (): void => {
    // A hidden page may be ended whatever its size.
    if (document.visibilityState === 'visible') tabFlags.add(PLAYING);
    else tabFlags.remove(PLAYING);
  };
  noteVisibility();
  document.addEventListener('visibilitychange', noteVisibility);
  addEventListener('pagehide', () => tabFlags.remove(PLAYING));
  return tabFlags.has(KILLED);
}

/**
 * Restarts the game so that it needs less memory. Used when the graphics card doesn't come back. Returns false
 * if that has already been tried.
 */
export function restartWithLess(): boolean {
  return tabFlags.add(KILLED) && system.restartOnce('no graphics card');
}
