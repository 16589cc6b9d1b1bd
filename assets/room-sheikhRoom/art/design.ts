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

const TABLE = [325, -165] as const;
const PORTRAIT = [-208, -135] as const;

/** Three styles: a thousand and one nights, a rose of marble, an oasis. */
export const design: RoomDesign = {
  space: { ...spaces.stage, floor: -42, ceiling: 330, distance: 760 },
  ruin: 'sand',
  light: 'right',
  view: 'night',
  shell: { ceiling: surface('stars', 'navy', 'gold') },
  people: { Doravi: [58, -204], Robin: [-62, -206], Sheikh: [190, -98], Karima: [292, -120] },
  things: {
    Floor: covers('floor', [
      surface('mosaic', 'sand', 'gold'),
      surface('checks', 'white', 'blush'),
      surface('herringbone', 'walnut'),
    ]),
    Walls: covers(
      'walls',
      [
        surface('stars/panel', 'navy', 'gold', 'walnut'),
        surface('damask/panel', 'blush', 'white', 'white'),
        surface('smallTiles/panel', 'teal', 'mint', 'walnut'),
      ],
      { detail: 1 },
    ),
    Facade: onWall(0, 0, [
      build('own/marbleBalcony', 'white', 'gold'),
      build('own/cushionBalcony', 'rose', 'copper', 'white'),
      build('own/gardenBalcony', 'green', 'gold', 'coral'),
    ]),
    Doors: onWall(0, 0, [
      build('own/panelDoors', 'wine', 'gold', 'gold'),
      build('own/paintedDoors', 'white', 'copper', 'rose'),
      build('own/glassDoors', 'walnut', 'gold', 'teal'),
    ]),
    Curtains: onWall(0, 0, [
      build('own/tiedCurtains', 'rose', 'gold', 'gold'),
      build('own/swagCurtains', 'plum', 'copper'),
      build('own/beadCurtains', 'mustard', 'gold', 'green'),
    ]),
    Mirror: onWall(205, 105, [
      build('own/archMirror', 'gold', 'gold', 'navy'),
      build('own/sunMirror', 'copper', 'copper', 'blush'),
      build('own/ovalMirror', 'walnut', 'gold', 'green'),
    ]),
    Carpet: lies(0, -165, [
      build('carpet/framed', 'wine', 'gold', 'gold'),
      build('carpet/round', 'rose', 'copper', 'cream'),
      build('carpet/patches', 'mustard', 'green', 'cream'),
    ]),
    Bed: stands(-350, -115, [
      build('own/domeBed', 'wine', 'gold', 'white'),
      build('own/shellBed', 'rose', 'copper', 'white'),
      build('own/tentBed', 'green', 'walnut', 'mustard'),
    ]),
    Cabinet: stands(205, -55, [
      build('own/inlaidChest', 'rose', 'gold', 'navy'),
      build('own/roundCabinet', 'white', 'copper', 'blush'),
      build('own/treasureChest', 'walnut', 'gold', 'teal'),
    ]),
    Flowers: stands(
      -118,
      -64,
      [
        build('vase/roses', 'teal', 'gold'),
        build('vase/tulips', 'white', 'copper', 'copper'),
        build('vase/sunflowers', 'blue', 'walnut', 'gold'),
      ],
      { oldStays: false },
    ),
    BottomPlants: stands(
      425,
      -62,
      [
        build('houseplant/palm', 'teal', 'navy', 'gold'),
        build('houseplant/ficus', 'white', 'copper', 'rose'),
        build('houseplant/monstera', 'walnut', 'gold', 'teal'),
      ],
      { size: 1.25 },
    ),
    Sofa: stands(385, -105, [
      build('sofa/carved', 'rose', 'gold', 'gold'),
      build('sofa/round', 'blush', 'copper', 'white'),
      build('sofa/square', 'green', 'walnut', 'mustard'),
    ]),
    Table: stands(...TABLE, [
      build('own/teaTable', 'gold', 'navy', 'wine'),
      build('own/trayTable', 'copper', 'white'),
      build('own/boxTable', 'walnut', 'gold', 'teal'),
    ]),
    Decor: onThing(
      ...TABLE,
      44,
      [build('own/teaSet', 'gold'), build('own/sweets', 'copper'), build('own/oracle', 'gold')],
      { before: 'nothing' },
    ),
    Armchair: stands(
      245,
      -195,
      [
        build('own/pouf', 'teal', 'gold', 'gold'),
        build('own/cushions', 'rose', 'blush', 'white'),
        build('own/legStool', 'mustard', 'walnut', 'gold'),
      ],
      { oldStays: false },
    ),
    Pet: stands(
      -310,
      -222,
      [
        build('own/parrot', 'gold', 'navy'),
        build('own/kitten', 'rose', 'copper'),
        build('own/peacock', 'mustard', 'walnut'),
      ],
      { before: 'nothing' },
    ),
    Chandelier: hangs(0, -130, [
      build('own/starLamps', 'gold', 'gold', 'wine'),
      build('own/crownLamps', 'copper', 'copper', 'white'),
      build('own/ballLamps', 'teal', 'gold', 'mustard'),
    ]),
    ClosedPortrait: stands(...PORTRAIT, [build('own/covered', 'wine', 'oak', 'gold')], {
      before: 'nothing',
      first: 1,
    }),
    OpenPortrait: stands(...PORTRAIT, [build('own/portrait', 'gold', 'oak', 'sky')], {
      before: 'nothing',
      first: 1,
    }),
  },
  fixed: {
    rosette: onWall(0, 254, [build('own/rosette', 'gold', 'gold', 'navy')]),
    slippers: stands(-238, -170, [build('own/slippers', 'wine', 'gold', 'gold')]),
    lattice: { ...stands(600, -262, [build('own/lattice', 'gold', 'walnut')]), isInFront: true },
  },
};
