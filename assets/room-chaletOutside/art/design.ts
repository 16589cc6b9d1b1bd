import { build, inFrontOf, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const HOUSE = [-50, 6] as const;
const SNOWMAN = [335, -128] as const;
const SHED = [-432, -58] as const;
const fresh = { before: 'nothing' } as const;

/** All parts of the house share its place, and are drawn around it. */
const partOfHouse = (...looks: Parameters<typeof stands>[2]) => stands(...HOUSE, looks, { oldStays: true });

/** Three styles: old wood with red shutters, a dark house with warm glass, a fairy tale in blue and cream. */
export const design: RoomDesign = {
  space: spaces.outdoors,
  ruin: 'frost',
  light: 'left',
  view: 'snow',
  shell: { floor: surface('snow', 'snow') },
  people: { Doravi: [-212, -98], Robin: [112, -98] },
  guests: { Diego: [212, -162] },
  things: {
    Facade: partOfHouse(
      build('own/logFacade', 'oak', 'walnut', 'coral'),
      build('own/darkFacade', 'dark', 'walnut', 'mustard'),
      build('own/paintedFacade', 'sky', 'white', 'blue'),
    ),
    Windows: partOfHouse(
      build('own/shutterWindows', 'white', 'teal', 'coral'),
      build('own/wideWindows', 'walnut', 'mustard', 'mustard'),
      build('own/flowerWindows', 'white', 'blue', 'blush'),
    ),
    Door: partOfHouse(
      build('own/door', 'teal', 'walnut', 'gold'),
      build('own/door', 'mustard', 'dark', 'steel'),
      build('own/door', 'blue', 'white', 'blush'),
    ),
    Roof: partOfHouse(
      build('own/shingleRoof', 'walnut', 'oak', 'coral'),
      build('own/shingleRoof', 'steel', 'dark', 'mustard'),
      build('own/shingleRoof', 'navy', 'white', 'blush'),
    ),
    Veranda: partOfHouse(
      build('own/veranda', 'oak', 'walnut'),
      build('own/veranda', 'walnut', 'dark'),
      build('own/veranda', 'cream', 'blue'),
    ),
    Railing: partOfHouse(
      build('own/railing', 'oak', 'coral'),
      build('own/railing', 'dark', 'mustard'),
      build('own/railing', 'white', 'blue'),
    ),
    Lanterns: stands(
      ...HOUSE,
      [
        build('own/verandaLamps', 'coral', 'walnut'),
        build('own/verandaLamps', 'mustard', 'dark'),
        build('own/verandaLamps', 'blue', 'white'),
      ],
      fresh,
    ),
    Path: lies(-50, -138, [
      build('path/slabs', 'stone', 'sand', 'stone'),
      build('path/boards', 'walnut', 'dark'),
      build('path/bricks', 'blush', 'cream', 'sky'),
    ]),
    Lanterns2: stands(
      -50,
      -112,
      [
        build('own/pathLamps', 'coral', 'walnut'),
        build('own/pathLamps', 'mustard', 'dark'),
        build('own/iceLamps', 'sky', 'white'),
      ],
      fresh,
    ),
    Mailbox: stands(
      168,
      -62,
      [
        build('own/mailbox', 'coral', 'walnut', 'gold'),
        build('own/mailbox', 'mustard', 'dark', 'steel'),
        build('own/mailbox', 'blue', 'white', 'blush'),
      ],
      { oldStays: false },
    ),
    Birdfeeder: stands(
      238,
      -50,
      [
        build('decor/birdhouse', 'coral', 'walnut', 'oak'),
        build('decor/birdhouse', 'mustard', 'dark', 'steel'),
        build('decor/birdhouse', 'blue', 'white', 'blush'),
      ],
      fresh,
    ),
    Tree: stands(
      448,
      -48,
      [
        build('own/fir', 'green', 'walnut', 'coral'),
        build('own/fir', 'teal', 'dark', 'mustard'),
        build('own/fir', 'mint', 'white', 'blush'),
      ],
      fresh,
    ),
    Woodshed: stands(
      ...SHED,
      [
        build('own/shed', 'oak', 'walnut', 'coral'),
        build('own/shed', 'walnut', 'dark', 'steel'),
        build('own/shed', 'sky', 'white', 'blue'),
      ],
      fresh,
    ),
    Bench: stands(
      -262,
      -82,
      [
        build('bench/garden', 'teal', 'walnut', 'white'),
        build('bench/garden', 'mustard', 'dark', 'steel'),
        build('bench/garden', 'white', 'blue', 'blush'),
      ],
      fresh,
    ),
    ChoppingBlock: stands(
      -350,
      -165,
      [
        build('own/choppingBlock', 'oak', 'walnut'),
        build('own/choppingBlock', 'walnut', 'dark'),
        build('own/choppingBlock', 'birch', 'blue'),
      ],
      fresh,
    ),
    // The clothes of the `snowman` below.
    Snowman: onThing(
      SNOWMAN[0],
      inFrontOf(SNOWMAN),
      0,
      [
        build('own/topHat', 'dark', 'coral', 'coral'),
        build('own/skier', 'mustard', 'dark', 'steel'),
        build('own/bobbleHat', 'blue', 'white', 'blush'),
      ],
      fresh,
    ),
    Fireplace: stands(
      245,
      -232,
      [
        build('own/stoneFire', 'stone', 'walnut'),
        build('own/ironFire', 'dark', 'steel'),
        build('own/stoneFire', 'snow', 'birch'),
      ],
      fresh,
    ),
    Armchair: stands(
      440,
      -214,
      [
        build('armchair/square', 'coral', 'walnut', 'white'),
        build('armchair/round', 'mustard', 'dark', 'cream'),
        build('armchair/carved', 'blue', 'white', 'blush'),
      ],
      { ...fresh, faces: 'left' },
    ),
  },
  fixed: {
    chimney: stands(HOUSE[0], HOUSE[1] + 8, [build('own/chimney', 'stone', 'brick')]),
    stump: { ...stands(-245, -170, [build('own/stump', 'shabby', 'birch')]), untilTask: 2 },
    deepSnow: { ...stands(0, -78, [build('own/drifts', 'snow')]), untilTask: 3 },
    trash: { ...stands(28, -205, [build('own/trash', 'shabby', 'drab', 'coral')]), untilTask: 4 },
    // It was below the trash.
    note: { ...stands(28, -205, [build('own/note', 'cream', 'walnut')]), fromTask: 4, untilTask: 5 },
    lastSnow: { ...stands(330, -92, [build('own/smallDrift', 'snow')]), untilTask: 18 },
    snowball: { ...stands(...SNOWMAN, [build('own/snowballs', 'snow')]), untilTask: 19 },
    snowman: { ...stands(...SNOWMAN, [build('own/snowman', 'snow')]), fromTask: 19 },
    logPile: { ...stands(-395, -112, [build('own/logPile', 'oak', 'walnut')]), untilTask: 21 },
    branch: { ...stands(-620, -310, [build('own/snowyFir', 'teal', 'walnut', 'white')]), isInFront: true },
  },
  parts: {
    logs: stands(...SHED, [build('own/logs', 'oak', 'walnut')]),
    roofSnow: { ...stands(HOUSE[0], inFrontOf(HOUSE, 2), [build('own/roofSnow', 'snow')]), untilTask: 9 },
  },
};
