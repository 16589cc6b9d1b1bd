import { inTime } from '@quorvane/hostlink';
import { system } from '@quorvane/stage';
import { pause } from '../common/waits';
import type { UserStorage } from '../legacy/components/saved-data/userStorage';

/** Milliseconds for the server's answer, and for the page to go. */
const PATIENCE = 5000;

type Keeper = Pick<UserStorage, 'saved' | 'delivered'>;

/** The script that a page begins with. Its name changes with all code that it leads to. */
const versionOf = (page: Document) => page.querySelector('script[type=module][src]')?.getAttribute('src');

/** The server's, if it isn't the one that is played. */
async function findNewVersion(): Promise<string | null> {
  const answer = await fetch(location.pathname, { cache: 'no-store', signal: AbortSignal.timeout(PATIENCE) });
  const page = new DOMParser().parseFromString(await answer.text(), 'text/html');
  const version = versionOf(page);
  return version && version !== versionOf(document) ? version : null;
}

/** What can't be kept here, as the device is full or the player goes on elsewhere, doesn't hold him back for ever. */
async function save(userStorage: Keeper): Promise<void> {
  const saved = userStorage.saved().catch(() => userStorage.delivered());
  await inTime(saved, PATIENCE / 1000, 'the save').catch((error) => console.warn(error));
}

/**
 * The files of a version go some time after it. Where the server has a new one, the game begins anew with that, once,
 * and the player stands where he wanted to go. Otherwise this ends, and nothing has happened.
 */
export async function changeToNewVersion(userStorage: Keeper): Promise<void> {
  if (typeof document === 'undefined') return;
  try {
    const version = await findNewVersion();
    if (!version) return;
    await save(userStorage);
    if (system.restartOnce(version)) await pause(PATIENCE);
  } catch (error) {
    console.warn('Perhaps there is a new version:', error);
  }
}
