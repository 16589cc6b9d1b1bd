import { group, type Ink, oval, path, round } from '../ui/draw';
import type { Skin } from './colours';
import type { Mood } from './moods';
import type { Brows, Eyes } from './Person';
import { darker, heart, type Leaf, leaf } from './strokes';

const LASHES = '#3a1c14';
/** The far half of a face looks narrower. */
const FAR = 0.88;

/** -1: the near eye, 1: the far one. */
export type Side = -1 | 1;

interface Place {
  side: Side;
  x: number;
  y: number;
}

type Size = readonly [width: number, height: number];

/** Draws a closed eye as an arc of lashes, open at the bottom. */
function winking(skin: Skin, eyes: Eyes, width: number, { x, y }: Place): string {
  const lashes = eyes.lashes
    ? leaf(x - width * 0.98, y + 5, x - width * 1.3, y + 6, x - width * 1.5, y - 6, 3) +
      leaf(x - width * 0.8, y - 5, x - width * 1.1, y - 10, x - width * 1.22, y - 22, 3)
    : '';
  return [
    path(leaf(x - width * 1.08, y + 10, x, y - 36, x + width, y + 9, 8) + lashes, { fill: LASHES }),
    path(`M${x - width * 0.7} ${y + 24}Q${x} ${y + 32} ${x + width * 0.6} ${y + 22}`, {
      stroke: skin.line,
      thick: 3.5,
      opacity: 0.5,
    }),
  ].join('');
}

/** Draws a closed eye: the lid, with lashes at its lower edge. */
function blinking(ink: Ink, skin: Skin, eyes: Eyes, [width, height]: Size, { side, x, y }: Place): string {
  const { tilt = 4, lashes = 0, shadow, hasCrease = true } = eyes;
  /** `across` counts from the eye's centre outwards, in halves of its width, and `down` is in units. */
  const at = (across: number, down: number) => `${round(x + side * across * width)} ${round(y + down)}`;
  const fold = `M${at(-1, 8)}C${at(-0.7, -0.62 * height)} ${at(0.6, -0.74 * height)} ${at(1.02, 1 - tilt)}`;
  const lid = `${fold}C${at(0.62, 0.8 * height)} ${at(-0.6, 0.84 * height)} ${at(-1, 8)}Z`;
  /** A lash of this length from the edge of the lid outwards. */
  const lash = (across: number, down: number, long: number) => {
    const [fromX, fromY] = [x + side * across * width, y + down];
    return leaf(
      fromX,
      fromY,
      fromX + side * long * 0.7,
      fromY + 3,
      fromX + side * long,
      fromY - long * 0.1,
      3,
    );
  };
  const edge = [
    leaf(x - side * width * 1.04, y + 6, x, y + 1.35 * height, x + side * width * 1.06, y + 3 - tilt / 2, 6),
    lashes ? lash(0.8, 0.34 * height, 14) + lash(0.5, 0.56 * height, 13) : '',
    lashes > 1 ? lash(1, 4 - tilt / 2, 15) : '',
  ];
  return [
    path(lid, { fill: ink.down(`${skin.lid}/0`, `${skin.lid}/0.7`) }),
    shadow ? path(lid, { fill: ink.down(`${shadow}/0.6`, `${shadow}/0.15`) }) : '',
    hasCrease ? path(fold, { stroke: skin.line, thick: 3, opacity: 0.42 }) : '',
    path(edge.join(''), { fill: LASHES }),
  ].join('');
}

export function eye(ink: Ink, skin: Skin, eyes: Eyes, mood: Mood, place: Place): string {
  const { side, x, y } = place;
  const { width: wide = 33, height = 37, lid = 1, tilt = 4, lashes, shadow, hasCrease = true } = eyes;
  const width = side < 0 ? wide : wide * FAR;
  if (mood.shut === 'both') return blinking(ink, skin, eyes, [width, height], place);
  if (mood.shut && side < 0) return winking(skin, eyes, width, place);

  const { look, innerLid: inner = 0, outerLid: outer = 0, lids, irisSize = 1 } = mood;
  const upper = height * lids[0] * lid;
  const lower = height * lids[1];
  /** As in `blinking`, but `more` units farther out. */
  const at = (across: number, down: number, more = 0) =>
    `${round(x + side * (across * width + more))} ${round(y + down)}`;
  /** The edge of the upper lid, raised by `rise` and extended by `wing`. A long wing also points up. */
  const lidEdge = (rise: number, wing = 0) =>
    `C${at(-0.78, -1.22 * upper + inner - rise)} ${at(0.62, -1.34 * upper + outer - rise)} ${at(1, -tilt - rise * 0.4 - (wing > 5 ? 5 : 0) + outer * 0.5, wing)}`;
  const line = (d: string, thick: number, opacity: number) => path(d, { stroke: skin.line, thick, opacity });

  const shape = `M${at(-1, 7)}${lidEdge(0)}C${at(0.74, 1.12 * lower)} ${at(-0.62, 1.22 * lower)} ${at(-1, 7)}Z`;
  const radius = Math.min(width * 0.8, height * 0.76) * irisSize * (eyes.irisSize ?? 1);
  // The last part turns both eyes a little towards the nose.
  const pupilX = x + look[0] * (side < 0 ? 1 : 0.8) - side;
  const pupilY = y + look[1] - 1;
  /** A spot on the iris, placed from its centre and measured in its radii. */
  const spot = (across: number, down: number, rx: number, ry: number, fill: string) =>
    oval(
      round(pupilX + radius * across),
      round(pupilY + radius * down),
      round(radius * rx),
      round(radius * ry),
      {
        fill,
      },
    );
  const [bright, base, deep] = eyes.iris;
  const ball = group(
    { clip: ink.clip(path(shape, { fill: '#000' })) },
    spot(0, 0, 1, 1.14, ink.down(deep, base, bright)),
    oval(round(pupilX), round(pupilY), round(radius), round(radius * 1.14), {
      stroke: darker(deep, 0.5),
      thick: 2.5,
      opacity: 0.75,
    }),
    spot(0, 0, 0.52, 0.62, '#1e0f0c'),
    path(`M${at(-1, 7)}${lidEdge(-7)}`, { stroke: '#8a4a3c', thick: 13, opacity: 0.28 }),
  );
  const glints = mood.hasHearts
    ? path(heart(pupilX - radius * 0.3, pupilY - radius * 0.3, 1.3), { fill: '#fff' }) +
      path(heart(pupilX + radius * 0.42, pupilY + radius * 0.5, 0.42), { fill: '#ffd9e4' })
    : spot(-0.34, -0.42, 0.31, 0.37, '#fff') + spot(0.42, 0.52, 0.16, 0.18, '#fff');
  const eyeShadow = shadow
    ? path(
        `M${at(-1, 6)}${lidEdge(3)}L${at(1, -tilt - 13 + outer, 9)}C${at(0.66, -1.4 * upper - 17 + outer)} ${at(-0.7, -1.26 * upper - 13 + inner)} ${at(-1, 6)}Z`,
        { fill: shadow, opacity: 0.62 },
      )
    : '';
  const crease = hasCrease
    ? line(
        `M${at(-0.72, -0.72 * upper - 8 + inner)}C${at(-0.3, -1.06 * upper - 13 + inner)} ${at(0.5, -1.16 * upper - 13 + outer)} ${at(0.98, -0.36 * upper - 10 + outer)}`,
        3,
        0.42,
      )
    : '';
  // Thin at the nose, thick outside, drawn out into a wing.
  const edge = path(
    `M${at(-1, 9, -2)}${lidEdge(lashes ? 6 : 5.5, lashes ? 9 : 3)}L${at(1, -tilt + 4 + outer * 0.5, -1)}C${at(0.66, -1.3 * upper + 3 + outer)} ${at(-0.74, -1.2 * upper + 3 + inner)} ${at(-1, 9, -2)}Z`,
    { fill: LASHES, stroke: LASHES, thick: 2 },
  );
  /** A long lash through points as in `at`. It follows the outer end of the lid by the share `sink`. */
  const lash = (points: readonly (readonly [number, number])[], sink: number, thick: number) =>
    leaf(
      ...(points
        .flatMap(([across, down]) => [x + side * across * width, y + down + outer * sink])
        .concat(thick) as [...Leaf]),
    );
  const outerLashes =
    lashes === 2
      ? path(
          lash(
            [
              [0.98, -tilt - 8],
              [1.2, -tilt - 9],
              [1.46, -tilt - 23],
            ],
            0.6,
            3.4,
          ) +
            lash(
              [
                [0.72, -0.55 * upper - 7],
                [0.96, -0.7 * upper - 12],
                [1.1, -0.86 * upper - 20],
              ],
              0.8,
              3.2,
            ),
          { fill: LASHES },
        )
      : '';
  const below = line(
    `M${at(0.94, 4)}C${at(0.74, 0.86 * lower)} ${at(0.2, 0.93 * lower)} ${at(-0.3, 0.9 * lower)}`,
    2.6,
    0.45,
  );
  const laughLine =
    lids[1] < 0.8
      ? line(
          `M${at(-0.5, 0.9 * lower + 11)}Q${at(0.2, 0.9 * lower + 17)} ${at(0.85, 0.5 * lower + 13)}`,
          2.6,
          0.26,
        )
      : '';
  return [
    path(shape, { fill: '#fffdf8' }),
    ball,
    glints,
    eyeShadow,
    crease,
    edge,
    outerLashes,
    below,
    laughLine,
  ].join('');
}

export function brow(brows: Brows & { colour: string }, mood: Mood, { side, x, y: level }: Place): string {
  const share = side < 0 ? 1 : FAR;
  const { thick = 7, arch = 11, colour } = brows;
  const length = (brows.length ?? 36) * share;
  const i = side < 0 ? 0 : 1;
  const y = level + mood.brows[i];
  const turn = mood.turn[i] + (brows.turn ?? 0);
  const at = (across: number, down: number) => `${round(x + side * across)} ${round(y + down)}`;
  const d = [
    `M${at(-length, -turn * 0.6 + thick)}`,
    `Q${at(-length - 3, -turn * 0.6 - thick * 0.3)} ${at(-length + 6, -turn * 0.55 - thick * 0.9)}`,
    `Q${at(length * 0.25, -arch - thick)} ${at(length * 1.12, turn * 0.5 + 5)}`,
    `Q${at(length * 0.3, -arch + thick * 0.9)} ${at(-length, -turn * 0.6 + thick)}Z`,
  ];
  return path(d.join(''), { fill: colour, stroke: colour, thick: 3 });
}
