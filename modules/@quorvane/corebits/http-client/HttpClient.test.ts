import { expect, test } from 'vitest';
import type { FetchOptions } from '../fetch';
import { HttpClient, type HttpClientOptions } from './HttpClient';

const answer = (status: number, body = '', headers: Record<string, string> = {}) => ({
  ok: status >= 200 && status <= 299,
  status,
  statusText: 'So it is',
  headers: new Headers(headers),
  text: async () => body,
  json: async () => JSON.parse(body),
});

/** Every request gets this reply, or fails with it if it has no `ok`. */
function clientFor(reply: ReturnType<typeof answer> | object, options?: HttpClientOptions) {
  const sent: { url: string; options: FetchOptions }[] = [];
  const client = new HttpClient(async (url, fetchOptions) => {
    sent.push({ url, options: fetchOptions });
    if (!('ok' in reply)) throw reply;
    return reply as ReturnType<typeof answer>;
  }, options);
  return { client, sent };
}

test.each([
  [401, 'ERROR_TYPE_UNAUTHORIZED'],
  [404, 'ERROR_TYPE_CLIENT'],
  [503, 'ERROR_TYPE_SERVER'],
  [304, 'ERROR_TYPE_OTHER'],
  [418, 'ERROR_TYPE_TIMEOUT'],
])('status %i fails with %s', async (status, type) => {
  const { client } = clientFor(answer(status), { statusErrorMap: { '418': 'ERROR_TYPE_TIMEOUT' } });
  await expect(client.request('http://host/a', { method: 'post' })).rejects.toMatchObject({
    type,
    code: status,
    name: `HttpClientRequestError:${type}`,
    message: 'Request: [POST] http://host/a\nSo it is',
  });
});

test('a request that gets no reply fails without a status code', async () => {
  for (const [failure, type] of [
    [{ type: 'timeout' }, 'ERROR_TYPE_TIMEOUT'],
    [new Error('gone'), 'ERROR_TYPE_OTHER'],
  ] as const) {
    const { client } = clientFor(failure);
    await expect(client.request('http://host')).rejects.toMatchObject({ type, code: null, message: '' });
  }
});

test('a body is parsed as JSON if its type or file name says so, and is text otherwise', async () => {
  const read = (headers: Record<string, string>) =>
    clientFor(answer(200, '{"a":1}', headers)).client.request('http://host');
  expect(await read({ 'Content-Type': 'application/json; charset=utf-8' })).toEqual({ a: 1 });
  expect(await read({ 'Content-Disposition': 'attachment; filename="a.json"' })).toEqual({ a: 1 });
  expect(await read({ 'Content-Type': 'text/plain' })).toBe('{"a":1}');
});

test('a request has the client’s parameters and headers; an overridden method is sent as POST', async () => {
  const { client, sent } = clientFor(answer(200), {
    headers: { a: '1', b: '1' },
    queryParams: { v: 2 },
    stringifyBody: true,
    overrideMethods: ['put'],
  });
  await client.request('http://host/x?v=1', { method: 'put', headers: { b: '2' }, body: { c: 3 } });
  // Not overridden: `overrideMethods` lists "put", and capital letters make a difference.
  await client.request('http://host/x', { method: 'PUT' });
  expect(sent).toMatchObject([
    {
      url: 'http://host/x?v=1&v=2',
      options: {
        method: 'POST',
        headers: { a: '1', b: '2', 'X-HTTP-Method-Override': 'PUT' },
        body: '{"c":3}',
      },
    },
    { url: 'http://host/x?v=2', options: { method: 'PUT', body: undefined } },
  ]);
});
