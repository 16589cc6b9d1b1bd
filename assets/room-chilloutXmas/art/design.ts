import {
  build,
  covers,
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

const HEARTH = [-318, -46] as const;
const FIR = [206, -66] as const;
const TABLE = [-440, -150] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: grandmother's red and gold, white stars of the north, foxes in an autumn wood. */
export const design: RoomDesign = {
  space: { ...spaces.box, left: -455, right: 430, ceiling: 230, vanish: -20 },
  ruin: 'frost',
  light: 'left',
  view: 'snow',
  shell: {
    walls: surface('stripes/panel', 'peach', 'cream', 'white'),
    floor: surface('planks', 'honey'),
    ceiling: surface('plain', 'cream', 'white', 'white'),
  },
  windows: [
    { x: -20, up: 78, width: 226, height: 152 },
    { x: 346, up: 92, width: 92, height: 112 },
  ],
  people: { Doravi: [356, -96], Robin: [-112, -112], Rudur: [47, -108] },
  things: {
    Walls: covers('walls', [
      surface('damask/panel', 'teal', 'mint', 'walnut'),
      surface('stripes/panel', 'sky', 'white', 'white'),
      surface('boards/panel', 'wine', 'sage', 'copper'),
    ]),
    Curtains: onWall(
      -20,
      70,
      [
        build('curtains/long', 'wine', 'gold', 'gold'),
        build('curtains/short', 'white', 'birch', 'blue'),
        build('curtains/long', 'copper', 'walnut', 'cream'),
      ],
      { size: 1.4, before: 'nothing', detail: 1.3 },
    ),
    Curtains2: onWall(
      346,
      84,
      [
        build('curtains/short', 'wine', 'gold', 'gold'),
        build('curtains/blind', 'white', 'birch', 'blue'),
        build('curtains/short', 'copper', 'walnut', 'cream'),
      ],
      fresh,
    ),
    Fireplace: stands(
      ...HEARTH,
      [
        build('own/brickFire', 'brick', 'walnut', 'coral'),
        build('own/whiteFire', 'white', 'birch', 'blue'),
        build('own/tiledFire', 'oak', 'teal', 'copper'),
      ],
      { oldStays: true },
    ),
    WallDecor: onThing(
      HEARTH[0],
      inFrontOf(HEARTH),
      140,
      [
        build('own/redWreath', 'coral', 'gold'),
        build('own/heartWreath', 'white', 'birch', 'blue'),
        build('own/deerPlaque', 'copper', 'walnut', 'teal'),
      ],
      fresh,
    ),
    Fir: stands(
      ...FIR,
      [
        build('own/softFir', 'green', 'walnut', 'wine'),
        build('own/spikyFir', 'mint', 'birch', 'white'),
        build('own/roundFir', 'teal', 'walnut', 'copper'),
      ],
      fresh,
    ),
    FirDecor: onThing(
      ...FIR,
      0,
      [
        build('own/redDressing', 'coral', 'gold', 'mustard'),
        build('own/strawDressing', 'white', 'white', 'blue'),
        build('own/woodDressing', 'mustard', 'copper', 'cream'),
      ],
      fresh,
    ),
    Gifts: stands(
      FIR[0] + 2,
      -112,
      [
        build('own/parcels', 'coral', 'gold', 'green'),
        build('own/sackOfGifts', 'white', 'blue', 'sky'),
        build('own/train', 'teal', 'walnut', 'copper'),
      ],
      fresh,
    ),
    Chandelier: hangs(
      -20,
      -120,
      [
        build('own/candleRing', 'coral', 'gold', 'coral'),
        build('own/starLamp', 'cream', 'white', 'blue'),
        build('own/lanternLamp', 'copper', 'walnut', 'mustard'),
      ],
      { ...fresh, up: 22 },
    ),
    Lamps: hangs(
      -20,
      -70,
      [
        build('own/hangingLamps', 'coral', 'gold'),
        build('own/hangingStars', 'white', 'blue'),
        build('own/hangingLamps', 'teal', 'copper'),
      ],
      fresh,
    ),
    Garland: hangs(
      -20,
      -52,
      [
        build('own/bulbGarland', 'coral', 'gold', 'mustard'),
        build('own/starGarland', 'white', 'sky', 'blue'),
        build('own/fruitGarland', 'copper', 'teal', 'mustard'),
      ],
      fresh,
    ),
    SideTable: stands(...TABLE, [
      build('sideTable/carved', 'walnut', 'gold', 'coral'),
      build('sideTable/round', 'white', 'birch', 'blue'),
      build('sideTable/box', 'oak', 'copper', 'teal'),
    ]),
    Decor: onThing(
      TABLE[0],
      inFrontOf(TABLE),
      62,
      [
        build('own/cookies', 'coral'),
        build('own/snowGlobe', 'birch', 'white', 'sky'),
        build('own/nutBowl', 'copper'),
      ],
      fresh,
    ),
    Carpet: lies(
      -30,
      -172,
      [
        build('carpet/framed', 'wine', 'gold', 'green'),
        build('carpet/star', 'white', 'blue'),
        build('carpet/patches', 'copper', 'cream', 'teal'),
      ],
      fresh,
    ),
    Armchair: stands(
      -352,
      -204,
      [
        build('armchair/carved', 'wine', 'walnut', 'gold'),
        build('armchair/round', 'white', 'birch', 'sky'),
        build('armchair/square', 'teal', 'walnut', 'copper'),
      ],
      { faces: 'right' },
    ),
    // Beside the panel at the bottom of the screen, which shows the next task.
    Ottoman: stands(
      222,
      -214,
      [
        build('own/drumPouf', 'coral', 'gold', 'cream'),
        build('own/sledPouf', 'birch', 'white', 'blue'),
        build('own/mushroomPouf', 'copper', 'cream', 'white'),
      ],
      fresh,
    ),
    Plant: stands(452, -172, [
      build('own/poinsettia', 'coral', 'gold'),
      build('own/birches', 'blue', 'white'),
      build('own/holly', 'copper', 'walnut'),
    ]),
  },
  fixed: {
    catPortrait: onWall(-198, 146, [build('own/catPortrait', 'gold', 'mint', 'coral')], { size: 0.8 }),
    brokenWindow: { ...onWall(-20, 78, [build('own/brokenWindow', 'sky')]), untilTask: 1 },
    drift: { ...stands(-20, -62, [build('own/drift', 'snow')]), untilTask: 1 },
    ice: { ...lies(60, -190, [build('own/ice', 'sky')]), untilTask: 1 },
    moreIce: { ...lies(-190, -150, [build('own/ice', 'sky')]), untilTask: 1 },
    cartons: { ...stands(FIR[0], -84, [build('own/cartons', 'birch', 'oak')]), untilTask: 3 },
    frontChair: { ...stands(590, -330, [build('own/frontChair', 'peach', 'oak', 'teal')]), isInFront: true },
  },
  parts: { flame: onThing(HEARTH[0], HEARTH[1], 16, [build('own/flame', 'mustard')]) },
};
