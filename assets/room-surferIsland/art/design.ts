import {
  build,
  inFrontOf,
  lies,
  onThing,
  onWall,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

/** The fire, with the story's seats around it. */
export const FIRE = [-150, 22] as const;
const LINE = [-112, 72] as const;
/**
 * Where the lanterns are in the picture, for the light that they give at night. They hang from the curved
 * `line` in `builds.ts`, the middle one 88 units above the ground. A centimetre is 0.74 units there.
 */
export const LANTERNS = [-126, -63, 0, 63, 126].map(
  (x) => [LINE[0] + x * 0.74, LINE[1] + 88 + (x / 190) ** 2 * 34] as const,
);
const HOUSE = [402, 22] as const;
const WALLS = [402, 48] as const;

/** Three styles: castaway, surfers' camp, coral bungalow. */
export const design: RoomDesign = {
  // Seen from a dune, so that people at the distant fire are nearly as large as the others.
  space: { ...spaces.outdoors, horizon: 400, floor: 78 },
  ruin: 'ivy',
  light: 'left',
  view: 'lagoon',
  shell: { floor: surface('sand', 'sand') },
  people: { Doravi: [-30, -176], Robin: [-130, -200] },
  guests: { Surfer: [116, -160], Kiana: [250, -152], Turtle: [386, -194] },
  things: {
    Platform: stands(
      ...HOUSE,
      [
        build('own/plankDeck', 'honey', 'oak'),
        build('own/stoneDeck', 'white', 'sky', 'teal'),
        build('own/roundDeck', 'birch', 'coral'),
      ],
      { before: 'nothing' },
    ),
    Walls: onThing(
      ...WALLS,
      22,
      [
        build('own/bambooWalls', 'teal', 'oak', 'green'),
        build('own/shackWalls', 'honey', 'white', 'mustard'),
        build('own/shellWalls', 'blush', 'white', 'coral'),
      ],
      { before: 'nothing' },
    ),
    Roof: onThing(
      WALLS[0],
      inFrontOf(WALLS),
      158,
      [
        build('own/palmRoof', 'mustard'),
        build('own/waveRoof', 'sky', 'white', 'white'),
        build('own/domeRoof', 'coral', 'white', 'peach'),
      ],
      { before: 'nothing' },
    ),
    Fence: onThing(
      HOUSE[0],
      HOUSE[1] - 30,
      22,
      [
        build('own/ropeFence', 'oak', 'cream'),
        build('own/boardFence', 'teal', 'white', 'mustard'),
        build('own/shellFence', 'white', 'coral'),
      ],
      { before: 'nothing' },
    ),
    Hammock: stands(
      -380,
      73,
      [
        build('own/netHammock', 'coral', 'white', 'coral'),
        build('own/swingSeat', 'teal', 'white', 'mustard'),
        build('own/eggSeat', 'white', 'coral', 'blush'),
      ],
      { before: 'nothing', size: 0.85 },
    ),
    Statue: stands(
      -288,
      62,
      [
        build('own/totem', 'oak', 'walnut', 'mustard'),
        build('own/tiki', 'teal', 'dark', 'mustard'),
        build('own/stoneFace', 'stone', 'white', 'coral'),
      ],
      { before: 'nothing' },
    ),
    Lamps: stands(
      ...LINE,
      [
        build('own/paperLanterns', 'oak', 'oak', 'coral'),
        build('own/bulbs', 'white', 'teal', 'coral'),
        build('own/shellLanterns', 'white', 'coral', 'coral'),
      ],
      { before: 'nothing' },
    ),
    Armchairs: stands(
      -110,
      58,
      [
        build('own/logSeats', 'oak', 'birch'),
        build('own/crateSeats', 'white', 'teal', 'mustard'),
        build('own/ringSeats', 'coral', 'white', 'white'),
      ],
      { before: 'nothing' },
    ),
    Boat: stands(95, 60, [
      build('own/rowBoat', 'oak', 'teal', 'green'),
      build('own/sailBoat', 'white', 'teal', 'mustard'),
      build('own/motorBoat', 'white', 'coral', 'coral'),
    ]),
    Plant: stands(
      -480,
      64,
      [
        build('own/coconutPalm', 'green', 'oak'),
        build('own/bananas', 'honey', 'oak'),
        build('own/hibiscusTree', 'green', 'oak', 'rose'),
      ],
      { before: 'nothing' },
    ),
    SurfboardStand: stands(
      205,
      30,
      [
        build('own/boards', 'teal', 'oak', 'green'),
        build('own/paintedBoards', 'honey', 'white', 'mustard'),
        build('own/shortBoards', 'coral', 'white', 'blush'),
      ],
      { before: 'nothing' },
    ),
    Grill: stands(
      -246,
      -58,
      [
        build('own/spitGrill', 'steel', 'oak', 'stone'),
        build('own/kettleGrill', 'teal', 'steel'),
        build('own/clayGrill', 'coral', 'stone'),
      ],
      { before: 'nothing' },
    ),
    Umbrella: stands(
      -378,
      -76,
      [
        build('parasol/straw', 'coral', 'oak', 'oak'),
        build('parasol/round', 'teal', 'white', 'white'),
        build('parasol/square', 'honey', 'white', 'white'),
      ],
      { size: 0.66 },
    ),
    DeckChairs: stands(-405, -112, [
      build('own/woodenLoungers', 'white', 'teal', 'coral'),
      build('own/deckChairs', 'teal', 'white', 'white'),
      build('own/softLoungers', 'coral', 'white', 'blush'),
    ]),
    Sofa: stands(
      405,
      -138,
      [
        build('bench/garden', 'teal', 'oak', 'green'),
        build('sofa/square', 'honey', 'white', 'mustard'),
        build('sofa/round', 'coral', 'white', 'white'),
      ],
      { before: 'nothing', size: 0.84 },
    ),
    Food: stands(
      318,
      -205,
      [build('own/greens', 'oak'), build('own/melon', 'teal'), build('own/salad', 'white')],
      { before: 'nothing' },
    ),
    SandCastle: stands(
      -262,
      -222,
      [
        build('own/tallCastle', 'sand', 'teal', 'mustard'),
        build('own/sandTurtle', 'sand', 'honey', 'honey'),
        build('own/roundCastle', 'sand', 'peach', 'coral'),
      ],
      { before: 'nothing', size: 0.78 },
    ),
  },
  fixed: {
    turtleRock: onWall(-40, 66, [build('own/turtleRock', 'green', 'sage')]),
    palm: stands(232, 70, [build('own/palm', 'green', 'oak')]),
    oldHut: { ...stands(402, 30, [build('own/oldHut', 'drab', 'shabby', 'faded')]), untilTask: 3 },
    campfire: { ...stands(...FIRE, [build('own/campfire', 'oak', 'stone')]), fromTask: 2 },
    steps: { ...lies(30, -200, [build('own/steps', 'sand')]), fromTask: 25, untilTask: 27 },
    shells: { ...stands(580, -290, [build('own/shells', 'coral')]), isInFront: true },
  },
  parts: {
    flame: stands(...FIRE, [build('own/flame', 'coral')]),
    sparks: stands(-60, 20, [build('own/sparks', 'gold')]),
    castle: stands(-262, -222, [build('own/castle', 'sand')], { size: 0.7 }),
  },
};
