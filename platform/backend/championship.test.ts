import { ChampionshipClient, HttpServer } from '@quorvane/tourney';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type TestBackend, testBackend } from './backend.fixture';
import { Championship } from './Championship';

let backend: TestBackend;
let client: ChampionshipClient;

beforeAll(async () => {
  backend = await testBackend();
  client = new ChampionshipClient(new HttpServer(backend.url.replace('/v1/', '/championship')));
}, 60_000);
afterAll(() => backend.close());

test('a player is in the standings as soon as he asks', async () => {
  const id = `android:${Date.now()}`;
  const data = await client.syncData(id, 'Anna', '', { catId: 0 });
  expect(data.profile).toEqual({ qualified: false });
  expect(data.status.endDate!.getTime()).toBeGreaterThan(Date.now());
  await client.participants.update(id, { qualified: true, name: 'Anna' });
  await client.participants.update(id, { score: 1_000_000, name: 'Anna' });
  const rows = (await client.participants.fetchByUserId(id))!;
  expect([rows.length, rows[0]]).toEqual([21, { userId: id, name: 'Anna', score: 1_000_000, place: 1 }]);
  await expect(client.confirmFinish(id)).rejects.toMatchObject({ code: 404 });
  await expect(client.syncData('', 'Anna', '', {})).rejects.toMatchObject({ code: 400 });
});

test('rivals move on, a result waits until it was seen, and then the next championship begins', async () => {
  const DAY = 24 * 60 * 60 * 1000;
  let now = 4000 * DAY;
  const anna = `android:${Date.now()}-anna`;
  const championship = new Championship(backend.database, () => now);
  const scores = async () => (await championship.getParticipants(anna)).map(({ score }) => score);

  await championship.sync(anna, 'Anna');
  await championship.update(anna, { score: 120, name: 'Anna' });
  now += DAY;
  const early = await scores();
  now += DAY;
  const late = await scores();
  expect(late.reduce((a, b) => a + b)).toBeGreaterThan(early.reduce((a, b) => a + b));

  now += 3 * DAY;
  await championship.update(anna, { score: 99_999, name: 'Anna' });
  const { result, resultLeaderboard } = await championship.sync(anna, 'Anna');
  expect(result!.score).toBe(120);
  expect(resultLeaderboard!.find(({ userId }) => userId === anna)).toMatchObject(result!);
  now += 30 * DAY;
  expect((await championship.sync(anna, 'Anna')).result).toEqual(result);

  expect(await championship.confirmFinish(anna)).toBe(true);
  expect(await championship.confirmFinish(anna)).toBe(false);
  expect(await championship.sync(anna, 'Anna')).toMatchObject({ profile: { qualified: false } });
  expect((await championship.sync(anna, 'Anna')).result).toBeUndefined();
});
