import { pageStorage } from '@quorvane/stage';

/** Stands in the tab as long as the game is looked at. */
const PLAYING = 'playing';
const KILLED = 'killed';

/**
 * Phones end a page that takes more memory than they have, and open it anew without a word. Such a tab has to get
 * along with less from then on.
 */
export function wasKilled(): boolean {
  const tab = pageStorage('sessionStorage');
  if (!tab) return false;
  if (tab.getItem(PLAYING)) tab.setItem(KILLED, 'yes');
  const note = (): void => {
    // What happens to a page that nobody sees says nothing about its size.
    if (document.visibilityState === 'visible') tab.setItem(PLAYING, 'yes');
    else tab.removeItem(PLAYING);
  };
  note();
  document.addEventListener('visibilitychange', note);
  addEventListener('pagehide', () => tab.removeItem(PLAYING));
  return tab.getItem(KILLED) !== null;
}
