import { Fetch, type FetchOptions, type FetchResponse } from '@quorvane/corebits';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { playersUrl } from './playersUrl';

/** Milliseconds, unless the caller sets its own limit. */
const TIMEOUT = 30_000;
const UNAUTHORIZED = 401;

let token = '';
let signingIn: Promise<boolean> | null = null;

/**
 * Proves to the backend who is playing. Answers that concern the player's record may bring a new token, and
 * later requests send the latest one. It is never stored: the next start signs in again.
 */
export const playerToken = {
  /** Differs for each database. Empty until a backend has named it, which those of older versions don't do. */
  get databaseName(): string {
    const [header] = token.split('.');
    return (header && JSON.parse(atob(header)).kid) ?? '';
  },

  /** Whether the backend hands out tokens. */
  get isKnown(): boolean {
    return token !== '';
  },

  /** Takes the token from an answer that has one. */
  takeFrom(reply: unknown): void {
    const newToken = (reply as { token?: unknown } | null)?.token;
    if (typeof newToken === 'string' && newToken) token = newToken;
  },

  forget(): void {
    token = '';
  },
};

/**
 * Sends the player's token, so it is only for the game's own servers. If the token has expired, signs in
 * again and repeats the request.
 */
export async function fetchAsPlayer(url: string, options: FetchOptions = {}): Promise<FetchResponse> {
  const sentToken = token;
  const reply = await send(url, options);
  if (reply.status !== UNAUTHORIZED) return reply;
  // Another request may have brought a new one meanwhile.
  const hasNewToken = token !== sentToken || (await signInAgain());
  return hasNewToken ? send(url, options) : reply;
}

function send(url: string, options: FetchOptions): Promise<FetchResponse> {
  const headers = { ...options.headers, ...(token && { Authorization: `Bearer ${token}` }) };
  // Bot protections and login pages in front of the backend recognise the player by a cookie.
  const credentials = isOwnOrigin(url) ? 'include' : null;
  return Fetch(url, { timeout: TIMEOUT, ...options, credentials, headers });
}

/**
 * Whether the address has the host and the port that the page came from. Requests to others carry no cookies: if
 * a server simply allows all pages, browsers refuse its answer to a request with cookies. True outside a browser.
 */
export const isOwnOrigin = (url: string): boolean =>
  typeof location === 'undefined' || new URL(url, location.href).origin === location.origin;

/** Requests that are refused together share one sign-in. */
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
  const reply = await send(`${playersUrl(config.backendUrl)}users/sign-in`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json; charset=utf-8' },
    body: JSON.stringify(accounts.map(({ type, userId, payload, ref }) => ({ type, userId, payload, ref }))),
  });
  if (reply.status !== 200) return false;
  playerToken.takeFrom(await reply.json());
  return true;
}
