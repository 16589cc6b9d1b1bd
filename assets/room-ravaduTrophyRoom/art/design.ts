import {
  build,
  covers,
  type DesignLook,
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

/** `x` of the fireplace. */
const HEARTH = 64;
/** In front of the chimney, where the fire burns. */
const FIRE = [66, -62] as const;
/** The stands for trophies, on both sides of the fireplace. */
const LEFT = [-94, -58] as const;
const RIGHT = [366, -58] as const;
const TABLE = [244, -222] as const;
const SOFA = [412, -166] as const;
const fresh = { before: 'nothing' } as const;

const old = (look: DesignLook): DesignLook => ({ ...look, isOld: true });

/** Three styles: a hunting lodge, the far north, presents from the desert. */
export const design: RoomDesign = {
  space: { ...spaces.box, left: -470, right: 490, vanish: 50, ceiling: 236, distance: 760 },
  ruin: 'dust',
  light: 'left',
  view: 'dusk',
  shell: { ceiling: surface('deck', 'walnut', 'oak') },
  windows: [{ x: -402, up: 104, width: 84, height: 112 }],
  personHeight: 152,
  people: { Doravi: [277, -104], Robin: [143, -88], Ravadu: [-11, -87] },
  guests: { Hakim: [-174, -111], William: [-94, -96] },
  things: {
    Wallpaper: covers('walls', [
      surface('damask', 'teal', 'gold', 'walnut'),
      surface('logs', 'birch', 'white', 'white'),
      surface('stars', 'plum', 'gold', 'copper'),
    ]),
    WallPanels: covers('lowerWalls', [
      surface('boards/panel', 'walnut', 'oak', 'walnut'),
      surface('siding', 'sky', 'white', 'white'),
      surface('mosaic', 'copper', 'plum', 'copper'),
    ]),
    Floor: covers('floor', [
      surface('herringbone', 'oak', 'honey'),
      surface('planks', 'birch', 'white'),
      surface('tiles', 'peach', 'copper'),
    ]),
    FireplaceFacing: onWall(HEARTH, 0, [
      build('own/stoneFacing', 'stone', 'walnut', 'sand'),
      build('own/tileFacing', 'white', 'sky', 'blue'),
      build('own/archFacing', 'peach', 'copper', 'gold'),
    ]),
    FireplaceMantel: onWall(HEARTH, 118, [
      build('own/beamMantel', 'walnut', 'oak', 'gold'),
      build('own/whiteMantel', 'white', 'birch', 'sky'),
      build('own/ballMantel', 'copper', 'plum', 'gold'),
    ]),
    Decor: onWall(
      HEARTH,
      134,
      [build('own/hunterDecor', 'gold'), build('own/northDecor', 'white'), build('own/eastDecor', 'copper')],
      fresh,
    ),
    TrophyFrames: onWall(
      LEFT[0] + 8,
      192,
      [
        build('own/medalFrames', 'walnut', 'gold', 'cream'),
        build('own/roundFrames', 'white', 'sky', 'sky'),
        build('own/pennants', 'plum', 'gold', 'copper'),
      ],
      fresh,
    ),
    Curtains: onWall(
      -402,
      130,
      [
        build('curtains/long', 'wine', 'gold', 'gold'),
        build('curtains/blind', 'white', 'birch', 'sky'),
        build('curtains/short', 'plum', 'copper', 'gold'),
      ],
      { ...fresh, size: 0.66 },
    ),
    BookShelf: stands(
      -290,
      -52,
      [
        build('own/lodgeShelf', 'walnut', 'oak', 'copper'),
        build('own/northShelf', 'white', 'birch', 'blue'),
        build('own/eastShelf', 'copper', 'walnut', 'plum'),
      ],
      fresh,
    ),
    TrophyStand: stands(
      ...LEFT,
      [
        build('own/cabinetStand', 'walnut', 'oak', 'gold'),
        build('own/pillarStand', 'white', 'birch', 'sky'),
        build('own/jarStand', 'plum', 'copper', 'gold'),
      ],
      fresh,
    ),
    TrophyStand2: stands(
      ...RIGHT,
      [
        build('own/cabinetStand', 'walnut', 'oak', 'gold'),
        build('own/pillarStand', 'white', 'birch', 'sky'),
        build('own/jarStand', 'plum', 'copper', 'gold'),
      ],
      fresh,
    ),
    Plant: stands(
      -446,
      -84,
      [
        build('houseplant/palm', 'copper', 'gold', 'copper'),
        build('houseplant/monstera', 'white', 'sky', 'blue'),
        build('planter/lavender', 'copper', 'plum', 'gold'),
      ],
      { ...fresh, size: 0.9 },
    ),
    Plant2: stands(
      458,
      -62,
      [
        build('houseplant/monstera', 'copper', 'gold', 'copper'),
        build('houseplant/palm', 'white', 'sky', 'blue'),
        build('planter/pots', 'plum', 'copper', 'gold'),
      ],
      { ...fresh, size: 0.9 },
    ),
    Armchair: stands(
      -330,
      -172,
      [
        build('own/leatherChair', 'copper', 'walnut', 'gold'),
        build('armchair/square', 'sky', 'birch', 'white'),
        build('armchair/carved', 'plum', 'copper', 'gold'),
      ],
      { faces: 'right' },
    ),
    Sofa: stands(
      ...SOFA,
      [
        build('sofa/round', 'copper', 'walnut', 'gold'),
        build('sofa/square', 'sky', 'birch', 'white'),
        build('sofa/carved', 'plum', 'copper', 'gold'),
      ],
      { faces: 'left', size: 0.88 },
    ),
    SofaPillows: onThing(
      SOFA[0],
      inFrontOf(SOFA, 2),
      43,
      [
        build('pillows/three', 'wine', 'mustard'),
        build('pillows/round', 'white', 'birch', 'blue'),
        build('pillows/rolls', 'mustard', 'copper', 'coral'),
      ],
      { ...fresh, faces: 'left', size: 0.8 },
    ),
    SideTable: stands(
      ...TABLE,
      [
        build('own/globeTable', 'copper', 'walnut'),
        build('coffeeTable/box', 'white', 'birch', 'sky'),
        build('coffeeTable/round', 'green', 'plum'),
      ],
      { ...fresh, size: 0.9 },
    ),
    Lamps: hangs(
      -206,
      -120,
      [
        build('own/antlerLamp', 'cream', 'walnut'),
        build('own/shipLamp', 'white', 'blue'),
        build('own/roundLamp', 'copper', 'gold', 'plum'),
      ],
      fresh,
    ),
  },
  fixed: {
    hearth: onWall(HEARTH, 0, [build('own/hearth', 'stone', 'drab', 'walnut')]),
    chimneySoot: { ...onWall(HEARTH, 0, [build('own/chimneySoot', 'dark')]), untilTask: 7 },
    oldPicture: {
      ...onWall(206, 176, [old(build('own/fadedPicture', 'walnut', 'oak', 'cream'))]),
      untilTask: 22,
    },
    oldPicture2: {
      ...onWall(-190, 178, [old(build('own/fadedPicture', 'oak', 'oak', 'cream'))]),
      untilTask: 22,
    },
    portraits: {
      ...onWall(-191, 174, [build('own/portraits', 'gold', 'sage')], { size: 0.72 }),
      fromTask: 32,
    },
    landscape: { ...onWall(216, 178, [build('own/landscape', 'gold')]), fromTask: 32 },
    conch: { ...stands(210, -58, [build('own/conch', 'walnut', 'gold')]), fromTask: 20 },
    oldTrophy: {
      ...stands(...LEFT, [old(build('own/oldTrophy', 'gold', 'walnut'))], { size: 1.3 }),
      untilTask: 2,
    },
    oldTrophy2: {
      ...stands(...RIGHT, [old(build('own/oldTrophy', 'steel', 'walnut'))], { size: 1.3 }),
      untilTask: 17,
    },
    oldRugs: { ...lies(10, -180, [old(build('own/oldRugs', 'wine', 'copper', 'mustard'))]), untilTask: 1 },
    rug: { ...lies(10, -182, [build('own/rug', 'wine', 'gold', 'mustard')]), fromTask: 25 },
    dustyLamps: { ...onWall(HEARTH, 154, [old(build('own/sconces', 'cream', 'gold'))]), untilTask: 26 },
    cleanLamps: { ...onWall(HEARTH, 154, [build('own/sconces', 'cream', 'gold')]), fromTask: 26 },
    letter: { ...stands(-40, -196, [build('own/letter', 'coral')]), fromTask: 10, untilTask: 11 },
    logs: {
      ...stands(-580, -300, [build('own/firewoodBasket', 'copper', 'walnut')], { size: 1.1 }),
      isInFront: true,
    },
  },
  parts: {
    ashes: { ...onWall(HEARTH, 0, [build('own/ashes', 'stone')]), untilTask: 10 },
    grate: { ...onWall(HEARTH, 0, [build('own/grate', 'gold')]), fromTask: 12 },
    flame: { ...onThing(...FIRE, 8, [build('own/flame', 'mustard')]), fromTask: 33 },
    cup: { ...onThing(...LEFT, 89, [build('own/bigCup', 'gold')]), fromTask: 4 },
    football: { ...onThing(...RIGHT, 89, [build('own/football', 'gold')]), fromTask: 19 },
    rose: { ...onThing(...TABLE, 42, [build('own/rose', 'coral')], { size: 0.9 }), fromTask: 34 },
  },
};
