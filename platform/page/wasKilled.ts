import { system, tabNotes } from '@quorvane/stage';

/** Stands in the tab as long as the game is looked at. */
const PLAYING = 'playing';
const KILLED = 'killed';

/**
 * Phones end a page that takes more memory than they have, and open it anew without a word. Such a tab has to get
 * along with less from then on.
 */
export function wasKilled(): boolean {
  if (tabNotes.has(PLAYING)) tabNotes.add(KILLED);
  const noteSight = (): void => {
    // What happens to a page that nobody sees says nothing about its size.
    if (document.visibilityState === 'visible') tabNotes.add(PLAYING);
    else tabNotes.remove(PLAYING);
  };
  noteSight();
  document.addEventListener('visibilitychange', noteSight);
  addEventListener('pagehide', () => tabNotes.remove(PLAYING));
  return tabNotes.has(KILLED);
}

/** For want of a graphics card. */
export function restartWithLess(): void {
  if (tabNotes.add(KILLED)) system.restartOnce('no graphics card');
}
