import { box, disc, group, type Ink, oval, path, round } from '../../ui/draw';
import { blossom, foliage, rose, tuft } from '../shapes/plants';
import { dice, times } from '../shapes/scatter';
import { type Build, type Builds, body, crack, type Kit, shade, side } from './build';

/** Length of the path, from the door to the front edge of the garden. */
const LENGTH = 500;
/** Returns the middle of the path and half of its width, which grows towards the viewer. */
const edge = (y: number) => {
  const down = y / LENGTH;
  return { middle: -90 * down * down, half: 78 + 128 * down };
};

/** A path with grass along its edges. `draw` fills it: stones and bricks lie in `rows`. */
const lane =
  (draw: (kit: Kit, rows: { y: number; next: number }[]) => string[]): Build =>
  (kit) => {
    // Each row is longer than the one before, as it is nearer to the viewer.
    const rows = times(11, (i) => ({
      y: (i * i + 10 * i) * 2.2,
      next: ((i + 1) ** 2 + 10 * (i + 1)) * 2.2,
    }));
    const [far, near] = [edge(0), edge(LENGTH)];
    const outline = `M${far.middle - far.half} 0H${far.middle + far.half}Q${far.middle + 130} 300 ${near.middle + near.half} ${LENGTH}H${near.middle - near.half}Q-150 300 ${far.middle - far.half} 0Z`;
    return [
      path(outline, { fill: '#4f7a38', opacity: 0.5, filter: kit.ink.blur(7) }),
      path(outline, { fill: kit.ink.down(kit.main[1], kit.main[0], kit.main[1]) }),
      group({ clip: kit.ink.clip(`<path d="${outline}"/>`) }, ...draw(kit, rows)),
      ...times(22, (i) => {
        const y = (i >> 1) * 44 + 14;
        const { middle, half } = edge(y);
        return tuft(
          round(middle + (i % 2 ? half : -half)),
          round(y + 8),
          16 + y * 0.03,
          ['#8ecb57', '#6fb04a'],
          i + 1,
          5,
        );
      }),
    ];
  };

/** A path with so many stones in each row. On an old one, grass grows where some are missing. */
const laid = (parts: number): Build =>
  lane(({ ink, main, isOld }, rows) =>
    rows.flatMap(({ y, next }, row) => {
      const { middle, half } = edge((y + next) / 2);
      const width = (half * 2 + 50) / parts;
      const shift = row % 2 ? width / 2 : 0;
      return times(parts + 1, (i) => {
        if (isOld && (row * 3 + i) % 4 === 0)
          return tuft(middle - half + i * width, next, 26, ['#9a9a50', '#7f8a45'], row + i);
        const x = middle - half - 25 + i * width - shift;
        return (
          box(round(x + 3), round(y + 3), round(width - 6), round(next - y - 6), parts > 4 ? 4 : 12, {
            fill: (row + i) % 3 ? ink.down(main[0], main[1]) : main[1],
            stroke: main[2],
            thick: 2,
          }) + box(round(x + 10), round(y + 6), round(width - 26), 3.5, 1.5, { fill: '#fff', opacity: 0.4 })
        );
      });
    }),
  );

export const gardenPath: Builds<'gardenPath'> = {
  stones: laid(3),
  bricks: laid(7),
  gravel: lane(({ main, accent }) => {
    const { between, next, one } = dice(5);
    return [
      ...times(260, () => {
        const y = next() * LENGTH;
        const { middle, half } = edge(y);
        return oval(round(middle + (next() * 2 - 1) * half), round(y), between(3, 7), between(2, 4), {
          fill: one([main[0], main[2], '#fff']),
          opacity: 0.7,
        });
      }),
      ...times(4, (i) => {
        const y = 70 + i * 108;
        const { middle } = edge(y);
        return oval(middle, y, 60 + i * 18, 22 + i * 6, { fill: accent[1], stroke: accent[2], thick: 4 });
      }),
    ];
  }),
};

const basin = ({ ink, main }: Kit, half: number, height: number, y = 0, isDry = false) =>
  [
    path(
      `M${-half} ${y - height}Q${-half * 0.92} ${y} ${-half * 0.7} ${y}H${half * 0.7}Q${half * 0.92} ${y} ${half} ${y - height}Z`,
      { fill: ink.across(...main) },
    ),
    oval(0, y - height, half + 8, half * 0.17 + 5, { fill: ink.across(main[0], main[1]) }),
    oval(0, y - height, half - 6, half * 0.14, { fill: isDry ? '#6f6152' : ink.down('#7fcbe8', '#c4eefa') }),
    isDry
      ? ''
      : path(`M${-half * 0.5} ${y - height + 3}q14 6 28 0m${half * 0.3} 3q14 6 28 0`, {
          stroke: '#fff',
          thick: 4,
          opacity: 0.8,
        }),
  ].join('');

const jet = (y: number, reach: number, height: number) =>
  [-1, -0.5, 0.5, 1]
    .map((sign) =>
      path(`M0 ${y}Q${sign * reach * 0.6} ${y - height} ${sign * reach} ${y + height * 1.1}`, {
        stroke: '#d9f4fd',
        thick: 7,
        opacity: 0.85,
      }),
    )
    .join('') + disc(0, y - 3, 9, { fill: '#fff', opacity: 0.9 });

export const fountain: Builds<'fountain'> = {
  tiers: (kit) => {
    const { ink, main, isOld } = kit;
    return [
      shade(ink, 300, 16),
      basin(kit, 144, 52, 0, isOld),
      side(ink, [-16, -142, 32, 96], 8, main),
      basin(kit, 78, 26, -132, isOld),
      side(ink, [-10, -208, 20, 58], 6, main),
      basin(kit, 42, 18, -198, isOld),
      ...(isOld
        ? [
            crack(-60, -40, 1.3),
            crack(20, -150),
            tuft(-120, 4, 42, ['#9a9a50', '#7f8a45'], 3),
            tuft(112, 4, 50, ['#a8a05c', '#7f8a45'], 8),
          ]
        : [jet(-226, 34, 22), jet(-160, 70, 14)]),
    ];
  },
  fish: (kit) => {
    const { ink, accent } = kit;
    return [
      shade(ink, 300, 16),
      basin(kit, 144, 56),
      path('M-34 -62Q-58 -130 -8 -168Q34 -188 42 -146Q46 -112 14 -104Q34 -78 34 -62Z', {
        fill: ink.across(...accent),
      }),
      path('M-10 -168Q-36 -206 -64 -198Q-44 -180 -46 -150Z', { fill: accent[1] }),
      path('M-24 -92q14 8 30 0m-34 -20q16 8 32 0m-24 -20q14 7 28 0', {
        stroke: accent[2],
        thick: 3.5,
        opacity: 0.6,
      }),
      disc(22, -150, 6, { fill: '#3f2a30' }),
      disc(20, -152, 2, { fill: '#fff' }),
      path('M44 -146Q104 -196 116 -66', { stroke: '#d9f4fd', thick: 9, opacity: 0.9 }),
      path('M46 -140Q84 -170 92 -66', { stroke: '#fff', thick: 4, opacity: 0.8 }),
      ...[-92, 92].map((x) => oval(x, -56, 20, 6, { fill: '#7cc36a' }) + blossom(x + 4, -62, 9, '#ff9fb8')),
    ];
  },
  heart: (kit) => {
    const { ink, main, accent } = kit;
    return [
      shade(ink, 300, 16),
      basin(kit, 144, 46),
      side(ink, [-14, -120, 28, 78], 8, main),
      basin(kit, 92, 30, -108),
      path('M0 -140Q-74 -190 -46 -232Q-18 -258 0 -222Q18 -258 46 -232Q74 -190 0 -140Z', {
        fill: ink.down(...accent),
      }),
      path('M-38 -222Q-26 -240 -12 -230', { stroke: '#fff', thick: 7, opacity: 0.7 }),
      jet(-142, 86, 16),
      ...times(7, (i) => rose(-126 + i * 42, -10 - (i % 2) * 8, 12, i % 2 ? accent[0] : '#fff')),
    ];
  },
};

const pole = (ink: Ink, { trim }: Kit) =>
  side(ink, [-7, -330, 14, 326], 5, trim) + body(ink, [-44, -16, 88, 18], 8, trim);
const dome = 'M-210 -250Q-176 -382 0 -392Q176 -382 210 -250Z';

export const parasol: Builds<'parasol'> = {
  striped: (kit) => {
    const { ink, main, accent, isOld } = kit;
    const panels = [-210, -126, -44, 44, 126, 210];
    return [
      shade(ink, 130),
      pole(ink, kit),
      ...(isOld
        ? [
            path('M-120 -300L-30 -372L0 -392L40 -330L96 -240L60 -250L20 -210L-20 -262L-60 -236Z', {
              fill: ink.down(...main),
            }),
            path('M0 -392L-120 -300M0 -392L150 -262', { stroke: kit.trim[1], thick: 6 }),
          ]
        : [
            ...panels
              .slice(1)
              .map((x, i) =>
                path(
                  `M0 -392Q${panels[i]! * 0.9} -372 ${panels[i]} -250Q${(panels[i]! + x) / 2} -232 ${x} -250Q${x * 0.9} -372 0 -392Z`,
                  { fill: ink.down(...(i % 2 ? accent : main)) },
                ),
              ),
            disc(0, -394, 9, { fill: kit.trim[1] }),
          ]),
    ].flat();
  },
  straw: (kit) => [
    shade(kit.ink, 130),
    pole(kit.ink, kit),
    path(dome, { fill: kit.ink.down(...kit.main) }),
    ...[-330, -290, -254].map((y, row) =>
      times(14 + row * 4, (i) => {
        const half = [128, 180, 206][row]!;
        const x = -half + (i * half * 2) / (13 + row * 4);
        return path(`M${round(x * 0.9)} ${y - 34}L${round(x)} ${y + 14}`, {
          stroke: i % 2 ? kit.main[0] : kit.main[2],
          thick: 9,
        });
      }).join(''),
    ),
    path('M-30 -384Q0 -410 30 -384Z', { fill: kit.accent[1] }),
  ],
  scalloped: (kit) => [
    shade(kit.ink, 130),
    pole(kit.ink, kit),
    ...times(7, (i) => disc(-180 + i * 60, -250, 30, { fill: i % 2 ? kit.accent[1] : kit.main[1] })),
    path(dome, { fill: kit.ink.down(...kit.main) }),
    path('M0 -392Q-70 -350 -76 -250M0 -392Q70 -350 76 -250', { stroke: kit.main[2], thick: 4, opacity: 0.5 }),
    path('M-160 -300Q-130 -356 -60 -374', { stroke: '#fff', thick: 9, opacity: 0.45 }),
    ...times(9, (i) =>
      disc(-128 + i * 32, -276 - Math.round(Math.sin((i / 8) * 3.14) * 26), 7, { fill: kit.accent[0] }),
    ),
    disc(0, -396, 10, { fill: kit.trim[1] }),
  ],
};

export const gardenFigure: Builds<'gardenFigure'> = {
  gnome: ({ ink, main, accent, isOld }) => [
    shade(ink, 96),
    ...[-16, 16].map((x) => oval(x, -6, 19, 9, { fill: '#5f3623' })),
    path('M-36 -10Q-46 -84 0 -92Q46 -84 36 -10Z', { fill: ink.across(...accent) }),
    box(-38, -42, 76, 11, 4, { fill: '#5f3623' }),
    path('M-32 -104Q-38 -46 0 -38Q38 -46 32 -104Z', { fill: ink.down('#fff', '#e9dfd0') }),
    oval(0, -110, 27, 20, { fill: isOld ? '#b3a090' : '#ffd3ae' }),
    disc(0, -103, 8, { fill: isOld ? '#a08c7c' : '#ff9f8a' }),
    ...[-12, 12].map((x) => disc(x, -114, 3.4, { fill: '#3f2a26' })),
    path('M-34 -118Q-22 -186 14 -200Q20 -150 34 -118Q0 -130 -34 -118Z', { fill: ink.across(...main) }),
    isOld ? crack(-10, -84, 1.3) : disc(16, -200, 8, { fill: '#fff' }),
  ],
  flamingo: ({ ink, main, accent }) => [
    shade(ink, 80),
    path('M-8 0V-92M12 0L8 -46L16 -92', { stroke: accent[1], thick: 6 }),
    path('M-62 -120Q-52 -160 0 -154Q54 -146 44 -108Q16 -78 -22 -88Q-50 -94 -62 -120Z', {
      fill: ink.down(...main),
    }),
    path('M-44 -122Q-10 -104 22 -122M-34 -108Q-6 -94 20 -108', { stroke: main[2], thick: 4, opacity: 0.5 }),
    path('M34 -128Q76 -160 44 -196Q24 -222 46 -236', { stroke: main[1], thick: 15 }),
    oval(52, -238, 19, 15, { fill: main[1] }),
    path('M66 -244Q92 -236 84 -216Q70 -222 66 -232Z', { fill: '#fff1dc' }),
    path('M80 -228Q88 -222 84 -214L76 -220Z', { fill: '#3f2a30' }),
    disc(54, -242, 3.2, { fill: '#3f2a30' }),
  ],
  // A bath for birds, with a bird on its rim.
  bath: (kit) => {
    const { ink, main, accent } = kit;
    return [
      shade(ink, 110),
      body(ink, [-40, -16, 80, 18], 7, main),
      path('M-18 -16Q-6 -60 -20 -104H20Q6 -60 18 -16Z', { fill: ink.across(...main) }),
      basin(kit, 70, 26, -96),
      path('M14 -132Q20 -164 44 -158Q58 -152 52 -136Q40 -120 20 -124L0 -134Z', { fill: ink.down(...accent) }),
      path('M56 -150L68 -146L56 -142Z', { fill: '#f2b53c' }),
      disc(46, -150, 3, { fill: '#3f2a30' }),
    ];
  },
};

const light = (ink: Ink, x: number, y: number, size: number) =>
  disc(x, y, size, { fill: ink.round('#fff0a8/0.8', '#ffd86a/0.3', '#ffd86a/0') });

export const lantern: Builds<'lantern'> = {
  post: ({ ink, main, isOld }) => [
    shade(ink, 70),
    side(ink, [-6, -210, 12, 208], 4, main),
    body(ink, [-22, -14, 44, 14], 5, main),
    isOld ? '' : light(ink, 0, -238, 90),
    path('M-24 -212L-30 -262H30L24 -212Z', { fill: isOld ? '#8a8070' : ink.down('#fff8d0', '#ffcf5c') }),
    path('M-24 -212L-30 -262M24 -212L30 -262M0 -212V-262', { stroke: main[2], thick: 5 }),
    path('M-40 -260L0 -296L40 -260Z', { fill: ink.down(main[1], main[2]) }),
    body(ink, [-28, -216, 56, 10], 4, main),
    isOld ? path('M-20 -250l16 14l-8 16', { stroke: '#4a3a2e', thick: 3 }) : '',
  ],
  stone: ({ ink, main }) => [
    shade(ink, 90),
    body(ink, [-42, -20, 84, 22], 8, main),
    side(ink, [-16, -92, 32, 76], 6, main),
    body(ink, [-44, -104, 88, 16], 6, main),
    light(ink, 0, -130, 90),
    box(-32, -156, 64, 54, 6, { fill: ink.across(...main) }),
    box(-19, -148, 38, 38, 8, { fill: ink.down('#fff8d0', '#ffcf5c') }),
    path('M-66 -152Q-30 -166 0 -196Q30 -166 66 -152Q0 -136 -66 -152Z', { fill: ink.down(...main) }),
    disc(0, -198, 8, { fill: main[1] }),
  ],
  globes: ({ ink, main, accent }) => [
    shade(ink, 90),
    path('M0 0V-176M0 -120Q-50 -130 -50 -176M0 -120Q50 -130 50 -176', { stroke: main[1], thick: 9 }),
    body(ink, [-30, -14, 60, 14], 6, main),
    ...[
      [-50, -196, 24],
      [50, -196, 24],
      [0, -212, 31],
    ].map(([x, y, size]) =>
      [
        light(ink, x!, y!, 70),
        disc(x!, y!, size!, { fill: ink.round('#ffffff', '#fff3c0', accent[0]) }),
        path(`M${x! - 12} ${y! - 8}q4 -8 12 -9`, { stroke: '#fff', thick: 4 }),
      ].join(''),
    ),
  ],
};

const green = { light: '#b5e07c', base: '#74b552', deep: '#417f4a' };

export const shrub: Builds<'shrub'> = {
  balls: ({ ink, main, isOld }) => {
    const tone = isOld ? { light: '#cdb684', base: '#a68a5a', deep: '#755c3d' } : green;
    return [
      shade(ink, 130),
      side(ink, [-6, -180, 12, 130], 4, ['#b57a50', '#8c5535', '#5f3623']),
      foliage(0, -96, 50, tone, 4),
      foliage(0, -188, isOld ? 30 : 40, tone, 7),
      path('M-40 -62H40L32 -4Q0 6 -32 -4Z', { fill: ink.across(...main) }),
      body(ink, [-47, -70, 94, 16], 7, main),
      isOld ? crack(4, -56) : '',
    ];
  },
  lavender: ({ ink, main, accent }) => {
    const { between } = dice(13);
    return [
      shade(ink, 170),
      foliage(0, -34, 60, { light: '#b9d8a4', base: '#86b48a', deep: '#578a70' }, 5, 0.55),
      ...times(17, (i) => {
        const x = -66 + i * 8.2;
        const top = between(-160, -104);
        const lean = x * 0.3;
        return [
          path(`M${round(x * 0.7)} -40L${round(x + lean)} ${top}`, { stroke: '#7fae84', thick: 3.5 }),
          ...times(6, (k) =>
            disc(round(x + lean * (1 - k * 0.06) + (k % 2 ? 3 : -3)), top + k * 8, 6, {
              fill: k % 2 ? main[1] : accent[1],
            }),
          ),
        ].join('');
      }),
    ];
  },
  hydrangea: ({ ink, main, accent }) => [
    shade(ink, 180),
    foliage(0, -66, 82, green, 9, 0.72),
    ...[
      [-50, -72],
      [46, -64],
      [0, -112],
      [-8, -50],
      [62, -108],
      [-60, -118],
    ].map(([x, y], i) => {
      const paint = i % 2 ? main : accent;
      return (
        disc(x!, y!, 25, { fill: ink.round(paint[0], paint[1]) }) +
        times(7, (k) =>
          blossom(
            round(x! + Math.cos(k) * 15),
            round(y! + Math.sin(k) * 15),
            7.5,
            k % 2 ? paint[0] : paint[1],
            '#fff',
          ),
        ).join('')
      );
    }),
  ],
};
