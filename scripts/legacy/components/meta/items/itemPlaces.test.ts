import { globals, make, node } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { itemPlaces } from '#scripts/configs/meta/itemVocabulary';
import { rooms } from '#scripts/configs/meta/rooms';
import { itemPlaceMetaComponent } from './itemPlaceMetaComponent';
import { itemPositionPlaceMetaComponent } from './itemPositionPlaceMetaComponent';
import { itemsManagerMetaComponent } from './itemsManagerMetaComponent';

afterEach(() => {
  delete globals.currentRoom;
});

type Kind = keyof typeof itemPlaces;
type Box = [x: number, y: number, width: number, height: number];

const at = ([x, y, width, height]: Box) => ({ x, y, width, height, anchorX: 0, anchorY: 0 });

function surface(room: keyof typeof rooms, kind: Kind, box: Box) {
  globals.currentRoom = { uid: 'room', configId: rooms[room] };
  const place = make(itemPositionPlaceMetaComponent, { itemPlaceId: itemPlaces[kind] });
  node({ ...at(box), components: [place] });
  return place;
}

/** The floor reaches from the viewer's feet (−100) to the back wall (0). */
const floor: Box = [-50, -100, 100, 100];

// Each row ends with a point, and the size of things there. On most floors, sizes grow evenly towards the
// viewer. In the yard they grow exponentially, and beyond the limit of a room more slowly: 1.7, 1.4 and 2.15
// stand where even growth would give 1.27, 1.5 and 2.2.
test.each<[string, keyof typeof rooms, Kind, Box, [number, number], number]>([
  ['the front of a floor', 'kindergarten', 'bottom', floor, [0, -100], 2],
  ['the back of a floor', 'kindergarten', 'bottom', floor, [0, 0], 1],
  ['the back of a steeper room', 'magicSalon', 'bottom', floor, [0, 0], 1.55],
  ['the first yard in the middle', 'officeFrontYard', 'bottom', floor, [0, -25], 0.87],
  ['the first yard near its edge', 'officeFrontYard', 'bottom', floor, [0, -58.75], 1.7],
  ['the junkyard, beyond the limit for sizes', 'junkyard', 'bottom', floor, [0, -114.2857], 1.4],
  ['the hotel room, within the limit for sizes', 'hotelRoom', 'bottom', floor, [0, -40], 1.75],
  ['the hotel room, beyond the limit for sizes', 'hotelRoom', 'bottom', floor, [0, -76], 2.15],
  ['the ceiling', 'officeStudio', 'top', [-50, 0, 100, 100], [0, 50], 0.7],
  ['a wall on the left', 'kindergarten', 'leftSide', [-100, -50, 100, 100], [-100, 0], 1],
])('things get their size from where they stand: %s', (_, room, kind, box, [x, y], scale) => {
  expect(surface(room, kind, box).findPositionRatio({ x, y }).scale).toBeCloseTo(scale, 2);
});

test('a wall seen face on changes neither the size nor the lean of an item', () => {
  expect(surface('kindergarten', 'front', floor).findPositionRatio({ x: 0, y: 0 })).toEqual({});
});

test('items on the left and right of the middle lean in opposite directions', () => {
  const place = surface('officeStudio', 'bottom', floor);
  const leans = [-50, 0, 50].map((x) => place.findPositionRatio({ x, y: 0 }).rotationX);
  expect(leans).toEqual([100, -0, -100]);
});

test('an item stands on one kind of place, or on none if it touches two or a blocked one', () => {
  const rows: [Kind, Box][] = [
    ['bottom', [0, 0, 100, 100]],
    ['front', [0, 100, 100, 100]],
    ['blocked', [40, 40, 20, 20]],
  ];
  const places = rows.map(([kind, box]) =>
    node({ ...at(box), components: [make(itemPlaceMetaComponent, { itemPlaceId: itemPlaces[kind] })] }),
  );
  const manager = make(itemsManagerMetaComponent, { itemsPlacesParent: node({ children: places }) });
  manager.prepareItemsPlaces();
  const find = (x: number, y: number) => manager.findItemPlace({ x, y, width: 10, height: 10 });
  expect([find(5, 5), find(5, 150), find(5, 95), find(45, 45), find(300, 0)]).toEqual([
    itemPlaces.bottom,
    itemPlaces.front,
    false,
    false,
    false,
  ]);
  places[2].active = false;
  expect(find(45, 45)).toBe(itemPlaces.bottom);
});

test('the game puts new items only into suitable places, and only where they fit', () => {
  const place = make(itemPlaceMetaComponent, { itemPlaceId: itemPlaces.bottom });
  node({ ...at([10, 20, 100, 60]), components: [place] });
  const size = { width: 40, height: 20 };
  expect(place.getSuitablePlacePoint(size)).toEqual([]);
  place.suitableForPlaceItem = true;
  const points = place.getSuitablePlacePoint(size);
  expect(points).toHaveLength(30);
  expect(points.every(({ x, y }) => x >= 30 && x <= 90 && y >= 30 && y <= 70)).toBe(true);
});
