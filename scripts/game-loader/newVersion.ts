import { withTimeout } from '@quorvane/hostlink';
import { system } from '@quorvane/stage';
import { pause } from '#scripts/common/waits';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

/** Milliseconds to wait for the server's answer, for the save, and for the page to unload. */
const TIMEOUT = 5000;

type SaveStorage = Pick<UserStorage, 'saved' | 'delivered'>;

/** Returns the script that a page begins with. Its name changes with any code that it leads to. */
const versionOf = (page: Document) => page.querySelector('script[type=module][src]')?.getAttribute('src');

/** Returns the server's version if it isn't the one that is running. */
async function findNewVersion(): Promise<string | null> {
  const answer = await fetch(location.pathname, { cache: 'no-store', signal: AbortSignal.timeout(TIMEOUT) });
  const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
  const version = versionOf(page);
  return version && version !== versionOf(document) ? version : null;
}

/** Waits for the save, but not for ever: the device may be full, or the player may have gone on elsewhere. */
async function save(userStorage: SaveStorage): Promise<void> {
  const saved = userStorage.saved().catch(() => userStorage.delivered());
  await withTimeout(saved, TIMEOUT / 1000, 'the save').catch((error) => console.warn(error));
}

/**
 * Restarts the game if the server has a new version, since the files of the old one are deleted after a
 * while. This happens only once for each version, and never where the tab can't store anything. Returns true if the
 * old version goes on.
 */
export async function changeToNewVersion(userStorage: SaveStorage): Promise<boolean> {
  if (typeof document === 'undefined') return false;
  try {
    const version = await findNewVersion();
    if (!version) return false;
    await save(userStorage);
    if (system.restartOnce(version)) await pause(TIMEOUT);
    return true;
  } catch (error) {
    console.warn('Cannot check for a new version:', error);
    return false;
  }
}
