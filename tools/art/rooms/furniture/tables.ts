import { box, disc, group, type Ink, oval, path } from '../../ui/draw';
import { blossom, tuft } from '../shapes/plants';
import { times } from '../shapes/scatter';
import { type Builds, body, crack, type Kit, legs, shade, side } from './build';

const laptop = (ink: Ink, x: number, y: number, size = 1) =>
  group(
    { move: `translate(${x} ${y}) scale(${size})` },
    path('M-44 -6L-38 -62H38L44 -6Z', { fill: '#5c5368' }),
    path('M-36 -12L-31 -56H31L36 -12Z', { fill: ink.down('#c9eefb', '#8fcdea') }),
    path('M-26 -40H4M-25 -30H16', { stroke: '#fff', thick: 4, opacity: 0.8 }),
    box(-52, -8, 104, 9, 4, { fill: ink.down('#e4dfe8', '#a9a0b4') }),
  );

const deskLamp = (ink: Ink, x: number, y: number, paint: Kit['accent'], flip = 1) =>
  group(
    { move: `translate(${x} ${y}) scale(${flip} 1)` },
    disc(26, -52, 44, { fill: ink.round('#fff0a8/0.7', '#fff0a8/0') }),
    path('M-4 0L-14 -50L14 -86', { stroke: paint[2], thick: 6 }),
    path('M4 -94L34 -78L40 -48L-6 -68Z', { fill: ink.down(...paint) }),
    box(-22, -7, 38, 8, 4, { fill: paint[1] }),
  );

const books = (x: number, y: number, paints: readonly string[]) =>
  paints.map((fill, i) => box(x + (i % 2) * 4, y - 13 * (i + 1), 62 - i * 5, 12, 3, { fill })).join('') +
  path(`M${x + 8} ${y - 6}h40`, { stroke: '#fff', thick: 2.5, opacity: 0.6 });

export const cup = (x: number, y: number, fill: string) =>
  path(`M${x - 12} ${y - 24}H${x + 12}L${x + 9} ${y}H${x - 9}Z`, { fill }) +
  path(`M${x + 11} ${y - 19}q12 2 0 12`, { stroke: fill, thick: 4 });

export const vase = (ink: Ink, x: number, y: number, paint: Kit['accent'], blooms: readonly string[]) =>
  [
    tuft(x, y - 34, 44, ['#7cb36a', '#5d9a5c'], 5, 6),
    ...blooms.map((bloom, i) => blossom(x + (i - 1) * 17, y - 74 - (i % 2) * 12, 12, bloom)),
    path(
      `M${x - 10} ${y - 38}H${x + 10}Q${x + 24} ${y - 14} ${x + 12} ${y}H${x - 12}Q${x - 24} ${y - 14} ${x - 10} ${y - 38}Z`,
      {
        fill: ink.across(...paint),
      },
    ),
  ].join('');

const drawer = (ink: Ink, x: number, y: number, width: number, height: number, { main, trim }: Kit) =>
  [
    box(x, y, width, height, 6, { fill: main[2], opacity: 0.55 }),
    box(x + 3, y + 3, width - 6, height - 7, 5, { fill: ink.down(main[0], main[1]) }),
    box(x + width / 2 - 13, y + height / 2 - 4, 26, 7, 3.5, { fill: trim[1] }),
  ].join('');

export const desk: Builds<'desk'> = {
  drawers: (kit) => {
    const { ink, main, accent, isOld } = kit;
    return [
      shade(ink, 320),
      side(ink, [-138, -118, 22, 118], 4, main),
      body(ink, [44, -122, 100, 118], 8, main),
      ...[-112, -76, -40].map((y) => drawer(ink, 52, y, 84, 33, kit)),
      body(ink, [-156, -138, 312, 24], 9, main),
      ...(isOld
        ? [crack(-60, -136, 0.45), books(20, -138, ['#8a7564', '#a08c78'])]
        : [
            laptop(ink, -46, -138),
            deskLamp(ink, 134, -138, accent, -1),
            books(48, -138, [accent[1], accent[0], main[2]]),
            cup(22, -138, accent[1]),
          ]),
    ];
  },
  trestle: ({ ink, main, trim, accent }) => [
    shade(ink, 320),
    ...[-104, 104].map((x) =>
      path(`M${x - 34} 0L${x - 10} -118M${x + 34} 0L${x + 10} -118M${x - 24} -44H${x + 24}`, {
        stroke: trim[1],
        thick: 11,
      }),
    ),
    body(ink, [-162, -136, 324, 20], 8, main),
    laptop(ink, 10, -136, 1.08),
    vase(ink, -118, -136, accent, [accent[0], '#fff', accent[1]]),
    deskLamp(ink, 132, -136, accent, -1),
  ],
  bureau: (kit) => {
    const { ink, main, trim, accent } = kit;
    return [
      shade(ink, 320),
      legs(ink, [-132, 132], 70, trim, 18, 4),
      body(ink, [-150, -124, 300, 66], 12, main),
      ...[-138, -44, 50].map((x) => drawer(ink, x, -112, 88, 42, kit)),
      body(ink, [-162, -140, 324, 22], 10, main),
      body(ink, [-150, -196, 108, 60], 8, main),
      ...[-140, -92].map((x) => box(x, -186, 40, 42, 5, { fill: main[2], opacity: 0.55 })),
      box(-136, -172, 12, 28, 2, { fill: accent[1] }),
      box(-122, -178, 10, 34, 2, { fill: accent[0] }),
      cup(-72, -146, accent[1]),
      laptop(ink, 20, -140),
      deskLamp(ink, 122, -140, accent, -1),
    ];
  },
};

export const table: Builds<'table'> = {
  round: ({ ink, main, trim, accent, isOld }) => [
    shade(ink, 190),
    legs(ink, [-56, 56], 76, trim, 13, 16),
    oval(0, -74, 108, 20, { fill: main[2] }),
    oval(0, -82, 108, 20, { fill: ink.across(...main) }),
    oval(-10, -85, 80, 11, { fill: '#fff', opacity: 0.22 }),
    isOld
      ? path('M-50 -90L-20 -80L-30 -72', { stroke: '#4a3a2e', thick: 4, opacity: 0.6 })
      : vase(ink, -26, -82, accent, [accent[0], '#fff', accent[1]]) + cup(44, -80, accent[1]),
  ],
  box: ({ ink, main, trim, accent }) => [
    shade(ink, 220),
    side(ink, [-92, -70, 20, 70], 5, trim),
    side(ink, [72, -70, 20, 70], 5, trim),
    body(ink, [-78, -34, 156, 12], 4, trim),
    books(-50, -34, [accent[1], main[0], accent[2]]),
    body(ink, [-108, -92, 216, 26], 9, main),
    path('M-80 -80H40', { stroke: main[2], thick: 3, opacity: 0.4 }),
    vase(ink, 54, -92, accent, [accent[0], accent[1], '#fff']),
    books(-78, -92, [accent[1], '#fff6e4']),
  ],
  glass: ({ ink, main, trim, accent }) => [
    shade(ink, 200),
    path('M-70 0Q-20 -44 -62 -80M70 0Q20 -44 62 -80M-40 -38H40', { stroke: trim[1], thick: 9 }),
    oval(0, -78, 112, 19, { fill: trim[2] }),
    oval(0, -83, 112, 19, { fill: ink.across('#e9fbff', main[0], main[1]) }),
    path('M-70 -88L-20 -96M-40 -80L34 -94', { stroke: '#fff', thick: 6, opacity: 0.8 }),
    books(-66, -82, [accent[1], accent[0]]),
    cup(30, -80, accent[1]),
  ],
  cloth: ({ ink, main, trim, accent }) => [
    shade(ink, 230),
    legs(ink, [-50, 50], 60, trim, 14, 8),
    path(
      'M-126 -112Q0 -134 126 -112L132 -52Q104 -34 78 -50Q40 -28 0 -48Q-40 -28 -78 -50Q-104 -34 -132 -52Z',
      {
        fill: ink.down(...main),
      },
    ),
    path('M-126 -58Q-102 -42 -78 -58Q-40 -36 0 -56Q40 -36 78 -58Q102 -42 126 -58', {
      stroke: accent[1],
      thick: 6,
    }),
    oval(0, -112, 126, 19, { fill: main[0] }),
    vase(ink, 0, -110, accent, [accent[0], accent[1], '#fff']),
    cup(-66, -108, accent[1]),
    cup(72, -108, accent[1]),
  ],
  iron: ({ ink, main, trim, accent }) => [
    shade(ink, 200),
    path('M0 -8V-106M-56 0Q-40 -28 0 -30Q40 -28 56 0M-40 -100Q-34 -60 0 -56Q34 -60 40 -100', {
      stroke: trim[1],
      thick: 9,
    }),
    oval(0, -106, 112, 19, { fill: trim[2] }),
    oval(0, -113, 112, 19, { fill: ink.across(...main) }),
    ...times(7, (i) =>
      disc(-78 + i * 26, -113 + (i % 2 ? 6 : -6), 6, { fill: i % 2 ? accent[1] : accent[0] }),
    ),
    vase(ink, -10, -112, accent, ['#fff', accent[0], accent[1]]),
  ],
};

const spines = (x: number, y: number, width: number, height: number, colours: readonly string[]) =>
  times(Math.floor(width / 14), (i) => {
    const tall = height * (0.68 + ((i * 37) % 30) / 100);
    return box(x + i * 14, y - tall, 12, tall, 2, { fill: colours[i % colours.length]! });
  }).join('');

/** What stands at `x` on a board at the level `y`. Another `i` gives something else. */
const shelfThings = (ink: Ink, { accent, trim }: Kit, x: number, y: number, i: number) =>
  [
    () => spines(x, y, 62, 46, [accent[1], '#fff4dc', accent[2], trim[1]]),
    () => vase(ink, x + 26, y, accent, []) + tuft(x + 26, y - 30, 30, ['#86bf74', '#62a060'], i + 2, 7),
    () =>
      disc(x + 24, y - 22, 21, { fill: ink.round(accent[0], accent[1]) }) +
      box(x + 12, y - 5, 24, 6, 3, { fill: trim[2] }),
    () =>
      box(x + 2, y - 40, 48, 40, 6, { fill: ink.down(...accent) }) +
      box(x + 16, y - 26, 20, 6, 3, { fill: '#fff', opacity: 0.8 }),
    () => spines(x + 8, y, 48, 40, ['#fff4dc', accent[1], accent[0]]),
  ][i % 5]!();

export const shelves: Builds<'shelves'> = {
  ladder: (kit) => {
    const { ink, main } = kit;
    const rows = [-36, -112, -190, -262];
    return [
      shade(ink, 190),
      path('M-84 0L-60 -330M84 0L60 -330', { stroke: main[1], thick: 13 }),
      path('M-87 0L-63 -330', { stroke: main[0], thick: 4 }),
      ...rows.map((y, i) => {
        const half = 84 + (y / 330) * 24;
        return [
          kit.isOld && i !== 1
            ? ''
            : shelfThings(ink, kit, -half + 12, y, i) + shelfThings(ink, kit, 8, y, i + 2),
          body(ink, [-half - 8, y, half * 2 + 16, 14], 5, main),
        ].join('');
      }),
      kit.isOld ? crack(20, -111, 0.3) + crack(-30, -35, 0.3) : '',
    ];
  },
  cubes: (kit) => {
    const { ink, main } = kit;
    const cells = times(9, (i) => [-100 + (i % 3) * 68, -250 + Math.floor(i / 3) * 82] as const);
    return [
      shade(ink, 230),
      body(ink, [-110, -260, 220, 256], 10, main),
      ...cells.map(([x, y], i) =>
        [
          box(x, y, 62, 74, 6, { fill: ink.down(main[2], main[1]), opacity: 0.8 }),
          i % 4 === 3
            ? box(x + 3, y + 4, 56, 67, 5, { fill: ink.down(...kit.accent) }) +
              disc(x + 31, y + 36, 5, { fill: '#fff' })
            : shelfThings(ink, kit, x + 4, y + 72, i),
        ].join(''),
      ),
      vase(ink, -60, -258, kit.accent, [kit.accent[0], '#fff', kit.accent[1]]),
    ];
  },
  bookcase: (kit) => {
    const { ink, main, trim } = kit;
    return [
      shade(ink, 210),
      body(ink, [-100, -326, 200, 322], 10, main),
      path('M-112 -318Q0 -366 112 -318V-306H-112Z', { fill: ink.down(main[0], main[1]) }),
      ...[-240, -166, -92].map((y, i) =>
        [
          box(-86, y - 62, 172, 66, 5, { fill: ink.down(main[2], main[1]), opacity: 0.85 }),
          shelfThings(ink, kit, -80, y, i * 2),
          shelfThings(ink, kit, 14, y, i * 2 + 1),
          box(-90, y, 180, 9, 3, { fill: main[0] }),
        ].join(''),
      ),
      ...[-86, 3].map((x) => body(ink, [x, -76, 83, 66], 6, main)),
      ...[-12, 12].map((x) => disc(x, -42, 5, { fill: trim[1] })),
    ];
  },
  cabinet: (kit) => {
    const { ink, main, trim, accent, isOld } = kit;
    return [
      shade(ink, 270),
      legs(ink, [-108, 108], 26, trim, 14, 5),
      body(ink, [-130, -116, 260, 94], 12, main),
      ...[-120, 2].map((x) => box(x, -104, 118, 72, 8, { fill: main[2], opacity: 0.35 })),
      ...[-117, 5].map((x) => box(x, -102, 112, 66, 7, { fill: ink.down(main[0], main[1]) })),
      ...[-14, 14].map((x) => disc(x, -68, 6, { fill: trim[1] })),
      isOld
        ? crack(-70, -100)
        : path('M-112 -60Q-60 -84 -10 -60M12 -60Q60 -84 110 -60', {
            stroke: accent[1],
            thick: 4,
            opacity: 0.7,
          }),
    ];
  },
};
