import { diceBuildings } from '#assets/kit/dice-board/diceBuildings';
import { BUILDING } from '#assets/kit/dice-board/places';
import { type Paint, paints } from '#assets/rooms/art/paints';
import { block, type Solid } from '../rooms/kit/solids';
import { box, disc, group, type Ink, oval, type Picture, path, picture } from '../ui/draw';
import { flat, stand } from './isometric';
import {
  awning,
  cone,
  dome,
  fence,
  fir,
  gable,
  hip,
  house,
  lamplight,
  onLeft,
  onRight,
  pennant,
  pillar,
  pumpkin,
  sketch,
  thing,
  tree,
} from './masonry';

const p = paints;

/** What is visible of a building at each of its three levels. */
type Levels = readonly [Solid[], Solid[], Solid[]];

const autumnLeaves: Paint = ['#ffc46a', '#f2913a', '#c8632a'];

const levels = (first: Solid[], second: Solid[], third: Solid[]): Levels => [first, second, third];

const ferrisWheel = (size: number): string[] => [
  path(`M${-size * 0.36} 0L0 ${-size * 0.56}L${size * 0.36} 0`, { stroke: '#f4655a', thick: 7 }),
  disc(0, -size * 0.56, size * 0.42, { stroke: '#fff6df', thick: 6 }),
  disc(0, -size * 0.56, size * 0.42, { stroke: '#43b5f0', thick: 3 }),
  ...Array.from({ length: 8 }, (_, i) => {
    const [x, y] = [Math.cos((i * Math.PI) / 4), Math.sin((i * Math.PI) / 4)].map(
      (part) => part * size * 0.42,
    );
    const paint = ['#ff9d3c', '#7fce34', '#fb85a9', '#a973ea'][i % 4]!;
    return (
      path(`M0 ${-size * 0.56}L${x} ${y! - size * 0.56}`, { stroke: '#fff6df', thick: 3 }) +
      box(x! - 6, y! - size * 0.56 - 2, 12, 12, 4, { fill: paint, stroke: '#fff', thick: 1.5 })
    );
  }),
  disc(0, -size * 0.56, 6, { fill: '#ffcb35' }),
];

const balloon = (ink: Ink, size: number): string[] => [
  group(
    { move: `scale(${size})` },
    path('M-13 -28L-6 -13M13 -28L6 -13', { stroke: '#8a5a34', thick: 2 }),
    box(-9, -14, 18, 14, 4, { fill: ink.down('#d99a5b', '#a9683a') }),
    path('M0 -108Q44 -106 42 -66Q38 -40 13 -26H-13Q-38 -40 -42 -66Q-44 -106 0 -108Z', {
      fill: ink.across('#ffab94', '#f4655a', '#c2474a'),
    }),
    path('M0 -108Q22 -100 21 -66Q18 -40 6 -26H-6Q-18 -40 -21 -66Q-22 -100 0 -108Z', { fill: '#ffe28a' }),
    path('M0 -108Q8 -90 8 -66Q7 -40 2 -26H-2Q-7 -40 -8 -66Q-8 -90 0 -108Z', { fill: '#f4655a' }),
    oval(-20, -84, 7, 12, { fill: '#fff', opacity: 0.4, move: 'rotate(24 -20 -84)' }),
  ),
];

const windmillSails = (size: number): string[] =>
  [20, 110, 200, 290].map((turn) =>
    group(
      { move: `rotate(${turn}) scale(${size})` },
      path('M0 0V-44', { stroke: '#8a5a34', thick: 4 }),
      path('M2 -12H16V-44H2Z', { fill: '#fffaf0', stroke: '#c49e6c', thick: 2 }),
      path('M2 -22H16M2 -33H16', { stroke: '#d9b98a', thick: 1.6 }),
    ),
  );

const boat = (ink: Ink, size: number, hasSail: boolean): string[] => [
  group(
    { move: `scale(${size})` },
    oval(0, 2, 54, 9, { fill: '#3d9cc0', opacity: 0.5 }),
    ...(hasSail
      ? [
          path('M0 -20V-112', { stroke: '#8a5a34', thick: 4 }),
          path('M4 -110Q46 -66 44 -26H4Z', { fill: ink.across('#ffffff', '#e6eef5') }),
          path('M-4 -96Q-34 -60 -36 -26H-4Z', { fill: '#f4655a' }),
        ]
      : []),
    path('M-56 -22H56Q48 4 28 6H-30Q-50 2 -56 -22Z', { fill: ink.down('#ffffff', '#dfe9f2') }),
    path('M-53 -13H53', { stroke: '#43b5f0', thick: 6 }),
    box(-24, -36, 34, 16, 6, { fill: '#f0c088' }),
  ),
];

const tentCloth: Paint = ['#ffab94', '#f4655a', '#c2474a'];
const stall = (x: number, z: number, paint: Paint): Solid[] => [
  block([x, 0, z], [26, 12, 18], p.honey, 1),
  ...[-11, 11].map((dx) => block([x + dx, 12, z + 7], [2, 14, 2], p.oak, 0.5)),
  gable([x, 26, z], [34, 11, 26], paint, 'x'),
];

/** Keyed by building type. x leads to the lower right, z to the lower left, from the middle of the plot. */
const buildings: Readonly<Record<string, Levels>> = {
  // Autumn.
  farm: levels(
    [
      ...house({ size: [46, 26, 40], wall: p.coral, roof: p.walnut, rise: 22, doorPaint: p.white }),
      thing('sheaf-of-rice', -34, 30, 30),
    ],
    [
      ...house({
        at: [6, -8],
        size: [58, 32, 48],
        wall: p.coral,
        roof: p.walnut,
        rise: 28,
        doorPaint: p.white,
      }),
      ...fence(p.birch),
      thing('sheaf-of-rice', -36, 28, 32),
      pumpkin(26, 34, 24),
    ],
    [
      pillar(-32, -28, 13, 66, p.steel),
      dome(-32, 56, -28, 18, p.coral, 0.8),
      ...house({
        at: [12, -8],
        size: [56, 36, 50],
        wall: p.coral,
        roof: p.walnut,
        rise: 32,
        doorPaint: p.white,
        floors: 1,
      }),
      ...fence(p.white),
      thing('cow', -24, 30, 38),
      pumpkin(26, 34, 26),
      thing('rooster', 12, 8, 20, 67),
    ],
  ),
  fair: levels(
    [...stall(0, 0, p.mustard), thing('red-apple', -2, 10, 15, 12)],
    [
      ...stall(-22, -18, p.mustard),
      ...stall(20, 14, p.teal),
      thing('balloon', -36, 30, 40),
      thing('pie', 20, 24, 16, 12),
    ],
    [
      pillar(4, -10, 34, 22, p.cream),
      cone(4, 22, -10, 42, 46, tentCloth),
      onLeft(0, 0, 26, 16, 18, p.wine),
      pennant(4, 64, -10, p.mustard),
      ...stall(-28, 34, p.teal),
      thing('balloon', 38, 30, 46),
      pumpkin(-4, 44, 20),
    ],
  ),
  camp: levels(
    [gable([0, 0, 0], [54, 40, 48], p.mustard, 'z'), onLeft(0, 0, 24, 12, 20, p.dark)],
    [
      gable([-8, 0, -16], [52, 40, 44], p.mustard, 'z'),
      onLeft(-8, 0, 6, 12, 20, p.dark),
      thing('fire', 20, 30, 28),
      ...tree(34, -30, 1.1, autumnLeaves),
    ],
    [
      ...house({
        at: [-14, -22],
        size: [48, 28, 34],
        wall: p.oak,
        roof: p.green,
        rise: 26,
        panes: lamplight,
      }),
      gable([28, 0, 0], [34, 32, 36], tentCloth, 'z'),
      onLeft(28, 0, 18, 10, 17, p.dark),
      thing('fire', -8, 34, 32),
      ...tree(-42, 10, 1.1, autumnLeaves),
      ...tree(38, -40, 1.3, autumnLeaves),
      thing('guitar', 18, 42, 24),
    ],
  ),
  school: levels(
    [...house({ size: [52, 28, 40], wall: p.brick, roof: p.navy, rise: 20, ridge: 'hip' })],
    [
      ...house({ size: [70, 40, 46], wall: p.brick, roof: p.navy, rise: 22, ridge: 'hip', floors: 2 }),
      ...tree(-38, 36, 0.9, autumnLeaves),
    ],
    [
      ...house({
        at: [0, -8],
        size: [78, 44, 46],
        wall: p.brick,
        roof: p.navy,
        rise: 24,
        ridge: 'hip',
        floors: 2,
      }),
      block([0, 44, -4], [20, 36, 20], p.cream, 1),
      hip([0, 80, -4], [27, 22, 27], p.navy),
      // A clock.
      sketch(
        0,
        7,
        14,
        14,
        () => [
          disc(0, -7, 6.5, { fill: '#fffdf4', stroke: '#8a5a34', thick: 2 }),
          path('M0 -11V-7H3', { stroke: '#52445a', thick: 1.6 }),
        ],
        58,
      ),
      ...tree(-40, 38, 1, autumnLeaves),
      thing('backpack', 34, 36, 24),
      pennant(0, 100, -4, p.mustard),
    ],
  ),
  // Spring.
  fountain: levels(
    [pillar(0, 0, 30, 9, p.stone), pillar(0, 0, 25, 2, p.water, 9)],
    [
      pillar(0, 0, 36, 10, p.stone),
      pillar(0, 0, 31, 2, p.water, 10),
      pillar(0, 0, 6, 26, p.stone, 12),
      pillar(0, 0, 16, 6, p.stone, 38),
      pillar(0, 0, 13, 2, p.water, 44),
    ],
    [
      pillar(0, 0, 42, 10, p.snow),
      pillar(0, 0, 37, 2, p.water, 10),
      pillar(0, 0, 7, 26, p.snow, 12),
      pillar(0, 0, 22, 6, p.snow, 38),
      pillar(0, 0, 18, 2, p.water, 44),
      pillar(0, 0, 5, 20, p.snow, 46),
      pillar(0, 0, 10, 5, p.snow, 66),
      // Water that springs from the top.
      sketch(
        0,
        10,
        60,
        60,
        () =>
          [-24, -12, 12, 24].map((x) =>
            path(`M0 -34Q${x} -50 ${x * 1.2} 4`, { stroke: '#ffffff', thick: 4, opacity: 0.75 }),
          ),
        56,
      ),
      thing('tulip', -42, 40, 26),
      thing('tulip', 42, 38, 26),
      thing('dove', 22, 30, 24, 20),
    ],
  ),
  windmill: levels(
    [pillar(0, 0, 24, 34, p.cream), cone(0, 34, 0, 28, 24, p.coral)],
    [
      pillar(0, 0, 24, 58, p.cream),
      cone(0, 58, 0, 28, 28, p.coral),
      onLeft(-4, 0, 24, 13, 22, p.walnut),
      thing('tulip', -36, 32, 24),
    ],
    [
      pillar(0, -8, 27, 74, p.cream),
      cone(0, 74, -8, 31, 32, p.coral),
      onLeft(-4, 0, 20, 14, 24, p.walnut),
      onLeft(-2, 40, 20, 10, 12, p.sky),
      sketch(4, 30, 90, 90, () => windmillSails(1.18), 64),
      thing('tulip', -40, 32, 26),
      thing('tulip', -26, 42, 24),
      thing('sheaf-of-rice', 38, 20, 28),
    ],
  ),
  'flower-shop': levels(
    [
      ...house({ size: [46, 28, 38], wall: p.blush, roof: p.teal, ridge: 'none' }),
      thing('tulip', -34, 32, 24),
    ],
    [
      ...house({ size: [54, 34, 44], wall: p.blush, roof: p.teal, rise: 24 }),
      awning([0, 22, 22], 50, p.rose),
      thing('tulip', -34, 38, 26),
      thing('potted-plant', 34, 30, 28),
    ],
    [
      ...house({ at: [4, -12], size: [64, 50, 46], wall: p.blush, roof: p.teal, rise: 28, floors: 2 }),
      awning([4, 20, 11], 60, p.rose),
      awning([36, 20, -12], 40, p.rose, 'right'),
      thing('bouquet', 0, 14, 30, 44),
      thing('tulip', -34, 34, 28),
      thing('sunflower', -14, 42, 30),
      thing('hibiscus', 10, 44, 24),
      thing('potted-plant', 42, 34, 30),
    ],
  ),
  balloon: levels(
    [block([0, 0, 0], [54, 6, 54], p.honey, 2), thing('basket', 0, 0, 30, 6)],
    [block([0, 0, 0], [66, 7, 66], p.honey, 2), sketch(0, 0, 70, 90, (ink) => balloon(ink, 0.85), 7)],
    [
      block([0, 0, 0], [80, 8, 80], p.honey, 2),
      ...fence(p.white, 40),
      sketch(-2, -4, 96, 130, (ink) => balloon(ink, 1.3), 12),
      thing('tulip', -40, 44, 24),
      pennant(36, 8, 32, p.sky),
    ],
  ),
  // Summer.
  'ice-cream': levels(
    [...stall(0, 0, p.rose), thing('soft-ice-cream', 0, 8, 20, 12)],
    [
      ...house({ size: [46, 32, 40], wall: p.mint, roof: p.rose, ridge: 'none' }),
      awning([0, 20, 20], 44, p.rose),
      thing('soft-ice-cream', 0, 0, 46, 36),
    ],
    [
      ...house({ at: [0, -10], size: [62, 40, 48], wall: p.mint, roof: p.rose, ridge: 'none' }),
      awning([0, 24, 14], 58, p.rose),
      awning([31, 24, -10], 42, p.rose, 'right'),
      thing('soft-ice-cream', 0, -8, 66, 44),
      thing('umbrella-on-ground', -34, 36, 38),
      thing('ice-cream', 30, 38, 28),
    ],
  ),
  surfing: levels(
    [gable([0, 0, 0], [44, 34, 40], p.honey, 'z'), thing('coconut', -30, 30, 18)],
    [
      ...house({ size: [50, 28, 42], wall: p.sand, roof: p.honey, rise: 28 }),
      thing('palm-tree', 36, -30, 70),
      // A surfboard.
      sketch(-36, 26, 14, 50, () => [
        oval(0, -24, 7, 24, { fill: '#43b5f0' }),
        path('M0 -46V-2', { stroke: '#fff', thick: 3 }),
      ]),
    ],
    [
      thing('palm-tree', -34, -34, 92),
      ...house({ at: [6, -10], size: [62, 32, 48], wall: p.sky, roof: p.honey, rise: 34 }),
      // Surfboards.
      ...[
        [-40, '#f4655a'],
        [-26, '#ffcb35'],
        [-12, '#a973ea'],
      ].map(([x, paint]) =>
        sketch(x as number, 30, 16, 56, () => [
          oval(0, -27, 8, 27, { fill: paint as string, stroke: '#fff', thick: 2 }),
          path('M0 -50V-4', { stroke: '#fff', thick: 3 }),
        ]),
      ),
      thing('palm-tree', 42, 4, 76),
      thing('beach-with-umbrella', 22, 42, 30),
    ],
  ),
  yacht: levels(
    [block([0, 0, 0], [88, 3, 88], p.water, 6), block([0, 3, -34], [80, 5, 14], p.oak, 1)],
    [
      block([0, 0, 0], [92, 3, 92], p.water, 6),
      block([0, 3, -36], [84, 5, 14], p.oak, 1),
      sketch(0, 8, 90, 40, (ink) => boat(ink, 0.72, false), 3),
    ],
    [
      block([0, 0, 0], [96, 3, 96], p.water, 6),
      block([0, 3, -38], [90, 6, 14], p.oak, 1),
      pillar(34, -38, 6, 30, p.white, 9),
      cone(34, 39, -38, 8, 12, p.coral),
      sketch(-4, 10, 120, 120, (ink) => boat(ink, 1.06, true), 3),
      thing('ring-buoy', 38, 40, 20, 3),
    ],
  ),
  'amusement-park': levels(
    [pillar(0, 0, 26, 5, p.mustard), thing('carousel-horse', 0, 0, 46, 5)],
    [
      pillar(0, 0, 34, 6, p.mustard),
      ...[-22, 22].map((x) => pillar(x, 0, 2, 34, p.gold, 6)),
      thing('carousel-horse', -2, 6, 32, 6),
      cone(0, 40, 0, 38, 26, p.rose),
      pennant(0, 62, 0),
    ],
    [
      sketch(-6, -26, 130, 150, () => ferrisWheel(142)),
      pillar(12, 18, 26, 6, p.mustard),
      ...[-14, 14].map((x) => pillar(12 + x, 18, 2, 26, p.gold, 6)),
      thing('carousel-horse', 12, 22, 26, 6),
      cone(12, 32, 18, 30, 20, p.rose),
      thing('balloon', -40, 30, 36),
    ],
  ),
  // Winter.
  'fairy-house': levels(
    [pillar(0, 0, 18, 24, p.cream), cone(0, 22, 0, 28, 30, p.lilac)],
    [
      pillar(0, 0, 22, 34, p.cream),
      onLeft(-4, 0, 22, 13, 20, p.plum),
      cone(0, 32, 0, 34, 40, p.lilac),
      ...fir(38, -34, 0.8),
    ],
    [
      ...fir(-40, -30, 1.1),
      pillar(20, -16, 15, 62, p.cream),
      cone(20, 60, -16, 21, 38, p.plum),
      pillar(-8, 4, 24, 36, p.cream),
      onLeft(-12, 0, 27, 14, 22, p.plum),
      onLeft(8, 14, 27, 8, 11, lamplight),
      cone(-8, 34, 4, 36, 44, p.lilac),
      onLeft(22, 38, 0, 8, 12, lamplight),
      thing('mushroom', 36, 34, 24),
      thing('sparkles', -8, 10, 26, 80),
    ],
  ),
  'ice-rink': levels(
    [block([0, 0, 0], [84, 5, 84], p.snow, 4), block([0, 5, 0], [70, 1, 70], p.sky, 4)],
    [
      block([0, 0, 0], [92, 6, 92], p.snow, 4),
      block([0, 6, 0], [78, 1, 78], p.sky, 4),
      thing('ice-skate', -6, 6, 36, 7),
      ...fir(38, -38, 0.9),
    ],
    [
      ...house({
        at: [-4, -36],
        size: [74, 28, 20],
        wall: p.honey,
        roof: p.snow,
        rise: 16,
        panes: lamplight,
      }),
      block([0, 0, 8], [96, 6, 72], p.snow, 4),
      block([0, 6, 8], [82, 1, 58], p.sky, 4),
      thing('penguin', -18, 6, 32, 7),
      thing('ice-skate', 18, 18, 30, 7),
      ...[-44, 44].map((x) => pillar(x, 42, 2, 40, p.dark)),
      ...[-44, 44].map((x) => dome(x, 38, 42, 5, lamplight)),
    ],
  ),
  fairground: levels(
    [...stall(0, 0, p.wine), thing('snowman', 34, 30, 34)],
    [
      ...stall(-20, -18, p.wine),
      ...stall(18, 16, p.navy),
      thing('christmas-tree', 32, -32, 56),
      thing('snowman', -34, 34, 34),
    ],
    [
      thing('christmas-tree', 0, -30, 108),
      ...stall(-32, 6, p.wine),
      ...stall(32, 2, p.navy),
      pillar(0, 30, 20, 4, p.mustard),
      thing('carousel-horse', 0, 32, 34, 4),
      thing('snowman', -36, 40, 30),
      thing('wrapped-gift', 36, 36, 22),
    ],
  ),
  'ski-resort': levels(
    [...house({ size: [48, 24, 38], wall: p.oak, roof: p.snow, rise: 30, panes: lamplight })],
    [
      ...house({ size: [58, 32, 44], wall: p.oak, roof: p.snow, rise: 36, panes: lamplight }),
      ...fir(-40, 20, 0.9),
      thing('skis', 34, 34, 34),
    ],
    [
      // A mountain.
      sketch(0, -46, 150, 120, (ink) => [
        path('M-72 0L-18 -104Q-6 -118 8 -102L72 0Z', { fill: ink.down('#ffffff', '#a9c6e2') }),
        path('M-6 -112L8 -102L72 0H10Q20 -50 -6 -112Z', { fill: '#88abd0', opacity: 0.55 }),
      ]),
      ...house({
        at: [4, -4],
        size: [66, 38, 46],
        wall: p.oak,
        roof: p.snow,
        rise: 40,
        panes: lamplight,
        floors: 1,
      }),
      ...fir(-42, 20, 1),
      ...fir(-36, -20, 1.2),
      thing('skis', 36, 38, 36),
      thing('snowman', -14, 40, 30),
    ],
  ),
  // All year round.
  'luna-park': levels(
    [...stall(0, 0, p.plum), thing('balloon', 34, 30, 36)],
    [pillar(0, 0, 30, 18, p.cream), cone(0, 18, 0, 36, 36, tentCloth), pennant(0, 50, 0)],
    [
      sketch(-4, -24, 130, 150, () => ferrisWheel(146)),
      ...stall(-20, 30, p.plum),
      ...stall(26, 24, p.mustard),
    ],
  ),
  cafe: levels(
    [...house({ size: [44, 28, 38], wall: p.cream, roof: p.walnut, ridge: 'none' })],
    [
      ...house({ size: [54, 34, 44], wall: p.cream, roof: p.walnut, ridge: 'none' }),
      awning([0, 21, 22], 50, p.green),
      thing('hot-beverage', 0, 0, 34, 38),
    ],
    [
      ...house({ at: [0, -12], size: [66, 52, 46], wall: p.cream, roof: p.walnut, rise: 26, floors: 2 }),
      awning([0, 21, 11], 62, p.green),
      awning([33, 21, -12], 40, p.green, 'right'),
      thing('hot-beverage', 2, 14, 32, 40),
      thing('umbrella-on-ground', -28, 40, 36),
      thing('croissant', 20, 42, 20),
    ],
  ),
  tower: levels(
    [block([0, 0, 0], [42, 40, 42], p.stone, 1), onLeft(0, 0, 21, 14, 22, p.walnut)],
    [
      block([0, 0, 0], [42, 74, 42], p.stone, 1),
      onLeft(0, 0, 21, 14, 22, p.walnut),
      onLeft(0, 44, 21, 10, 14, p.sky),
      onRight(21, 44, 0, 10, 14, p.sky),
      block([0, 74, 0], [50, 6, 50], p.stone, 1),
    ],
    [
      block([0, 0, 0], [46, 88, 46], p.stone, 1),
      onLeft(0, 0, 23, 15, 24, p.walnut),
      onLeft(0, 50, 23, 11, 16, p.sky),
      onRight(23, 50, 0, 11, 16, p.sky),
      block([0, 88, 0], [56, 10, 56], p.stone, 1),
      hip([0, 98, 0], [56, 44, 56], p.blue),
      pennant(0, 138, 0),
      ...tree(-40, 36, 0.9),
      ...tree(40, -30, 0.9),
    ],
  ),
  'aqua-park': levels(
    [block([0, 0, 0], [84, 5, 84], p.sand, 4), block([0, 5, 0], [66, 1, 66], p.water, 6)],
    [
      block([0, 0, 0], [92, 5, 92], p.sand, 4),
      block([0, 5, 0], [76, 1, 76], p.water, 6),
      thing('umbrella-on-ground', -34, -30, 40, 5),
      thing('ring-buoy', 6, 10, 26, 6),
    ],
    [
      block([0, 0, 0], [98, 5, 98], p.sand, 4),
      block([0, 5, 0], [82, 1, 82], p.water, 6),
      pillar(-26, -26, 9, 70, p.sky, 5),
      cone(-26, 75, -26, 14, 18, p.coral),
      // A slide.
      sketch(
        6,
        -6,
        120,
        90,
        () => [
          path('M-32 -66Q40 -70 36 -44Q30 -24 -4 -28Q-30 -28 -16 -8Q0 4 34 2', { stroke: '#fff', thick: 17 }),
          path('M-32 -66Q40 -70 36 -44Q30 -24 -4 -28Q-30 -28 -16 -8Q0 4 34 2', {
            stroke: '#ffcb35',
            thick: 11,
          }),
        ],
        6,
      ),
      thing('ring-buoy', 26, 34, 26, 6),
      thing('palm-tree', -40, 34, 62, 5),
    ],
  ),
};

/** Colour of the plots that aren't paved. */
const GROUND = { farm: '#b9cf6a', camp: '#b9cf6a' } as Readonly<Record<string, string>>;

/** The centre of a building's base in its picture. */
const FOOT = { x: BUILDING.width / 2, y: BUILDING.height / 2 + BUILDING.y };

const plot = (paint: string, isReady: boolean) =>
  group(
    { move: flat(FOOT.x, FOOT.y, 1.06) },
    box(0, 0, 100, 100, 14, { fill: '#fff', opacity: 0.35 }),
    box(4, 4, 92, 92, 11, { fill: paint }),
    ...(isReady ? [] : [box(12, 12, 76, 76, 8, { stroke: '#8a5a34', thick: 3, dash: '7 8', opacity: 0.7 })]),
  );

const drawn = (solids: readonly Solid[], paint: string): Picture =>
  picture(BUILDING.width, BUILDING.height, (ink) => [
    plot(paint, true),
    group({ move: `translate(${FOOT.x} ${FOOT.y})` }, stand(solids).draw(ink)),
  ]);

/**
 * Draws a plot on which something will be built: a sign, and behind it the building's outline in the colour
 * `chalk`.
 */
const planned = (solids: readonly Solid[], paint: string, chalk: string): Picture =>
  picture(BUILDING.width, BUILDING.height, (ink) => [
    plot(paint, false),
    group(
      { move: `translate(${FOOT.x} ${FOOT.y})` },
      group({ filter: ink.outline(3, chalk, 0.8, 0.3) }, stand(solids, 'none').draw(ink)),
      stand(sign).draw(ink),
    ),
  ]);

/** Returns the folder of the season on whose board a building stands. */
const seasonOf = (name: string): string =>
  Object.entries(diceBuildings).find(([, names]) => names.some((one) => one === name))![0];

const sign = [
  sketch(26, 26, 60, 60, (ink) => [
    path('M-13 0V-30M13 0V-30', { stroke: '#8a5a34', thick: 6 }),
    box(-24, -46, 48, 28, 7, { fill: ink.down('#ffe28a', '#ffc233'), stroke: '#85490a', thick: 4 }),
    // A hammer.
    path('M-10 -27L6 -41M1 -43L10 -35', { stroke: '#85490a', thick: 6 }),
  ]),
];

export const buildingPictures = (): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(buildings).flatMap(([name, levels]) => {
      const paint = GROUND[name] ?? '#e6d3a8';
      return [
        [
          `${seasonOf(name)}/buildings/${name}-0`,
          // A white outline couldn't be seen against the snow.
          planned(levels[2], paint, seasonOf(name) === 'winter' ? '#7ba3d0' : '#fff'),
        ],
        ...levels.map((solids, i) => [`${seasonOf(name)}/buildings/${name}-${i + 1}`, drawn(solids, paint)]),
      ] as [string, Picture][];
    }),
  );
