import { afterEach, expect, test, vi } from 'vitest';
import { enterGame } from '#scripts/merge-game/game/board.fixture';
import { habits } from './habits';
import { Journey } from './Journey';
import { RealBoard } from './RealBoard';
import { storyRooms } from './rooms';

afterEach(() => void vi.restoreAllMocks());

test('in the first two rooms the model needs as much as the real board', async () => {
  const entered = await enterGame({ resources: { 1: 0, 3: 100, 4: 1 } });
  const habit = habits['three times ten minutes'];
  const begin = Date.now();
  const real = new Journey(habit, (now) => {
    vi.spyOn(Date, 'now').mockImplementation(() => begin + now() * 1000);
    return new RealBoard(entered);
  });
  const model = new Journey(habit);
  const need = (journey: Journey) => {
    const [yard, studio] = storyRooms.slice(0, 2).map((room) => journey.play(room));
    return {
      energy: yard.energy + studio.energy,
      played: yard.played + studio.played,
      orders: studio.orders,
    };
  };
  const [expected, found] = [need(real), need(model)];
  for (const key of ['energy', 'played', 'orders'] as const) {
    expect(found[key] / expected[key], key).toBeGreaterThan(0.75);
    expect(found[key] / expected[key], key).toBeLessThan(1.33);
  }
});
