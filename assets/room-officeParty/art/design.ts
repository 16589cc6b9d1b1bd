import {
  build,
  hangs,
  inFrontOf,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const BAR = [338, -58] as const;
const fresh = { before: 'nothing' } as const;

/** The desk on which the records are played. */
const DESK = [-362, -62] as const;

/** Three styles: a beach in the office, a night of neon, the circus is in town. */
export const design: RoomDesign = {
  space: { ...spaces.box, left: -470, right: 470, floor: -40, ceiling: 226 },
  ruin: 'lived',
  light: 'left',
  view: 'dusk',
  shell: {
    walls: surface('stripes/panel', 'mint', 'teal'),
    floor: surface('herringbone', 'honey', 'oak'),
    ceiling: surface('plain', 'white', 'mint', 'white'),
  },
  windows: [{ x: -30, up: 80, width: 290, height: 146 }],
  darkness: {
    fromTask: 1,
    paint: 'navy',
    depth: 0.8,
    lights: [
      [-30, 130, 230, 'plum'],
      [-30, 230, 200],
      [-330, 230, 170],
      [270, 230, 170],
      [-60, -170, 360, 'rose'],
      [-370, 20, 230, 'blue'],
      [360, 50, 270, 'mustard'],
      [420, -190, 170, 'teal'],
      [-430, -190, 170, 'coral'],
    ],
  },
  people: { Party_Office_Doravi: [-205, -128], Party_Office_Robin: [-75, -120] },
  guests: { Party_Office_Rudur: [70, -112] },
  things: {
    DiscoBall: hangs(
      -30,
      -120,
      [
        build('disco/star', 'mustard', 'coral', 'peach'),
        build('disco/ball', 'sky', 'steel', 'rose'),
        build('disco/planet', 'wine', 'gold', 'cream'),
      ],
      fresh,
    ),
    Bar: stands(
      ...BAR,
      [
        build('bar/tiki', 'honey', 'oak', 'coral'),
        build('bar/neon', 'plum', 'dark', 'rose'),
        build('bar/striped', 'wine', 'cream', 'gold'),
      ],
      fresh,
    ),
    BarChairs: stands(
      BAR[0],
      -104,
      [
        build('barStools/barrels', 'oak', 'walnut', 'coral'),
        build('barStools/round', 'rose', 'steel', 'blue'),
        build('barStools/backed', 'gold', 'wine', 'cream'),
      ],
      fresh,
    ),
    Cocktails: onThing(
      BAR[0],
      inFrontOf(BAR),
      96,
      [
        build('cocktails/tropical', 'coral'),
        build('cocktails/neon', 'rose'),
        build('cocktails/milk', 'cream'),
      ],
      fresh,
    ),
    Cake: stands(
      218,
      -226,
      [
        build('cake/tiers', 'honey', 'coral', 'mustard'),
        build('cake/record', 'dark', 'rose', 'blue'),
        build('cake/doughnuts', 'cream', 'wine', 'gold'),
      ],
      fresh,
    ),
    Decor: stands(
      -462,
      -158,
      [
        build('own/flamingo', 'coral', 'sand'),
        build('own/robot', 'blue', 'steel', 'rose'),
        build('own/circus', 'wine', 'gold', 'cream'),
      ],
      fresh,
    ),
    Garlands: hangs(
      0,
      -66,
      [
        build('garland/paper', 'coral', 'mustard', 'teal'),
        build('garland/bulbs', 'rose', 'blue', 'lilac'),
        build('garland/flags', 'wine', 'cream', 'gold'),
      ],
      fresh,
    ),
    DjDesk: stands(
      ...DESK,
      [
        build('dj/bamboo', 'oak', 'honey', 'coral'),
        build('dj/waves', 'navy', 'rose', 'sky'),
        build('dj/star', 'wine', 'gold', 'cream'),
      ],
      fresh,
    ),
    Food: stands(
      -306,
      -232,
      [
        build('food/fruit', 'honey', 'oak', 'teal'),
        build('food/burgers', 'dark', 'steel', 'blue'),
        build('food/sweets', 'cream', 'gold', 'wine'),
      ],
      fresh,
    ),
    Balloons: stands(
      170,
      -50,
      [
        build('balloons/bunch', 'coral', 'mustard', 'teal'),
        build('balloons/hearts', 'rose', 'sky', 'lilac'),
        build('balloons/column', 'wine', 'gold', 'cream'),
      ],
      fresh,
    ),
    WallLamp: onWall(
      -236,
      138,
      [
        build('neon/flamingo', 'coral', 'teal'),
        build('neon/note', 'sky', 'navy'),
        build('neon/heart', 'mustard', 'wine'),
      ],
      fresh,
    ),
    DanceFloor: lies(
      -100,
      -128,
      [
        build('danceFloor/rainbow', 'coral', 'mustard', 'teal'),
        build('danceFloor/checks', 'rose', 'blue', 'lilac'),
        build('danceFloor/rings', 'wine', 'gold', 'peach'),
      ],
      { ...fresh, size: 1.2 },
    ),
    /** Belongs to the room's items, but the game never places it: the cat that is visible is in `fixed`. */
    Cat: stands(448, -150, [build('own/cat', 'coral', 'mustard')], fresh),
  },
  fixed: {
    cat: stands(448, -150, [build('own/cat', 'coral', 'mustard')]),
    pinboard: onWall(205, 128, [build('own/pinboard', 'birch', 'oak')]),
    drawingTable: { ...stands(338, -60, [build('own/drawingTable', 'birch', 'oak', 'coral')]), untilTask: 3 },
    plant: { ...stands(-362, -60, [build('houseplant/monstera', 'coral', 'white', 'gold')]), untilTask: 10 },
    boxes: { ...stands(-340, -130, [build('site/boxes', 'honey', 'white')]), untilTask: 8 },
    mannequin: stands(462, -64, [build('own/mannequin', 'cream', 'oak', 'coral')]),
    speaker: {
      ...stands(-612, -345, [build('own/speaker', 'dark', 'rose')], { size: 0.72 }),
      isInFront: true,
    },
  },
  parts: {
    beams: onThing(-30, -120, 0, [build('own/beams', 'rose', 'sky', 'mustard')]),
  },
};
