import type { SkeletonFile } from '@quorvane/stage';
import { CELL, TILE_DROP } from '#assets/kit/dice-board/places';
import { drawLayer } from '../compose';
import { box, disc, group, type Ink, type Picture, path, picture, starPath } from '../ui/draw';
import { type Tone, tones } from '../ui/palette';
import { flat } from './isometric';

/** Pixels of a tile's picture, with room for the tile's thickness and shadow. */
const WIDTH = 2 * CELL.x + 12;
const HEIGHT = 2 * CELL.y + 44;
/** The middle of a tile's face in its picture. */
const FACE = { x: WIDTH / 2, y: HEIGHT / 2 + TILE_DROP };
const THICK = 17;

const stone: Tone = { light: '#fffaf0', base: '#f7e8cf', deep: '#e8cfa9', lip: '#c79e6d', line: '#94693f' };
const violet = tones.purple;

const shade = (x: number, y: number) =>
  group({ move: flat(x, y) }, box(4, 4, 92, 92, 18, { fill: '#2d3b1c', opacity: 0.2 }));

/** A thick tile on the ground. Its sign lies flat on it unless `isUpright` turns it to the viewer. */
function tile(tone: Tone, sign: (ink: Ink) => string[] = () => [], isUpright = false): Picture {
  const { light, base, deep, lip, line } = tone;
  const { x, y } = FACE;
  return picture(WIDTH, HEIGHT, (ink) => [
    shade(x, y + THICK + 5),
    ...Array.from({ length: THICK }, (_, i) =>
      group({ move: flat(x, y + THICK - i) }, box(5, 5, 90, 90, 17, { fill: i < 2 ? line : lip })),
    ),
    group({ move: flat(x, y) }, box(5, 5, 90, 90, 17, { fill: ink.down(light, base, deep) })),
    group(
      { move: flat(x, y) },
      box(10, 10, 80, 80, 13, { stroke: '#fff', thick: 3.5, opacity: 0.75 }),
      ...(isUpright ? [] : sign(ink)),
    ),
    ...(isUpright ? [group({ move: `translate(${x} ${y})` }, ...sign(ink))] : []),
  ]);
}

/** Counts the calls of `thing`, as each needs ids of its own. */
let signs = 0;
/** An emoji that stands on the tile; `size` is its height. */
const thing = (name: string, size: number, x = 0, y = 0) =>
  group(
    { move: `translate(${x - size / 2} ${y - size / 2}) scale(${size / 32})` },
    drawLayer({ name }, `sign${signs++}-`),
  );

/** An arrow to the upper edge of the flat drawing, turned by some degrees. */
const arrow = (turn: number) => (ink: Ink) => [
  group(
    { move: `rotate(${turn} 50 50)` },
    path('M50 16L80 48H64V80H36V48H20Z', { fill: violet.line, opacity: 0.35, move: 'translate(3 3)' }),
    path('M50 16L80 48H64V80H36V48H20Z', { fill: ink.down('#fff', '#f3e4ff'), stroke: '#fff', thick: 6 }),
  ),
];

const energy = (ink: Ink) => [
  path('M8 -50L-28 6H-4L-12 42L28 -14H4L16 -50Z', {
    fill: ink.down('#fff6a8', '#ffc62e'),
    stroke: tones.blue.line,
    thick: 5,
  }),
];

/** The sign of the ring's first cell, which pays points. */
const start = (ink: Ink) => [
  path('M50 14L82 46H66V64H34V46H18Z', { fill: ink.down('#fff', '#fff4c4'), stroke: '#fff', thick: 5 }),
  box(30, 72, 40, 10, 5, { fill: '#fff' }),
];

const paving = () =>
  [0, 1, 2, 3].flatMap((row) =>
    [0, 1, 2, 3].map((column) =>
      box(15 + column * 18, 15 + row * 18, 16, 16, 4, {
        fill: (row + column) % 2 ? '#f6cf9a' : '#e9b67c',
      }),
    ),
  );

/** Stands on cells that pay points. */
const medal = (size: number): Picture =>
  picture(96, 96, (ink) =>
    group(
      { move: `translate(48 46) scale(${size})` },
      path('M-20 -44H20L10 -8H-10Z', { fill: tones.red.base, stroke: tones.red.line, thick: 4 }),
      disc(0, 14, 28, { fill: ink.down('#fff0a0', '#ffc834', '#f0a01c'), stroke: '#85490a', thick: 5 }),
      disc(0, 14, 20, { stroke: '#fff', thick: 3, opacity: 0.7 }),
      path(starPath(0, 15, 5, 14, 6.5), { fill: '#fffbe0', stroke: '#c67a0c', thick: 2 }),
    ),
  );

/** Degrees. As a corner of the board is in front, "up" leads to the upper right of the screen. */
const directions = { up: 0, right: 90, down: 180, left: 270 };

export const cellPictures = (): Record<string, Picture> => ({
  'sprites/cells/start': tile(tones.yellow, start),
  'sprites/cells/building': tile(tones.wood, paving),
  'sprites/cells/expOnCell': medal(0.82),
  'sprites/cells/expOnStart': medal(0.7),
  'cells/grey': tile(stone),
  'cells/blue': tile(tones.blue, energy, true),
  'cells/red': tile(tones.red, () => [thing('game-die', 74, 0, -14)], true),
  'cells/green': tile(tones.green, () => [thing('wrapped-gift', 78, 0, -16)], true),
  ...Object.fromEntries(
    Object.entries(directions).map(([name, turn]) => [`cells/violet_${name}`, tile(violet, arrow(turn))]),
  ),
});

const skins = ['grey', 'blue', 'red', 'green', ...Object.keys(directions).map((name) => `violet_${name}`)];

/** Skeleton of all cells: one sinks under the piece, and an arrow pulses when it sends the piece back. */
export const steps: SkeletonFile = {
  bones: [{ name: 'tile' }],
  slots: [{ name: 'tile', bone: 'tile', picture: 'tile' }],
  skins: Object.fromEntries(
    ['default', ...skins].map((skin) => {
      const frame = `board-game/cells/${skin === 'default' ? 'grey' : skin}`;
      return [skin, { tile: { tile: { frame, y: TILE_DROP } } }];
    }),
  ),
  animations: {
    idle: { length: 1 },
    animation: {
      length: 0.45,
      bones: {
        tile: {
          y: [
            [0, 0, 'sineOut'],
            [0.12, -12, 'sineInOut'],
            [0.3, 4, 'sineInOut'],
            [0.45, 0],
          ],
        },
      },
    },
    violetAnimation: {
      length: 0.8,
      bones: {
        tile: {
          scaleX: [0, 0.2, 0.4, 0.6, 0.8].map((time, i) => [time, i % 2 ? 1.1 : 1, 'sineInOut']),
          scaleY: [0, 0.2, 0.4, 0.6, 0.8].map((time, i) => [time, i % 2 ? 1.1 : 1, 'sineInOut']),
        },
      },
    },
  },
};
