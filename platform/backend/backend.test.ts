import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Authorization } from '#scripts/auth-service/Authorization';
import { BackendRequester } from '#scripts/backend/BackendRequester';
import { playerToken } from '#scripts/backend/playerToken';
import { requester } from '#scripts/backend/requester';
import { config } from '#scripts/configs/config';
import { UserBackendStorage } from '#scripts/user/UserBackendStorage';
import { UserData } from '#scripts/user/UserData';
import { type RunningBackend, startBackend } from './startBackend';

let folder: string;
let backend: RunningBackend;

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'backend-'));
  backend = await startBackend({ folder });
});
afterEach(async () => {
  await backend.close();
  rmSync(folder, { recursive: true });
  playerToken.forget();
  vi.restoreAllMocks();
});

const account = (userId: string): Authorization => ({ type: 'device', userId });
const [anna, ben, phone] = [account('anna'), account('ben'), account('phone')];

/** The way of the older client. */
const ask = <T>(method: string, path: string, body?: object) =>
  requester.request<T>(method, requester.makeUrl(path), body);

/** The game's own way to the backend. */
const game = () =>
  new UserBackendStorage({
    platform: 'google-play',
    backendRequester: new BackendRequester({ backendUrl: backend.url.replace('v1', 'v2') }),
    appAnalyticsService: { getDeviceID: () => 'phone' },
    savingDelay: 1,
  });

async function newPlayer(all: Authorization[], data: object): Promise<UserData> {
  const record = new UserData('', { auth: [], ...data });
  await game().create(all, record);
  return record;
}

const code = (failure: number) => expect.objectContaining({ success: false, code: failure });

test('a record outlives the backend, and only what is newer is written over it', async () => {
  const record = await newPlayer([anna], { createdAt: 1, params: { level: 1 } });
  record.setData({ _updateCount: 1, params: { level: 2 } });
  await game().save([anna], record);
  await backend.close();
  backend = await startBackend({ folder });

  const stored = (await game().load([anna])).get(record.id);
  expect(stored).toMatchObject({
    _updateCount: 1,
    params: { level: 2 },
    createdAtServer: expect.any(Number),
  });
  const otherCopy = new UserData(record.id, { _updateCount: 1, params: { level: 1 } });
  await expect(game().save([anna], otherCopy)).rejects.toEqual(code(2));
  expect((await game().load([anna])).get(record.id)!.params).toEqual({ level: 2 });
});

test('a creation whose answer was lost makes no second record', async () => {
  const first = await newPlayer([anna], { createdAt: 5, params: { level: 1 } });
  const again = await newPlayer([anna], { createdAt: 5, _updateCount: 3, params: { level: 2 } });
  expect(again.id).toBe(first.id);
  expect([...(await game().load([anna])).values()]).toMatchObject([{ params: { level: 2 } }]);
});

test('nobody reaches a record of somebody else, whatever the path says', async () => {
  const own = await newPlayer([anna], { params: { level: 9 } });
  await newPlayer([ben], {});
  const change = { _updateCount: 50, params: {} };
  for (const [id, failure] of [
    [own.id, 5],
    ['../users/secret', 7],
    ['..%2f..%2fsecret', 7],
    ['__proto__', 7],
  ] as const) {
    await expect(game().save([ben], new UserData(id, change))).rejects.toEqual(code(failure));
  }
  await expect(game().delete(own)).rejects.toEqual(code(5));
  await expect(game().merge([ben], own.id)).rejects.toEqual(code(5));

  const forged = `${btoa(JSON.stringify({ accounts: [anna], until: 9e15 }))}.AAAA`;
  playerToken.takeFrom({ token: forged });
  await expect(game().save([anna], new UserData(own.id, change))).rejects.toEqual(code(5));
  expect((await game().load([anna])).get(own.id)!.params).toEqual({ level: 9 });
});

test('accounts are bound and unbound, but never the last one', async () => {
  const record = await newPlayer([anna], {});
  const bind = (action: 'bind' | 'unbind', one: Authorization) => game().bind(action, [], one, record);
  await expect(bind('unbind', phone)).rejects.toEqual(code(4));
  await bind('bind', phone);
  await expect(bind('bind', phone)).rejects.toEqual(code(3));
  await bind('unbind', anna);
  await expect(bind('unbind', phone)).rejects.toEqual(code(11));
  expect([(await game().load([anna])).size, (await game().load([phone])).size]).toEqual([0, 1]);
});

test('a merged record answers for all accounts, and its deletion leaves nothing of the others', async () => {
  const main = await newPlayer([anna], { params: { level: 9 } });
  const other = await newPlayer([ben], { params: { level: 1 } });
  await game().load([anna, ben]);
  const merged = await game().merge([anna, ben], main.id);
  expect(merged).toMatchObject({ _id: main.id, mergedIds: [other.id], params: { level: 9 } });
  expect([...(await game().load([ben])).keys()]).toEqual([main.id]);

  const forgetful = new UserData(main.id, { _updateCount: 1, mergedIds: [], params: {} });
  forgetful.set('mergedIds', ['x']);
  await game().save([], forgetful);
  expect([...(await game().load([ben])).keys()]).toEqual([main.id]);
  await game().delete(main);
  expect(readdirSync(join(folder, 'users'))).toEqual([]);
});

test('a damaged file and a damaged request hurt nobody else', async () => {
  const record = await newPlayer([anna], {});
  await backend.close();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  writeFileSync(join(folder, 'users', 'half.json'), '{"accounts":');
  backend = await startBackend({ folder });
  const client = new BackendRequester({ backendUrl: backend.url.replace('v1', 'v2') });
  const replies = [
    await client.post('users/load', '{'),
    await client.post('users/load', '{"type":"device"}'),
    await client.post('users/load', '[{"type":"device"}]'),
    await client.post('users/create', '{"authData":[],"userData":{}}'),
    await client.post('users/nothing', ''),
  ];
  expect(replies).toEqual([8, 8, 9, 6, 1].map(code));
  expect((await game().load([anna])).has(record.id)).toBe(true);
});

test('time, products and payments answer the older client', async () => {
  vi.spyOn(config, 'backendUrl', 'get').mockReturnValue(backend.url);
  const { serverTime } = await ask<{ serverTime: number }>('GET', '/time');
  expect(Math.abs(serverTime - Date.now() / 1000)).toBeLessThan(5);
  const products = await ask<Record<string, { price: number }>>('GET', '/products?format=json&currency=USD');
  expect(products['crystalPack1']).toMatchObject({ id: 'crystalPack1', price: 1.99, currency: 'USD' });

  const record = await newPlayer([anna], {});
  const purchase = { userId: record.id, productId: 'crystalPack1', transactionId: 't1', amount: 0 };
  const pay = (body: object) => ask('POST', '/payments/google-play/confirm', body);
  const payment = await pay(purchase);
  expect(payment).toMatchObject({ amount: 1.99, paymentId: expect.any(String) });
  expect(await pay(purchase)).toEqual(payment);

  const stranger = await newPlayer([ben], {});
  await expect(pay(purchase)).rejects.toMatchObject({ status: 400 });
  await expect(pay({ ...purchase, userId: stranger.id })).rejects.toMatchObject({ status: 400 });
  await expect(pay({ ...purchase, productId: 'constructor', transactionId: 't2' })).rejects.toMatchObject({
    status: 400,
  });
});

test('a gift waits for its player until it was taken', async () => {
  vi.spyOn(config, 'backendUrl', 'get').mockReturnValue(backend.url);
  const [record, stranger] = [await newPlayer([anna], {}), await newPlayer([ben], {})];
  writeFileSync(join(folder, 'support', `${record.id}.json`), '[{"_id":"a/b"},{"_id":"c"}]');
  await game().load([anna]);
  const messages = `/users/${record.id}/support-messages`;
  await ask('POST', `${messages}/a%2Fb/process`, {});
  expect(await ask('GET', messages)).toEqual([{ _id: 'c' }]);
  await expect(ask('GET', `/users/${stranger.id}/support-messages`)).rejects.toMatchObject({ status: 400 });
});

test('only pages of this machine may read the answers', async () => {
  const allowed = (origin: string) =>
    new Promise((resolve) => {
      const headers = { origin };
      request(`${backend.url}time`, { method: 'OPTIONS', headers }, (reply) => {
        reply.resume();
        resolve(reply.headers['access-control-allow-origin']);
      }).end();
    });
  expect(await allowed('http://localhost:5173')).toBe('http://localhost:5173');
  expect(await allowed('http://localhost.example.com')).toBeUndefined();
});
