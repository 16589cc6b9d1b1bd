import { afterEach, expect, test, vi } from 'vitest';
import { enterGame } from '#scripts/merge-game/game/board.fixture';
import { habits } from './habits';
import { Playthrough } from './Playthrough';
import { RealBoard } from './RealBoard';
import { storyRooms } from './rooms';

afterEach(() => void vi.restoreAllMocks());

test('the first rooms take about as much energy, time and orders on the model as in the game', async () => {
  // Money, energy and the player's level.
  const entered = await enterGame({ resources: { 1: 0, 3: 100, 4: 1 } });
  const habit = habits['three times ten minutes'];
  const begin = Date.now();
  const real = new Playthrough(habit, (now) => {
    vi.spyOn(Date, 'now').mockImplementation(() => begin + now() * 1000);
    return new RealBoard(entered);
  });
  const model = new Playthrough(habit);
  const need = (journey: Playthrough) => {
    const [yard, studio] = storyRooms.slice(0, 2).map((room) => journey.play(room));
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
