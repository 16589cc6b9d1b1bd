import {
  build,
  covers,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { space } from './measures';

/** Where the right crib stands, with the height of its mattress. The left crib mirrors it. */
const CRIB = { x: 342, y: -66, bed: 53 };
/** The patterns of walls, ceiling and floor are large and soft, so less detail is enough. */
const soft = { detail: 1 } as const;
const fresh = { before: 'nothing' } as const;
const bigger = { ...fresh, size: 1.2 } as const;
const leftCrib = [-CRIB.x, CRIB.y] as const;
const rightCrib = [CRIB.x, CRIB.y] as const;

/**
 * Three styles, each in two halves: one sky by day and by night, beach and sea, a wood on both sides of a
 * hill.
 */
export const design: RoomDesign = {
  space,
  ruin: 'flood',
  light: 'left',
  view: 'sunset',
  shell: { ceiling: surface('plain', 'white') },
  windows: [{ x: 0, up: 84, width: 142, height: 118 }],
  people: { Doravi: [254, -189], Robin: [154, -149] },
  guests: { Kiana: [-203, -164], William: [-96, -108] },
  personHeight: 160,
  things: {
    Walls: covers(
      'walls',
      [
        build('own/dayAndNight', 'blush', 'white', 'lilac'),
        build('own/surf', 'peach', 'white', 'mint'),
        build('own/hills', 'cream', 'oak', 'sage'),
      ],
      soft,
    ),
    Ceiling: covers(
      'ceiling',
      [
        surface('stars', 'lilac', 'white', 'white'),
        surface('boards', 'white', 'mint', 'white'),
        surface('boards', 'cream', 'sage', 'oak'),
      ],
      soft,
    ),
    Floor: covers(
      'floor',
      [
        surface('planks', 'honey', 'birch'),
        surface('deck', 'sand', 'birch'),
        surface('herringbone', 'birch', 'oak'),
      ],
      soft,
    ),
    Curtains: onWall(0, 78, [
      build('own/cloudCurtains', 'blush', 'white', 'lilac'),
      build('own/sailCurtains', 'coral', 'honey', 'teal'),
      build('own/leafCurtains', 'mustard', 'oak', 'sage'),
    ]),
    WindowDecor: onWall(
      0,
      78,
      [
        build('own/cloudSill', 'blush', 'white', 'lilac'),
        build('own/harbourSill', 'coral', 'honey', 'teal'),
        build('own/gardenSill', 'mustard', 'oak', 'sage'),
      ],
      fresh,
    ),
    Photos: onWall(
      0,
      191,
      [
        build('own/cloudFrames', 'rose', 'white', 'lilac'),
        build('own/portholes', 'coral', 'honey', 'teal'),
        build('own/woodFrames', 'mustard', 'oak', 'sage'),
      ],
      fresh,
    ),
    Garland: onWall(
      0,
      268,
      [
        build('own/starGarland', 'rose', 'white', 'lilac'),
        build('own/flagGarland', 'coral', 'white', 'teal'),
        build('own/leafGarland', 'mustard', 'white', 'sage'),
      ],
      fresh,
    ),
    ShelfItems: onWall(
      0,
      140,
      [
        build('own/starShelf', 'rose', 'white', 'lilac'),
        build('own/seaShelf', 'coral', 'white', 'teal'),
        build('own/woodShelf', 'mustard', 'oak', 'sage'),
      ],
      fresh,
    ),
    LeftCanopy: stands(
      -CRIB.x,
      CRIB.y + 15,
      [
        build('own/tulle', 'blush', 'gold', 'white'),
        build('own/sailCanopy', 'coral', 'honey', 'coral'),
        build('own/twigs', 'cream', 'oak', 'mustard'),
      ],
      fresh,
    ),
    RightCanopy: stands(
      CRIB.x,
      CRIB.y + 15,
      [
        build('own/tulle', 'lilac', 'gold', 'white'),
        build('own/sailCanopy', 'mint', 'honey', 'teal'),
        build('own/twigs', 'sage', 'oak', 'sage'),
      ],
      fresh,
    ),
    LeftCrib: stands(
      ...leftCrib,
      [
        build('own/cloudCrib', 'white', 'rose', 'blush'),
        build('own/boatCrib', 'coral', 'honey', 'white'),
        build('own/foxCrib', 'honey', 'oak', 'mustard'),
      ],
      bigger,
    ),
    RightCrib: stands(
      ...rightCrib,
      [
        build('own/cloudCrib', 'white', 'lilac', 'lilac'),
        build('own/boatCrib', 'teal', 'honey', 'white'),
        build('own/foxCrib', 'honey', 'oak', 'sage'),
      ],
      bigger,
    ),
    LeftBedding: onThing(
      ...leftCrib,
      CRIB.bed,
      [
        build('own/starBedLeft', 'blush', 'white', 'rose'),
        build('own/stripedBedLeft', 'white', 'white', 'coral'),
        build('own/patchedBedLeft', 'mustard', 'cream', 'coral'),
      ],
      bigger,
    ),
    RightBedding: onThing(
      ...rightCrib,
      CRIB.bed,
      [
        build('own/starBedRight', 'lilac', 'white', 'plum'),
        build('own/stripedBedRight', 'white', 'white', 'teal'),
        build('own/patchedBedRight', 'sage', 'cream', 'green'),
      ],
      bigger,
    ),
    LeftMobile: onThing(
      -CRIB.x,
      CRIB.y - 3,
      140,
      [
        build('own/starMobile', 'rose', 'gold'),
        build('own/whaleMobile', 'honey', 'coral'),
        build('own/birdMobile', 'oak', 'mustard'),
      ],
      fresh,
    ),
    RightMobile: onThing(
      CRIB.x,
      CRIB.y - 3,
      140,
      [
        build('own/starMobile', 'lilac', 'gold'),
        build('own/whaleMobile', 'honey', 'teal'),
        build('own/birdMobile', 'oak', 'sage'),
      ],
      fresh,
    ),
    Ornaments: onWall(
      0,
      58,
      [
        build('own/cloudLights', 'rose', 'white', 'lilac'),
        build('own/buoys', 'coral', 'honey', 'teal'),
        build('own/mushrooms', 'coral', 'oak', 'green'),
      ],
      { ...fresh, detail: 1.25 },
    ),
    Carpet: lies(-12, -142, [
      build('own/cloudRug', 'blush', 'white', 'lilac'),
      build('own/shellRug', 'coral', 'white', 'teal'),
      build('own/meadowRug', 'grass', 'cream', 'sage'),
    ]),
    PlayMat: stands(-22, -222, [
      build('own/starGym', 'blush', 'white', 'lilac'),
      build('own/whaleGym', 'peach', 'honey', 'mint'),
      build('own/foxGym', 'mustard', 'oak', 'sage'),
    ]),
    Toys: stands(-222, -228, [
      build('own/cloudTrain', 'rose', 'gold', 'lilac'),
      build('own/paperBoats', 'coral', 'white', 'teal'),
      build('own/stackers', 'mustard', 'coral', 'green'),
    ]),
    RockingChair: stands(
      430,
      -192,
      [
        build('own/cloudChair', 'white', 'honey', 'lilac'),
        build('own/shellChair', 'coral', 'white', 'peach'),
        build('own/woodChair', 'oak', 'walnut', 'mustard'),
      ],
      { size: 0.88 },
    ),
    TeddyBear: stands(
      -402,
      -194,
      [
        build('own/cloudBear', 'honey', 'cream', 'rose'),
        build('own/sailorBear', 'birch', 'white', 'blue'),
        build('own/forestBear', 'oak', 'cream', 'coral'),
      ],
      { size: 0.88 },
    ),
  },
  fixed: {
    darkMoon: { ...onWall(0, 218, [build('own/darkMoon', 'faded', 'drab')], { size: 1.15 }), untilTask: 4 },
    moonLamp: { ...onWall(0, 218, [build('own/moonLamp', 'gold', 'white')], { size: 1.15 }), fromTask: 4 },
    boards: { ...onWall(0, 84, [build('own/boards', 'shabby', 'drab')]), untilTask: 4 },
    cracks: { ...onWall(-200, 150, [build('own/cracks', 'drab')]), untilTask: 2 },
    leak: { ...stands(210, -70, [build('own/leak', 'steel', 'water')]), untilTask: 3 },
    rubbish: { ...stands(-340, -110, [build('own/rubbish', 'drab', 'shabby', 'faded')]), untilTask: 1 },
    leftCarton: {
      ...stands(...leftCrib, [build('own/cartons', 'honey', 'rose', 'walnut')], { size: 1.2 }),
      fromTask: 4,
      untilTask: 12,
    },
    rightCarton: {
      ...stands(...rightCrib, [build('own/cartons', 'honey', 'lilac', 'walnut')], { size: 1.2 }),
      fromTask: 4,
      untilTask: 12,
    },
    leftFrame: {
      ...stands(...leftCrib, [build('own/frame', 'birch', 'honey')], { size: 1.2 }),
      fromTask: 12,
      untilTask: 13,
    },
    rightFrame: {
      ...stands(...rightCrib, [build('own/frame', 'birch', 'honey')], { size: 1.2 }),
      fromTask: 12,
      untilTask: 14,
    },
    pram: { ...stands(14, -62, [build('own/pram', 'blush', 'gold', 'lilac')]), untilTask: 15 },
    emptierPram: {
      ...stands(14, -62, [build('own/emptierPram', 'blush', 'gold', 'lilac')]),
      fromTask: 15,
      untilTask: 16,
    },
    planks: {
      ...stands(26, -66, [build('own/loosePlanks', 'birch', 'coral')]),
      fromTask: 24,
      untilTask: 25,
    },
    shelves: { ...onWall(0, 134, [build('own/shelves', 'birch', 'honey')]), fromTask: 25 },
    mess: { ...stands(328, -226, [build('own/mess', 'coral', 'gold', 'sky')]), fromTask: 4, untilTask: 28 },
    toyBasket: { ...stands(328, -226, [build('own/toyBasket', 'honey', 'oak', 'sky')]), fromTask: 28 },
    bigShoes: {
      ...stands(-496, -292, [build('own/bigShoes', 'rose', 'white', 'lilac')], { size: 0.56 }),
      isInFront: true,
    },
  },
};
