import { box, disc, group, type Ink, oval, path } from '../../ui/draw';
import { times } from '../shapes/scatter';
import { type Build, type Builds, body, crack, type Kit, legs, shade, side } from './build';
import { cup, vase } from './tables';

/** The opening with its logs, which is the same in all fireplaces. */
const hearth = (ink: Ink, isOld: boolean) => [
  path('M-74 -12V-104Q-74 -146 0 -146Q74 -146 74 -104V-12Z', { fill: ink.down('#4a3038', '#2f2029') }),
  path('M-66 -12V-102Q-66 -136 0 -136Q66 -136 66 -102V-12Z', { fill: ink.down('#3a2630', '#5a3a38') }),
  ...(isOld
    ? [path('M-50 -14L-20 -40L10 -22L44 -34L54 -14Z', { fill: '#6f6152' })]
    : [
        path('M-46 -22H46M-40 -34L38 -18M40 -36L-36 -18', { stroke: '#8c5535', thick: 15 }),
        path('M-46 -24H46M-40 -36L38 -20', { stroke: '#c98d55', thick: 5 }),
      ]),
];

const mantel =
  (frame: Build): Build =>
  (kit) => {
    const { ink, accent, trim, isOld } = kit;
    return [
      shade(ink, 320),
      ...[frame(kit)].flat(),
      ...hearth(ink, isOld),
      body(ink, [-172, -12, 344, 18], 5, trim),
      body(ink, [-176, -226, 352, 24], 8, trim),
      isOld
        ? crack(90, -190, 1.4) + crack(-130, -110, 1.4)
        : [
            vase(ink, -124, -226, accent, [accent[0], '#fff', accent[1]]),
            ...[60, 84].map((x, i) => box(x, -260 + i * 10, 13, 34 - i * 10, 4, { fill: '#fff8e6' })),
            ...[66.5, 90.5].map((x, i) =>
              path(`M${x} ${-262 + i * 10}q-7 -10 0 -20q7 10 0 20Z`, { fill: '#ffb03c' }),
            ),
            cup(136, -226, accent[1]),
          ].join(''),
    ];
  };

export const fireplace: Builds<'fireplace'> = {
  bricks: mantel(({ ink, main }) => [
    box(-150, -206, 300, 206, 6, { fill: ink.down(...main) }),
    ...times(8, (row) =>
      times(6, (i) =>
        box(-148 + i * 50 + (row % 2 ? 0 : 24), -202 + row * 25, 46, 21, 4, {
          fill: main[(row + i) % 3]!,
          opacity: 0.7,
        }),
      )
        .slice(0, row % 2 ? 6 : 5)
        .join(''),
    ),
  ]),
  marble: mantel(({ ink, main, accent }) => [
    box(-140, -206, 280, 206, 4, { fill: ink.down(main[0], main[1]) }),
    ...[-152, 108].map((x) => side(ink, [x, -206, 44, 206], 7, main)),
    ...[-130, 130].flatMap((x) =>
      [-8, 4].map((d) => path(`M${x + d} -190V-20`, { stroke: main[2], thick: 4, opacity: 0.5 })),
    ),
    path('M-80 -182Q0 -206 80 -182', { stroke: accent[1], thick: 6 }),
    disc(0, -184, 13, { fill: accent[1] }),
  ]),
  tiled: mantel(({ ink, main, accent }) => [
    box(-150, -206, 300, 206, 8, { fill: ink.down(...main) }),
    ...times(8, (i) =>
      [-146, 106]
        .map((x) => {
          const y = -200 + i * 25;
          return (
            box(x, y, 40, 22, 4, { fill: i % 2 ? accent[0] : accent[1] }) +
            disc(x + 20, y + 11, 5, { fill: '#fff', opacity: 0.8 })
          );
        })
        .join(''),
    ),
    ...times(8, (i) => box(-100 + i * 25.5, -200, 22, 22, 4, { fill: i % 2 ? accent[1] : accent[0] })),
  ]),
};

/** The picture on a screen: a sunset behind hills. */
const film = (ink: Ink, x: number, y: number, width: number, height: number, corner = 8) =>
  group(
    { clip: ink.clip(`<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}"/>`) },
    box(x, y, width, height, 0, { fill: ink.down('#ffb27a', '#ffd79a', '#ff9fa8') }),
    disc(x + width * 0.7, y + height * 0.44, height * 0.2, { fill: '#fff3c0' }),
    path(
      `M${x} ${y + height}V${y + height * 0.66}Q${x + width * 0.3} ${y + height * 0.42} ${x + width * 0.55} ${y + height * 0.7}T${x + width} ${y + height * 0.62}V${y + height}Z`,
      { fill: '#8a5f9c' },
    ),
    path(
      `M${x + 8} ${y + height}L${x + width * 0.36} ${y}H${x + width * 0.5}L${x + width * 0.2} ${y + height}Z`,
      { fill: '#fff', opacity: 0.22 },
    ),
  );

/** Television sets have legs of their own, so that they also stand without a cabinet. */
export const tv: Builds<'tv'> = {
  flat: ({ ink, main, trim }) => [
    shade(ink, 170),
    path('M-70 0L-30 -110M70 0L30 -110', { stroke: trim[1], thick: 10 }),
    body(ink, [-134, -252, 268, 156], 10, main),
    film(ink, -124, -243, 248, 136),
  ],
  retro: ({ ink, main, trim, accent, isOld }) => [
    shade(ink, 170),
    legs(ink, [-72, 72], 100, trim, 12, 18),
    path('M0 -240L-46 -300M0 -240L46 -300', { stroke: trim[2], thick: 5 }),
    body(ink, [-118, -244, 236, 150], 24, main),
    isOld
      ? box(-102, -230, 156, 122, 22, { fill: ink.down('#6f6a68', '#4f4846') }) +
        path('M-60 -220l24 34l-18 14l30 40', { stroke: '#cfc6ba', thick: 4 })
      : film(ink, -102, -230, 156, 122, 24),
    ...[-208, -172].map((y) => disc(86, y, 14, { fill: accent[1] }) + disc(86, y, 5, { fill: accent[2] })),
    ...[-140, -130, -120].map((y) => path(`M70 ${y}H102`, { stroke: main[2], thick: 4 })),
  ],
  framed: ({ ink, main, trim, accent }) => [
    shade(ink, 170),
    path('M-64 0L-18 -130M64 0L18 -130M0 -100V-8M-44 -60H44', { stroke: trim[1], thick: 10 }),
    body(ink, [-140, -262, 280, 172], 8, main),
    box(-126, -248, 252, 144, 4, { fill: accent[0] }),
    film(ink, -114, -237, 228, 122, 3),
  ],
};

const fish = (x: number, y: number, size: number, fill: string, flip = 1) =>
  group(
    { move: `translate(${x} ${y}) scale(${size * flip} ${size})` },
    path('M-14 0Q0 -14 16 0Q0 14 -14 0L-26 -10V10Z', { fill }),
    disc(8, -2, 2.4, { fill: '#3f2a30' }),
  );

const water = (ink: Ink) => ink.down('#c9f2fb', '#7fd0ea', '#4fa6d2');
const weed = (x: number, y: number, height: number) =>
  path(`M${x} ${y}Q${x - 12} ${y - height * 0.4} ${x} ${y - height * 0.6}T${x + 4} ${y - height}`, {
    stroke: '#4fae7c',
    thick: 7,
  });

export const aquarium: Builds<'aquarium'> = {
  tank: (kit) => {
    const { ink, main, trim, accent, isOld } = kit;
    return [
      shade(ink, 220),
      legs(ink, [-82, 82], 20, trim, 14),
      body(ink, [-100, -96, 200, 80], 8, main),
      ...[-92, 3].map((x) => box(x, -86, 89, 60, 6, { fill: main[2], opacity: 0.3 })),
      box(-98, -222, 196, 124, 8, { fill: isOld ? ink.down('#b5ad90', '#8f8a64') : water(ink) }),
      ...(isOld
        ? [crack(30, -200, 1.6), path('M-90 -102Q-40 -130 0 -106T90 -110V-98H-90Z', { fill: '#6f6a4a' })]
        : [
            weed(-70, -104, 80),
            weed(-54, -104, 50),
            weed(74, -104, 66),
            path('M-94 -100Q-40 -116 0 -104T94 -106V-98H-94Z', { fill: '#f0d49a' }),
            fish(-16, -170, 1.1, '#ff9a4a'),
            fish(42, -140, 0.9, '#ffd24a', -1),
            fish(20, -192, 0.7, accent[1]),
            ...times(4, (i) =>
              disc(-40 + (i % 2) * 6, -130 - i * 20, 4 - i * 0.5, { stroke: '#fff', thick: 2 }),
            ),
          ]),
      path('M-86 -210V-130', { stroke: '#fff', thick: 7, opacity: 0.6 }),
      body(ink, [-104, -232, 208, 16], 6, trim),
    ];
  },
  bowl: ({ ink, main, trim, accent }) => [
    shade(ink, 170),
    legs(ink, [-48, 48], 112, trim, 12, 14),
    body(ink, [-78, -126, 156, 18], 9, main),
    path('M-56 -228Q-106 -126 -44 -126H44Q106 -126 56 -228Z', { fill: water(ink), opacity: 0.95 }),
    path('M-62 -132Q0 -152 62 -132L44 -126H-44Z', { fill: '#f0d49a' }),
    weed(-40, -136, 54),
    fish(8, -174, 1.35, '#ff8a4a'),
    disc(44, -196, 4, { stroke: '#fff', thick: 2 }),
    oval(0, -228, 57, 9, { fill: '#e4f8fd', stroke: accent[0], thick: 4 }),
    path('M-58 -200Q-72 -170 -62 -148', { stroke: '#fff', thick: 7, opacity: 0.7 }),
  ],
  column: ({ ink, main, trim, accent }) => [
    shade(ink, 150),
    body(ink, [-66, -58, 132, 56], 10, main),
    box(-56, -300, 112, 244, 26, { fill: water(ink) }),
    weed(-30, -62, 130),
    weed(30, -62, 84),
    path('M-54 -64Q0 -82 54 -64V-58H-54Z', { fill: '#f7c8d2' }),
    fish(6, -250, 1, accent[1]),
    fish(-14, -196, 0.9, '#ffd24a', -1),
    fish(14, -146, 1.1, '#ff9a4a'),
    ...times(6, (i) => disc(38 - (i % 2) * 7, -100 - i * 30, 4, { stroke: '#fff', thick: 2 })),
    path('M-42 -276V-110', { stroke: '#fff', thick: 8, opacity: 0.5 }),
    body(ink, [-62, -312, 124, 20], 9, trim),
  ],
};

const paw = (x: number, y: number, size: number, fill: string) =>
  group(
    { move: `translate(${x} ${y}) scale(${size})` },
    oval(0, 5, 9, 7.5, { fill }),
    ...[-11, -4, 4, 11].map((px, i) => disc(px, i % 3 ? -8 : -3, 4, { fill })),
  );

export const catBed: Builds<'catBed'> = {
  basket: ({ ink, main, trim, accent, isOld }) => [
    shade(ink, 190),
    path('M-90 -58Q-96 -4 -60 0H60Q96 -4 90 -58Z', { fill: ink.down(...trim) }),
    ...times(9, (i) =>
      path(`M${-78 + i * 19} -54L${-66 + i * 16} -2`, { stroke: trim[2], thick: 4, opacity: 0.45 }),
    ),
    path('M-90 -34Q0 -16 90 -34', { stroke: trim[2], thick: 4, opacity: 0.45 }),
    oval(0, -58, 92, 22, { fill: trim[0] }),
    oval(0, -56, 78, 17, { fill: ink.down(main[1], main[0]) }),
    isOld ? crack(-50, -40) : paw(0, -56, 0.9, accent[1]),
  ],
  cushion: ({ ink, main, accent }) => [
    shade(ink, 200),
    path('M-100 -26Q-104 -66 0 -68Q104 -66 100 -26Q98 2 0 2Q-98 2 -100 -26Z', { fill: ink.down(...main) }),
    oval(0, -44, 70, 17, { fill: ink.down(accent[1], accent[0]) }),
    ...times(7, (i) => path(`M${-84 + i * 28} -18l4 14`, { stroke: main[2], thick: 4, opacity: 0.5 })),
    paw(0, -44, 0.8, main[1]),
  ],
  tent: ({ ink, main, trim, accent }) => [
    shade(ink, 190),
    path('M-92 0L-8 -166M92 0L8 -166', { stroke: trim[1], thick: 9 }),
    path('M-84 0L0 -150L84 0Z', { fill: ink.across(...main) }),
    path('M-36 0Q-34 -76 0 -92Q34 -76 36 0Z', { fill: '#5c3a4c' }),
    oval(0, -4, 38, 11, { fill: accent[0] }),
    ...times(6, (i) => path(`M${-62 + i * 5} ${-40 - i * 18}l10 -3l-2 12Z`, { fill: accent[1] })),
    paw(52, -24, 0.6, accent[0]),
  ],
};

const post = (ink: Ink, x: number, y: number, height: number) =>
  [
    side(ink, [x - 11, y - height, 22, height], 5, ['#f3dcb4', '#dcbc88', '#b08e5c']),
    ...times(Math.floor(height / 11), (i) =>
      path(`M${x - 11} ${y - height + 6 + i * 11}l22 4`, { stroke: '#a8845a', thick: 2.4, opacity: 0.7 }),
    ),
  ].join('');

const perch = ({ ink, main }: Kit, x: number, y: number, width: number) =>
  body(ink, [x - width / 2, y, width, 17], 8, main);

export const catTree: Builds<'catTree'> = {
  tower: (kit) => {
    const { ink, main, accent, isOld } = kit;
    return [
      shade(ink, 200),
      post(ink, -52, -14, 120),
      post(ink, 50, -14, 230),
      perch(kit, 0, -18, 190),
      perch(kit, -40, -148, 116),
      body(ink, [-10, -236, 118, 84], 16, main),
      disc(50, -192, 29, { fill: '#5c3a4c' }),
      perch(kit, 50, -252, 130),
      post(ink, 50, -252, 56),
      perch(kit, 50, -322, 96),
      isOld
        ? crack(-60, -144, 1.2)
        : [
            path('M-86 -134V-92', { stroke: accent[2], thick: 3 }),
            disc(-86, -84, 11, { fill: accent[1] }),
            paw(-40, -164, 0.7, accent[1]),
          ].join(''),
    ];
  },
  branches: (kit) => {
    const { ink, trim, accent } = kit;
    return [
      shade(ink, 180),
      path('M0 -10Q-8 -120 4 -300M0 -130Q-50 -150 -66 -186M2 -200Q48 -214 64 -256', {
        stroke: trim[1],
        thick: 24,
      }),
      path('M-6 -14Q-13 -120 -2 -296', { stroke: trim[0], thick: 6 }),
      perch(kit, 0, -18, 150),
      perch(kit, -70, -202, 112),
      perch(kit, 70, -272, 112),
      perch(kit, 2, -322, 104),
      ...[
        [-34, -236],
        [110, -300],
        [-112, -222],
        [44, -340],
        [-28, -340],
      ].map(([x, y], i) =>
        oval(x!, y!, 17, 9, { fill: i % 2 ? '#8fc974' : '#66ab62', move: `rotate(${i * 50} ${x} ${y})` }),
      ),
      path('M-104 -186V-140', { stroke: accent[2], thick: 3 }),
      disc(-104, -132, 11, { fill: accent[1] }),
    ];
  },
  castle: (kit) => {
    const { ink, main, accent, trim } = kit;
    const tower = (x: number, width: number, height: number) => [
      side(ink, [x - width / 2, -height, width, height - 10], 5, main),
      ...times(3, (i) =>
        box(x - width / 2 + (i * (width - 16)) / 2, -height - 14, 16, 20, 3, { fill: main[1] }),
      ),
    ];
    return [
      shade(ink, 210),
      ...tower(-58, 74, 190),
      ...tower(56, 84, 280),
      side(ink, [-30, -120, 60, 112], 4, main),
      path('M-22 -10V-54Q-22 -80 0 -80Q22 -80 22 -54V-10Z', { fill: '#5c3a4c' }),
      ...[
        [-58, -140],
        [56, -220],
        [56, -140],
      ].map(([x, y]) => disc(x!, y!, 20, { fill: '#5c3a4c' })),
      path('M56 -294V-344L92 -330L56 -316', { stroke: trim[1], thick: 5, fill: accent[1] }),
      perch(kit, 0, -18, 210),
    ].flat();
  },
};

const mouse = (x: number, y: number, fill: string, flip = 1) =>
  group(
    { move: `translate(${x} ${y}) scale(${flip} 1)` },
    path('M-28 -4Q-52 -10 -56 -28', { stroke: '#f2a0b0', thick: 5 }),
    path('M-30 0Q-32 -30 2 -32Q30 -30 38 0Z', { fill }),
    disc(6, -32, 10, { fill }),
    disc(6, -32, 5, { fill: '#ffb3b8' }),
    disc(24, -14, 3, { fill: '#3f2a30' }),
    disc(38, -3, 4, { fill: '#f2708a' }),
  );

const ball = (ink: Ink, x: number, y: number, size: number, [light, base, deep]: Kit['main']) =>
  [
    disc(x, y, size, { fill: ink.round(light, base) }),
    path(
      `M${x - size * 0.8} ${y - size * 0.3}Q${x} ${y + size * 0.2} ${x + size * 0.8} ${y - size * 0.3}M${x - size * 0.5} ${y + size * 0.7}Q${x} ${y} ${x + size * 0.3} ${y - size * 0.9}`,
      { stroke: deep, thick: 3.5, opacity: 0.6 },
    ),
  ].join('');

export const catToy: Builds<'catToy'> = {
  mice: ({ ink, main, accent, isOld }) => [
    shade(ink, 150),
    mouse(-34, 0, main[1]),
    isOld ? '' : mouse(46, 8, accent[1], -1),
    ball(ink, isOld ? 44 : 0, isOld ? -16 : 12, 19, accent),
    path('M20 -6Q60 -26 76 0', { stroke: accent[1], thick: 4 }),
  ],
  tunnel: ({ ink, main, accent }) => [
    shade(ink, 210),
    path('M-72 -86H62V0H-72Z', { fill: ink.down(...main) }),
    ...times(4, (i) =>
      path(`M${-42 + i * 28} -86Q${-54 + i * 28} -42 ${-42 + i * 28} 0`, {
        stroke: i % 2 ? accent[1] : main[2],
        thick: 9,
      }),
    ),
    oval(66, -43, 26, 44, { fill: accent[1] }),
    oval(66, -43, 18, 34, { fill: '#5c3a4c' }),
    oval(-72, -43, 14, 43, { fill: main[2] }),
    ball(ink, 108, -14, 15, accent),
  ],
  track: ({ ink, main, accent, trim }) => [
    shade(ink, 200),
    oval(0, -18, 96, 27, { fill: ink.down(...main) }),
    oval(0, -27, 96, 26, { fill: main[0] }),
    oval(0, -27, 80, 20, { fill: accent[2] }),
    oval(0, -27, 44, 11, { fill: main[1] }),
    path('M0 -30Q-6 -80 26 -108', { stroke: trim[1], thick: 5 }),
    path('M26 -108q-22 -10 -14 -26q16 -2 14 26q20 -18 28 -4q-6 14 -28 4', { fill: accent[1] }),
    ball(ink, 60, -30, 13, accent),
  ],
};
