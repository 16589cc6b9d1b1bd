import { expect, test } from 'vitest';
import { habits } from './habits';
import { Playthrough } from './Playthrough';
import { lastLevel, levelsReached, passes } from './passes';
import { rooms } from './rooms';

const TEN_MINUTES = 600;

test('half an hour a day is enough for all rooms and most levels of passes, without paying', () => {
  const journey = new Playthrough(habits['three times ten minutes']);
  const diaries = rooms.map((room) => ({ ...journey.play(room), name: room.name }));
  const sum = (key: 'soldPieces' | 'pieces' | 'bigOrdersOnly' | 'played') =>
    diaries.reduce((all, diary) => all + diary[key], 0);
  expect(diaries.filter(({ days }) => days > 6).map(({ name }) => name)).toEqual([]);
  expect(diaries.filter(({ longestGap }) => longestGap > TEN_MINUTES).map(({ name }) => name)).toEqual([]);
  // The board is rarely so full that something has to be sold.
  expect(sum('soldPieces') / sum('pieces')).toBeLessThan(0.08);
  // There is nearly always a small order beside the big ones.
  expect(sum('bigOrdersOnly') / sum('played')).toBeLessThan(0.1);

  // In most cases the player ends passes and parties near their last levels. Cash dash is left out: it is a
  // race, and harder.
  const outOfReach = (...names: (keyof typeof passes)[]) =>
    names.filter((name) => {
      const levels = levelsReached(passes[name], journey.passTasks.gains);
      return lastLevel(passes[name]) - levels[levels.length >> 1] > 3;
    });
  expect(outOfReach('season', 'turn of the month', 'office party', 'pool party')).toEqual([]);
  // The pool party is left out here, as orders bring less when all rooms are done.
  journey.compete(10);
  expect(outOfReach('season', 'turn of the month', 'office party')).toEqual([]);
});
