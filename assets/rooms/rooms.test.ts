import { expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { furnishedRooms } from '#scripts/configs/meta/furnishedRooms';
import { rooms } from '#scripts/configs/meta/rooms';
import { thingOf } from './itemNames';
import { furnished } from './roomModules';

/**
 * Half of what a tablet shows. The units of designed rooms are twice as large, so their places are doubled.
 */
const VIEW = { x: 960, y: 720 };

test('furnishedRooms lists exactly the rooms that have a content.ts', () => {
  expect([...furnishedRooms].sort()).toEqual(Object.keys(furnished).sort());
});

test.each(Object.entries(furnished))(
  'everything that %s can hold has a visible place',
  async (room, load) => {
    const { places, figure } = await load();
    // Only designed rooms have a `figure`.
    const scale = figure === undefined ? 1 : 2;
    const { itemsConfig = {} } = config.meta.roomsConfig[rooms[room as keyof typeof rooms]];
    const names = Object.keys(itemsConfig).map((id) => String(config.meta.items[Number(id)]));
    const things = new Set(
      names.filter((name) => !name.startsWith('Character_')).map((name) => thingOf(name).thing),
    );
    expect([...things].filter((thing) => !places[thing])).toEqual([]);
    const isLost = (thing: string) => {
      const place = places[thing];
      return (
        typeof place === 'object' &&
        (scale * Math.abs(place.x) > VIEW.x || scale * Math.abs(place.y) > VIEW.y)
      );
    };
    expect([...things].filter(isLost)).toEqual([]);
  },
);
