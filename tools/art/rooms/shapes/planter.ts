import type { Look } from '#assets/rooms/art/look';
import { box, disc, group, type Ink, oval, path, round } from '../../ui/draw';
import { blossom, foliage, rose, tuft } from './plants';
import { dice, times } from './scatter';

type Planter = Extract<Look, { shape: 'planter' }>;

function spike(x: number, y: number, size: number, colour: string): string {
  const buds = times(7, (i) =>
    disc(
      round(x + (i % 2 ? 4 : -4) * (1 - i / 9)),
      round(y - i * size * 0.42),
      round(size * (0.42 - i * 0.035)),
      {
        fill: colour,
      },
    ),
  );
  return path(`M${x} ${y + size}V${y}`, { stroke: '#5f9c6a', thick: 4 }) + buds.join('');
}

function bloomAt({ bloom }: Planter, x: number, y: number, size: number, colour: string): string {
  if (bloom === 'spike') return spike(x, y, size, colour);
  return bloom === 'rose' ? rose(x, y, size * 0.92, colour) : blossom(x, y, size, colour);
}

/** A bed of leaves with its blooms, from one x to another. Where nothing blooms, only dry stalks are left. */
function growth(look: Planter, from: number, to: number, y: number, seed: number): string {
  const { leaves, blooms } = look;
  const { between, one } = dice(seed);
  const width = to - from;
  const clumps = Math.round(width / 46);
  if (blooms.length === 0) {
    const stalks = times(clumps * 2, (i) => {
      const x = from + ((i + 0.5) / (clumps * 2)) * width;
      const bend = between(-26, 26);
      const top = y - between(40, 84);
      return [
        path(`M${round(x)} ${y}Q${round(x)} ${round((y + top) / 2)} ${round(x + bend)} ${round(top)}`, {
          stroke: leaves.deep,
          thick: 4,
        }),
        disc(round(x + bend), round(top + 4), between(5, 9), { fill: leaves.base }),
      ].join('');
    });
    return tuft(from + width * 0.3, y, 46, [leaves.base, leaves.light], seed) + stalks.join('');
  }
  const clouds = times(clumps, (i) =>
    foliage(from + ((i + 0.5) / clumps) * width, y - 26 - (i % 2) * 10, 38, leaves, seed + i, 0.8),
  );
  const flowers = times(clumps * 4, (i) => {
    const x = round(from + 8 + ((i + 0.5) / (clumps * 4)) * (width - 16));
    const high = look.bloom === 'spike' ? between(44, 66) : between(22, 78);
    return { x, y: round(y - high), size: between(11, 15), colour: one(blooms) };
  });
  const drawn = flowers
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, size, colour }) => bloomAt(look, x, y, size, colour));
  return clouds.join('') + drawn.join('');
}

function trough(ink: Ink, look: Planter): string {
  const [light, deep] = look.box;
  const isOld = look.blooms.length === 0;
  const boards = [0, 1, 2].map((i) =>
    box(-134, -74 + i * 24, 268, 22, 4, {
      fill: ink.down(light, deep),
      opacity: isOld && i === 1 ? 0.85 : 1,
    }),
  );
  return [
    growth(look, -124, 124, -70, 41),
    ...boards,
    box(-142, -82, 284, 14, 6, { fill: light }),
    box(-142, -82, 284, 5, 2.5, { fill: '#fff', opacity: 0.35 }),
    ...[-128, 108].map((x) => box(x, -76, 20, 78, 4, { fill: ink.across(light, deep) })),
    path('M-108 -44H104M-108 -20H104', { stroke: '#4a2a16', thick: 2.5, opacity: 0.28 }),
    isOld
      ? path('M-60 -74L-44 -50L-52 -30M70 -74L62 -52', { stroke: '#4e4238', thick: 4, opacity: 0.7 })
      : '',
  ].join('');
}

const pot = (ink: Ink, { box: [light, deep] }: Planter, x: number, size: number): string =>
  group(
    { move: `translate(${x} 0) scale(${size})` },
    path('M-44 -66H44L32 -4Q31 2 24 2H-24Q-31 2 -32 -4Z', { fill: ink.across(light, light, deep) }),
    box(-50, -78, 100, 20, 8, { fill: ink.across(light, light, deep) }),
    box(-48, -77, 96, 6, 3, { fill: '#fff', opacity: 0.35 }),
    path('M-38 -40Q0 -30 37 -40', { stroke: '#fff2dc', thick: 6, opacity: 0.55 }),
  );

function pots(ink: Ink, look: Planter): string {
  const places = [
    [-96, 0.94],
    [98, 0.9],
    [2, 1.12],
  ] as const;
  return places
    .map(
      ([x, size], i) =>
        growth(look, x - 42 * size, x + 42 * size, -68 * size, 51 + i * 3) + pot(ink, look, x, size),
    )
    .join('');
}

/** Draws a trough or pots that stand on the origin. */
export const planter = (ink: Ink, look: Planter): string =>
  oval(0, 0, 140, 10, { fill: '#2f4a24', opacity: 0.22 }) +
  (look.kind === 'pots' ? pots(ink, look) : trough(ink, look));
