import type { FetchOptions } from '@quorvane/corebits';
import { globalEvents, reportError } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { config } from '#scripts/configs/config';
import { readToken, signToken } from './jsonWebToken';
import { playersUrl } from './playersUrl';
import { fetchAsPlayer } from './playerToken';

export interface RequestFailure {
  response: unknown;
  /** The HTTP status; 0 when no answer came. */
  status: number;
  /** Always `DONE`. */
  state: number;
}

/** The status with which the backend refuses a request for good. */
const REFUSED = 400;

/**
 * True if the backend couldn't be reached, was too busy or failed to handle the request, or if something else
 * has answered in its place.
 */
export const isUnanswered = (failure: unknown): boolean => {
  const { status = REFUSED } = (failure ?? {}) as Partial<RequestFailure>;
  return status !== REFUSED;
};

/** Called with the result, or with null and the failure. Always asynchronous. */
export type RequestDone<T> = (result: T | null, failure: unknown) => void;

/** Turns a request into a promise: `replyOf((done) => requester.get(path, done))`. */
export const replyOf = <T>(send: (done: RequestDone<T>) => void): Promise<T | null> =>
  new Promise((resolve, reject) => {
    send((result, failure) => (failure ? reject(failure) : resolve(result)));
  });

export type ApiVersion = 'v1' | 'v2';

interface Reply {
  payload?: unknown;
  /** The payload is a signed token, written backwards. */
  jwt?: boolean;
  /** Another copy of the game plays with this account. */
  conflict?: boolean;
  message?: string;
}

/** The `readyState` of a finished `XMLHttpRequest`. */
const DONE = 4;

/**
 * The older way to reach the backend, for everything except the player's record: time, payments, messages,
 * friends. With `jwt`, the payloads are signed in both directions.
 */
export const requester = {
  get<T>(path: string, done: RequestDone<T>, type = 'json', jwt = false, version?: ApiVersion): void {
    answer(requester.request<T>('GET', requester.makeUrl(path, jwt, version), '', type, jwt), done);
  },

  post<T>(
    path: string,
    body: unknown,
    done: RequestDone<T>,
    type = 'json',
    jwt = false,
    version?: ApiVersion,
  ): void {
    answer(requester.request<T>('POST', requester.makeUrl(path, jwt, version), body, type, jwt), done);
  },

  put<T>(
    path: string,
    body: unknown,
    done: RequestDone<T>,
    type = 'json',
    jwt = false,
    version?: ApiVersion,
  ): void {
    answer(requester.request<T>('PUT', requester.makeUrl(path, jwt, version), body, type, jwt), done);
  },

  /** Returns an empty string if the build has no backend. */
  makeUrl(path: string, jwt = false, version?: ApiVersion): string {
    const base = version === 'v2' ? playersUrl(config.backendUrl) : config.backendUrl;
    if (!base) return '';
    const url = base + path.replace(/^\//, '');
    return `${url}${url.includes('?') ? '&' : '?'}jwt=${jwt}`;
  },

  /** Returns the payload of the reply; replies of another `type` than "json" aren't read. */
  async request<T>(method: string, url: string, body: unknown = '', type = 'json', jwt = false): Promise<T> {
    if (!url) throw 'URL is empty';
    const isJson = type === 'json';
    const { text, status } = await send(url, {
      method: method.toUpperCase(),
      headers: isJson ? { 'Content-Type': 'application/json; charset=utf-8' } : {},
      body: (isJson ? await wrap(body, jwt) : body) || undefined,
    });
    const reply = isJson ? parse(text) : null;
    if (status !== 200 || reply?.conflict) {
      if (reply?.conflict) globalEvents.emit(GameEvents.CONFLICT);
      const message = reply?.message ?? (status === 0 ? 'backend not response' : undefined);
      throw { response: message, status, state: DONE } satisfies RequestFailure;
    }
    return (isJson ? await unwrap(reply) : undefined) as T;
  },
};

function answer<T>(request: Promise<T>, done: RequestDone<T>): void {
  request
    .then(
      (result) => done(result, null),
      (failure: unknown) => done(null, failure),
    )
    .catch(reportError);
}

async function send(url: string, options: FetchOptions): Promise<{ text: string; status: number }> {
  try {
    const reply = await fetchAsPlayer(url, options);
    return { text: await reply.text(), status: reply.status };
  } catch {
    return { text: '', status: 0 };
  }
}

async function wrap(body: unknown, jwt: boolean): Promise<unknown> {
  if (typeof body !== 'object' || body === null) return body;
  return JSON.stringify({ payload: jwt ? backwards(await signToken(body, secret())) : body, jwt });
}

async function unwrap(reply: Reply | null): Promise<unknown> {
  const payload = reply?.payload;
  if (reply?.jwt && payload) return (await readToken(backwards(String(payload)), secret()))?._data;
  if (payload === undefined) console.error('Please, check backend response. The field "payload" is required');
  return payload;
}

/** Text that isn't JSON counts as an empty reply. */
function parse(text: string): Reply | null {
  if (!text) return null;
  try {
    return JSON.parse(text) as Reply | null;
  } catch (error) {
    console.warn('JSON parsing error', error);
    return null;
  }
}

const secret = (): string => String(config.get('jwtSecret', ''));

const backwards = (text: string): string => [...text].reverse().join('');
