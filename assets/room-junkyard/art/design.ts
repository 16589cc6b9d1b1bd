import {
  build,
  covers,
  type DesignLook,
  inFrontOf,
  lies,
  onThing,
  type RoomDesign,
  stands,
  surface,
} from '#assets/rooms/art/design';
import { spaces } from '#assets/rooms/art/space';

const HOUSE = [306, 4] as const;
const CRANE = [-150, 18] as const;
const RIBBON = [10, -186] as const;
const fresh = { before: 'nothing' } as const;
const oldStays = { oldStays: true } as const;

const old = (look: DesignLook): DesignLook => ({ ...look, isOld: true });

/** Three styles: green with solar blue, a colourful fair, copper and steam. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, horizon: 198, floor: 28, distance: 1000 },
  ruin: 'soot',
  light: 'left',
  view: 'city',
  shell: { floor: surface('sand', 'drab', 'shabby') },
  personHeight: 130,
  people: { Doravi: [-175, -142], Robin: [-270, -128], Ravadu: [21, -82] },
  things: {
    Floor: lies(
      40,
      -108,
      [
        build('own/gravel', 'cream', 'green', 'sand'),
        build('own/rainbow', 'coral', 'teal', 'sky'),
        build('own/sleepers', 'walnut', 'copper', 'oak'),
      ],
      fresh,
    ),
    Trees: stands(
      4,
      16,
      [
        build('own/birches', 'green', 'white'),
        build('own/appleTrees', 'grass', 'walnut', 'coral'),
        build('own/poplars', 'sage', 'oak'),
      ],
      fresh,
    ),
    Facade: stands(
      ...HOUSE,
      [
        build('own/containerHouse', 'sky', 'white', 'green'),
        build('own/paintedHouse', 'coral', 'white', 'teal'),
        build('own/plankHouse', 'oak', 'walnut', 'copper'),
      ],
      oldStays,
    ),
    Roof: onThing(
      HOUSE[0],
      inFrontOf(HOUSE),
      156,
      [
        build('own/greenRoof', 'green', 'white', 'mustard'),
        build('own/waveRoof', 'mustard', 'white', 'coral'),
        build('own/copperRoof', 'copper', 'walnut', 'gold'),
      ],
      oldStays,
    ),
    Signboard: onThing(
      HOUSE[0],
      HOUSE[1] - 16,
      128,
      [
        build('own/leafSign', 'cream', 'green', 'mustard'),
        build('own/neonSign', 'coral', 'navy', 'mustard'),
        build('own/gearSign', 'copper', 'cream', 'gold'),
      ],
      { ...fresh, size: 0.86 },
    ),
    OldCar: stands(
      -376,
      -26,
      [
        build('own/flowerCar', 'coral', 'white', 'mustard'),
        build('own/sofaCar', 'sky', 'mustard', 'teal'),
        build('own/pondCar', 'copper', 'gold', 'plum'),
      ],
      { ...fresh, size: 0.94 },
    ),
    Car: stands(
      420,
      -98,
      [
        build('own/smallElectric', 'sky', 'white', 'green'),
        build('own/beetle', 'coral', 'white', 'mustard'),
        build('own/steamCar', 'wine', 'gold', 'copper'),
      ],
      { ...fresh, size: 0.84 },
    ),
    Tables: stands(
      244,
      -66,
      [
        build('own/spoolTables', 'oak', 'honey', 'green'),
        build('own/drumTables', 'teal', 'mustard', 'coral'),
        build('own/wheelTables', 'copper', 'walnut', 'gold'),
      ],
      { ...fresh, size: 0.72 },
    ),
    ScrapSculpture: stands(
      96,
      -40,
      [
        build('own/robot', 'steel', 'sky', 'green'),
        build('own/bottleTree', 'coral', 'navy', 'mustard'),
        build('own/clockOwl', 'copper', 'walnut', 'gold'),
      ],
      { ...fresh, size: 0.86 },
    ),
    ScrapSculpture2: stands(
      -476,
      -58,
      [
        build('own/gearFlower', 'mustard', 'green', 'walnut'),
        build('own/canHorse', 'teal', 'mustard', 'coral'),
        build('own/pipeHeart', 'copper', 'walnut', 'gold'),
      ],
      { ...fresh, size: 0.86 },
    ),
    RecyclingBins: stands(
      -452,
      -126,
      [
        build('own/roundBins', 'mustard', 'mustard', 'sky'),
        build('own/monsterBins', 'coral', 'teal', 'mustard'),
        build('own/crateBins', 'copper', 'walnut', 'oak'),
      ],
      { ...fresh, size: 0.94 },
    ),
    Bench: stands(
      160,
      -172,
      [
        build('own/woodBench', 'mustard', 'honey'),
        build('own/tyreBench', 'teal', 'mustard', 'coral'),
        build('own/gearBench', 'walnut', 'copper', 'gold'),
      ],
      { ...fresh, size: 0.84 },
    ),
    Bench2: stands(
      348,
      -228,
      [
        build('own/woodBench', 'mustard', 'honey'),
        build('own/tyreBench', 'coral', 'teal', 'mustard'),
        build('own/gearBench', 'oak', 'copper', 'gold'),
      ],
      { ...fresh, size: 0.8 },
    ),
    Lamps: stands(
      -50,
      -66,
      [
        build('own/solarLamps', 'white', 'green'),
        build('own/bikeLamps', 'coral', 'navy', 'teal'),
        build('own/teapotLamps', 'copper', 'walnut', 'gold'),
      ],
      fresh,
    ),
    Decor: stands(
      -72,
      -216,
      [
        build('own/pinwheels', 'coral', 'white', 'green'),
        build('own/flamingos', 'sky', 'teal'),
        build('own/telescope', 'copper', 'walnut', 'gold'),
      ],
      { ...fresh, size: 0.86 },
    ),
    Bushes: stands(
      -320,
      -196,
      [
        build('own/hedge', 'green', 'white', 'mustard'),
        build('own/tyrePots', 'coral', 'white', 'mustard'),
        build('own/tubBushes', 'copper', 'walnut'),
      ],
      fresh,
    ),
    Bushes2: stands(
      452,
      -6,
      [
        build('own/hedge', 'green', 'white', 'mustard'),
        build('own/tyrePots', 'teal', 'white', 'coral'),
        build('own/tubBushes', 'copper', 'walnut'),
      ],
      { ...fresh, size: 0.9 },
    ),
    Flowers: stands(
      -196,
      -238,
      [
        build('own/tulipBed', 'copper', 'white'),
        build('own/bootBed', 'mustard', 'coral'),
        build('own/canBed', 'stone', 'steel', 'gold'),
      ],
      fresh,
    ),
    Flowers2: stands(
      168,
      -254,
      [
        build('own/tulipBed', 'copper', 'white'),
        build('own/bootBed', 'teal', 'mustard'),
        build('own/canBed', 'stone', 'steel', 'gold'),
      ],
      fresh,
    ),
  },
  fixed: {
    boxes: {
      ...stands(312, -200, [build('site/boxes', 'honey', 'white')]),
      fromTask: 9,
      untilTask: 23,
    },
    crates: {
      ...stands(-72, -205, [build('site/crates', 'birch', 'oak', 'sky')]),
      fromTask: 9,
      untilTask: 25,
    },
    paints: {
      ...stands(274, -66, [build('site/paints', 'sky', 'coral', 'mustard')]),
      fromTask: 9,
      untilTask: 12,
    },
    lawn: { ...covers('floor', [surface('lawn', 'grass', 'green')]), fromTask: 9 },
    ruts: { ...lies(0, -130, [build('own/ruts', 'drab')]), untilTask: 6 },
    tin: { ...stands(0, 26, [old(build('own/tin', 'copper', 'steel'))]), untilTask: 8 },
    graffiti: { ...stands(0, 25, [build('own/graffiti', 'dark')]), untilTask: 7 },
    pickets: { ...stands(0, 26, [build('own/pickets', 'white', 'oak', 'sky')]), fromTask: 8 },
    crane: stands(...CRANE, [build('own/crane', 'mustard', 'steel', 'coral')]),
    wreck: {
      ...stands(CRANE[0], inFrontOf(CRANE), [build('own/hangingWreck', 'brick', 'steel', 'coral')]),
      untilTask: 2,
    },
    garden: { ...stands(CRANE[0], inFrontOf(CRANE), [build('own/hangingGarden', 'copper')]), fromTask: 9 },
    heap: { ...stands(-400, -60, [old(build('own/heap', 'copper', 'teal', 'steel'))]), untilTask: 2 },
    sofa: { ...stands(-350, -216, [old(build('own/sofa', 'plum', 'drab'))], { size: 0.8 }), untilTask: 3 },
    heap2: {
      ...stands(420, -96, [old(build('own/heap', 'steel', 'brick', 'copper'))], { size: 0.94 }),
      untilTask: 4,
    },
    tyres: { ...stands(196, -148, [old(build('own/tyres', 'steel', 'drab', 'teal'))]), untilTask: 4 },
    bags: { ...stands(20, -206, [old(build('own/bags', 'dark', 'drab', 'teal'))]), untilTask: 5 },
    weeds: { ...stands(-10, -40, [build('own/weeds', 'sage')]), untilTask: 1 },
    barrel: { ...stands(606, -318, [build('own/barrel', 'sky', 'white')]), isInFront: true },
  },
  parts: {
    // Ravadu's.
    coveredCar: {
      ...stands(430, -94, [build('own/coveredCar', 'blue', 'cream')], { size: 0.8 }),
      fromTask: 9,
      untilTask: 18,
    },
    solar: { ...onThing(HOUSE[0], inFrontOf(HOUSE, 2), 176, [build('own/solar', 'blue')]), fromTask: 14 },
    ribbon: stands(...RIBBON, [build('own/ribbon', 'coral', 'gold')]),
    cutRibbon: { ...stands(...RIBBON, [build('own/cutRibbon', 'coral', 'gold')]), fromTask: 31 },
    scissors: stands(...RIBBON, [build('own/scissors', 'steel')]),
  },
};
