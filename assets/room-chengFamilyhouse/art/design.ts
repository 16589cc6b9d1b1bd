import { behind, build, lies, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const HOUSE = [-70, 0] as const;
const POND = [345, -165] as const;
const TABLE = [-345, -170] as const;
const TREE = [-470, -40] as const;

/** All parts of the house share its place, and are drawn around it. */
const partOfHouse = (...looks: Parameters<typeof stands>[2]) => stands(...HOUSE, looks, { oldStays: true });
const fresh = { before: 'nothing' } as const;

/** Three styles: red lacquer and gold, a quiet house of wood and paper, jade under snow-white walls. */
export const design: RoomDesign = {
  space: spaces.outdoors,
  ruin: 'ivy',
  light: 'left',
  view: 'hills',
  shell: { floor: surface('lawn', 'sage', 'grass') },
  people: { Doravi: [-206, -114], Robin: [88, -92], Grannie: [150, -205] },
  guests: { Cheng: [-96, -78] },
  things: {
    Floor: lies(
      -120,
      -150,
      [
        build('own/yard', 'sand', 'cream', 'wine'),
        build('own/yard', 'stone', 'birch', 'sage'),
        build('own/yard', 'white', 'mint', 'teal'),
      ],
      fresh,
    ),
    Walls: lies(
      0,
      24,
      [
        build('own/redWall', 'coral', 'dark', 'gold'),
        build('own/bambooWall', 'birch', 'walnut', 'sage'),
        build('own/moonWall', 'white', 'teal', 'mint'),
      ],
      { oldStays: true },
    ),
    Lanterns: stands(
      0,
      22,
      [
        build('own/wallLanterns', 'coral', 'gold'),
        build('own/paperLanterns', 'cream', 'walnut'),
        build('own/glassLanterns', 'mint', 'teal'),
      ],
      fresh,
    ),
    Foundation: partOfHouse(
      build('own/foundation', 'stone', 'coral', 'gold'),
      build('own/foundation', 'oak', 'walnut', 'birch'),
      build('own/foundation', 'white', 'teal', 'mint'),
    ),
    Stairs: partOfHouse(
      build('own/stairs', 'stone', 'coral', 'gold'),
      build('own/stairs', 'oak', 'walnut', 'birch'),
      build('own/stairs', 'white', 'teal', 'mint'),
    ),
    Facade: partOfHouse(
      build('own/facade', 'coral', 'gold'),
      build('own/facade', 'birch', 'walnut', 'white'),
      build('own/facade', 'white', 'teal', 'mint'),
    ),
    Door: partOfHouse(
      build('own/lacquerDoor', 'coral', 'gold', 'dark'),
      build('own/slidingDoor', 'white', 'walnut', 'sage'),
      build('own/moonDoor', 'teal', 'gold', 'mint'),
    ),
    Roof: partOfHouse(
      build('own/tiledRoof', 'teal', 'gold', 'coral'),
      build('own/strawRoof', 'honey', 'walnut', 'oak'),
      build('own/doubleRoof', 'dark', 'gold', 'white'),
    ),
    Lanterns2: partOfHouse(
      build('own/eaveLanterns', 'coral', 'gold'),
      build('own/eaveLanterns', 'cream', 'walnut'),
      build('own/windChimes', 'mint', 'gold'),
    ),
    Flowers: stands(-268, -52, [
      build('own/peonies', 'teal', 'gold', 'rose'),
      build('own/bonsai', 'walnut', 'oak', 'sage'),
      build('own/orchids', 'white', 'teal', 'lilac'),
    ]),
    Flowers2: stands(-172, -58, [
      build('planter/pots', 'teal', 'gold', 'coral'),
      build('own/bamboo', 'oak', 'walnut', 'grass'),
      build('own/lotusPot', 'wine', 'white', 'blush'),
    ]),
    Flowers3: stands(34, -58, [
      build('planter/pots', 'teal', 'gold', 'coral'),
      build('own/bamboo', 'oak', 'walnut', 'grass'),
      build('own/lotusPot', 'wine', 'white', 'blush'),
    ]),
    SideTable: stands(
      ...TABLE,
      [
        build('own/teaTable', 'coral', 'gold'),
        build('own/lowTable', 'birch', 'walnut', 'sage'),
        build('own/stoneTable', 'white', 'teal', 'mint'),
      ],
      fresh,
    ),
    Chairs: stands(
      TABLE[0],
      behind(TABLE),
      [
        build('own/chairs', 'coral', 'gold', 'coral'),
        build('own/cushions', 'sage', 'walnut', 'cream'),
        build('own/drumStools', 'white', 'teal', 'mint'),
      ],
      fresh,
    ),
    Fence: stands(
      355,
      -78,
      [
        build('own/lacquerFence', 'coral', 'gold'),
        build('own/bambooFence', 'birch', 'walnut'),
        build('own/stoneFence', 'white', 'teal'),
      ],
      fresh,
    ),
    Bridge: stands(
      POND[0],
      POND[1] + 22,
      [
        build('own/bridge', 'coral', 'gold', 'coral'),
        build('own/bridge', 'birch', 'walnut', 'oak'),
        build('own/bridge', 'white', 'teal', 'mint'),
      ],
      fresh,
    ),
    Statue: stands(
      190,
      -52,
      [
        build('own/lion', 'sand', 'coral', 'gold'),
        build('own/stoneLantern', 'stone', 'walnut', 'cream'),
        build('own/swan', 'white', 'teal', 'mint'),
      ],
      fresh,
    ),
  },
  fixed: {
    mist: lies(0, 28, [build('own/mist', 'white')]),
    wildTree: { ...stands(...TREE, [build('own/wildMaple', 'coral', 'walnut', 'mustard')]), untilTask: 5 },
    tree: { ...stands(...TREE, [build('own/maple', 'coral', 'walnut', 'mustard')]), fromTask: 5 },
    oldChairs: { ...stands(...TABLE, [build('own/brokenTable', 'shabby', 'drab', 'faded')]), untilTask: 6 },
    plank: { ...lies(POND[0], POND[1], [build('own/plank', 'shabby', 'drab')]), untilTask: 17 },
    dirtyPond: { ...lies(...POND, [build('own/dirtyPond', 'stone', 'drab', 'sage')]), untilTask: 18 },
    emptyPond: {
      ...lies(...POND, [build('own/emptyPond', 'stone', 'sand', 'stone')]),
      fromTask: 18,
      untilTask: 19,
    },
    pond: { ...lies(...POND, [build('own/pond', 'stone', 'water', 'coral')]), fromTask: 19 },
    branch: { ...stands(-650, -210, [build('own/branch', 'coral', 'walnut', 'mustard')]), isInFront: true },
  },
};
