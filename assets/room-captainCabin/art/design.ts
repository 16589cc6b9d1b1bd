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

/** The height of the podium, which reaches from wall to wall and carries other things. */
export const PODIUM = 34;
const onPodium = (x: number, looks: Parameters<typeof stands>[2], y = -12) =>
  onThing(x, y, PODIUM, looks, { before: 'nothing' });

/** Middles and size of the glass, in centimetres; the sea behind it moves. */
export const PORTHOLES = { x: [-172, 0, 172], up: 152, radius: 50 } as const;

/** Three styles: an old captain's walnut and bottle green, a white yacht, a pirate. */
export const design: RoomDesign = {
  space: spaces.tunnel,
  ruin: 'flood',
  light: 'right',
  view: 'sea',
  shell: {
    walls: surface('siding', 'oak', 'walnut', 'walnut'),
    floor: surface('planks', 'oak'),
    ceiling: surface('boards', 'walnut', 'oak', 'walnut'),
  },
  people: { Doravi: [-190, -200], Robin: [150, -165], William: [-120, -92] },
  guests: { Kiana: [292, -172] },
  things: {
    Ceiling: covers('ceiling', [
      surface('boards', 'walnut', 'oak', 'gold'),
      surface('boards', 'white', 'snow', 'sky'),
      surface('planks', 'dark', 'walnut', 'wine'),
    ]),
    Walls: covers(
      'walls',
      [
        surface('boards/panel', 'copper', 'walnut', 'walnut'),
        surface('siding/panel', 'white', 'sky', 'honey'),
        surface('planks', 'walnut', 'dark', 'wine'),
      ],
      { detail: 1 },
    ),
    Floor: covers(
      'floor',
      [
        surface('planks', 'honey', 'oak'),
        surface('planks', 'walnut', 'birch'),
        surface('deck', 'oak', 'walnut'),
      ],
      { detail: 1 },
    ),
    Windows: onWall(0, PORTHOLES.up - PORTHOLES.radius, [
      build('own/brassPortholes', 'gold', 'walnut'),
      build('own/ringPortholes', 'white', 'coral'),
      build('own/ropePortholes', 'sand', 'dark'),
    ]),
    Curtains: onWall(0, 96, [
      build('own/velvetCurtains', 'teal', 'gold'),
      build('own/stripedBlinds', 'sky', 'white'),
      build('own/fishingNets', 'sand', 'mustard', 'coral'),
    ]),
    Lamps: onWall(
      0,
      190,
      [
        build('own/shipLanterns', 'gold', 'walnut'),
        build('own/globeLamps', 'white', 'sky'),
        build('own/skullLamps', 'dark', 'gold'),
      ],
      { before: 'nothing' },
    ),
    PodiumDecor: stands(
      0,
      -28,
      [
        build('own/podiumBrass', 'walnut', 'gold', 'teal'),
        build('own/podiumWhite', 'white', 'honey', 'sky'),
        build('own/podiumRope', 'dark', 'sand', 'wine'),
      ],
      { before: 'nothing' },
    ),
    Closet: onPodium(-190, [
      build('own/closet', 'walnut', 'gold', 'teal'),
      build('own/closet', 'white', 'honey', 'sky'),
      build('own/closet', 'dark', 'sand', 'wine'),
    ]),
    ShelfItems: onPodium(
      -190,
      [
        build('own/oldBooks', 'teal', 'gold', 'wine'),
        build('own/shells', 'sky', 'honey', 'coral'),
        build('own/loot', 'gold', 'dark', 'wine'),
      ],
      -13,
    ),
    Cabinet: onPodium(190, [
      build('own/mapCabinet', 'walnut', 'gold', 'teal'),
      build('own/mapCabinet', 'white', 'honey', 'sky'),
      build('own/barrels', 'oak', 'dark', 'sand'),
    ]),
    Table: onPodium(0, [
      build('own/captainTable', 'walnut', 'gold', 'teal'),
      build('own/roundTable', 'white', 'honey', 'sky'),
      build('own/chestTable', 'oak', 'dark', 'gold'),
    ]),
    TableItems: onThing(
      0,
      -13,
      PODIUM + 75,
      [
        build('own/compass', 'gold', 'walnut', 'cream'),
        build('own/breakfast', 'white', 'sky', 'coral'),
        build('own/treasureMap', 'sand', 'wine', 'gold'),
      ],
      { before: 'nothing' },
    ),
    Chairs: onPodium(
      0,
      [
        build('own/chairs', 'walnut', 'gold', 'mustard'),
        build('own/chairs', 'white', 'honey', 'sky'),
        build('own/kegs', 'oak', 'dark', 'wine'),
      ],
      -14,
    ),
    Railing: onThing(
      0,
      -42,
      PODIUM,
      [
        build('own/brassRailing', 'gold', 'walnut'),
        build('own/whiteRailing', 'white', 'coral'),
        build('own/ropeRailing', 'walnut', 'sand'),
      ],
      { before: 'nothing' },
    ),
    Lamps2: hangs(
      0,
      -70,
      [
        build('chandelier/ring', 'gold', 'walnut', 'cream'),
        build('own/buoyLamp', 'coral', 'white'),
        build('chandelier/iron', 'dark', 'gold', 'cream'),
      ],
      { up: 60, size: 0.7 },
    ),
    Bed: stands(
      -395,
      -118,
      [
        build('own/bunk', 'teal', 'walnut', 'mustard'),
        build('own/bunk', 'sky', 'white', 'coral'),
        build('own/pirateBunk', 'wine', 'dark', 'sand'),
      ],
      { faces: 'right' },
    ),
    Trophy: stands(335, -92, [
      build('own/mountedDolphin', 'walnut', 'gold', 'sky'),
      build('own/sailCup', 'gold', 'white', 'sky'),
      build('own/octopus', 'wine', 'dark', 'gold'),
    ]),
    Trophy2: stands(
      420,
      -112,
      [
        build('own/bottleShip', 'walnut', 'gold', 'sky'),
        build('own/goldShell', 'white', 'honey', 'gold'),
        build('own/parrot', 'dark', 'sand', 'wine'),
      ],
      { oldStays: false },
    ),
    Trophy3: stands(-232, -72, [
      build('own/shipWheel', 'walnut', 'gold', 'teal'),
      build('own/anchorStand', 'white', 'coral', 'sky'),
      build('own/figurehead', 'gold', 'dark', 'wine'),
    ]),
    Carpet: lies(0, -165, [
      build('carpet/framed', 'cream', 'gold', 'teal'),
      build('carpet/striped', 'sky', 'white', 'white'),
      build('carpet/star', 'wine', 'gold', 'gold'),
    ]),
    Armchair: stands(
      440,
      -226,
      [
        build('armchair/carved', 'teal', 'walnut', 'mustard'),
        build('armchair/square', 'sky', 'honey', 'white'),
        build('armchair/round', 'wine', 'dark', 'mustard'),
      ],
      { faces: 'left', size: 0.85, oldStays: false },
    ),
    Telescope: stands(-430, -228, [
      build('own/telescope', 'gold', 'walnut', 'teal'),
      build('own/telescope', 'white', 'honey', 'coral'),
      build('own/telescope', 'dark', 'sand', 'wine'),
    ]),
  },
  fixed: {
    podium: { ...stands(0, -26, [build('own/podium', 'oak', 'walnut')]), fromTask: 3 },
    ribs: stands(0, -2, [build('own/ribs', 'walnut', 'oak')]),
    halfSurfboard: {
      ...onWall(104, 244, [build('own/halfSurfboard', 'sky', 'white', 'coral')], { size: 1.25 }),
      fromTask: 16,
    },
    barrels: { ...stands(-640, -318, [build('own/barrels', 'oak', 'dark', 'sand')]), isInFront: true },
  },
  parts: {
    sea: onWall(0, PORTHOLES.up - PORTHOLES.radius, [build('own/sea', 'sky')]),
  },
};
