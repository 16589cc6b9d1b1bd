import { definePrefab, make, type Node, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { character } from '#assets/rooms/characters';
import { OldFurniture } from '#assets/rooms/OldFurniture';
import { frameAt, type Piece, piece, skeletonAt } from '#assets/rooms/pieces';
import type { ThingPlace } from '#assets/rooms/thingView';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import { itemPlaces } from '#scripts/configs/meta/itemVocabulary';
import { rooms } from '#scripts/configs/meta/rooms';
import { itemHideOnEventMetaComponent } from '#scripts/legacy/components/meta/items/itemHideOnEventMetaComponent';
import { itemPlaceMetaComponent } from '#scripts/legacy/components/meta/items/itemPlaceMetaComponent';
import { itemPositionPlaceMetaComponent } from '#scripts/legacy/components/meta/items/itemPositionPlaceMetaComponent';
import { itemsManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsManagerMetaComponent';
import { itemsSpawnManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsSpawnManagerMetaComponent';
import { cleanerRoomMetaComponent } from '#scripts/legacy/components/meta/rooms/cleanerRoomMetaComponent';
import {
  DisplayByTaskConfig,
  RoomDisplayByTasksComponent,
} from '#scripts/legacy/components/meta/rooms/RoomDisplayByTasksComponent';
import { roomMetaComponent } from '#scripts/legacy/components/meta/rooms/roomMetaComponent';
import { taskItemInfo } from '#scripts/legacy/components/meta/rooms/TaskScenery';
import { studioFrontYardBoxesMetaComponent } from '#scripts/legacy/components/room-scene/rooms/studioFrontYardBoxesMetaComponent';
import { studioFrontYardDoorplateMetaComponent } from '#scripts/legacy/components/room-scene/rooms/studioFrontYardDoorplateMetaComponent';
import { studioFrontYardTruckControllerMetaComponent } from '#scripts/legacy/components/room-scene/rooms/studioFrontYardTruckControllerMetaComponent';
import { studioFrontYardTruckMetaComponent } from '#scripts/legacy/components/room-scene/rooms/studioFrontYardTruckMetaComponent';

const BUNDLE = 'room-officeFrontYard';
const [FIX_GARAGE_DOOR, HANG_DOORPLATE] = [1, 6];

export const places: Record<string, ThingPlace> = {
  FacadeFlowers: { x: -330, y: -92, base: 400, foot: 24 },
  Tree: { x: -800, y: -210, base: 150, foot: 24 },
  Mailbox: { x: 176, y: -230, base: 90, foot: 16 },
};

const own = ({ picture, ...place }: Piece): Node => piece({ ...place, picture: `${BUNDLE}/${picture}` });

/** Things that stand there until the player has chosen new ones, at the size that they have there. */
const before: [thing: string, group: keyof typeof itemGroups, size: number][] = [
  ['FacadeFlowers', 'facadeFlowers', 0.6],
  ['Tree', 'gardenTree', 0.7],
  ['Mailbox', 'mailboxes', 1],
];

const junk: Piece[] = [
  { picture: 'mess/boxes', x: 1010, y: -170, scale: 1.05 },
  { picture: 'mess/tyres', x: 860, y: -330, scale: 1.15 },
  { picture: 'mess/planks', x: -560, y: -400, scale: 1.25 },
  { picture: 'mess/chair', x: -170, y: -330, scale: 1.1 },
  { picture: 'mess/barrel', x: -600, y: -120, scale: 0.95 },
];

/** Leaves go first, then weeds, then what is left on the ground and on the walls. */
const dirt: Piece[][] = [
  [
    { picture: 'mess/leaves', x: -420, y: -230 },
    { picture: 'mess/leaves', x: 60, y: -360, scale: 1.3, flip: true },
    { picture: 'mess/leaves-2', x: 420, y: -190, scale: 0.9 },
    { picture: 'mess/leaves-2', x: -880, y: -380, scale: 1.3 },
    { picture: 'mess/leaves', x: 760, y: -450, scale: 1.2 },
  ],
  [
    { picture: 'mess/weeds', x: -480, y: -70, scale: 0.8, foot: 12 },
    { picture: 'mess/weeds-2', x: 196, y: -66, scale: 0.75, foot: 12 },
    { picture: 'mess/weeds', x: 640, y: -80, scale: 0.9, foot: 12, flip: true },
    { picture: 'mess/weeds-2', x: -960, y: -250, scale: 1.2, foot: 12 },
    { picture: 'mess/weeds', x: 1010, y: -260, scale: 1.25, foot: 12 },
  ],
  [
    { picture: 'mess/puddle', x: 470, y: -330, scale: 1.2 },
    { picture: 'mess/puddle', x: -700, y: -470, scale: 1.15, flip: true },
    { picture: 'mess/stain', x: -440, y: 160 },
    { picture: 'mess/stain', x: 150, y: 190, flip: true },
    { picture: 'mess/cobweb', x: -420, y: 204, scale: 0.8 },
    { picture: 'mess/cobweb', x: 184, y: 140, scale: 0.7, flip: true },
  ],
];

/** The house and everything on it are drawn around one origin, and placed here together. */
const HOUSE = { x: 70, y: -40, scale: 0.9 };
const onHouse = (x: number, y: number) => ({
  x: HOUSE.x + x * HOUSE.scale,
  y: HOUSE.y + y * HOUSE.scale,
  scale: HOUSE.scale,
});

/** The new doorplate, with the studio's name. Until it is hung, the old one hangs there, whole or broken. */
function doorplate(): Node[] {
  const place = onHouse(365, 300);
  const spine = skeletonAt(`${BUNDLE}/scene/doorplate-breaks`);
  const broken = own({ picture: 'scene/doorplate-broken', ...place });
  const name = localText('body', {
    y: 9,
    width: 180,
    height: 46,
    label: { fontSize: 32, overflow: 'shrink' },
  });
  const plate = own({ picture: 'scene/doorplate', ...place }).addChild(name.node);
  const sprite = broken.getComponent(Sprite);
  plate.attach(make(studioFrontYardDoorplateMetaComponent, { sprite, spine, studioName: name.label }));
  const taskConfigs = [new DisplayByTaskConfig({ taskId: HANG_DOORPLATE })];
  const old = node({
    components: [make(RoomDisplayByTasksComponent, { isActiveOnLoad: true, taskConfigs })],
    children: [node({ ...place, components: [spine] }), broken],
  });
  return [old, plate];
}

/** The movers pass along the road and leave their boxes behind. */
function movers(): Node[] {
  const boxesOutside = own({ picture: 'scene/boxes', x: 690, y: -170, foot: 16, active: false });
  const wheels = [-196, 176].map((x) => own({ picture: 'scene/wheel', x, y: 46 }));
  const stopSignals = own({ picture: 'scene/brake-light', x: 292, y: 96, active: false });
  const body = own({ picture: 'scene/truck', foot: 24 });
  const truck = make(studioFrontYardTruckMetaComponent, { wheels, wheelDiam: 92, stopSignals });
  const [stopPoint, offScreenPoint] = [node({ x: 640, y: -600 }), node({ x: -1700, y: -600 })];
  return [
    node({
      name: 'boxes',
      components: [make(studioFrontYardBoxesMetaComponent, { boxesOutside })],
      children: [boxesOutside],
    }),
    node({
      name: 'movers',
      components: [make(studioFrontYardTruckControllerMetaComponent, { truck, stopPoint, offScreenPoint })],
      children: [
        stopPoint,
        offScreenPoint,
        node({
          x: 1700,
          y: -600,
          active: false,
          components: [truck],
          children: [body, ...wheels, stopSignals],
        }),
      ],
    }),
  ];
}

/** An old thing that disappears when the player chooses a new one. */
function oldThing([thing, itemGroup, scale]: (typeof before)[number]): Node {
  const { x, y, foot } = places[thing];
  const rendererNode = own({ picture: `things/${thing}-0`, foot, scale });
  return node({
    x,
    y,
    components: [
      make(itemHideOnEventMetaComponent, { itemGroup, rendererNode }),
      make(OldFurniture, { successor: itemGroups[itemGroup] }),
    ],
    children: [rendererNode],
  });
}

function ground(): Node {
  const floor = { y: -300, width: 2300, height: 440 };
  const itemPlaceId = itemPlaces.bottom;
  return node({
    name: 'places',
    children: [
      node({
        ...floor,
        components: [make(itemPlaceMetaComponent, { itemPlaceId, suitableForPlaceItem: true })],
      }),
      // Deeper than the yard, so that things grow only gradually towards the viewer.
      node({
        y: -800,
        width: 2300,
        height: 1600,
        components: [make(itemPositionPlaceMetaComponent, { itemPlaceId })],
      }),
    ],
  });
}

const spots = (name: string, ...points: [x: number, y: number][]): Node =>
  node({ name, children: points.map(([x, y]) => node({ x, y })) });

export const room = definePrefab(() => {
  const oldDoor = own({ picture: 'scene/garage-old', ...onHouse(365, 3), foot: 14 });
  const newDoor = own({ picture: 'scene/garage', ...onHouse(365, 3), foot: 14 });
  const oldFurnitureItems = junk.map((one) => own({ ...one, foot: 16 }));
  const oldFurniture = node({ name: 'junk', children: oldFurnitureItems });
  const firstCleanSteps = dirt.map((layer, i) => node({ name: `dirt-${i + 1}`, children: layer.map(own) }));
  const firstDirty = node({
    name: 'dust',
    width: 2560,
    height: 1440,
    opacity: 70,
    color: { r: 120, g: 96, b: 70 },
    components: [make(Sprite, { spriteFrame: frameAt('resources/ui/backdrop/white'), type: 'sliced' })],
  });
  const cleaner = make(cleanerRoomMetaComponent, {
    firstDirty,
    firstCleanSteps,
    oldFurniture,
    oldFurnitureItems,
    taskFurnitureItems: [
      new taskItemInfo({ taskItemNodes: [oldDoor], requiredTaskId: FIX_GARAGE_DOOR }),
      new taskItemInfo({ taskItemNodes: [newDoor], requiredTaskId: FIX_GARAGE_DOOR, reversed: true }),
    ],
  });
  const itemsParent = node({
    name: 'items',
    children: [
      character('Character_Doravi', -90, -300, { isRoomOwner: true, isDesigner: true }),
      character('Character_Robin', 590, -240, { isRoomOwner: true, isDesigner: true }),
    ],
  });
  const [boxes, truck] = movers();
  const spawnManager = make(itemsSpawnManagerMetaComponent);
  const itemsPlacesParent = ground();
  const manager = make(itemsManagerMetaComponent, { itemsParent, itemsPlacesParent, spawnManager });
  return node({
    name: 'room',
    components: [make(roomMetaComponent, { roomConfig: rooms.officeFrontYard }), cleaner],
    children: [
      own({ picture: 'scene/yard', width: 2560, height: 1440 }),
      own({ picture: 'scene/house', ...HOUSE, foot: 60 }),
      oldDoor,
      newDoor,
      ...doorplate(),
      // Leaves, puddles and stains lie behind the old things, weeds grow in front of them.
      firstCleanSteps[2],
      firstCleanSteps[0],
      ...before.map(oldThing),
      firstCleanSteps[1],
      oldFurniture,
      boxes,
      itemsPlacesParent,
      node({ name: 'spawnPoints', components: [spawnManager] }),
      spots('cleaningSpots', [-420, -360], [420, -180]),
      spots('endSpots', [-90, -300], [590, -240]),
      spots('highFiveSpot', [120, -200]),
      node({ name: 'furniture', width: 2560, height: 1440, components: [manager], children: [itemsParent] }),
      truck,
      firstDirty,
    ],
  });
});
