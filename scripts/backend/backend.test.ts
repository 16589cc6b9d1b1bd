import { createServer, type IncomingHttpHeaders, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { globalEvents } from '@quorvane/stage';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { BackendStatusCodes } from './BackendConstants';
import { BackendRequester } from './BackendRequester';
import { readToken, signToken } from './jsonWebToken';
import { fetchAsPlayer, playerToken } from './playerToken';
import { requester } from './requester';

interface Seen {
  method?: string;
  url?: string;
  headers: IncomingHttpHeaders;
  body: string;
}

let server: Server;
let seen: Seen[];
/** What the server answers to every request. Null leaves them unanswered. */
let reply: { status?: number; text: string } | null;
const secret = 'between us';

beforeEach(async () => {
  seen = [];
  server = createServer(async (request, response) => {
    const { method, url, headers } = request;
    seen.push({ method, url, headers, body: (await request.toArray()).join('') });
    if (reply) response.writeHead(reply.status ?? 200).end(reply.text);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/api/v1/`;
  vi.spyOn(config, 'backendUrl', 'get').mockReturnValue(url);
  config.set('jwtSecret', secret);
});
afterEach(() => {
  server.closeAllConnections();
  server.close();
  playerToken.forget();
  config.set('jwtSecret', undefined);
  vi.restoreAllMocks();
});

/** Signed payloads are sent backwards. */
const backwards = (text: string) => [...text].reverse().join('');

const { NORMAL_STATUS, DELAYED_STATUS, NOT_ALLOWED_STATUS } = BackendStatusCodes;

// The HTTP status of all these answers is 500: only the text counts.
test.each([
  [
    '{"success":true,"payload":[1],"timestamp":7}',
    { success: true, payload: [1], timestamp: 7 },
    NORMAL_STATUS,
  ],
  // A backend that refuses a request is working normally.
  [
    '{"success":false,"code":5,"timestamp":8}',
    { success: false, code: 5, message: 'user not found' },
    NORMAL_STATUS,
  ],
  ['{"code":-1}', { success: false, code: -1, message: 'requests delayed' }, DELAYED_STATUS],
  ['<html>', { success: false, code: 1, message: 'unknown error' }, NOT_ALLOWED_STATUS],
  [null, { success: false, code: 0, message: 'not response' }, NOT_ALLOWED_STATUS],
])('the answer %s is returned as %o and sets the status %d', async (text, expected, status) => {
  reply = text === null ? null : { status: 500, text };
  const client = new BackendRequester({ backendUrl: config.backendUrl, timeout: text === null ? 50 : 5000 });
  expect(client.getStatus()).toEqual({ code: BackendStatusCodes.UNKNOWN_STATUS });
  expect(await client.put('users/a/save', '{}')).toMatchObject(expected);
  expect(client.getStatus().code).toBe(status);
});

test('only large saves are sent compressed, and only to a backend that hands out tokens', async () => {
  reply = { text: '{"success":true}' };
  const client = new BackendRequester({ backendUrl: config.backendUrl });
  const large = JSON.stringify({ offers: Array(1000).fill('the same') });
  await client.put('users/a/save', large, true);
  expect(seen.pop()!.body).toBe(large);
  playerToken.takeFrom({ token: 't1' });
  await client.put('users/a/save', large, true);
  await client.put('users/a/save', '{}', true);
  await client.post('users/create', large);
  expect(seen.map(({ headers }) => headers['content-encoding'])).toEqual(['gzip', undefined, undefined]);
  expect(seen[0]!.body.length).toBeLessThan(large.length / 10);
});

test('large saves go to another host as they are, as browsers may refuse to send it compressed ones', async () => {
  vi.stubGlobal('location', new URL('http://page.example'));
  onTestFinished(() => void vi.unstubAllGlobals());
  const client = new BackendRequester({ backendUrl: config.backendUrl });
  playerToken.takeFrom({ token: 't1' });
  await client.put('users/a/save', '"the same"'.repeat(1000), true);
  expect(seen[0]!.headers).not.toHaveProperty('content-encoding');
});

test('large saves go as they are when the browser cannot compress, and after a compressed one was refused', async () => {
  const client = new BackendRequester({ backendUrl: config.backendUrl });
  playerToken.takeFrom({ token: 't1' });
  for (const success of [false, true, true]) {
    reply = { text: JSON.stringify({ success }) };
    await client.put('users/a/save', '"the same"'.repeat(1000), true);
  }
  vi.stubGlobal('CompressionStream', undefined);
  await client.put('users/a/save', '"the same"'.repeat(1000), true);
  vi.unstubAllGlobals();
  const packings = seen.map(({ headers }) => headers['content-encoding']);
  expect(packings).toEqual(['gzip', undefined, 'gzip', undefined]);
});

test('requests carry the token from the last answer, and cookies only at the page’s own address', async () => {
  vi.stubGlobal('location', new URL(config.backendUrl));
  onTestFinished(() => void vi.unstubAllGlobals());
  const client = new BackendRequester({ backendUrl: config.backendUrl });
  const fetching = vi.spyOn(globalThis, 'fetch');
  reply = { text: '{"success":true,"token":"t1"}' };
  await client.post('users/load', '[]');
  await client.post('users/a/delete', '');
  await requester.request('GET', requester.makeUrl('time'));
  expect(seen.map(({ headers }) => headers.authorization)).toEqual([undefined, 'Bearer t1', 'Bearer t1']);
  vi.stubGlobal('location', new URL('http://page.example'));
  await requester.request('GET', requester.makeUrl('time'));
  const credentials = fetching.mock.calls.map(([, options]) => options?.credentials);
  expect(credentials).toEqual(['include', 'include', 'include', 'omit']);
});

test('a request has a time limit even if the caller gives none', async () => {
  reply = { text: '{}' };
  // The time limit expires at once.
  vi.spyOn(AbortSignal, 'timeout').mockReturnValue(AbortSignal.abort());
  await expect(fetchAsPlayer(config.backendUrl)).rejects.toThrow();
});

test.each([
  ['/time', false, undefined, 'v1/time?jwt=false'],
  ['time', true, 'v2', 'v2/time?jwt=true'],
  ['/auth?code=1', false, 'v1', 'v1/auth?code=1&jwt=false'],
] as const)('the address of %s has its version and its parameters', (path, jwt, version, expected) => {
  expect(requester.makeUrl(path, jwt, version).split('/api/')[1]).toBe(expected);
});

test('payloads can be signed in both directions, and one with a wrong signature is ignored', async () => {
  reply = { text: JSON.stringify({ jwt: true, payload: backwards(await signToken({ coins: 3 }, secret)) }) };
  const url = requester.makeUrl('pay', true);
  expect(await requester.request('post', url, { buy: 1 }, 'json', true)).toEqual({ coins: 3 });
  const { payload, jwt } = JSON.parse(seen[0]!.body);
  expect([jwt, await readToken(backwards(payload), secret)]).toEqual([true, { _data: { buy: 1 } }]);

  reply = {
    text: JSON.stringify({ jwt: true, payload: backwards(await signToken({ coins: 999 }, 'guessed')) }),
  };
  expect(await requester.request('GET', url)).toBeUndefined();
});

test('a failure is passed to the caller, and a conflict is also emitted as a global event', async () => {
  const conflict = vi.fn();
  globalEvents.on('conflict', conflict);
  const ask = () =>
    new Promise((resolve) => requester.post('x', { a: 1 }, (result, failure) => resolve([result, failure])));
  reply = { text: '{"payload":{"b":2}}' };
  expect(await ask()).toEqual([{ b: 2 }, null]);
  expect(JSON.parse(seen[0]!.body)).toEqual({ payload: { a: 1 }, jwt: false });
  reply = { text: '{"payload":1,"conflict":true,"message":"elsewhere"}' };
  expect(await ask()).toEqual([null, { response: 'elsewhere', status: 200, state: 4 }]);
  expect(conflict).toHaveBeenCalledOnce();
  server.closeAllConnections();
  await new Promise((resolve) => server.close(resolve));
  expect(await ask()).toEqual([null, { response: 'backend not response', status: 0, state: 4 }]);
  vi.spyOn(config, 'backendUrl', 'get').mockReturnValue('');
  expect(await ask()).toEqual([null, 'URL is empty']);
  globalEvents.off('conflict', conflict);
});
