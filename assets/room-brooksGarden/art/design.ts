import { build, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const POND = [-352, -78] as const;
const GAZEBO = [338, -8] as const;
const PIANO = [338, -58] as const;
const fresh = { before: 'nothing' } as const;

/** The columns, the roof and what hangs from it share one place, so that all looks fit together. */
const partOfGazebo = (options: Parameters<typeof stands>[3], ...looks: Parameters<typeof stands>[2]) =>
  stands(...GAZEBO, looks, { ...options, size: 0.9 });

/** Three styles: white roses and marble, an Italian garden in copper, lilac flowers on dark iron. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 46 },
  ruin: 'ivy',
  light: 'left',
  view: 'forest',
  shell: { floor: surface('lawn', 'sage', 'mint') },
  personHeight: 165,
  people: { Doravi: [132, -102], Robin: [6, -90], Ravadu: [-148, -89] },
  guests: { Rudur: [70, -130] },
  things: {
    Hedge: stands(
      0,
      36,
      [
        build('own/roseHedge', 'sage', 'white', 'white'),
        build('own/boxHedge', 'copper', 'brick', 'mustard'),
        build('own/ironHedge', 'dark', 'lilac', 'lilac'),
      ],
      { oldStays: true },
    ),
    Trees: stands(-452, 14, [
      build('own/roseTree', 'lilac', 'oak', 'white'),
      build('own/cypresses', 'copper', 'walnut'),
      build('own/roseTree', 'dark', 'walnut', 'lilac'),
    ]),
    Trees2: stands(
      182,
      18,
      [
        build('own/spirals', 'white', 'walnut', 'white'),
        build('own/spirals', 'copper', 'walnut', 'mustard'),
        build('own/cypresses', 'dark', 'walnut'),
      ],
      { ...fresh, size: 0.9 },
    ),
    Trellis: stands(
      -244,
      6,
      [
        build('own/roseArch', 'white', 'cream', 'white'),
        build('own/vine', 'oak', 'walnut'),
        build('own/fan', 'dark', 'steel', 'lilac'),
      ],
      fresh,
    ),
    Facade: partOfGazebo(
      { oldStays: true },
      build('own/marbleHouse', 'white', 'stone'),
      build('own/woodHouse', 'copper', 'peach'),
      build('own/ironHouse', 'dark', 'lilac'),
    ),
    Roof: partOfGazebo(
      { oldStays: true },
      build('own/marbleDome', 'lilac', 'white', 'gold'),
      build('own/tiledRoof', 'brick', 'peach', 'copper'),
      build('own/glassRoof', 'dark', 'gold', 'lilac'),
    ),
    GazeboDecor: partOfGazebo(
      fresh,
      build('own/drapes', 'lilac', 'gold', 'white'),
      build('own/paperLamps', 'mustard', 'walnut', 'coral'),
      build('own/birdcages', 'gold', 'dark', 'plum'),
    ),
    Piano: stands(
      ...PIANO,
      [
        build('piano/grand', 'walnut', 'gold', 'sage'),
        build('piano/upright', 'copper', 'walnut', 'cream'),
        build('piano/painted', 'plum', 'dark', 'lilac'),
      ],
      { ...fresh, size: 0.92 },
    ),
    Fountain: stands(
      ...POND,
      [
        build('own/tiers', 'white', 'stone'),
        build('own/amphora', 'copper', 'brick', 'mustard'),
        build('own/swans', 'lilac', 'plum'),
      ],
      { oldStays: true },
    ),
    Flowers: lies(
      ...POND,
      [
        build('own/lilies', 'white'),
        build('own/lotus', 'coral'),
        build('own/floating', 'plum', 'dark', 'lilac'),
      ],
      fresh,
    ),
    Plant: stands(
      -474,
      -66,
      [
        build('own/reeds', 'white'),
        build('own/papyrus', 'copper', 'brick'),
        build('own/springFlowers', 'plum'),
      ],
      fresh,
    ),
    Floor: lies(
      -6,
      -150,
      [
        build('path/slabs', 'sand', 'oak', 'stone'),
        build('path/bricks', 'brick', 'peach'),
        build('path/boards', 'lilac', 'dark'),
      ],
      { ...fresh, size: 1.1 },
    ),
    Shrubs: stands(
      -6,
      -216,
      [
        build('own/roseBushes', 'lilac', 'oak', 'white'),
        build('own/lavenderTubs', 'copper'),
        build('own/balls', 'dark', 'oak', 'lilac'),
      ],
      fresh,
    ),
    Lamps: stands(
      448,
      -104,
      [
        build('own/postLamps', 'white', 'oak', 'white'),
        build('lantern/paper', 'copper', 'brick', 'mustard'),
        build('lantern/street', 'dark', 'plum'),
      ],
      fresh,
    ),
    Bench: stands(
      322,
      -172,
      [
        build('bench/garden', 'lilac', 'stone'),
        build('bench/garden', 'copper', 'brick'),
        build('bench/garden', 'white', 'dark'),
      ],
      { ...fresh, size: 0.94 },
    ),
  },
  fixed: {
    peacock: onThing(-44, 34, 36, [build('own/peacock', 'sage', 'gold')], { size: 0.82 }),
    pond: lies(...POND, [build('own/pond', 'stone', 'white')]),
    murk: { ...lies(...POND, [build('own/murk', 'sage')]), untilTask: 4 },
    clear: { ...lies(...POND, [build('own/clear', 'water')]), fromTask: 10 },
    fish: { ...lies(...POND, [build('own/fish', 'coral')]), fromTask: 12 },
    thicket: { ...stands(-60, -160, [build('own/thicket', 'sage', 'walnut')]), untilTask: 2 },
    moreThicket: { ...stands(220, -150, [build('own/thicket', 'sage', 'walnut')]), untilTask: 5 },
    moss: { ...lies(0, -190, [build('own/moss', 'sage')]), untilTask: 7 },
    // Unless it is in front, a fixed thing is behind the furniture of its layer, which would hide these.
    algae: { ...onThing(...POND, 0, [build('own/algae', 'sage')]), untilTask: 9, isInFront: true },
    ivy: {
      ...onThing(GAZEBO[0], GAZEBO[1], 0, [build('own/ivy', 'sage')], { size: 0.9 }),
      untilTask: 14,
      isInFront: true,
    },
    oldPiano: {
      ...stands(...PIANO, [build('own/oldPiano', 'drab', 'shabby')], { size: 0.7 }),
      untilTask: 18,
      isInFront: true,
    },
    notes: {
      ...onThing(PIANO[0], PIANO[1], 132, [build('own/notes', 'plum')]),
      fromTask: 20,
      isInFront: true,
    },
    leftDirt: {
      ...stands(-216, -62, [build('own/dirtyStatue', 'stone', 'drab')], { size: 0.9 }),
      untilTask: 25,
      isInFront: true,
    },
    left: {
      ...stands(-216, -62, [build('own/statue', 'white', 'stone')], { size: 0.9 }),
      fromTask: 25,
      isInFront: true,
    },
    rightDirt: {
      ...stands(208, -62, [build('own/dirtyStatue', 'stone', 'drab')], { size: 0.9 }),
      untilTask: 26,
      isInFront: true,
    },
    right: {
      ...stands(208, -62, [build('own/statue', 'white', 'stone')], { size: 0.9 }),
      fromTask: 26,
      isInFront: true,
    },
    roses: { ...stands(-590, -312, [build('own/rosesInFront', 'blush')], { size: 0.72 }), isInFront: true },
  },
  parts: { jet: onThing(...POND, 114, [build('water/jet', 'sky')]) },
};
