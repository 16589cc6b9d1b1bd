import { ChampionshipClient, HttpServer } from '@quorvane/tourney';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { BackendRequester } from '#scripts/backend/BackendRequester';
import { playersUrl } from '#scripts/backend/playersUrl';
import { fetchAsPlayer, playerToken } from '#scripts/backend/playerToken';
import { ChampionshipTasksConfig } from '#scripts/merge-game/configs/main/tasks/ChampionshipTasksConfig';
import { newAccount, type TestBackend, testBackend } from './backend.fixture';
import { Championship } from './Championship';
import { rivalsOf } from './rivals';

let backend: TestBackend;
let client: ChampionshipClient;

beforeAll(async () => {
  backend = await testBackend();
  const address = backend.url.replace('/v1/', '/championship');
  client = new ChampionshipClient(new HttpServer(address, fetchAsPlayer));
});
afterAll(() => backend.close());
afterEach(() => playerToken.forget());

async function newPlayer() {
  const requester = new BackendRequester({ backendUrl: playersUrl(backend.url) });
  const game = JSON.stringify({ authData: [newAccount()], userData: {} });
  const reply = await requester.post<{ _id: string }>('users/create', game);
  const id = reply.success ? reply.payload._id : '';
  return { id, userId: `google-play:${id}` };
}

test('a player enters the championship with his first request, and is ranked by his score', async () => {
  const { userId } = await newPlayer();
  const data = await client.syncData(userId, 'Anna', '', {});
  expect(data.profile).toEqual({ qualified: false });
  expect(data.status.endDate!.getTime()).toBeGreaterThan(Date.now());
  await client.participants.update(userId, { qualified: true, name: 'Anna' });
  await client.participants.update(userId, { score: 4000, name: 'Anna' });
  const rows = (await client.participants.fetchByUserId(userId))!;
  const place = 1 + rows.filter(({ score }) => score > 4000).length;
  // The player and twenty rivals.
  expect([rows.length, rows[place - 1]]).toEqual([21, { userId, name: 'Anna', score: 4000, place }]);
  // Nothing has ended yet.
  await expect(client.confirmFinish(userId)).rejects.toMatchObject({ code: 404 });
  // Without a user id, the request is refused.
  await expect(client.syncData('', 'Anna', '', {})).rejects.toMatchObject({ code: 400 });
});

test('with many orders a player wins some championships and loses others, with a handful he wins none', () => {
  // The last reward of each order counts for the championship.
  const cups = ChampionshipTasksConfig.flat().map(({ reward }) => reward.at(-1)!.amount);
  const placesWith = (orders: number): number[] => {
    const own = cups.slice(0, orders).reduce((sum, amount) => sum + amount);
    const periods = Array.from({ length: 50 }, (_, period) => period);
    return periods.map((period) => 1 + rivalsOf('anna', period, 1).filter(({ score }) => score > own).length);
  };
  expect(Math.min(...placesWith(5))).toBeGreaterThan(10);
  expect(placesWith(40)).toContain(1);
  expect(Math.max(...placesWith(40))).toBeGreaterThan(3);
});

test('no rival always wins', () => {
  const winnerOf = (period: number) => rivalsOf('anna', period, 1).sort((a, b) => b.score - a.score)[0]!.name;
  const winners = Array.from({ length: 50 }, (_, period) => winnerOf(period));
  expect(new Set(winners).size).toBeGreaterThan(10);
});

test('rivals gain points, and the next championship begins only after the player has seen the result', async () => {
  const DAY = 24 * 60 * 60 * 1000;
  // A championship lasts four days, and one begins now.
  let now = 4000 * DAY;
  const anna = await newPlayer();
  const championship = new Championship(backend.database, () => now);
  const scores = async () => (await championship.getParticipants(anna)).map(({ score }) => score);

  await championship.sync(anna, 'Anna');
  await championship.update(anna, { score: 120, name: 'Anna' });
  now += DAY;
  const early = await scores();
  now += DAY;
  const late = await scores();
  expect(late.reduce((a, b) => a + b)).toBeGreaterThan(early.reduce((a, b) => a + b));

  // What a player sends after the end doesn't count.
  now += 3 * DAY;
  await championship.update(anna, { score: 99_999, name: 'Anna' });
  const { result, resultLeaderboard } = await championship.sync(anna, 'Anna');
  expect(result!.score).toBe(120);
  expect(resultLeaderboard!.find(({ userId }) => userId === anna.userId)).toMatchObject(result!);
  now += 30 * DAY;
  expect((await championship.sync(anna, 'Anna')).result).toEqual(result);

  expect(await championship.confirmFinish(anna)).toBe(true);
  expect(await championship.confirmFinish(anna)).toBe(false);
  expect(await championship.sync(anna, 'Anna')).toMatchObject({ profile: { qualified: false } });
  expect((await championship.sync(anna, 'Anna')).result).toBeUndefined();
});
