import {
  behind,
  build,
  covers,
  hangs,
  inFrontOf,
  onThing,
  type RoomDesign,
  type Row,
  stands,
  surface,
} from '#assets/rooms/art/design';
import type { PaintName } from '#assets/rooms/art/paints';
import { spaces } from '#assets/rooms/art/space';

export const WHEEL = [-340, 22] as const;
const TENT = [-92, 38] as const;
const STALL = [138, 24] as const;
export const RIDE = [366, 8] as const;
const TRUCK = [-452, -92] as const;
const TABLES = [-282, -222] as const;
/** The height of the tables at their size in the park. */
const TABLE_TOP = 59;

type Paints = readonly [PaintName, PaintName, PaintName];
/** Three styles: candy stripes, a carnival of stars, a fair by the sea. */
const styles: readonly Paints[] = [
  ['coral', 'gold', 'cream'],
  ['plum', 'mustard', 'lilac'],
  ['teal', 'birch', 'mustard'],
];
/**
 * For things that must stand out from all the coral. The third style is teal itself, so there they are coral.
 */
const inTeal: readonly Paints[] = [['teal', 'gold', 'cream'], styles[1]!, ['coral', 'birch', 'mustard']];
const inSky: readonly Paints[] = [['sky', 'gold', 'cream'], styles[1]!, styles[2]!];
const inMustard: readonly Paints[] = [['mustard', 'gold', 'cream'], styles[1]!, styles[2]!];

type Names = readonly [string, string, string];
const inStyle = (names: Names, paints = styles) =>
  names.map((name, i) => build(`own/${name}`, ...paints[i]!));

type Options = Parameters<typeof stands>[3];
const on = (
  spot: readonly [number, number],
  options: Options,
  names: Names,
  paints?: readonly Paints[],
): Row => stands(...spot, inStyle(names, paints), options);
const upOn = (spot: readonly [number, number], up: number, names: Names): Row =>
  onThing(spot[0], inFrontOf(spot), up, inStyle(names), far);

const fresh = { before: 'nothing' } as const;
/** For things that are large or at the back of the fair, and need fewer pixels. */
const far = { ...fresh, detail: 1.25 } as const;
const oldStays = { oldStays: true } as const;
/** The still picture, for the old ride and for the shop. The new one is put together from `parts`. */
const turns = { ...oldStays, detail: 1 } as const;
/** One part of a ride in all three looks, such as `rim-1` to `rim-3`. */
const ridePart = (name: string, spot: readonly [number, number], names: Names, paints?: readonly Paints[]) =>
  Object.fromEntries(
    inStyle(names, paints).map((look, i) => [`${name}-${i + 1}`, onThing(...spot, 0, [look])]),
  );

export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 46 },
  ruin: 'ivy',
  light: 'left',
  view: 'sunset',
  shell: { floor: surface('lawn', 'sage', 'green') },
  people: { Doravi: [-206, -127], Robin: [-64, -123] },
  guests: { Rudur: [121, -134], Cheng: [312, -127] },
  things: {
    Floor: covers('floor', [
      surface('checks', 'white', 'blush'),
      surface('flagstones', 'lilac', 'plum'),
      surface('deck', 'birch', 'honey'),
    ]),
    FerrisWheel: on(WHEEL, turns, ['starWheel', 'flowerWheel', 'sunWheel'], inTeal),
    FerrisWheelCabins: on(WHEEL, { ...fresh, detail: 1 }, ['baskets', 'bubbles', 'boats']),
    Tent: on(TENT, far, ['pointedTop', 'roundTop', 'wavyTop'], inTeal),
    Decor: on(TENT, far, ['tentBulbs', 'tentStars', 'tentFlags']),
    Facade: on(STALL, { ...oldStays, detail: 1.25 }, ['stripedStall', 'starStall', 'shellStall']),
    Prizes: upOn(STALL, 73, ['bears', 'rockets', 'fishes']),
    Decor2: upOn(STALL, 72, ['targets', 'ducks', 'balloons']),
    WallPanels: on(RIDE, far, ['mirrorPanels', 'starPanels', 'wavePanels']),
    Carousel: on(RIDE, turns, ['horses', 'swans', 'fish'], inSky),
    Roof: on(RIDE, { ...oldStays, detail: 1.25 }, ['pointedRoof', 'domeRoof', 'wavyRoof'], inTeal),
    Lamps: hangs(0, -40, inStyle(['bulbs', 'lanterns', 'pennants']), far),
    FoodTruck: on(TRUCK, { ...far, size: 0.9 }, ['popcornTruck', 'iceTruck', 'hotDogTruck'], inTeal),
    Awning: on(TRUCK, { ...far, size: 0.9 }, ['bowAwning', 'pointAwning', 'flatAwning']),
    Decor3: on(TRUCK, { ...fresh, size: 0.9 }, ['snacks', 'cones', 'chips'], inSky),
    // One unit behind the tables, which are drawn over them.
    Chairs: on([TABLES[0], behind(TABLES)], { ...fresh, size: 0.8 }, ['stools', 'crates', 'folding'], inSky),
    Tables: on(TABLES, { ...fresh, size: 0.8 }, ['standTables', 'barrelTables', 'sailTables'], inMustard),
    Decor4: onThing(
      TABLES[0],
      inFrontOf(TABLES),
      TABLE_TOP,
      inStyle(['candyFloss', 'windmills', 'lemonAndShell']),
      {
        ...fresh,
        size: 0.8,
      },
    ),
    Lamps2: on([28, -62], fresh, ['candyCanes', 'lampPosts', 'anchorLamps']),
    Decor5: on([226, -214], { ...fresh, size: 0.8 }, ['clown', 'fortune', 'pirate']),
    Flowers: on([30, -222], { ...fresh, size: 0.7 }, ['roundBed', 'tubs', 'boatBed']),
    Signpost: on([456, -100], { ...fresh, size: 0.9 }, ['arrows', 'bigHand', 'wheelSign']),
  },
  fixed: {
    boxes: {
      ...stands(-282, -205, [build('site/boxes', 'honey', 'white')]),
      fromTask: 3,
      untilTask: 22,
    },
    crates: {
      ...stands(226, -205, [build('site/crates', 'birch', 'oak', 'teal')]),
      fromTask: 3,
      untilTask: 27,
    },
    paints: {
      ...stands(10, -200, [build('site/paints', 'teal', 'coral', 'mustard')]),
      fromTask: 3,
      untilTask: 12,
    },
    coaster: stands(0, 44, [build('own/coaster', 'plum')], { detail: 1.2 }),
    trash: { ...stands(40, -190, [build('own/trash', 'drab')]), untilTask: 1 },
    moreTrash: { ...stands(-300, -160, [build('own/trash', 'drab')]), untilTask: 1 },
    weeds: { ...stands(210, -190, [build('own/weeds', 'sage')]), untilTask: 2 },
    moreWeeds: { ...stands(-120, -70, [build('own/weeds', 'sage')]), untilTask: 2 },
    motor: { ...stands(-240, -20, [build('own/motor', 'brick', 'steel')]), untilTask: 3 },
    oldTent: { ...stands(...TENT, [build('own/oldTent', 'shabby', 'faded')]), untilTask: 6 },
    stones: { ...stands(TENT[0], 4, [build('own/stones', 'stone')]), untilTask: 7 },
    poles: { ...stands(...TENT, [build('own/poles', 'honey', 'oak')]), fromTask: 8, untilTask: 9 },
    sadHorses: { ...stands(300, -50, [build('own/sadHorses', 'drab')]), untilTask: 14 },
    barrier: { ...stands(-585, -335, [build('own/barrier', 'wine', 'gold')]), isInFront: true },
  },
  parts: {
    ...ridePart('stand', WHEEL, ['wheelStand', 'wheelStand', 'wheelStand'], inTeal),
    ...ridePart('rim', WHEEL, ['starRim', 'flowerRim', 'sunRim'], inTeal),
    ...ridePart('cabin', WHEEL, ['oneBasket', 'oneBubble', 'oneBoat']),
    ...ridePart('platform', RIDE, ['ridePlatform', 'ridePlatform', 'ridePlatform'], inSky),
    ...ridePart('rider', RIDE, ['oneHorse', 'oneSwan', 'oneDolphin'], inSky),
    ...ridePart('second-rider', RIDE, ['oneUnicorn', 'oneFlamingo', 'oneFish'], inSky),
    burst: onThing(0, 60, 0, [build('own/burst', 'gold', 'white', 'rose')]),
  },
};
