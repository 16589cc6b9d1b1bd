import { Random } from '@quorvane/corebits';
import { beforeAll, expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { TaskIds } from '#scripts/configs/constants/TaskIds';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { DEVICE_RECORDS_KEY } from '#scripts/data-storage/deviceRecords';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { MainStateConfig } from '#scripts/merge-game/configs/main/MainStateConfig';
import { GameCode } from './GameCode';
import { habits } from './habits';
import { Life } from './Life';
import { Soak } from './Soak';
import { type ConnectionState, EMPTY, World } from './World';
import { difference, recordOn, wealthOf } from './wealth';

let code: GameCode;
beforeAll(async () => {
  code = await GameCode.build();
});

/** Seconds that a new player waits for his first room. */
const PATIENCE = 20;
/** Seconds in which the backend receives everything that it lacked. */
const DELIVERY = 130;

const MORNING = Date.parse('2026-03-01T10:00:00Z');

const begin = (state = EMPTY) => new Life(code, state, MORNING, () => 0.5);

async function untilRoom(life: Life): Promise<number> {
  let seconds = 0;
  for (; life.player.place !== 'main' && seconds < 120; seconds++) await life.wait(1);
  return seconds;
}

/** Checks that the backend receives all that the phone has. */
async function expectDelivery(life: Life): Promise<void> {
  life.world.connection = 'fair';
  await life.wait(DELIVERY);
  const records = [...life.world.state.players.values()];
  expect(records).toHaveLength(1);
  expect(difference(wealthOf(records[0]!), wealthOf(recordOn(life.world.state)))).toEqual([]);
}

const store = ({ phone }: World, record: SavedData): void =>
  phone.setItem(DEVICE_RECORDS_KEY, JSON.stringify({ [`user-${config.currentAppPlatform}`]: record }));

// A "silent" backend never answers. An "unheard" one does what it is asked to, but its answers are lost.
test.each<ConnectionState>(['fair', 'offline', 'silent', 'unheard'])(
  'a new player reaches his room soon when the connection is "%s", and the backend stores him later',
  async (connection) => {
    const life = begin();
    life.world.connection = connection;
    expect(await untilRoom(life)).toBeLessThan(PATIENCE);
    expect(life.faults).toEqual([]);
    await expectDelivery(life);
  },
);

test('a player who returns after the end of a chapter and a pass gets past their last windows', async () => {
  const world = new World();
  code.settleIn(world, MORNING, rooms.captainCabin, { money: 0 });
  const settled = recordOn(world.state);
  const { experienceLevel, winterPassLevel } = resourcesEnum;
  const record: SavedData = {
    ...settled,
    // Passes begin at level 5.
    resources: { ...settled.resources, [experienceLevel]: 5, [winterPassLevel]: 12 },
    events: { winterBattlePass: { ended: true, active: false, endedAt: '2026-02-26T10:00:00.000Z' } },
  };
  store(world, record);
  const life = begin(world.state);
  await life.player.takeWhatIsDue();
  expect(life.player.place).toBe('merge');
  expect(Object.keys(recordOn(life.world.state).tasks ?? {})).toEqual(
    expect.arrayContaining(
      [TaskIds.SHOW_CAPTAIN_JETTY_CHAPTER_NEXT_WINDOW, TaskIds.SHOW_WINTER_BATTLE_PASS_END_WINDOW].map(
        String,
      ),
    ),
  );
});

test('a player who has no coins left after the story is led to the trophy room, and has orders for it', async () => {
  const world = new World();
  code.settleIn(world, MORNING, rooms.officeTrophy, { money: 0 });
  const life = begin(world.state);
  await life.player.takeWhatIsDue();
  expect(recordOn(life.world.state).params?.['currentRoomConfigId']).toBe(rooms.officeTrophy);
  expect([life.player.place, life.player.deadEnd]).toEqual(['merge', null]);
});

test('a player who has filled the first board with items that never merge can make room again', async () => {
  const world = new World();
  code.settleIn(world, MORNING, rooms.officeFrontYard, { money: 0, level: 1 });
  const record = recordOn(world.state);
  const { cells = [] } = MainStateConfig.tiles;
  const { field } = config.merge.places;
  const items = cells.map(({ row, col }) => {
    const state = { x: col, y: row, components: {} };
    const uid = `${row}-${col}`;
    return [uid, { uid, id: mergeItemsEnum['design-food-6'], place: field, state }];
  });
  const main = { ...record.mergeGames!['main']!, items: Object.fromEntries(items) };
  store(world, { ...record, mergeGames: { main } });
  const random = new Random('full');
  const life = new Life(code, world.state, MORNING, () => random.getNumber(), habits.merger);
  await life.player.takeWhatIsDue();
  const left = () => Object.keys(recordOn(life.world.state).mergeGames!['main']!.items).length;
  expect([life.player.place, life.player.deadEnd, left()]).toEqual(['merge', null, cells.length]);
  for (let touch = 0; touch < 20 && left() === cells.length; touch++) await life.player.act();
  expect(left()).toBeLessThan(cells.length);
});

test('a player who reaches level 4 before he decorates the studio can return to the board', async () => {
  const soak = new Soak(code, { seed: 'latecomer-5', touches: 40 });
  expect(await soak.play()).toBeNull();
  expect(soak.moves[0]).toContain('officeStudio');
  // The game itself sends him there once, so only a second visit shows that he can return.
  expect(soak.moves.filter((move) => move.includes('/playMerge')).length).toBeGreaterThan(1);
});

// The player buys, merges, takes prizes, unlocks a chair and furnishes. `npm run soak` plays other games.
test.each(['B42', 'B35'])(
  'game "%s" can be killed at any moment, and nothing is lost or given twice',
  async (seed) => {
    const soak = new Soak(code, { seed, touches: 40 });
    const fault = await soak.play();
    expect(fault && [fault, ...soak.moves]).toBeNull();
    expect(soak.kills).toBeGreaterThan(0);
  },
);
