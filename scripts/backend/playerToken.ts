import { Fetch, type FetchOptions } from '@quorvane/corebits';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';

export interface BackendText {
  text: string;
  status: number;
}

/** Milliseconds. */
const TIMEOUT = 30_000;
const UNAUTHORIZED = 401;

let token = '';
let signingIn: Promise<boolean> | null = null;

/**
 * Proves to the backend who plays. The backend gives a new one with its answers and every later request
 * shows it. It is never stored: the next start signs in again.
 */
export const playerToken = {
  /** Takes the one that an answer brings. */
  takeFrom(reply: unknown): void {
    const given = (reply as { token?: unknown } | null)?.token;
    if (typeof given === 'string' && given) token = given;
  },

  forget(): void {
    token = '';
  },
};

/** Asks the backend, and no other host. A game left open for days signs in again and repeats its request. */
export async function fetchAsPlayer(url: string, options: FetchOptions): Promise<BackendText> {
  const shown = token;
  const reply = await send(url, options);
  if (reply.status !== UNAUTHORIZED) return reply;
  // Another request may have brought a new one meanwhile.
  const hasNewToken = token !== shown || (await signInAgain());
  return hasNewToken ? send(url, options) : reply;
}

async function send(url: string, options: FetchOptions): Promise<BackendText> {
  const headers = { ...options.headers, ...(token && { Authorization: `Bearer ${token}` }) };
  const reply = await Fetch(url, { ...options, headers });
  return { text: await reply.text(), status: reply.status };
}

/** Requests that are refused together wait for the same answer. */
function signInAgain(): Promise<boolean> {
  signingIn ??= askForToken()
    .catch(() => false)
    .finally(() => {
      signingIn = null;
    });
  return signingIn;
}

async function askForToken(): Promise<boolean> {
  const accounts = service('AuthService').getAuthorizations();
  const { text, status } = await send(`${config.backendUrl.replace('v1', 'v2')}users/sign-in`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json; charset=utf-8' },
    body: JSON.stringify(accounts.map(({ type, userId, payload, ref }) => ({ type, userId, payload, ref }))),
    timeout: TIMEOUT,
  });
  if (status !== 200) return false;
  playerToken.takeFrom(JSON.parse(text));
  return true;
}
