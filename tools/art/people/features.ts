import { group, type Ink, oval, path } from '../ui/draw';
import type { Skin } from './colours';
import type { FaceShape, Features, NoseShape } from './Person';
import { leaf, mix, smooth } from './strokes';

const measures = ({
  temples = 134,
  cheeks = 128,
  jaw = 98,
  jawLevel = 112,
  chin = 34,
  chinLevel = 168,
  chinX = 12,
  top = -196,
}: FaceShape) => ({ temples, cheeks, jaw, jawLevel, chin, chinLevel, chinX, top });

export function faceOutline(face: FaceShape): string {
  const { temples, cheeks, jaw, jawLevel, chin, chinLevel, chinX, top } = measures(face);
  return smooth(
    `0,${top} ${-temples * 0.66},${top + 30} ${-temples * 0.97},-85 ${-temples},-10 ${-cheeks},52 ${-jaw},${jawLevel} ${-chin + chinX},${chinLevel - 7} ${chinX},${chinLevel} ${chin + chinX},${chinLevel - 8} ${jaw * 0.96 + chinX * 0.3},${jawLevel} ${cheeks * 0.98},54 ${temples * 0.93},4 ${temples * 0.96},-60 ${temples * 0.68},${top + 30}`,
  );
}

/** The side of the face that the light doesn't reach. */
export function faceShadow(face: FaceShape): string {
  const { temples, cheeks, jaw, chin, chinLevel } = measures(face);
  return smooth(
    `${temples * 0.9},-90 ${temples * 0.76},0 ${cheeks * 0.8},70 ${jaw * 0.5},140 ${chin},${chinLevel + 12}! 160,190! 170,-90!`,
  );
}

/**
 * A beard along the jaw, around a mouth of this level and half width. It reaches `length` below the chin and
 * `side` beyond the cheeks; `drop` lowers its upper edge.
 */
export function beardOutline(
  face: FaceShape,
  length: number,
  mouthLevel: number,
  mouthWidth: number,
  side = 6,
  drop = 0,
): string {
  const { temples, cheeks, jaw, jawLevel, chin, chinLevel, chinX } = measures(face);
  return smooth(
    `${-temples - 2},-14! ${-cheeks - side},54 ${-jaw - side - 4},${jawLevel + length * 0.3} ${-chin - 8 + chinX},${chinLevel + length * 0.86} ${chinX + 4},${chinLevel + length} ${chin + 10 + chinX},${chinLevel + length * 0.84} ${jaw + side + 2},${jawLevel + length * 0.3} ${cheeks + side - 3},54 ${temples * 0.95},-10! ${cheeks * 0.86},${44 + drop} ${mouthWidth + 40},${mouthLevel - 20 + drop * 0.6} 20,${mouthLevel - 34 + drop * 0.3} ${-mouthWidth - 14},${mouthLevel - 18 + drop * 0.6} ${-cheeks * 0.8},${44 + drop}`,
  );
}

/** `x` counts from the middle of the face. It lies at 17, as people look a little to the right. */
export const beside = (x: number): number => 17 + x;

/** The centre of a magnifying glass in front of the far eye. */
export const lensPlace = ({ right, eyeLevel }: Features) => [right + 12, eyeLevel + 6] as const;

const light = (x: number, y: number, rx: number, ry: number, opacity: number) =>
  oval(x, y, rx, ry, { fill: '#fff', opacity });

const noses: Readonly<Record<NoseShape, (skin: Skin) => string[]>> = {
  button: ({ blush, line }) => [
    oval(-1, -3, 13, 11, { fill: blush, opacity: 0.2 }),
    path('M10 -9Q17 2 8 9Q0 13 -8 8', { stroke: line, thick: 5.5 }),
    light(-4, -8, 5, 4, 0.55),
  ],
  up: ({ blush, line }) => [
    oval(0, -4, 12, 10, { fill: blush, opacity: 0.16 }),
    path('M3 -30Q7 -16 14 -8Q17 2 5 7Q-2 8 -7 4', { stroke: line, thick: 5 }),
    light(-1, -10, 4.5, 5.5, 0.55),
  ],
  long: ({ tones, line }) => [
    path('M-6 -54Q14 -30 22 -6Q26 14 4 16Q-12 16 -14 8Q-6 -20 -6 -54Z', { fill: tones[2], opacity: 0.35 }),
    path('M6 -50Q10 -24 22 -8Q28 8 14 15Q4 18 -2 13M-12 2Q-19 12 -8 15', { stroke: line, thick: 5.5 }),
    path(leaf(-2, -40, 4, -22, 6, -4, 4), { fill: '#fff', opacity: 0.4 }),
  ],
  hook: ({ tones, line }) => [
    path('M-4 -54Q22 -36 24 -6Q26 14 6 18Q-10 16 -14 8Q-6 -20 -4 -54Z', { fill: tones[2], opacity: 0.35 }),
    path('M4 -52Q23 -38 26 -6Q26 12 12 19Q4 19 0 12M-12 0Q-19 11 -7 15', { stroke: line, thick: 5.5 }),
    path(leaf(4, -42, 15, -26, 14, -6, 4), { fill: '#fff', opacity: 0.4 }),
  ],
  broad: ({ tones, line }) => [
    path('M-2 -30Q18 -12 24 4Q24 16 2 16Q-22 16 -22 4Q-14 -10 -2 -30Z', { fill: tones[2], opacity: 0.38 }),
    path('M19 -8Q29 4 18 13M-18 -6Q-28 5 -18 13M-10 13Q2 19 12 13', { stroke: line, thick: 5.5 }),
    light(-2, -8, 8, 6, 0.32),
  ],
  bulb: ({ blush, line }) => [
    oval(2, -4, 25, 22, { fill: blush, opacity: 0.42 }),
    path('M12 -25Q31 -16 28 2Q22 19 2 18Q-18 17 -22 0', { stroke: line, thick: 5.5 }),
    light(-7, -13, 8, 6, 0.6),
  ],
  soft: ({ tones, line }) => [
    path('M-2 -24Q14 -10 18 2Q16 12 2 12Q-14 12 -15 3Q-8 -8 -2 -24Z', { fill: tones[2], opacity: 0.3 }),
    path('M15 -6Q21 4 11 10Q4 13 -4 10M-13 -1Q-19 6 -11 10', { stroke: line, thick: 5 }),
    light(-1, -9, 6, 4.5, 0.45),
  ],
};

export const nose = (skin: Skin, shape: NoseShape, size: number): string =>
  group({ move: `scale(${size})` }, ...noses[shape](skin));

/** The near ear points to the left, the far one to the right. */
export const ear = (ink: Ink, skin: Skin, x: number, y: number, size: number, isFar = false): string =>
  group(
    { move: `translate(${x} ${y}) scale(${isFar ? -size : size} ${size})` },
    path(smooth('14,-30 -8,-36 -24,-20 -22,4 -12,26 4,34 16,22'), {
      fill: ink.slant(skin.tones[1], skin.tones[2]),
    }),
    path('M2 -20Q-14 -22 -14 -6Q-12 6 -2 6Q4 10 -2 20', { stroke: skin.line, thick: 4.5, opacity: 0.75 }),
  );

/** `share` makes the far lens narrower. `side` is -1 for the near one and 1 for the far one. */
type Lens = (x: number, y: number, radius: number, share: number, side: number) => string;

const lenses = {
  round: (x, y, radius, share) =>
    `M${x - radius * share} ${y}a${radius * share} ${radius} 0 1 0 ${radius * 2 * share} 0a${radius * share} ${radius} 0 1 0 ${-radius * 2 * share} 0Z`,
  square: (x, y, radius, share) =>
    smooth(
      `${x - radius * share},${y - radius * 0.7} ${x},${y - radius * 0.86} ${x + radius * share},${y - radius * 0.7} ${x + radius * share * 1.02},${y} ${x + radius * 0.8 * share},${y + radius * 0.8} ${x},${y + radius * 0.88} ${x - radius * 0.8 * share},${y + radius * 0.8} ${x - radius * share * 1.02},${y}`,
    ),
  cat: (x, y, radius, share, side) =>
    smooth(
      `${x + side * radius * 1.34 * share},${y - radius * 1.02}! ${x + side * radius * 1.02 * share},${y + radius * 0.3} ${x},${y + radius * 0.9} ${x - side * radius * 0.92 * share},${y + radius * 0.34} ${x - side * radius * 0.9 * share},${y - radius * 0.6} ${x},${y - radius * 0.76}`,
    ),
  half: (x, y, radius, share) =>
    smooth(
      `${x - radius * share},${y}! ${x + radius * share},${y}! ${x + radius * 0.7 * share},${y + radius * 0.62} ${x},${y + radius * 0.78} ${x - radius * 0.7 * share},${y + radius * 0.62}`,
    ),
} satisfies Record<string, Lens>;

/** Draws glasses in front of eyes at these places. */
export function glasses(
  shape: keyof typeof lenses,
  colour: string,
  [near, far, y]: readonly [near: number, far: number, y: number],
  size = 1,
  thick = 6,
): string {
  const radius = 46 * size;
  const lens: Lens = lenses[shape];
  const both = lens(near, y, radius, 1, -1) + lens(far, y, radius, 0.9, 1);
  const bridgeLevel = shape === 'half' ? y + 4 : y - 8;
  const bridge = `M${near + radius} ${bridgeLevel}Q${(near + far) / 2} ${bridgeLevel - 13} ${far - radius * 0.9} ${bridgeLevel}`;
  const temple = `M${near - radius} ${bridgeLevel}L${near - radius - 34} ${bridgeLevel}`;
  const glint = (x: number, share: number) =>
    leaf(
      x + radius * 0.45 * share,
      y + radius * 0.62,
      x + radius * 0.76 * share,
      y + radius * 0.42,
      x + radius * 0.82 * share,
      y + radius * 0.05,
      3.4,
    );
  return [
    path(both, { fill: '#ffffff', opacity: 0.07 }),
    path(glint(near, 1) + glint(far, 0.88), { fill: '#fff', opacity: 0.65 }),
    path(both + bridge, { stroke: mix(colour, '#3a1410', 0.62), thick: thick + 4.5 }),
    path(both + bridge + temple, { stroke: colour, thick }),
  ].join('');
}
