import { box, group, type Ink, oval, path, round } from '../../ui/draw';
import { blossom, foliage, tuft } from '../shapes/plants';
import { dice, times } from '../shapes/scatter';
import { type Builds, type Kit, legs, shade } from './build';

const tones = { light: '#b5dd7c', base: '#74b05a', deep: '#3f7d52' };
const cool = { light: '#9bd6b2', base: '#55a487', deep: '#2f706a' };

const pot = (ink: Ink, { main, accent, isOld }: Kit, width = 92, height = 74) => {
  const half = width / 2;
  return [
    path(
      `M${-half} ${-height}H${half}L${half * 0.76} -4Q${half * 0.74} 2 ${half * 0.6} 2H${-half * 0.6}Q${-half * 0.74} 2 ${-half * 0.76} -4Z`,
      {
        fill: ink.across(...main),
      },
    ),
    box(-half - 5, -height - 8, width + 10, 17, 7, { fill: ink.across(main[0], main[1]) }),
    path(`M${-half * 0.88} ${-height * 0.46}Q0 ${-height * 0.34} ${half * 0.88} ${-height * 0.46}`, {
      stroke: accent[1],
      thick: 8,
      opacity: 0.85,
    }),
    isOld ? path('M10 -70l-12 20l14 12l-10 20', { stroke: '#4a3a2e', thick: 4 }) : '',
  ].join('');
};

/** A long leaf that grows out of the pot, tilted by `turn` degrees. */
const frond = (length: number, turn: number, fill: string, width = 0.2) =>
  group(
    { move: `translate(0 -84) rotate(${turn})` },
    path(`M0 0Q${-length * width} ${-length * 0.6} 0 ${-length}Q${length * width} ${-length * 0.6} 0 0Z`, {
      fill,
    }),
    path(`M0 0V${-length * 0.9}`, { stroke: '#fff', thick: 2.5, opacity: 0.3 }),
  );

export const houseplant: Builds<'houseplant'> = {
  palm: (kit) => [
    shade(kit.ink, 110),
    ...[-78, 78, -52, 52, -28, 28, -8, 12].map((turn, i) =>
      frond(
        168 + i * 9,
        turn,
        [tones.deep, tones.deep, tones.base, tones.base, tones.light, tones.base][i % 6]!,
        0.13,
      ),
    ),
    pot(kit.ink, kit),
  ],
  monstera: (kit) => [
    shade(kit.ink, 110),
    ...(
      [
        [-86, -150, 44],
        [88, -162, 46],
        [-52, -228, 50],
        [50, -244, 52],
        [0, -178, 54],
      ] as const
    ).map(([x, y, size], i) =>
      [
        path(`M0 -80Q${x * 0.3} ${y * 0.7} ${x} ${y + size * 0.6}`, { stroke: tones.deep, thick: 6 }),
        path(
          `M${x} ${y + size}Q${x - size * 1.3} ${y + size * 0.4} ${x - size * 0.9} ${y - size * 0.5}Q${x - size * 0.4} ${y - size} ${x} ${y - size * 0.62}Q${x + size * 0.4} ${y - size} ${x + size * 0.9} ${y - size * 0.5}Q${x + size * 1.3} ${y + size * 0.4} ${x} ${y + size}Z`,
          { fill: kit.ink.down(i % 2 ? tones.light : cool.light, i % 2 ? tones.base : cool.base) },
        ),
        ...[-1, 1].flatMap((sign) =>
          [0.1, -0.3].map((at) =>
            path(`M${x + sign * size} ${y + size * at}L${x + sign * size * 0.45} ${y + size * (at + 0.16)}`, {
              stroke: cool.deep,
              thick: 4,
              opacity: 0.5,
            }),
          ),
        ),
        path(`M${x} ${y + size * 0.9}V${y - size * 0.5}`, { stroke: '#fff', thick: 3, opacity: 0.35 }),
      ].join(''),
    ),
    pot(kit.ink, kit),
  ],
  ficus: (kit) => [
    shade(kit.ink, 110),
    path('M-5 -70Q10 -130 -4 -190M6 -70Q-10 -130 6 -190', { stroke: '#9a6a44', thick: 10 }),
    foliage(-40, -196, 50, tones, 5),
    foliage(42, -200, 50, tones, 9),
    foliage(0, -246, 58, tones, 13),
    pot(kit.ink, kit),
  ],
  cactus: (kit) => {
    const { ink, accent } = kit;
    const paint = ink.across(cool.light, cool.base, cool.deep);
    return [
      shade(ink, 100),
      path('M-24 -130H-60V-180M24 -152H62V-206', { stroke: cool.base, thick: 27 }),
      box(-30, -236, 60, 170, 30, { fill: paint }),
      ...[-12, 4, 18].map((x) => path(`M${x} -214V-82`, { stroke: cool.deep, thick: 3, opacity: 0.5 })),
      ...times(8, (i) =>
        path(`M${-22 + (i % 3) * 20} ${-200 + i * 15}l-5 -6m5 6l5 -6`, {
          stroke: '#fff',
          thick: 2.4,
          opacity: 0.8,
        }),
      ),
      blossom(0, -240, 20, accent[1]),
      blossom(62, -216, 14, accent[0]),
      pot(ink, kit, 100, 66),
    ];
  },
  trailing: (kit) => {
    const { between } = dice(31);
    const vines = [-62, -46, -20, 26, 48, 64].map((x, i) => {
      const [length, out] = [between(60, 130), x * 0.34];
      const leaves = times(Math.round(length / 15), (k) => {
        const at = (k * 15) / length;
        const [lx, ly] = [round(x + out * at), round(-204 + k * 15)];
        const fill = [tones.light, tones.base, cool.base][(i + k) % 3]!;
        return path('M0 0Q10 -9 19 0Q10 9 0 0Z', {
          fill,
          move: `translate(${lx} ${ly}) rotate(${k % 2 ? 28 : 152})`,
        });
      });
      const stem = `M${x} -210Q${x + out * 0.8} ${-210 + length / 2} ${x + out} ${-206 + length}`;
      return path(stem, { stroke: tones.deep, thick: 3 }) + leaves.join('');
    });
    return [
      shade(kit.ink, 110),
      legs(kit.ink, [-34, 34], 150, kit.trim, 10, 10),
      path('M-38 -60H38', { stroke: kit.trim[1], thick: 8 }),
      group({ move: 'translate(0 -140)' }, pot(kit.ink, kit, 92, 62)),
      foliage(0, -222, 54, tones, 21, 0.6),
      ...vines,
    ];
  },
  withered: (kit) => [
    shade(kit.ink, 100),
    path('M0 -74Q-10 -140 -44 -168M0 -74Q12 -150 48 -148M0 -74V-176M-44 -168l-20 16M48 -148l18 24', {
      stroke: '#8c7048',
      thick: 6,
    }),
    ...[
      [-66, -146],
      [66, -118],
      [4, -176],
      [-30, -150],
    ].map(([x, y], i) =>
      oval(x!, y!, 15, 7, { fill: i % 2 ? '#b99a5c' : '#a2834c', move: `rotate(${i * 40 + 20} ${x} ${y})` }),
    ),
    tuft(0, -72, 40, ['#a88e54', '#8f7746'], 3, 5),
    pot(kit.ink, kit),
  ],
};
