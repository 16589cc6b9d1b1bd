import { system, tabNotes } from '@quorvane/stage';

/** Set in the tab as long as the game is visible. */
const PLAYING = 'playing';
const KILLED = 'killed';

/**
 * Phones end a page that takes more memory than they have, and silently open it again. Such a tab has to get
 * along with less from then on.
 */
export function wasKilled(): boolean {
  if (tabNotes.has(PLAYING)) tabNotes.add(KILLED);
  const noteSight = (): void => {
    // A hidden page may be ended whatever its size.
    if (document.visibilityState === 'visible') tabNotes.add(PLAYING);
    else tabNotes.remove(PLAYING);
  };
  noteSight();
  document.addEventListener('visibilitychange', noteSight);
  addEventListener('pagehide', () => tabNotes.remove(PLAYING));
  return tabNotes.has(KILLED);
}

/** Used when the graphics card doesn't come back. */
export function restartWithLess(): void {
  if (tabNotes.add(KILLED)) system.restartOnce('no graphics card');
}
