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

const VASE = [212, -50] as const;
const ARMOUR = [285, -50] as const;

/** Three styles: knights, winter ball, library. */
export const design: RoomDesign = {
  space: spaces.hall,
  ruin: 'dust',
  light: 'left',
  view: 'forest',
  shell: { ceiling: surface('deck', 'walnut') },
  windows: [-340, 340].map((x) => ({ x, up: 190, width: 90, height: 150, arched: true as const })),
  people: { Doravi: [-173, -150], Robin: [-273, -165], Margo: [98, -135], Diego: [190, -165] },
  guests: { Raccoon: [24, -140] },
  things: {
    Floor: covers('floor', [
      surface('flagstones', 'stone', 'sand'),
      surface('checks', 'white', 'sky'),
      surface('herringbone', 'honey'),
    ]),
    Walls: covers('lowerWalls', [
      surface('stones', 'sand', 'cream', 'walnut'),
      surface('damask/panel', 'sky', 'white'),
      surface('boards/panel', 'green', 'cream', 'walnut'),
    ]),
    Walls2: covers('upperWalls', [
      surface('plaster', 'sage', 'mint', 'walnut'),
      surface('damask', 'white', 'sky'),
      surface('damask', 'cream', 'sage', 'walnut'),
    ]),
    // Behind the place where the story leaves Margo.
    Stairs: stands(
      0,
      -20,
      [
        build('own/stairs', 'stone', 'walnut'),
        build('own/stairs', 'white', 'steel'),
        build('own/stairs', 'oak', 'walnut'),
      ],
      { oldStays: true },
    ),
    Railing: stands(
      0,
      -21,
      [
        build('own/railing', 'walnut', 'gold'),
        build('own/railing', 'white', 'gold'),
        build('own/railing', 'oak', 'green'),
      ],
      { oldStays: true },
    ),
    StairRunner: stands(
      0,
      -22,
      [
        build('own/runner', 'wine', 'gold'),
        build('own/runner', 'blue', 'white'),
        build('own/runner', 'green', 'gold'),
      ],
      { before: 'nothing' },
    ),
    Curtains: onWall(
      0,
      230,
      [
        build('own/longCurtains', 'wine', 'gold', 'gold'),
        build('own/shortCurtains', 'sky', 'white', 'white'),
        build('own/longCurtains', 'green', 'walnut', 'gold'),
      ],
      { detail: 1.25 },
    ),
    Carpet: lies(
      0,
      -175,
      [
        build('carpet/framed', 'wine', 'gold', 'mustard'),
        build('carpet/round', 'sky', 'white', 'blue'),
        build('carpet/striped', 'green', 'gold', 'cream'),
      ],
      { oldStays: false },
    ),
    Carpet2: lies(
      380,
      -185,
      [
        build('carpet/round', 'navy', 'gold', 'mustard'),
        build('carpet/framed', 'blue', 'white', 'sky'),
        build('carpet/framed', 'green', 'walnut', 'gold'),
      ],
      { size: 0.8 },
    ),
    Sofa: stands(390, -120, [
      build('sofa/carved', 'wine', 'walnut', 'gold'),
      build('sofa/round', 'sky', 'gold', 'white'),
      build('sofa/square', 'green', 'walnut', 'mustard'),
    ]),
    SofaPillows: onThing(
      390,
      -124,
      48,
      [
        build('pillows/three', 'gold', 'wine', 'cream'),
        build('pillows/round', 'white', 'gold', 'blue'),
        build('pillows/rolls', 'mustard', 'walnut', 'green'),
      ],
      { before: 'nothing' },
    ),
    SideTable: stands(270, -130, [
      build('sideTable/carved', 'walnut', 'gold'),
      build('sideTable/round', 'white', 'gold'),
      build('sideTable/box', 'oak', 'green'),
    ]),
    FlowerVase: stands(
      ...VASE,
      [
        build('vase/roses', 'wine', 'gold'),
        build('vase/tulips', 'white', 'gold', 'blue'),
        build('vase/sunflowers', 'green', 'oak', 'gold'),
      ],
      { size: 1.4, before: 'nothing' },
    ),
    Decor: onWall(
      -205,
      120,
      [
        build('painting/ship', 'walnut', 'gold'),
        build('painting/flowers', 'gold', 'white', 'white'),
        build('painting/sunset', 'oak', 'green'),
      ],
      { before: 'nothing' },
    ),
    Decor2: onWall(
      205,
      120,
      [
        build('painting/sunset', 'walnut', 'gold'),
        build('painting/ship', 'gold', 'white', 'white'),
        build('painting/flowers', 'oak', 'green'),
      ],
      { before: 'nothing' },
    ),
    // Where the statue stood.
    Candelabrum: stands(
      140,
      -48,
      [
        build('candelabrum/bowl', 'dark'),
        build('candelabrum/three', 'gold', 'gold', 'white'),
        build('candelabrum/tree', 'walnut', 'gold', 'cream'),
      ],
      { before: 'nothing' },
    ),
    ArmorStand: stands(
      ...ARMOUR,
      [
        build('own/plinth', 'steel', 'walnut', 'wine'),
        build('own/columns', 'white', 'gold', 'sky'),
        build('own/niche', 'steel', 'walnut', 'green'),
      ],
      { before: 'nothing' },
    ),
    Piano: stands(-420, -95, [
      build('piano/upright', 'walnut', 'gold', 'cream'),
      build('piano/grand', 'white', 'gold', 'sky'),
      build('piano/painted', 'green', 'walnut', 'gold'),
    ]),
    Chairs: stands(
      -440,
      -190,
      [
        build('chair/wooden', 'walnut', 'gold', 'wine'),
        build('chair/iron', 'gold', 'white', 'sky'),
        build('chair/round', 'green', 'walnut'),
      ],
      { oldStays: false },
    ),
    Chandelier: hangs(0, -60, [
      build('chandelier/iron', 'dark', 'gold', 'cream'),
      build('chandelier/candles', 'gold', 'gold', 'white'),
      build('chandelier/ring', 'walnut', 'gold'),
    ]),
  },
  fixed: {
    cobweb: { ...onWall(0, 250, [build('prop/spider-web', 'white')], { size: 2 }), untilTask: 10 },
    statue: { ...stands(150, -44, [build('statue/woman', 'stone', 'drab')], { size: 1.1 }), untilTask: 15 },
    trash: { ...stands(-60, -200, [build('prop/wood', 'oak')]), untilTask: 1 },
    boxes: { ...stands(330, -200, [build('prop/package', 'oak')], { size: 1.4 }), untilTask: 2 },
    column: {
      ...stands(-565, -190, [build('column/stone', 'stone', 'stone')], { size: 1.2 }),
      isInFront: true,
    },
  },
  parts: {
    vase: stands(...VASE, [build('own/tallVase', 'teal', 'gold', 'cream')]),
    shards: stands(...VASE, [build('own/shards', 'teal', 'gold', 'cream')]),
    oldArmour: stands(...ARMOUR, [build('own/armourBody', 'steel', 'stone', 'drab')]),
    helmet: onThing(...ARMOUR, 0, [build('own/armourHelmet', 'steel', 'stone', 'drab')]),
    armour: { ...onThing(...ARMOUR, 0, [build('own/knight', 'steel', 'gold', 'wine')]), fromTask: 29 },
  },
};
