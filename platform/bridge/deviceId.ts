import { system } from '@quorvane/stage';
import { pause } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import { secretId } from '#scripts/legacy/components/services/ids';
import { recall, remember } from './memory';

/** Milliseconds after which a request counts as lost. At the start, the player may wait for two requests. */
const TIMEOUT = 4000;
/** Milliseconds between the two: what has refused the first would refuse the second, too. */
const RETRY_DELAY = 1000;
const DEVICE_ID_KEY = 'deviceId';
/** For the id that is used until the backend has confirmed that it knows no older one. */
const PROVISIONAL_KEY = 'provisionalDeviceId';
/** For the note that the browser had deleted everything. A player may reload while he waits for his game. */
const ERASED_KEY = 'wasErased';

/** Asks the backend, which keeps the id in a cookie. That lasts longer than what a page stores by itself. */
async function ask(method: 'GET' | 'PUT' | 'DELETE', id?: string): Promise<string | null> {
  const url = new URL(`${config.backendUrl}device-id`, location.href);
  // A backend at another address can't set a cookie for this page.
  if (!config.backendUrl || url.origin !== location.origin) return null;
  const reply = await fetch(url, {
    method,
    headers: id ? { 'Content-Type': 'application/json' } : {},
    body: id && JSON.stringify({ id }),
    signal: AbortSignal.timeout(TIMEOUT),
    // Otherwise a browser lets the request wait for an earlier one, even if that is lost.
    cache: 'no-store',
    // A player who deletes his game may leave the page at once.
    keepalive: true,
  });
  if (!reply.ok) throw new Error(`The backend refused the request for the device id: HTTP ${reply.status}`);
  return (await reply.json()).payload;
}

const warn = (error: unknown): void => console.warn('Cannot store the device id:', error);

/** A full device can't store the id, but the backend still keeps it. */
function keep(name: string, value: unknown): void {
  try {
    remember(name, value);
  } catch (error) {
    warn(error);
  }
}

async function findId(): Promise<string> {
  system.wasErased = recall(ERASED_KEY, () => false);
  let id = recall(DEVICE_ID_KEY, () => '');
  if (!id) {
    // Another tab that starts now takes the same id.
    const provisional = recall(PROVISIONAL_KEY, secretId);
    keep(PROVISIONAL_KEY, provisional);
    try {
      // Without an answer, a player whose browser has deleted everything begins a new game. One lost request
      // must not be enough for that.
      const kept = await ask('GET').catch(() => pause(RETRY_DELAY).then(() => ask('GET')));
      system.wasErased = kept !== null;
      keep(ERASED_KEY, system.wasErased);
      id = kept ?? provisional;
    } catch (error) {
      warn(error);
      return provisional;
    }
    keep(DEVICE_ID_KEY, id);
  }
  // Keeps the id for another year.
  ask('PUT', id).catch(warn);
  return id;
}

let finding: Promise<string> | null = null;

/**
 * Returns an id that can't be guessed. Only the backend may learn it, because the id is all that is needed to
 * play as this player.
 */
export function deviceId(): Promise<string> {
  finding ??= findId();
  return finding;
}

/** Deletes the cookie. What the browser stores has been cleared before, together with the player's record. */
export const forgetDeviceId = (): Promise<unknown> => ask('DELETE').catch(warn);

/**
 * Another tab may have deleted the old game, and the id with it, while this one was starting. Only the id leads
 * to the game begun here.
 */
export const keepDeviceId = async (): Promise<void> => keep(PROVISIONAL_KEY, await deviceId());
