import { config } from '#scripts/configs/config';
import { secretId } from '#scripts/legacy/components/services/ids';
import { recall, remember } from './memory';

/** Milliseconds for which the player waits to be known again. */
const PATIENCE = 4000;
const KEPT = 'deviceId';
/** Until the backend has said that it knows no older one. */
const PROVISIONAL = 'provisionalDeviceId';

/** The backend has a cookie for it, which lasts longer than what a page stores by itself. */
async function ask(method: 'GET' | 'PUT' | 'DELETE', id?: string): Promise<string | null> {
  const url = new URL(`${config.backendUrl}device-id`, location.href);
  if (!config.backendUrl || url.origin !== location.origin) return null;
  const reply = await fetch(url, {
    method,
    headers: id ? { 'Content-Type': 'application/json' } : {},
    body: id && JSON.stringify({ id }),
    signal: AbortSignal.timeout(PATIENCE),
    // Whoever has deleted his game leaves.
    keepalive: true,
  });
  if (!reply.ok) throw new Error(`The backend doesn't keep the device's id: ${reply.status}`);
  return (await reply.json()).payload;
}

const warn = (error: unknown): void => console.warn('The device id is only on this page:', error);

/** A full device refuses it. The backend keeps it all the same. */
function keep(name: string, id: string): void {
  try {
    remember(name, id);
  } catch (error) {
    warn(error);
  }
}

async function findId(): Promise<string> {
  let id = recall(KEPT, () => '');
  if (!id) {
    // Another tab that begins now takes the same one.
    const provisional = recall(PROVISIONAL, secretId);
    keep(PROVISIONAL, provisional);
    try {
      id = (await ask('GET')) ?? provisional;
    } catch (error) {
      warn(error);
      return provisional;
    }
    keep(KEPT, id);
  }
  // For another year.
  ask('PUT', id).catch(warn);
  return id;
}

let finding: Promise<string> | null = null;

/** Whoever knows it plays as this player: it can't be guessed, and only the backend may hear of it. */
export function deviceId(): Promise<string> {
  finding ??= findId();
  return finding;
}

export const forgetDeviceId = (): Promise<unknown> => ask('DELETE').catch(warn);
