import { mkdtempSync, rmSync } from 'node:fs';
import { Agent, request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startBackend } from '#platform/backend/startBackend';
import { config } from '#scripts/configs/config';
import { median, type Suite } from '../suite';

const PLAYERS = 50;
/** `others` is the number of other players, and `rounds` how often everything is repeated. */
const whole = { others: 100_000, rounds: 5, saves: 300 };
const brief: typeof whole = { others: 100, rounds: 1, saves: 20 };
/** How many saves, or bare writes, are under way at once. */
const CONCURRENCY = 16;

/** Compares saves as the game sends them with bare writes of the same players' records. */
export const saving: Suite = {
  name: 'saving',
  async run({ isBrief }) {
    const amounts = isBrief ? brief : whole;
    const folder = mkdtempSync(join(tmpdir(), 'bench-'));
    const { database, url, close } = await startBackend({ folder });
    const agent = new Agent({ keepAlive: true });
    // The game saves through the second version of the backend's interface.
    const ask = asker(agent, url.replace('v1', 'v2'));
    try {
      const players = await Promise.all(Array.from({ length: PLAYERS }, (_, number) => create(ask, number)));
      let count = 0;
      const save = async (turn: number) => {
        const { id, token } = players[turn % PLAYERS]!;
        await ask('PUT', `users/${id}/save`, afterMove(++count), token);
      };
      await database.query('CREATE TABLE bare (id text PRIMARY KEY, record jsonb NOT NULL)');
      const write = (turn: number) =>
        database.query(
          'INSERT INTO bare VALUES ($1, $2) ON CONFLICT (id) DO UPDATE SET record = excluded.record',
          [players[turn % PLAYERS]!.id, wholeRecord(++count)],
        );

      const [amongFew] = await rates(amounts, save);
      await database.query(
        `WITH others AS (
           INSERT INTO players (id, counter, saved_by, record)
           SELECT gen_random_uuid(), 1, '', '{"resources": {"1": 100}}' FROM generate_series(1, $1::integer)
           RETURNING id
         ) INSERT INTO accounts SELECT 'device', id, id FROM others`,
        [amounts.others],
      );
      const [amongMany, bare] = await rates(amounts, save, write);
      return {
        savesPerSecond: amongMany!,
        savesToBareWrites: amongMany! / bare!,
        manyToFewRecords: amongMany! / amongFew!,
      };
    } finally {
      agent.destroy();
      await close();
      rmSync(folder, { recursive: true });
    }
  },
};

type Work = (turn: number) => Promise<unknown>;

/** Returns how often each can be done per second. They take turns, as a machine isn't always equally fast. */
async function rates({ rounds, saves }: typeof whole, ...works: Work[]): Promise<number[]> {
  const found: number[][] = works.map(() => []);
  // The first round only warms up.
  for (let round = 0; round <= rounds; round++) {
    for (const [index, work] of works.entries()) {
      const rate = await perSecond(work, saves);
      if (round > 0) found[index]!.push(rate);
    }
  }
  return found.map(median);
}

async function perSecond(work: Work, saves: number): Promise<number> {
  const start = performance.now();
  let turn = 0;
  const lane = async () => {
    while (turn < saves) await work(turn++);
  };
  await Promise.all(Array.from({ length: CONCURRENCY }, lane));
  return (1000 * saves) / (performance.now() - start);
}

/** Furniture and rooms of somebody who has played for some months. */
const furniture = Array.from({ length: 100 }, (_, id) => ({ uid: `item-${id}`, configId: id, look: 2 }));
const rooms = Array.from({ length: 30 }, (_, id) => ({ uid: `room-${id}`, configId: id, items: furniture }));
const items = Array.from({ length: 100 }, (_, id) => {
  const state = { x: id % 7, y: id % 9, components: { generator: { charge: 5 } } };
  return { uid: `item-${id}`, type: id, place: 1, state, updatedAt: 1_700_000_000_000 + id };
});
/** With the shop's prices, as a game sends them each time. */
const params = { shopState: config.general.shop };
const board = { params, resources: { 1: 100 }, mergeGames: { main: { items } } };

/** Turns the record into text before the measurement, as that is the phones' work. */
function recordWriter(record: object): (updateCount: number) => string {
  const rest = JSON.stringify(record).slice(1);
  return (updateCount) => `{"_updateCount":${updateCount},${rest}`;
}
const wholeRecord = recordWriter({ ...board, rooms });
/** After a move on the board, the game sends only the parts of the record that have changed. */
const afterMove = recordWriter(board);

interface Reply {
  success: boolean;
  payload: { _id: string };
  token: string;
}

type Ask = (method: string, route: string, body: string, token?: string) => Promise<Reply>;

async function create(ask: Ask, number: number): Promise<{ id: string; token: string }> {
  const authData = JSON.stringify([{ type: 'device', userId: `phone ${number}` }]);
  const { payload, token } = await ask(
    'POST',
    'users/create',
    `{"authData":${authData},"userData":${wholeRecord(0)}}`,
  );
  return { id: payload._id, token };
}

const asker =
  (agent: Agent, url: string): Ask =>
  (method, route, body, token = '') =>
    new Promise((resolve, reject) => {
      const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
      const clientRequest = request(url + route, { method, headers, agent }, async (response) => {
        const reply = JSON.parse((await response.toArray()).join('')) as Reply;
        if (reply.success) resolve(reply);
        else reject(new Error(`The backend refuses ${route}: ${JSON.stringify(reply)}`));
      });
      clientRequest.on('error', reject).end(body);
    });
