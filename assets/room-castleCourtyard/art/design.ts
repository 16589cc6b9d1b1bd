import { build, inFrontOf, lies, onThing, type RoomDesign, stands, surface } from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const CASTLE = [0, 52] as const;
const BELL = [-426, 40] as const;
const STATUE = [30, -112] as const;
const BENCH = [285, -150] as const;
const fresh = { before: 'nothing' } as const;

/** All parts of the castle share its place, and are drawn around it. */
const partOfCastle = (...looks: Parameters<typeof stands>[2]) => stands(...CASTLE, looks);
const bank = (x: number, y: number, untilTask: number) => ({
  ...stands(x, y, [build('own/snowbank', 'snow')]),
  untilTask,
});

/** Three styles: grey stone under red banners, a white castle of ice, an old knight's green and gold. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 78 },
  ruin: 'frost',
  light: 'right',
  view: 'snow',
  shell: { floor: surface('snow', 'snow') },
  personHeight: 165,
  people: { Doravi: [337, -7], Robin: [-183, -16] },
  guests: { Diego: [-60, -10] },
  things: {
    Walls: partOfCastle(
      build('own/towers', 'stone', 'wine', 'wine'),
      build('own/towers', 'snow', 'sky', 'blue'),
      build('own/towers', 'sand', 'walnut', 'green'),
    ),
    Facade: partOfCastle(
      build('own/keep', 'stone', 'wine', 'wine'),
      build('own/keep', 'snow', 'sky', 'blue'),
      build('own/keep', 'sand', 'walnut', 'green'),
    ),
    Windows: partOfCastle(
      build('own/pointedWindows', 'stone', 'wine', 'gold'),
      build('own/roseWindows', 'white', 'blue'),
      build('own/pointedWindows', 'walnut', 'gold'),
    ),
    Gates: partOfCastle(
      build('own/gate', 'walnut', 'dark', 'gold'),
      build('own/gate', 'blue', 'white', 'steel'),
      build('own/gate', 'green', 'walnut', 'gold'),
    ),
    Lanterns: stands(
      ...CASTLE,
      [
        build('own/torches', 'dark', 'wine'),
        build('own/crystals', 'sky', 'white'),
        build('own/torches', 'gold', 'green'),
      ],
      fresh,
    ),
    Statues: stands(0, 38, [
      build('own/lions', 'stone', 'wine'),
      build('own/swans', 'white', 'sky'),
      build('own/knights', 'steel', 'gold', 'green'),
    ]),
    Path: lies(
      0,
      -60,
      [
        build('own/cobbles', 'stone', 'wine'),
        build('own/cobbles', 'white', 'sky'),
        build('own/cobbles', 'sand', 'walnut'),
      ],
      fresh,
    ),
    Platform: lies(
      ...STATUE,
      [
        build('own/platform', 'stone', 'wine', 'wine'),
        build('own/platform', 'snow', 'blue', 'sky'),
        build('own/platform', 'sand', 'green', 'gold'),
      ],
      fresh,
    ),
    Statue: onThing(
      STATUE[0],
      inFrontOf(STATUE),
      20,
      [
        build('own/dragon', 'teal', 'wine'),
        build('own/iceUnicorn', 'sky', 'white'),
        build('statue/bust', 'gold', 'walnut', 'green'),
      ],
      fresh,
    ),
    Tree: stands(
      -345,
      -92,
      [
        build('own/fir', 'green', 'walnut', 'wine'),
        build('own/fir', 'mint', 'white', 'sky'),
        build('own/fruitTree', 'green', 'walnut', 'gold'),
      ],
      { oldStays: false },
    ),
    Plant: stands(
      -215,
      -150,
      [
        build('planter/boxes', 'wine', 'wine', 'wine'),
        build('own/iceBush', 'sky', 'white'),
        build('planter/pots', 'walnut', 'gold', 'gold'),
      ],
      { oldStays: false },
    ),
    Bench: stands(
      ...BENCH,
      [
        build('bench/garden', 'wine', 'dark'),
        build('bench/garden', 'white', 'sky'),
        build('bench/garden', 'green', 'gold'),
      ],
      fresh,
    ),
    Mailbox: stands(432, -110, [
      build('own/mailbox', 'wine', 'dark', 'gold'),
      build('own/mailbox', 'blue', 'white', 'steel'),
      build('own/mailbox', 'green', 'walnut', 'gold'),
    ]),
  },
  fixed: {
    belfry: stands(...BELL, [build('own/belfry', 'walnut', 'dark')]),
    firstBank: bank(-60, -75, 1),
    secondBank: bank(-400, 5, 2),
    skis: { ...stands(210, -90, [build('own/skis', 'blue')]), untilTask: 5 },
    sled: { ...stands(250, -205, [build('own/sled', 'coral')]), untilTask: 6 },
    thirdBank: bank(-330, -105, 7),
    fourthBank: bank(-205, -170, 10),
    // Half buried in the last snowbank. Diego talks about it before there is a new one.
    oldBench: {
      ...stands(...BENCH, [{ ...build('bench/garden', 'wine', 'dark'), isOld: true }]),
      untilTask: 14,
    },
    fifthBank: bank(295, -165, 12),
    ice: { ...stands(...STATUE, [build('own/ice', 'sky')]), untilTask: 18 },
    drift: { ...stands(-620, -320, [build('own/snowbank', 'snow')]), isInFront: true },
  },
  parts: {
    cracked: onThing(...BELL, 104, [build('own/bell', 'drab', 'shabby')]),
    ringing: onThing(...BELL, 104, [build('own/bell', 'gold', 'mustard')]),
  },
};
