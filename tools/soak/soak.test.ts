import { beforeAll, expect, test } from 'vitest';
import { GameCode } from './GameCode';
import { Life } from './Life';
import { Soak } from './Soak';
import { EMPTY, type Weather } from './World';
import { difference, recordOn, wealthOf } from './wealth';

let code: GameCode;
beforeAll(async () => {
  code = await GameCode.build();
}, 120_000);

/** Seconds that a new player waits for his first room. */
const PATIENCE = 20;
/** In which the backend gets what it lacks, at the latest. */
const DELIVERY = 130;

const begin = () => new Life(code, EMPTY, Date.parse('2026-03-01T10:00:00Z'), () => 0.5);

async function untilRoom(life: Life): Promise<number> {
  let seconds = 0;
  for (; life.player.place !== 'main' && seconds < 120; seconds++) await life.wait(1);
  return seconds;
}

async function arrives(life: Life): Promise<void> {
  life.world.weather = 'fair';
  await life.wait(DELIVERY);
  const records = [...life.world.now.players.values()];
  expect(records).toHaveLength(1);
  expect(difference(wealthOf(records[0]!), wealthOf(recordOn(life.world.now)))).toEqual([]);
}

test.each<Weather>(['fair', 'offline', 'silent', 'deaf'])(
  'a new player is in his room soon when the backend is %s, and it hears of him later',
  async (weather) => {
    const life = begin();
    life.world.weather = weather;
    expect(await untilRoom(life)).toBeLessThan(PATIENCE);
    expect(life.faults).toEqual([]);
    await arrives(life);
  },
  60_000,
);

// Games in which he buys, merges, takes prizes, unlocks a chair and furnishes. `npm run soak` plays others.
test.each(['A8', 'U580'])(
  'game "%s" can be killed at any moment, and everything is there once',
  async (seed) => {
    const soak = new Soak(code, { seed, touches: 40 });
    const fault = await soak.play();
    expect(fault && [fault, ...soak.moves]).toBeNull();
    expect(soak.kills).toBeGreaterThan(0);
  },
  180_000,
);
