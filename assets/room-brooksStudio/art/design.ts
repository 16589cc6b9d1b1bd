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

const TABLE = [-306, -182] as const;
const WHEEL = [72, -196] as const;
const SCULPTURES = [424, -92] as const;
/** Where the roof meets the wall. */
const ROOF = [460, -45] as const;
const fresh = { before: 'nothing' } as const;

/** Three styles: an island in white and blue, a southern yard in terracotta, a quiet house in dark wood. */
export const design: RoomDesign = {
  space: { ...spaces.attic, left: -400, right: 460, slant: 'right' },
  ruin: 'dust',
  light: 'right',
  view: 'garden',
  shell: { floor: surface('planks', 'oak') },
  personHeight: 165,
  people: { Doravi: [-170, -114], Robin: [-55, -99], Ravadu: [209, -105] },
  guests: { Rudur: [30, -108], Cheng: [118, -100] },
  things: {
    Floor: covers('floor', [
      surface('flagstones', 'copper', 'peach'),
      surface('tiles', 'white', 'peach'),
      surface('planks', 'walnut', 'oak'),
    ]),
    Walls: covers('upperWalls', [
      surface('plaster', 'white', 'cream', 'white'),
      surface('plaster', 'mustard', 'sand', 'copper'),
      surface('boards', 'sand', 'cream', 'walnut'),
    ]),
    WallTiles: covers('lowerWalls', [
      surface('mosaic', 'blue', 'white', 'white'),
      surface('tiles', 'teal', 'mustard', 'copper'),
      surface('siding', 'walnut', 'oak', 'walnut'),
    ]),
    Ceiling: covers('ceiling', [
      surface('boards', 'white', 'sky', 'white'),
      surface('boards', 'copper', 'oak', 'oak'),
      surface('boards', 'birch', 'oak', 'walnut'),
    ]),
    Windows: onWall(-106, 116, [
      build('own/barWindow', 'honey'),
      build('own/archWindow', 'copper', 'mustard'),
      build('own/gridWindow', 'walnut'),
    ]),
    ToolBoard: onWall(
      76,
      128,
      [
        build('own/boardTools', 'sky', 'white'),
        build('own/railTools', 'copper', 'mustard'),
        build('own/boxTools', 'walnut', 'sand'),
      ],
      fresh,
    ),
    Aprons: onWall(
      190,
      128,
      [
        build('own/stripedAprons', 'mustard', 'oak', 'sky'),
        build('own/dottedAprons', 'coral', 'teal', 'mustard'),
        build('own/starAprons', 'navy', 'walnut', 'wine'),
      ],
      { ...fresh, size: 0.9 },
    ),
    Oven: stands(-318, -64, [
      build('own/domeOven', 'white', 'blue', 'blue'),
      build('own/brickOven', 'copper', 'brick', 'teal'),
      build('own/ironOven', 'dark', 'faded', 'copper'),
    ]),
    Sculptures: stands(
      ...SCULPTURES,
      [
        build('own/busts', 'white', 'sky', 'blue'),
        build('own/beasts', 'copper', 'teal', 'mustard'),
        build('own/rings', 'wine', 'walnut', 'oak'),
      ],
      fresh,
    ),
    Table: stands(
      ...TABLE,
      [
        build('own/trestle', 'honey', 'blue'),
        build('own/chestTable', 'oak', 'copper', 'teal'),
        build('own/logTable', 'sand', 'walnut', 'wine'),
      ],
      { ...fresh, size: 0.95 },
    ),
    PaintSet: onThing(
      TABLE[0],
      inFrontOf(TABLE),
      72,
      [
        build('own/paints', 'blue', 'sky', 'coral'),
        build('own/watercolours', 'coral', 'copper', 'teal'),
        build('own/inks', 'wine', 'walnut', 'navy'),
      ],
      fresh,
    ),
    Lamps: hangs(-20, -150, [
      build('own/clayLamps', 'mustard', 'dark'),
      build('own/jarLamps', 'copper', 'walnut', 'teal'),
      build('own/paperLamps', 'cream', 'walnut'),
    ]),
    Plant: stands(
      -234,
      -68,
      [
        build('own/olive', 'copper', 'walnut'),
        build('houseplant/cactus', 'blue', 'teal', 'coral'),
        build('own/bonsai', 'wine', 'walnut'),
      ],
      { ...fresh, size: 0.7 },
    ),
  },
  fixed: {
    boards: { ...onThing(...ROOF, 0, [build('own/boards', 'oak', 'walnut')]), untilTask: 21 },
    skylight: { ...onThing(...ROOF, 0, [build('own/skylight', 'white')]), fromTask: 21 },
    giant: stands(318, -58, [build('own/giant', 'blue', 'white', 'white')]),
    trash: { ...stands(-110, -200, [build('own/trash', 'oak', 'drab')]), untilTask: 2 },
    splashes: { ...lies(20, -180, [build('own/splashes', 'coral')]), untilTask: 4 },
    tableMess: {
      ...onThing(TABLE[0], inFrontOf(TABLE), 72, [build('own/tableMess', 'drab')]),
      untilTask: 6,
      isInFront: true,
    },
    oldPictures: { ...onWall(76, 128, [build('own/oldPictures', 'drab', 'faded')]), untilTask: 8 },
    oldEasels: { ...stands(-446, -96, [build('own/oldEasels', 'drab', 'shabby')]), untilTask: 9 },
    easel: { ...stands(-446, -100, [build('own/easel', 'sand', 'oak')]), fromTask: 12, untilTask: 13 },
    primed: { ...stands(-446, -100, [build('own/easel', 'white', 'oak')]), fromTask: 13 },
    portrait: { ...stands(-446, -100, [build('own/portrait', 'wine', 'walnut')]), fromTask: 30 },
    machine: { ...stands(176, -190, [build('own/machine', 'shabby', 'drab')]), untilTask: 15 },
    tools: { ...stands(-60, -160, [build('own/toolHeap', 'steel')]), untilTask: 17 },
    oldSculpture: { ...stands(...SCULPTURES, [build('own/oldSculpture', 'stone', 'drab')]), untilTask: 18 },
    crate: { ...stands(250, -206, [build('own/crate', 'birch', 'oak')]), fromTask: 18, untilTask: 20 },
    pottery: { ...onWall(160, 262, [build('own/potShelf', 'blue', 'oak', 'white')]), fromTask: 24 },
    clay: { ...stands(188, -214, [build('own/clayBlocks', 'white')]), fromTask: 25 },
    brokenWheel: { ...stands(...WHEEL, [build('own/brokenWheel', 'shabby', 'drab')]), untilTask: 26 },
    wheel: { ...stands(...WHEEL, [build('own/wheel', 'honey', 'walnut')]), fromTask: 26 },
    brushes: {
      ...stands(-586, -330, [build('own/brushes', 'white', 'blue')], { detail: 1.2 }),
      isInFront: true,
    },
  },
  parts: { pot: onThing(...WHEEL, 65, [build('own/pot', 'copper')]) },
};
