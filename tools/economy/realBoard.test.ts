import { afterEach, expect, test, vi } from 'vitest';
import { enterGame } from '#scripts/merge-game/game/board.fixture';
import { Customers, type Order } from './Customers';
import { habits } from './habits';
import { Playthrough } from './Playthrough';
import { RealBoard } from './RealBoard';
import { rooms } from './rooms';

afterEach(() => void vi.restoreAllMocks());

/** A player without money (1), with some energy (3), at the first level (4). */
const beginner = { resources: { 1: 0, 3: 100, 4: 1 } };

test('a player without coins has the same first customers in the game as on the model, in every room', async () => {
  const real = new RealBoard(await enterGame(beginner));
  const wishes = (orders: readonly Order[]) =>
    orders.map(({ parts }) => parts.map(([{ name }, count]) => `${name}*${count}`).join(' + '));
  for (const room of rooms) {
    const needed = () => room.tasks.reduce((sum, { price }) => sum + price, 0);
    real.enter(room, needed);
    real.look();
    expect(wishes(real.orders), room.name).toEqual(wishes(new Customers(room.orders, needed).orders));
  }
});

test('the first rooms take about as much energy, time and orders on the model as in the game', async () => {
  const entered = await enterGame(beginner);
  const habit = habits['three times ten minutes'];
  const begin = Date.now();
  const real = new Playthrough(habit, (now) => {
    vi.spyOn(Date, 'now').mockImplementation(() => begin + now() * 1000);
    return new RealBoard(entered);
  });
  const model = new Playthrough(habit);
  const need = (journey: Playthrough) => {
    const [yard, studio] = rooms.slice(0, 2).map((room) => journey.play(room));
    return {
      energy: yard.energy + studio.energy,
      played: yard.played + studio.played,
      // In the yard, both players serve all orders that there are.
      orders: studio.orders,
    };
  };
  const [expected, found] = [need(real), need(model)];
  for (const key of ['energy', 'played', 'orders'] as const) {
    expect(found[key] / expected[key], key).toBeGreaterThan(0.75);
    expect(found[key] / expected[key], key).toBeLessThan(1.33);
  }
});
