import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Fetch } from './Fetch';

let server: Server;
let host: string;

beforeAll(async () => {
  server = createServer((request, response) => {
    if (request.url === '/silent') return;
    response.setHeader('Set-Cookie', ['a=1', 'b=2']);
    response.statusCode = request.url === '/gone' ? 410 : 200;
    response.end(JSON.stringify({ method: request.method, type: request.headers['content-type'] ?? null }));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  host = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

test('a reply of any status completes the request, and can be read again', async () => {
  const headers = { 'Content-Type': 'application/json' };
  const reply = await Fetch(`${host}/gone`, { method: 'post', headers, body: '{}' });
  expect([reply.ok, reply.status, reply.url]).toEqual([false, 410, `${host}/gone`]);
  expect(await reply.json()).toEqual({ method: 'POST', type: 'application/json' });
  expect(await reply.clone().text()).toContain('POST');
  expect([reply.headers.get('SET-cookie'), reply.headers.has('content-type')]).toEqual(['a=1,b=2', false]);
  // Without a body no content type is sent.
  expect(await (await Fetch(host, { headers })).json()).toEqual({ method: 'GET', type: null });
});

test('a request without a reply fails as a timeout or as an error', async () => {
  await expect(Fetch(`${host}/silent`, { timeout: 30 })).rejects.toMatchObject({ type: 'timeout' });
  await expect(Fetch('http://127.0.0.1:1')).rejects.toMatchObject({ type: 'error' });
});
