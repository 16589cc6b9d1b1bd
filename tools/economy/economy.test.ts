import { expect, test } from 'vitest';
import { habits } from './habits';
import { Journey } from './Journey';
import { lastLevel, levelsReached, passes } from './passes';
import { storyRooms } from './rooms';

const TEN_MINUTES = 600;

test('who plays three times ten minutes a day and never pays sees every room of the story', () => {
  const journey = new Journey(habits['three times ten minutes']);
  const rooms = storyRooms.map((room) => ({ ...journey.play(room), name: room.name }));
  const sum = (key: 'sold' | 'came' | 'steep' | 'played') =>
    rooms.reduce((all, diary) => all + diary[key], 0);
  expect(rooms.filter(({ days }) => days > 6).map(({ name }) => name)).toEqual([]);
  expect(rooms.filter(({ longest }) => longest > TEN_MINUTES).map(({ name }) => name)).toEqual([]);
  expect(sum('sold') / sum('came')).toBeLessThan(0.08);
  // A pass ends with him at its last levels, mostly.
  for (const pass of [passes.season, passes['turn of the month']]) {
    const levels = levelsReached(pass, journey.passTasks.gains);
    expect(lastLevel(pass) - levels[levels.length >> 1]).toBeLessThanOrEqual(3);
  }
  // A small order stands beside the big ones.
  expect(sum('steep') / sum('played')).toBeLessThan(0.1);
});
