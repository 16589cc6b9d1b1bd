import {
  build,
  covers,
  hangs,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

/** The places of the exhibits: the large one in the middle, and one on each side. */
const MAIN = [-118, -122] as const;
const LEFT = [-322, -190] as const;
const RIGHT = [262, -176] as const;
const TABLE = [78, -216] as const;
const fresh = { before: 'nothing' } as const;
/** A thing on another one. If several are on the same one, the largest `nearer` is in front. */
const on = ([x, y]: readonly [number, number], up: number, looks: Parameters<typeof stands>[2], nearer = 1) =>
  onThing(x, y - nearer, up, looks, fresh);

/** Three styles, each with one shocking colour: pop art in pink, a night with gold, the sea in blue. */
export const design: RoomDesign = {
  space: { ...spaces.hall, floor: -10, ceiling: 280, left: -455, right: 455 },
  ruin: 'flood',
  light: 'left',
  view: 'city',
  shell: { ceiling: surface('concrete', 'white', 'stone') },
  windows: [{ x: 20, up: 236, width: 168, height: 108 }],
  personHeight: 165,
  people: { Doravi: [-390, -89], Robin: [-260, -88], Rudur: [382, -83] },
  guests: { Tom: [20, -31] },
  things: {
    Walls: covers('lowerWalls', [
      surface('dots', 'sky', 'white'),
      surface('boards', 'dark', 'dark', 'gold'),
      surface('siding', 'white', 'sky'),
    ]),
    Walls2: covers('upperWalls', [
      surface('dots', 'sky', 'white'),
      surface('damask', 'dark', 'gold', 'gold'),
      surface('plaster', 'white', 'sky', 'white'),
    ]),
    Floor: covers(
      'floor',
      [
        surface('planks', 'honey', 'birch'),
        surface('marble', 'dark', 'faded'),
        surface('planks', 'birch', 'white'),
      ],
      { detail: 1.15 },
    ),
    Stairs: stands(
      212,
      -38,
      [
        build('own/plainStairs', 'white', 'rose', 'rose'),
        build('own/floatingStairs', 'gold', 'dark'),
        build('own/pianoStairs', 'blue', 'navy', 'blue'),
      ],
      { oldStays: true },
    ),
    Fence: stands(
      0,
      -16,
      [
        build('own/barFence', 'rose', 'rose'),
        build('own/glassFence', 'mustard', 'gold'),
        build('own/ringFence', 'blue', 'white'),
      ],
      { oldStays: true },
    ),
    Paintings: onWall(
      -268,
      242,
      [
        build('own/popPictures', 'teal', 'white', 'mustard'),
        build('own/nightPictures', 'mustard', 'gold', 'cream'),
        build('own/seaPictures', 'blue', 'white', 'sky'),
      ],
      fresh,
    ),
    Paintings2: onWall(
      264,
      242,
      [
        build('own/popRow', 'teal', 'white', 'blush'),
        build('own/nightRow', 'mustard', 'gold', 'cream'),
        build('own/seaRow', 'navy', 'white', 'sky'),
      ],
      fresh,
    ),
    Painting: onWall(
      146,
      108,
      [
        build('own/bigLips', 'rose', 'white'),
        build('own/bigLines', 'mustard', 'gold'),
        build('own/bigWave', 'blue', 'white', 'sky'),
      ],
      { ...fresh, size: 0.86 },
    ),
    SmallPaintings: onWall(
      -326,
      130,
      [
        build('own/smallPop', 'rose', 'white', 'sky'),
        build('own/smallNight', 'mustard', 'gold', 'cream'),
        build('own/smallSea', 'blue', 'white', 'sky'),
      ],
      fresh,
    ),
    Showcases: stands(
      146,
      -26,
      [
        build('own/jarCase', 'rose', 'white', 'mustard'),
        build('own/goldCase', 'gold', 'dark'),
        build('own/shellCase', 'white', 'blue'),
      ],
      { ...fresh, size: 0.9 },
    ),
    Installation: on(LEFT, 13, [
      build('own/umbrellas', 'rose', 'oak', 'white'),
      build('own/televisions', 'mustard', 'dark', 'gold'),
      build('own/pearls', 'blue', 'white', 'sky'),
    ]),
    Installation2: on(RIGHT, 13, [
      build('own/balloonDog', 'rose'),
      build('own/lightTubes', 'mustard', 'dark'),
      build('own/bigHand', 'blue', 'white'),
    ]),
    MainObjectBase: stands(
      ...MAIN,
      [
        build('own/tinBase', 'rose', 'white'),
        build('own/templeBase', 'gold', 'dark'),
        build('own/drumBase', 'blue', 'white', 'sky'),
      ],
      fresh,
    ),
    MainObjectMiddle: on(MAIN, 62, [
      build('own/doughnuts', 'rose', 'white', 'mustard'),
      build('own/planet', 'mustard', 'oak', 'coral'),
      build('own/waves', 'blue', 'white'),
    ]),
    MainObjectTop: on(
      MAIN,
      128,
      [
        build('own/cherries', 'coral', 'oak', 'white'),
        build('own/goldBird', 'gold', 'dark'),
        build('own/whale', 'blue'),
      ],
      2,
    ),
    Lamps: hangs(-60, -70, [
      build('own/railSpots', 'rose', 'white'),
      build('own/bulbSpots', 'gold', 'dark'),
      build('own/ringSpots', 'white', 'navy', 'cream'),
    ]),
    Ropes: stands(
      MAIN[0],
      -196,
      [
        build('own/brassRopes', 'rose', 'gold'),
        build('own/blockRopes', 'mustard', 'dark', 'gold'),
        build('own/buoyRopes', 'blue', 'white', 'navy'),
      ],
      { ...fresh, size: 0.9 },
    ),
    GalleryTable: stands(
      ...TABLE,
      [
        build('own/cubeTable', 'white', 'rose', 'rose'),
        build('own/clothTable', 'dark', 'gold', 'mustard'),
        build('own/archTable', 'white', 'blue'),
      ],
      { ...fresh, size: 0.92 },
    ),
    Buffet: on(TABLE, 69, [
      build('own/punch', 'blush', 'rose'),
      build('own/bottles', 'gold'),
      build('own/lemonade', 'sky', 'white'),
    ]),
    Snacks: on(
      TABLE,
      69,
      [build('own/cupcakes', 'white', 'rose'), build('own/canapes', 'gold'), build('own/seafood', 'white')],
      2,
    ),
  },
  fixed: {
    paints: {
      ...stands(-60, -205, [build('site/paints', 'rose', 'sky', 'mustard')]),
      fromTask: 8,
      untilTask: 11,
    },
    ladder: {
      ...stands(104, -150, [build('site/ladder', 'birch', 'oak', 'rose')]),
      fromTask: 8,
      untilTask: 12,
    },
    crates: {
      ...stands(-322, -185, [build('site/crates', 'birch', 'oak', 'rose')]),
      fromTask: 8,
      untilTask: 14,
    },
    portal: stands(20, -14, [build('own/portal', 'white', 'stone')]),
    balcony: stands(0, -16, [build('own/balcony', 'white', 'rose')]),
    // On the nail that was left over.
    cat: { ...onWall(-124, 246, [build('own/cat', 'dark')], { size: 1.4 }), fromTask: 30 },
    dirtyGlass: { ...onWall(20, 236, [build('own/dirtyGlass', 'drab')]), untilTask: 2 },
    trash: { ...stands(-60, -190, [build('own/trash', 'oak', 'cream')]), untilTask: 1 },
    tools: { ...stands(-170, -120, [build('own/toolHeap', 'oak', 'copper')]), untilTask: 4 },
    rubble: { ...stands(232, -120, [build('own/rubble', 'stone', 'brick')]), untilTask: 6 },
    boxes: { ...stands(120, -165, [build('own/crates', 'birch', 'oak')]), untilTask: 8 },
    exhibits: { ...stands(95, -190, [build('own/crates', 'honey', 'walnut')]), fromTask: 13, untilTask: 19 },
    leftPlatform: { ...lies(...LEFT, [build('own/platform', 'white', 'rose')]), fromTask: 14 },
    rightPlatform: { ...lies(...RIGHT, [build('own/platform', 'white', 'rose')]), fromTask: 18 },
    dryPalm: { ...stands(478, -66, [build('own/dryPalm', 'white', 'drab')]), untilTask: 26 },
    freshPalm: { ...stands(478, -66, [build('own/freshPalm', 'white')]), fromTask: 26 },
    ribbon: { ...stands(20, -84, [build('own/ribbon', 'rose', 'gold')]), fromTask: 26, untilTask: 30 },
    dog: { ...stands(-566, -318, [build('own/bigDog', 'rose')]), isInFront: true },
  },
};
