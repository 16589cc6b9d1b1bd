import { expect, test } from 'vitest';
import { EventLevels } from './EventLevels';

const points = (event: string) =>
  Object.values(EventLevels[event]!).map((row) => row?.pointsNeededForNextLevel);

test.each([
  // `null`: there is nothing to reach after the last level.
  ['officeParty', 16, [5, 40, 60], [450, null]],
  ['springBattlePass', 36, [110, 160, 200], [3800, 4000]],
  ['boardGameBattlePass', 25, [30, 50, 40], [280]],
  ['newYear', 31, [20, 30, 45], [800]],
])('%s has %i levels, which begin with %j and end with %j points', (event, count, first, last) => {
  const all = points(event);
  expect([all.length, all.slice(0, 3), all.slice(-last.length)]).toEqual([count, first, last]);
});

test('levels need multiples of 5 points, at most 4000, and the spring and mid-season passes begin alike', () => {
  const all = Object.keys(EventLevels).flatMap(points);
  expect(all.filter((sum) => (sum ?? 0) % 5 !== 0 || (sum ?? 0) > 4000)).toEqual([]);
  expect(points('midSeasonBattlePass').slice(0, 20)).toEqual(points('springBattlePass').slice(0, 20));
});
