import { pageStorage } from '@quorvane/stage';

/** Stands in the tab as long as the game is looked at. */
const PLAYING = 'playing';
const KILLED = 'killed';
const CARD_MISSED = 'cardMissed';

/** False where the tab keeps nothing, as when the device is full. */
function note(name: string): boolean {
  try {
    pageStorage('sessionStorage')?.setItem(name, 'yes');
  } catch {
    // What is there tells it.
  }
  return isNoted(name);
}

const isNoted = (name: string): boolean => Boolean(pageStorage('sessionStorage')?.getItem(name));

/**
 * Phones end a page that takes more memory than they have, and open it anew without a word. Such a tab has to get
 * along with less from then on.
 */
export function wasKilled(): boolean {
  const forget = () => pageStorage('sessionStorage')?.removeItem(PLAYING);
  if (isNoted(PLAYING)) note(KILLED);
  const noteSight = (): void => {
    // What happens to a page that nobody sees says nothing about its size.
    if (document.visibilityState === 'visible') note(PLAYING);
    else forget();
  };
  noteSight();
  document.addEventListener('visibilitychange', noteSight);
  addEventListener('pagehide', forget);
  return isNoted(KILLED);
}

/** The tab begins anew for want of a graphics card, with less. False when it has done so before, or may have. */
export const noteMissedCard = (): boolean => !isNoted(CARD_MISSED) && note(KILLED) && note(CARD_MISSED);
