import { SkeletonData, type SkeletonFile } from '@quorvane/stage';
import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import * as bathroom from '#assets/room-richladyBathroom/content';
import {
  detailOf,
  isArea,
  layerOf,
  type RoomDesign,
  type Row,
  spotOf,
  staysWhenCleaned,
  variantOf,
} from '#assets/rooms/art/design';
import { cardSamples } from '#assets/rooms/cardSamples';
import { firstOf } from '#assets/rooms/decoratedRoom';
import { thingOf } from '#assets/rooms/itemNames';
import { config } from '#scripts/configs/config';
import { boardPlaces } from '#scripts/configs/meta/boardPlaces';
import { furnishedRooms } from '#scripts/configs/meta/furnishedRooms';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import { roomPreviews } from '#scripts/configs/meta/roomPreviews';
import { rooms } from '#scripts/configs/meta/rooms';
import { eventScenes } from '#scripts/configs/windows/eventScenes';
import { peopleSets } from '../people';
import { designedRooms, loadRoom, roomSets } from '.';
import { boardPlaceSets } from './boardPlaces';
import { eventPlaceSets } from './eventPlaces';
import { roomPictures } from './kit/pictures';
import { stagedScene } from './kit/stagedScene';
import { previewSets } from './previews';

/** Pixels with a higher alpha are more than a shadow. */
const SOLID = 90;

/** All rooms, drawn once for all tests. */
const sets = await roomSets();

/** Returns the addresses of the pictures that the game loads with a skeleton. */
const framesOf = (file: unknown): string[] =>
  Object.values((file as SkeletonFile).skins ?? {})
    .flatMap((skin) => Object.values(skin))
    .flatMap((slot) => Object.entries(slot).map(([name, { frame = name }]) => frame));

test.each(sets)('$bundle has a picture of all its furniture', ({ bundle, pictures = {} }) => {
  const room = rooms[bundle.replace('room-', '') as keyof typeof rooms];
  const names = Object.keys(config.meta.roomsConfig[room].itemsConfig ?? {}).map((id) =>
    String(config.meta.items[Number(id)]),
  );
  const things = names.filter((name) => !name.startsWith('Character_'));
  const paths = things.map(thingOf).map(({ thing, variant }) => `things/${thing}-${variant}`);
  expect(names.length).toBeGreaterThan(0);
  expect(paths.filter((path) => !pictures[path])).toEqual([]);
});

test('players never choose between two pictures that are the same', () => {
  const repeated = sets.flatMap(({ bundle, pictures = {} }) => {
    const seen = new Set<string>();
    return Object.entries(pictures).flatMap(([path, picture]) => {
      const look = /^things\/(.*)-[1-9]$/.exec(path);
      if (!look) return [];
      const key = look[1] + JSON.stringify(picture);
      if (seen.has(key)) return `${bundle}/${path}`;
      seen.add(key);
      return [];
    });
  });
  // Snow is white whatever the snowman wears.
  expect(repeated.filter((path) => !path.includes('SnowmanPart1'))).toEqual([]);
});

test('rooms have all pictures that their skeletons load', () => {
  const missing = sets.flatMap(({ bundle, pictures = {}, skeletons = {} }) =>
    Object.values(skeletons)
      .flatMap(framesOf)
      .filter((frame) => !pictures[frame])
      .map((frame) => `${bundle}/${frame}`),
  );
  expect(missing).toEqual([]);
});

test('a design gives the same pictures each time', async () => {
  const { design, builds } = await loadRoom('room-hotelRoom');
  expect(roomPictures(design, builds)).toEqual(roomPictures(design, builds));
});

test('the card of an item that comes in pairs or rows shows the left one completely', () => {
  const cut: string[] = [];
  for (const [room, things] of Object.entries(cardSamples))
    for (const [thing, sample] of Object.entries(things)) {
      const { pictures = {} } = sets.find(({ bundle }) => bundle === `room-${room}`)!;
      const looks = Object.keys(pictures).filter((path) => path.startsWith(`things/${thing}-`));
      // The first look is how the thing was before, which no card shows.
      for (const [i, look] of looks.slice(1).entries()) {
        const share = Array.isArray(sample) ? sample[i]! : sample;
        // These samples show a part of something long, or a lamp without its glow, and so cut through it.
        if (typeof share === 'object') continue;
        const drawn = pictures[look]!;
        if (!('svg' in drawn && endsAt(drawn.svg, share))) cut.push(`${room} ${look}`);
      }
      if (looks.length < 2) cut.push(`${room} has no ${thing}`);
    }
  expect(cut).toEqual([]);
});

/** Reading the machine's fonts would take longer than drawing. */
const font = { loadSystemFonts: false };

/** Returns whether a picture's left part, with this share of its width, isn't empty and ends in a gap. */
function endsAt(svg: string, share: number): boolean {
  const { width, height, pixels } = new Resvg(svg, { font, fitTo: { mode: 'width', value: 400 } }).render();
  const columns = Array.from({ length: width }, (_, x) =>
    Math.max(...Array.from({ length: height }, (_, y) => pixels[4 * (y * width + x) + 3]!)),
  );
  const left = columns.findIndex((alpha) => alpha > 0);
  const right = columns.findLastIndex((alpha) => alpha > 0);
  const end = left + Math.ceil(share * (right - left + 1));
  return columns.slice(left, end).some((alpha) => alpha > SOLID) && columns[end]! <= SOLID;
}

/** Pixels per unit when the pictures of a room are compared. */
const ROUGH = 0.25;

/** Returns the places in the room's picture where a row's picture is solid. */
function solidPlaces(design: RoomDesign, row: Row, { svg }: { svg: string }): Set<string> {
  const zoom = ROUGH / detailOf(row);
  const { width, height, pixels } = new Resvg(svg, { font, fitTo: { mode: 'zoom', value: zoom } }).render();
  const [x, y] = spotOf(design, row);
  const [left, top] = [Math.round(x * ROUGH - width / 2), Math.round(-y * ROUGH - height / 2)];
  const places = new Set<string>();
  for (let i = 0; i < width * height; i++)
    if (pixels[4 * i + 3]! > SOLID) places.add(`${left + (i % width)} ${top + Math.floor(i / width)}`);
  return places;
}

// The first look stands for all.
test('furniture does not hide what paid work adds or removes', async () => {
  const hidden: string[] = [];
  for (const room of designedRooms() as (keyof typeof rooms)[]) {
    const { design } = await loadRoom(`room-${room}`);
    const { pictures = {} } = sets.find(({ bundle }) => bundle === `room-${room}`)!;
    const tasks = Object.entries(config.meta.roomsConfig[rooms[room]].tasks);
    const drawn = new Map<string, Set<string>>();
    const placesOf = (path: string, row: Row): Set<string> => {
      const picture = pictures[path]!;
      const places = drawn.get(path) ?? solidPlaces(design, row, picture as { svg: string });
      drawn.set(path, places);
      return places;
    };
    /** Returns the picture of a thing at the time of a task: the chosen one, the old one, or none. */
    const pictureAt = (task: number, thing: string, row: Row): string | undefined => {
      const { group } = firstOf(room, thing);
      const choice = tasks.find(([, { itemsGroups }]) => itemsGroups.includes(group));
      if (choice && Number(choice[0]) < task) return `things/${thing}-${variantOf(row, 0)}`;
      const isThere = row.before !== 'nothing' && !row.isUnseen && staysWhenCleaned(row);
      return isThere ? `things/${thing}-0` : undefined;
    };
    for (const [id, { itemsGroups }] of tasks) {
      const task = Number(id);
      const changes = Object.entries(design.fixed).filter(
        ([, { fromTask, untilTask, isInFront }]) => !isInFront && (fromTask === task || untilTask === task),
      );
      if (itemsGroups.length > 0 || changes.length === 0) continue;
      const shares = changes.map(([name, fixed]) => {
        const own = placesOf(`scene/${name}`, fixed);
        const left = new Set(own);
        // In the game, fixed parts are behind all furniture of their layer.
        for (const [thing, row] of Object.entries(design.things)) {
          const path = isArea(row) || layerOf(row) < layerOf(fixed) ? undefined : pictureAt(task, thing, row);
          if (path) for (const place of placesOf(path, row)) left.delete(place);
        }
        return left.size / own.size;
      });
      // It is enough to see a third of one part.
      if (Math.max(...shares) < 1 / 3) hidden.push(`${room} ${task}: ${changes.map(([name]) => name)}`);
    }
  }
  expect(hidden).toEqual([]);
});

test.each(['makeoverRoom2', 'makeoverRudurRoom2'] as const)(
  'in %s the cards for clothes do not hide the clothes that are tried on',
  (room) => {
    const { pictures = {} } = sets.find(({ bundle }) => bundle === `room-${room}`)!;
    const heightsOf = (path: string) => {
      const drawn = pictures[path]!;
      if (!('svg' in drawn)) throw new Error(`${path} isn't drawn`);
      const { width, height, pixels } = new Resvg(drawn.svg, {
        font,
        fitTo: { mode: 'zoom', value: 0.4 },
      }).render();
      const solid = Array.from({ length: height }, (_, y) => y).filter((y) =>
        Array.from({ length: width }, (_, x) => pixels[4 * (y * width + x) + 3]!).some(
          (alpha) => alpha > SOLID,
        ),
      );
      // The thing's base is in the middle of its picture.
      return { top: height / 2 - solid[0]!, bottom: height / 2 - solid.at(-1)! };
    };
    const { top: figureHeight } = heightsOf('scene/figure');
    const hidden = Object.values(config.meta.roomsConfig[rooms[room]].itemsConfig ?? {}).filter(
      ({ configId, features, shopGroups }) => {
        if (shopGroups.length === 0) return false;
        const { thing, variant } = thingOf(String(config.meta.items[configId]));
        const { top, bottom } = heightsOf(`things/${thing}-${variant}`);
        // The middle of the clothes, from 0 at the feet to 1 at the top of the head.
        const height = (top + bottom) / 2 / figureHeight;
        // Low clothes need the cards at the top of the screen, high ones at the bottom.
        if (height < 0.4) return !features.includes(itemFeatures.forceTopMinishop);
        return height > 0.6 && !features.includes(itemFeatures.forceBottomMinishop);
      },
    );
    expect(hidden.map(({ configId }) => config.meta.items[configId])).toEqual([]);
  },
);

test('every furnished room has a small picture', async () => {
  const [{ pictures = {} }] = await previewSets(sets);
  const shown = furnishedRooms.flatMap((room) => roomPreviews[rooms[room]] ?? []);
  expect(Object.keys(pictures)).toEqual(shown.map((name) => `room-preview/${name}`));
});

test('the picture of the finished bathroom is not dimmed by the dusk of the last scene', async () => {
  const { pictures = {} } = sets.find(({ bundle }) => bundle === 'room-richladyBathroom')!;
  const shade = { width: 1, height: 1, svg: 'dusk' };
  const scene = await stagedScene('richladyBathroom', bathroom, { ...pictures, 'scene/shade': shade }, 1);
  expect(scene).not.toContain('dusk');
});

test('every room has a picture for behind the merge board', async () => {
  const [{ pictures = {} }] = await boardPlaceSets(sets);
  expect(Object.keys(pictures).sort()).toEqual([...new Set(Object.values(boardPlaces))].sort());
  // The new party shows the furniture of the old one.
  expect(boardPlaces[rooms.officePartyNew]).toBe(boardPlaces[rooms.officeParty]);
});

test('every event has a picture of the room where it takes place', async () => {
  const [{ pictures = {} }] = await eventPlaceSets(sets);
  const places = Object.values(eventScenes).map(({ room }) => `event-place/${room}`);
  expect(Object.keys(pictures)).toEqual([...new Set(places)]);
});

test('every figure has the animations that rooms play, and all its pictures', () => {
  const [{ pictures = {}, skeletons = {} }] = peopleSets();
  const byAll = 'idle idleAction wave approve float putDown surpriseStart surpriseIdle surpriseEnd clean';
  const byDesigners: Record<string, string[]> = {
    'Doravi/figure': ['highFive', 'trim', 'carry'],
    'Rirov/figure': ['highFive', 'sweep1', 'sweep2', 'carry'],
  };
  for (const [path, file] of Object.entries(skeletons)) {
    const data = new SkeletonData(file as SkeletonData['file']);
    expect(data.animationNames, path).toEqual(
      expect.arrayContaining([...byAll.split(' '), ...(byDesigners[path] ?? [])]),
    );
    // Throws if the animation moves a bone or slot that the skeleton lacks.
    for (const name of data.animationNames) data.rig.animation(name);
    expect(framesOf(file).filter((frame) => !pictures[frame])).toEqual([]);
  }
});
