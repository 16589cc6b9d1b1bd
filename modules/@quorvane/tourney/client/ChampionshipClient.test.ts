import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { ChampionshipClient } from './ChampionshipClient';
import { HttpServer } from './HttpServer';

let server: Server;
let client: ChampionshipClient;
let requests: unknown[] = [];
let answer: [status: number, body: string] = [200, '{}'];

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let body = '';
    for await (const part of request) body += part;
    requests.push([request.method, request.url, request.headers['content-type'] ?? null, body]);
    response.writeHead(answer[0]).end(answer[1]);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  client = new ChampionshipClient(
    new HttpServer(`http://127.0.0.1:${(server.address() as AddressInfo).port}`),
  );
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

beforeEach(() => {
  requests = [];
  answer = [200, '{}'];
});

const json = 'application/json; charset=utf-8';

test('each request names the player', async () => {
  await client.participants.fetchByUserId('android:123');
  await client.participants.update('android:123', { score: 5, name: 'Anna' });
  await client.confirmFinish('android:1 & 2');
  expect(requests).toEqual([
    ['GET', '/participants?userId=android%3A123', null, ''],
    ['POST', '/participants?userId=android%3A123', json, '{"score":5,"name":"Anna"}'],
    ['POST', '/confirmFinish?userId=android%3A1%20%26%202', json, '{}'],
  ]);
});

test('the dates of the schedule become `Date` objects, or null if missing or 0; the rest stays as it is', async () => {
  answer = [200, '{"status":{"endDate":"2026-12-25T10:00:00Z","beginDate":0,"league":7},"profile":{"a":1}}'];
  const data = await client.syncData('android:123', 'Anna', '', { catId: 1 });
  expect(requests).toEqual([
    ['POST', '/syncData?userId=android%3A123', json, '{"name":"Anna","avatar":"","data":{"catId":1}}'],
  ]);
  expect(data).toEqual({
    status: {
      endDate: new Date('2026-12-25T10:00:00Z'),
      beginDate: null,
      endQualificationDate: null,
      league: 7,
    },
    profile: { a: 1 },
  });
});

test('a refused request fails with its status; an empty answer or a missing schedule fails, too', async () => {
  answer = [404, ''];
  await expect(client.confirmFinish('android:1')).rejects.toMatchObject({ name: 'HttpError', code: 404 });
  answer = [200, ''];
  await expect(client.confirmFinish('android:1')).rejects.toThrow();
  answer = [200, '{}'];
  await expect(client.syncData('android:1', 'Anna', '', {})).rejects.toThrow();
});
