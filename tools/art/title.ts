import { stillBust } from './people/bust';
import type { Emotion } from './people/moods';
import type { BundleRecipes, DrawnPicture } from './recipe';
import { roomPicture, sceneOf } from './rooms/previews';
import {
  box,
  contentOf,
  disc,
  glintPath,
  group,
  type Ink,
  inset,
  oval,
  type Picture,
  path,
  picture,
  withOwnIds,
} from './ui/draw';

const VIEW = { width: 1170, height: 720 };
/** How far the yard is moved down, so that its house stands below the game's name. */
const HOUSE_OFFSET = 118;
/** Colour of the daytime sky at its upper edge. */
const SKY = '#6cc0ec';

/** Turns the yard's daylight into dusk. White things take on these colours. */
const dusk = (ink: Ink) =>
  `<g style="mix-blend-mode:multiply">${box(-600, -500, 1200, 1000, 0, {
    fill: ink.down('#40328e', '#54389a', '#7f4aa6', '#d983b4', '#e7a3c4', '#9a8ccb', '#6d63a8', '#5a5096'),
  })}</g>`;

/** Left edge, top, width and height of the house's windows, then of the panes in the garage door. */
const panes = [
  [-195, 22, 60, 56],
  [61, 26, 34, 62],
  [-45, 34, 38, 46],
  ...[0, 1, 2, 3].map((i) => [136 + i * 35, 49, 23, 13]),
] as const;

const lights = (ink: Ink) => [
  ...panes.map(([x, y, width, height]) =>
    box(x! - 14, y! - 14, width! + 28, height! + 28, 26, {
      fill: '#ffc65a',
      opacity: 0.35,
      filter: ink.blur(9),
    }),
  ),
  ...panes.map(([x, y, width, height]) =>
    box(x!, y!, width!, height!, 4, { fill: ink.down('#fff3b4', '#ffb648'), opacity: 0.92 }),
  ),
  // The garage door's panes have no bars.
  ...panes.slice(0, 3).map(([x, y, width, height]) =>
    path(`M${x! + width! / 2} ${y!}V${y! + height!}M${x!} ${y! + height! / 2}H${x! + width!}`, {
      stroke: '#f6d9c0',
      thick: 3,
    }),
  ),
  // The round window in the gable, then the lamps beside the front door.
  disc(-26, -38, 40, { fill: ink.round('#ffe9a0/0.75', '#ffc65a/0.3', '#ffc65a/0') }),
  ...[-73, 22].map((x) => disc(x, 72, 34, { fill: ink.round('#fff3b4', '#ffc65a/0.5', '#ffc65a/0') })),
];

/** A cat that sits on the garage in front of the moon. */
const catAndMoon = (ink: Ink) => [
  disc(212, -76, 104, { fill: ink.round('#fff3c9/0.55', '#fff3c9/0.2', '#fff3c9/0') }),
  disc(212, -76, 54, { fill: ink.down('#fffbe4', '#ffe6a6') }),
  disc(194, -94, 9, { fill: '#f3d596' }),
  disc(232, -68, 7, { fill: '#f3d596' }),
  path('M238 -26Q262 -28 256 -52', { stroke: '#2b1a4c', thick: 7 }),
  path('M192 -22Q190 -52 204 -62Q196 -80 202 -94L212 -84H224L234 -94Q238 -78 230 -62Q244 -50 242 -22Z', {
    fill: '#2b1a4c',
  }),
  ...[212, 225].map((x) => disc(x, -75, 2.6, { fill: '#ffe27a' })),
];

const stars = [
  [-560, -250, 9],
  [-470, -190, 6],
  [-330, -262, 8],
  [-250, -205, 5],
  [-90, -258, 6],
  [90, -225, 7],
  [300, -250, 6],
  [390, -190, 8],
  [540, -262, 6],
] as const;

/** A cloud that hides the daytime sun. */
const cloud = [
  [430, -112, 74, 22],
  [404, -130, 40, 26],
  [446, -140, 44, 34],
] as const;

/** A string of lamps between two points near the upper edge. It sags by 34. */
function bulbs(ink: Ink, from: number, to: number): string[] {
  const at = (t: number) => [from + (to - from) * t, -262 + 4 * 34 * t * (1 - t)] as const;
  const lamps = Array.from({ length: 6 }, (_, i) => at((i + 0.7) / 6.4));
  return [
    path(`M${from} -262Q${(from + to) / 2} -194 ${to} -262`, { stroke: '#2b1a4c', thick: 3 }),
    ...lamps.flatMap(([x, y]) => [
      disc(x, y + 14, 30, { fill: ink.round('#ffe27a/0.6', '#ffc65a/0.2', '#ffc65a/0') }),
      box(x - 4, y, 8, 8, 2, { fill: '#2b1a4c' }),
      oval(x, y + 16, 8, 10, { fill: ink.down('#fffbd0', '#ffd05a') }),
    ]),
  ];
}

const fireflies = (ink: Ink) =>
  Array.from({ length: 16 }, (_, i) =>
    disc(-230 + ((i * 137) % 470), 110 + ((i * 71) % 150), 4 + (i % 3), {
      fill: ink.round('#fffbd0', '#ffe27a/0.7', '#ffe27a/0'),
    }),
  );

/** Draws a bust whose lower edge is that of the picture. */
const standing = (name: 'Doravi' | 'Rirov', emotion: Emotion, x: number, size: number): string =>
  inset(stillBust(name, emotion), name, x, VIEW.height / 2 - size, size);

/** Draws dusk, lights and people over the yard. The origin is the picture's middle. */
const evening = (): Picture =>
  picture(VIEW.width, VIEW.height, (ink) => [
    dusk(ink),
    ...cloud.map(([x, y, rx, ry]) => oval(x, y, rx, ry, { fill: '#a566ae' })),
    ...stars.map(([x, y, size]) => path(glintPath(x, y, size), { fill: '#fff', opacity: 0.85 })),
    ...bulbs(ink, -600, -280),
    ...bulbs(ink, 280, 600),
    // These are drawn for a `HOUSE_OFFSET` of 120. The cat and the moon are also 26 too far to the right.
    group({ move: `translate(-26 ${HOUSE_OFFSET - 120})` }, ...catAndMoon(ink)),
    group({ move: `translate(0 ${HOUSE_OFFSET - 120})` }, ...lights(ink)),
    ...fireflies(ink),
    standing('Doravi', 'happy', -606, 530),
    group({ move: 'scale(-1 1)' }, standing('Rirov', 'wink', -606, 506)),
  ]);

/** The startup picture: the player's front yard at dusk. */
export async function titleSets(rooms: readonly BundleRecipes[]): Promise<BundleRecipes[]> {
  const yard = await sceneOf('officeFrontYard', rooms);
  const above = withOwnIds(contentOf(evening().svg), 'title-');
  // Fills the gap above the yard, which is moved down.
  const sky = box(-600, -500, 1200, 400, 0, { fill: SKY });
  const scene = `${sky}<g transform="translate(0 ${HOUSE_OFFSET})">${yard}</g>${above}`;
  const drawn: DrawnPicture = roomPicture(scene, { ...VIEW, detail: 1.6 });
  return [{ bundle: 'fader', pictures: { 'images/startScreen': drawn } }];
}
