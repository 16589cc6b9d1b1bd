import {
  build,
  hangs,
  inFrontOf,
  lies,
  onThing,
  type RoomDesign,
  type Row,
  stands,
  surface,
} from '#assets/rooms/art/design';
import type { PaintName } from '#assets/rooms/art/paints';
import { spaces } from '#assets/rooms/art/space';

const CASTLE = [-345, 18] as const;
const RIDE = [352, 14] as const;
export const TREE = [-14, -14] as const;
const SLEDGE = [-122, -186] as const;
const SNOWMAN = [142, -118] as const;
const fresh = { before: 'nothing' } as const;

type Paints = readonly [PaintName, PaintName, PaintName];

const classic: Paints = ['coral', 'gold', 'green'];
const frozen: Paints = ['sky', 'white', 'blue'];
const sweet: Paints = ['blush', 'mint', 'rose'];
const baked: Paints = ['oak', 'walnut', 'rose'];
const wooden: Paints = ['coral', 'gold', 'wine'];

/** Returns rows for the parts of something larger, such as the castle: at its place, in its three styles. */
const part =
  (spot: readonly [number, number], styles = [classic, frozen, sweet], size = 1) =>
  (...names: readonly [string, string, string]): Row =>
    stands(
      ...spot,
      styles.map((paints, i) => build(`own/${names[i]!}`, ...paints)),
      { ...fresh, size },
    );

const ofCastle = part(CASTLE, [wooden, frozen, baked]);
const ofRide = part(RIDE);
const ofSledge = part(SLEDGE, undefined, 0.86);
const ofSnowman = part(SNOWMAN);
const same = (name: string) => [name, name, name] as const;

const trees: readonly { bough: string; paints: Paints }[] = [
  { bough: 'soft', paints: ['green', 'coral', 'gold'] },
  { bough: 'spiky', paints: ['sky', 'blue', 'white'] },
  { bough: 'round', paints: ['mint', 'rose', 'blush'] },
];

/** The tasks with which the tree first grows and is then decorated. */
export const GROWTH = [6, 9, 11, 14, 19, 22, 27, 29, 33, 35, 39] as const;
/** The last task that makes the tree grow. What later ones add has one shape for all three kinds of tree. */
const FULL_GROWN = 11;

const growth = trees.flatMap(({ bough, paints }, i) =>
  GROWTH.map((task): [string, Row] => [
    `tree-${task}-${i + 1}`,
    stands(...TREE, [build(`own/${task > FULL_GROWN ? 'tree' : bough}${task}`, ...paints)]),
  ]),
);

const toys: readonly (readonly [name: `own/${string}`, ...paints: Paints])[] = [
  ['own/toyBall', 'coral', 'gold', 'cream'],
  ['own/toyBall', 'gold', 'coral', 'cream'],
  ['own/toyBall', 'blue', 'white', 'cream'],
  ['own/toyBall', 'rose', 'white', 'cream'],
  ['own/toyBall', 'green', 'gold', 'cream'],
  ['own/toyBall', 'plum', 'gold', 'cream'],
  ['own/toyDrop', 'coral', 'white', 'cream'],
  ['own/toyDrop', 'teal', 'gold', 'cream'],
  ['own/toyDrop', 'lilac', 'white', 'cream'],
  ['own/toyDrop', 'mustard', 'coral', 'cream'],
];
const figures = 'bell,cookie,teddy-bear,socks,snowflake,candy,dove,red-heart,nesting-dolls,locomotive'.split(
  ',',
);

const drift = (x: number, y: number) => ({ ...stands(x, y, [build('own/drift', 'snow')]), untilTask: 1 });

/** Three styles: a red and gold fair, a palace of ice, gingerbread and pink icing. */
export const design: RoomDesign = {
  space: { ...spaces.outdoors, floor: 62 },
  ruin: 'frost',
  light: 'left',
  view: 'night',
  shell: { floor: surface('snow', 'snow', 'lilac') },
  personHeight: 150,
  people: { Doravi: [-231, -64], Robin: [252, -65], Rudur: [-346, -84] },
  guests: { Ravadu: [345, -84] },
  things: {
    Tree: stands(
      ...TREE,
      trees.map(({ bough, paints }) => build(`own/${bough}Tree`, paints[0], 'walnut', paints[1])),
      fresh,
    ),
    CastlePart1: ofCastle('toyGround', 'iceGround', 'cakeGround'),
    CastlePart2: ofCastle('toyGate', 'iceGate', 'cakeGate'),
    CastlePart3: ofCastle('toyLeft', 'iceLeft', 'cakeLeft'),
    CastlePart4: ofCastle('toyRight', 'iceRight', 'cakeRight'),
    CastlePart5: ofCastle('toyKeep', 'iceKeep', 'cakeKeep'),
    CastlePart6: ofCastle('toyFlags', 'iceFlags', 'cakeFlags'),
    CarouselPart1: ofRide(...same('ridePlatform')),
    CarouselPart2: ofRide(...same('rideColumn')),
    CarouselPart3: ofRide('tentRoof', 'snowRoof', 'domeRoof'),
    CarouselPart4: ofRide('horses', 'swans', 'deer'),
    CarouselPart5: ofRide(...same('rideLights')),
    CarouselPart6: ofRide(...same('rideTop')),
    SnowmanPart1: ofSnowman(...same('snowFoot')),
    SnowmanPart2: ofSnowman(...same('snowBelly')),
    SnowmanPart3: ofSnowman('merryHead', 'shyHead', 'bearHead'),
    SnowmanPart4: ofSnowman('topHat', 'woolHat', 'earMuffs'),
    SnowmanPart5: ofSnowman('snowArms', 'snowSeal', 'snowFriend'),
    SleighPart1: ofSledge(...same('runners')),
    SleighPart2: ofSledge('swanSledge', 'boxSledge', 'shellSledge'),
    SleighPart3: ofSledge(...same('sledgeSeat')),
    SleighPart4: ofSledge(...same('sledgeGifts')),
    SleighPart5: ofSledge('reindeer', 'penguins', 'huskies'),
    SleighPart6: ofSledge(...same('sledgeBells')),
    Garland: hangs(
      ...TREE,
      [
        build('own/chain', 'coral', 'gold', 'green'),
        build('own/chain', 'white', 'sky', 'blue'),
        build('own/chain', 'rose', 'mint', 'mustard'),
      ],
      { ...fresh, up: 312 },
    ),
    Toy: hangs(
      TREE[0],
      inFrontOf(TREE),
      [
        ...toys.map(([name, ...paints]) => build(name, ...paints)),
        ...figures.map((name) => build(`prop/${name}`, 'gold')),
      ],
      { ...fresh, up: 250, size: 1.2 },
    ),
    Star: hangs(
      ...TREE,
      [
        build('own/starPoint', 'gold', 'mustard'),
        build('own/starBurst', 'sky', 'white'),
        build('own/angel', 'blush'),
      ],
      { ...fresh, up: 96 },
    ),
  },
  fixed: {
    // The packed carousel.
    boxes: { ...stands(352, -6, [build('site/boxes', 'honey', 'white')]), fromTask: 1, untilTask: 4 },
    evening: lies(0, 61, [build('own/evening', 'navy')]),
    town: stands(0, 60, [build('own/town', 'white')]),
    clockTower: stands(-166, 54, [build('own/clockTower', 'stone', 'gold', 'wine')]),
    leftStall: stands(-505, 20, [build('own/stall', 'coral', 'walnut', 'white')]),
    rightStall: stands(160, 34, [build('own/stall', 'green', 'walnut', 'white')]),
    firstDrift: drift(-330, -30),
    secondDrift: drift(60, -40),
    thirdDrift: drift(390, -60),
    fourthDrift: drift(-90, -170),
    crates: { ...stands(190, -150, [build('own/crates', 'drab', 'shabby')]), untilTask: 17 },
    sled: { ...stands(-210, -130, [build('prop/sled', 'coral')]), untilTask: 12 },
    lights: { ...onThing(0, 30, 330, [build('own/lights', 'gold')]), fromTask: 23 },
    firs: { ...stands(-566, -330, [build('own/firs', 'teal')]), isInFront: true },
  },
  parts: {
    ...Object.fromEntries(growth),
    flakes: onThing(0, -100, 0, [build('own/flakes', 'snow')]),
    snowball: onThing(0, -170, 0, [build('own/snowball', 'snow')]),
  },
};
