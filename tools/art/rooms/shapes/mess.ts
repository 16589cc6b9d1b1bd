import { box, disc, group, type Ink, oval, path, round } from '../../ui/draw';
import { tuft } from './plants';
import { dice, times } from './scatter';

const autumn = ['#c98a3a', '#a8632c', '#d9a94e', '#8f5a34', '#b5763a'];

const leaf = (x: number, y: number, size: number, turn: number, fill: string) =>
  group(
    {
      move: `translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${round(size)} ${round(size * 0.62)})`,
    },
    path('M-14 0Q-4 -13 15 0Q-4 13 -14 0Z', { fill }),
    path('M-18 0H10', { stroke: '#5a3620', thick: 1.6, opacity: 0.6 }),
  );

/** Fallen leaves, densest in the middle. */
export function leaves(ink: Ink, width: number, height: number, count: number, seed: number) {
  const { next, between, one } = dice(seed);
  const spots = times(count, () => {
    const angle = next() * Math.PI * 2;
    const away = next();
    return { x: Math.cos(angle) * away * width * 0.46, y: Math.sin(angle) * away * height * 0.42 };
  }).sort((a, b) => a.y - b.y);
  return [
    oval(0, height * 0.08, width * 0.42, height * 0.34, {
      fill: ink.round('#6b4526/0.55', '#6b4526/0.35', '#6b4526/0'),
    }),
    ...spots.map(({ x, y }) => leaf(x, y, between(0.8, 1.5), between(0, 360), one(autumn))),
  ].join('');
}

/** Tall and dry; they stand on the origin. */
export const weeds = (seed: number) =>
  [
    tuft(-36, 0, 96, ['#a89a52', '#8c8446', '#c2b066'], seed, 9),
    tuft(30, 4, 118, ['#97904a', '#b8a85c', '#7f8a45'], seed + 1, 9),
    tuft(0, 8, 74, ['#8fa04e', '#a8b45c'], seed + 2, 8),
  ].join('');

export const puddle = (ink: Ink) =>
  [
    path('M-120 4Q-126 -26 -66 -26Q-20 -42 36 -30Q118 -34 122 0Q116 30 50 26Q-10 40 -58 26Q-112 28 -120 4Z', {
      fill: '#6d4f33',
      opacity: 0.85,
    }),
    path('M-100 4Q-102 -16 -58 -18Q-16 -30 32 -20Q98 -22 102 2Q94 20 44 17Q-8 28 -52 17Q-94 18 -100 4Z', {
      fill: ink.down('#a58a68', '#8a6c4c'),
    }),
    path('M-66 -6Q-20 -18 24 -10', { stroke: '#fff3dc', thick: 6, opacity: 0.45 }),
  ].join('');

/** Dirt that has run down a wall. */
export const stain = (ink: Ink) =>
  [
    oval(0, 0, 78, 46, { fill: ink.round('#5a4632/0.5', '#5a4632/0.28', '#5a4632/0') }),
    ...[-34, -8, 22, 44].map((x, i) =>
      path(`M${x} -10Q${x + 4} ${20 + i * 8} ${x - 2} ${56 + (i % 3) * 26}`, {
        stroke: '#5a4632',
        thick: 8,
        opacity: 0.2,
      }),
    ),
  ].join('');

export const cobweb = () =>
  [
    path('M0 0L110 8M0 0L96 54M0 0L54 96M0 0L8 110', { stroke: '#fff', thick: 2.6, opacity: 0.85 }),
    ...[34, 62, 92].map((r) =>
      path(
        `M${r} ${r * 0.07}Q${round(r * 0.82)} ${round(r * 0.26)} ${round(r * 0.87)} ${round(r * 0.49)}Q${round(r * 0.6)} ${round(r * 0.58)} ${round(r * 0.49)} ${round(r * 0.87)}Q${round(r * 0.26)} ${round(r * 0.82)} ${round(r * 0.07)} ${r}`,
        { stroke: '#fff', thick: 2.2, opacity: 0.8 },
      ),
    ),
  ].join('');

/** A cardboard box with open flaps. A torn one has a hole in its lower left corner. */
export const carton = (ink: Ink, size: number, torn: boolean) =>
  group(
    { move: `scale(${size})` },
    path('M-70 -86L-30 -104H84L66 -86Z', { fill: '#7a5232' }),
    box(-70, -88, 136, 90, 4, { fill: ink.down('#d3a169', '#a8753f') }),
    path('M66 -88L84 -104V-18L66 2Z', { fill: '#8a5c34' }),
    path('M-70 -88L-104 -70L-96 -58L-64 -74ZM66 -88L34 -112L44 -120L84 -104Z', { fill: '#c08c54' }),
    box(-14, -88, 24, 90, 0, { fill: '#ecd09c', opacity: 0.75 }),
    torn ? path('M-70 -30L-44 -22L-54 -8L-34 2H-70Z', { fill: '#5f3f26' }) : '',
  );

export const junk = {
  boxes: (ink: Ink) =>
    [
      oval(0, 0, 118, 13, { fill: '#2f4a24', opacity: 0.28 }),
      group({ move: 'translate(-36 -4)' }, carton(ink, 1, true)),
      group({ move: 'translate(62 2) rotate(3)' }, carton(ink, 0.72, false)),
      group({ move: 'translate(-30 -92) rotate(-5)' }, carton(ink, 0.62, false)),
    ].join(''),
  tyres: (ink: Ink) =>
    [
      oval(0, 0, 90, 13, { fill: '#2f4a24', opacity: 0.3 }),
      ...[0, 1].map((i) =>
        group(
          { move: `translate(${i * 9} ${-22 - i * 34})` },
          box(-78, -16, 156, 38, 19, { fill: ink.down('#5b5560', '#2f2b36') }),
          oval(0, -16, 74, 22, { fill: ink.down('#77707c', '#46414d') }),
          oval(0, -15, 40, 11, { fill: '#221e28' }),
        ),
      ),
    ].join(''),
  planks: (ink: Ink) =>
    [
      oval(0, 0, 130, 12, { fill: '#2f4a24', opacity: 0.28 }),
      ...[
        [0, -8, -3],
        [8, -26, 5],
        [-10, -44, -8],
        [4, -60, 3],
      ].map(([x, y, turn]) =>
        group(
          { move: `translate(${x} ${y}) rotate(${turn})` },
          box(-126, -9, 252, 20, 4, { fill: ink.down('#c7a27a', '#87623f') }),
          path('M-100 0H-20M20 2H108', { stroke: '#5a3a22', thick: 2.5, opacity: 0.45 }),
          disc(-114, 1, 3.5, { fill: '#4e382a' }),
          disc(114, 1, 3.5, { fill: '#4e382a' }),
        ),
      ),
    ].join(''),
  chair: (ink: Ink) =>
    [
      oval(0, 0, 70, 11, { fill: '#2f4a24', opacity: 0.28 }),
      group(
        { move: 'rotate(-14)' },
        path('M-44 0V-150M44 -4V-64M-22 4V-60', { stroke: '#7d5a40', thick: 12 }),
        path('M-46 -148Q-8 -168 34 -150', { stroke: '#94694a', thick: 13 }),
        path('M-34 -136V-74M-10 -146V-74M16 -146L8 -104', { stroke: '#94694a', thick: 8 }),
        path('M-54 -74H56L44 -52H-52Z', { fill: ink.down('#b98a5e', '#80583a') }),
      ),
    ].join(''),
  barrel: (ink: Ink) =>
    [
      oval(0, 0, 74, 12, { fill: '#2f4a24', opacity: 0.3 }),
      path('M-56 0Q-76 -64 -56 -128H56Q76 -64 56 0Q0 14 -56 0Z', {
        fill: ink.across('#a87a54', '#8a5c3c', '#5f3d2a'),
      }),
      path('M-30 6Q-42 -62 -30 -126M0 8V-126M30 6Q42 -62 30 -126', {
        stroke: '#4a2e1f',
        thick: 3,
        opacity: 0.4,
      }),
      path('M-66 -36Q0 -22 66 -36M-66 -92Q0 -78 66 -92', { stroke: '#6d6a72', thick: 10 }),
      oval(0, -128, 56, 15, { fill: '#3d2a20' }),
      path('M20 -132l30 -28l10 10l-26 26Z', { fill: '#94694a' }),
    ].join(''),
};
