import { type BuildLook, build } from '#assets/rooms/art/design';
import { projection, type Spot, spaces } from '#assets/rooms/art/space';
import { solidsOf } from '../rooms/builds';
import { place } from '../rooms/kit/solids';
import { box, group, type Ink, oval, type Picture, path, picture, round } from './draw';
import { colours } from './palette';
import { poolThings } from './poolThings';

const [WIDTH, HEIGHT] = [1560, 600];
/** How much further the drawing reaches on each side, for windows of another shape. */
const AROUND = { x: 90, y: 250 };
const [LEFT, RIGHT] = [-AROUND.x, WIDTH + AROUND.x];
const [TOP, BOTTOM] = [-AROUND.y, HEIGHT + AROUND.y];
/**
 * Continues the picture on the right of a wide window and, mirrored, on the left. It begins 4 units under the
 * edge of the main picture, so that no gap shows.
 */
const BESIDE = { left: RIGHT - 4, width: 300 };
const HORIZON = 118;
const TERRACE = 166;

/** Light on the water. */
const ripple = (x: number, y: number, size: number) =>
  path(`M${x} ${y}q${size / 4} ${-size / 6} ${size / 2} 0t${size / 2} 0`, {
    stroke: '#fff',
    thick: 6,
    opacity: 0.5,
  });

/** Broad slabs. The joints between them run towards the sea, and are closer together there. */
function slabs(left: number, right: number): string[] {
  const look = { stroke: '#e3b887', thick: 4, opacity: 0.7 };
  const joints = Array.from({ length: 23 }, (_, i) => {
    const x = (i - 11) * 108;
    return [WIDTH / 2 + x, round(WIDTH / 2 + x * 2.73)] as const;
  });
  return [
    ...joints
      .filter((ends) => Math.max(...ends) > left && Math.min(...ends) < right)
      .map(([far, near]) => path(`M${far} ${TERRACE}L${near} ${BOTTOM}`, look)),
    ...[206, 262, 340, 446, 570, 724].map((y) => path(`M${left} ${y}H${right}`, look)),
  ];
}

/** Sky, sea, and the terrace on this side of it. */
const shore = (ink: Ink, left: number, right: number) => [
  box(left, TOP, right - left, HORIZON - TOP, 0, { fill: ink.down('#4fb2ea', '#7ccbf2', '#d8f4fb') }),
  box(left, HORIZON, right - left, 60, 0, { fill: ink.down('#2ba6cf', '#7fe0e4') }),
  box(left, TERRACE, right - left, BOTTOM - TERRACE, 0, { fill: ink.down('#ffdcae', '#ffecd0', '#ffe2bd') }),
  ...slabs(left, right),
  box(left, TERRACE - 10, right - left, 16, 0, { fill: '#fffaf0' }),
];

const basin = (ink: Ink) => [
  path(
    'M452 204H1496Q1514 204 1518 222L1556 478Q1560 506 1534 506H404Q378 506 384 478L428 222Q432 204 452 204Z',
    {
      fill: colours.shadow,
      opacity: 0.22,
      move: 'translate(4 12)',
    },
  ),
  path(
    'M452 204H1496Q1514 204 1518 222L1552 478Q1556 502 1530 502H408Q382 502 388 478L428 222Q432 204 452 204Z',
    {
      fill: ink.down('#fffdf6', '#f3e6d3'),
      stroke: '#c99f75',
      thick: 5,
    },
  ),
  path(
    'M470 228H1476Q1488 228 1490 238L1520 456Q1522 472 1506 472H434Q418 472 420 456L456 238Q458 228 470 228Z',
    {
      fill: ink.down('#35b3dc', '#5fd3ee', '#9deef5'),
      stroke: '#2889b4',
      thick: 5,
    },
  ),
  path('M464 236H1482L1486 264H460Z', { fill: '#1f7fae', opacity: 0.35 }),
  ...[
    [520, 300, 90],
    [700, 420, 120],
    [820, 286, 100],
    [960, 440, 90],
    [1060, 330, 120],
    [1240, 290, 90],
    [1330, 430, 120],
    [560, 430, 80],
  ].map(([x, y, size]) => ripple(x!, y!, size!)),
  // The ladder.
  ...[1400, 1446].map((x) => path(`M${x} 300V212Q${x} 184 ${x + 20} 184`, { stroke: '#8aa3b5', thick: 9 })),
  path('M1400 244H1446M1400 274H1446', { stroke: '#8aa3b5', thick: 8 }),
];

const space = projection(spaces.box);

/** Draws a piece of furniture like those in the rooms. */
function furniture(ink: Ink, look: BuildLook, [x, y]: Spot, scale: number): string {
  // The place in a room from which it takes its perspective.
  const at = space.onGround([0, -200]);
  const { draw } = place(solidsOf(look), space, { at });
  return group({ move: `translate(${x} ${y}) scale(${scale})` }, draw(ink));
}

const sunbed = build('sunbed/slats', 'coral', 'white', 'mustard');
const pots = build('planter/pots', 'coral', 'white', 'rose');

/** A sunbed under a parasol. */
const shade = (): Picture =>
  picture(330, 330, (ink) => [
    furniture(ink, sunbed, [240, 264], 0.92),
    furniture(ink, build('parasol/round', 'coral', 'white', 'white'), [136, 288], 0.92),
  ]);

const bar = (): Picture =>
  picture(340, 340, (ink) => furniture(ink, build('bar/tiki', 'teal', 'birch', 'mustard'), [170, 308], 0.8));

const clouds = [
  [300, 70, 90],
  [760, 44, 70],
  [1380, 66, 80],
  [180, -120, 130],
  [880, -150, 110],
  [1330, -90, 150],
] as const;

/** The terrace of the swim day, with its pool above the sea. */
const pool = (): Picture =>
  picture(RIGHT - LEFT, BOTTOM - TOP, (ink) =>
    group(
      { move: `translate(${AROUND.x} ${AROUND.y})` },
      ...shore(ink, LEFT, RIGHT),
      ...clouds.flatMap(([x, y, size]) => [
        oval(x, y, size, size * 0.24, { fill: '#fff', opacity: 0.8 }),
        oval(x + size * 0.2, y - size * 0.2, size * 0.5, size * 0.3, { fill: '#fff', opacity: 0.8 }),
      ]),
      // An island on the horizon.
      path(`M940 ${HORIZON}Q1010 62 1090 92Q1150 60 1220 ${HORIZON}Z`, { fill: '#7fc79b' }),
      ...basin(ink),
      furniture(ink, pots, [356, 226], 0.9),
      ...[420, 700, 980].map((x) => furniture(ink, sunbed, [x, 800], 1.35)),
    ),
  );

const beside = (): Picture =>
  picture(BESIDE.width, BOTTOM - TOP, (ink) =>
    group(
      { move: `translate(${-BESIDE.left} ${AROUND.y})` },
      ...shore(ink, BESIDE.left, BESIDE.left + BESIDE.width),
    ),
  );

export const poolPictures = (): Record<string, Picture> => ({
  ...poolThings(),
  'scenery/pool': pool(),
  'pool/beside': beside(),
  'pool/umbrella': shade(),
  'pool/bar': bar(),
});
