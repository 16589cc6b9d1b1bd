import { box, disc, group, type Ink, oval, path } from '../../ui/draw';
import { catFace } from '../shapes/cat';
import { blossom, foliage, tuft } from '../shapes/plants';
import { times } from '../shapes/scatter';
import { type Build, type Builds, body, crack, type Kit, legs, shade, side } from './build';
import { vase } from './tables';

const tap = (x: number, y: number, [light, base]: Kit['trim']) =>
  path(
    `M${x} ${y}V${y - 44}Q${x + 2} ${y - 60} ${x + 20} ${y - 58}Q${x + 32} ${y - 56} ${x + 30} ${y - 42}`,
    { stroke: base, thick: 9 },
  ) +
  path(`M${x - 2} ${y - 4}V${y - 44}`, { stroke: light, thick: 3 }) +
  path(`M${x - 14} ${y - 30}H${x + 12}`, { stroke: base, thick: 7 });

const towel = (ink: Ink, x: number, y: number, [light, base, deep]: Kit['accent']) =>
  box(x, y, 44, 64, 4, { fill: ink.across(light, base) }) +
  path(`M${x} ${y + 50}H${x + 44}`, { stroke: deep, thick: 5, opacity: 0.6 });

/** Adds what all tubs have. Their rims are at the same height, as the foam of a bath lies there. */
const tub =
  (draw: Build): Build =>
  (kit) => [
    shade(kit.ink, 420, 14),
    ...[draw(kit)].flat(),
    kit.isOld ? crack(60, -130, 1.6) + crack(-110, -100, 1.3) : towel(kit.ink, 92, -152, kit.accent),
    tap(-176, -150, kit.trim),
  ];

export const bathtub: Builds<'bathtub'> = {
  lionfoot: tub(({ ink, main, trim }) => [
    ...[-140, 140].map((x) =>
      path(`M${x - 16} -42Q${x} -4 ${x - 22} 0H${x + 22}Q${x + 6} -14 ${x + 18} -42Z`, {
        fill: ink.across(...trim),
      }),
    ),
    path('M-210 -156Q-196 -24 -120 -22H120Q196 -24 210 -156Z', { fill: ink.down(...main) }),
    path('M-176 -120Q-164 -52 -118 -40', { stroke: '#fff', thick: 9, opacity: 0.5 }),
    body(ink, [-224, -168, 448, 24], 12, main),
  ]),
  staves: tub(({ ink, main, trim }) => [
    path('M-212 -152L-182 -8Q-180 0 -170 0H170Q180 0 182 -8L212 -152Z', { fill: ink.across(...trim) }),
    ...times(9, (i) =>
      path(`M${-168 + i * 42} -146L${-146 + i * 36.5} -3`, { stroke: trim[2], thick: 3.5, opacity: 0.6 }),
    ),
    path('M-200 -112H200M-187 -42H187', { stroke: main[2], thick: 11 }),
    body(ink, [-222, -168, 444, 28], 10, main),
  ]),
  shell: tub(({ ink, main, trim }) => [
    path('M-216 -158Q-214 0 -90 0H90Q214 0 216 -158Z', { fill: ink.down(...main) }),
    ...times(9, (i) =>
      path(`M${-180 + i * 45} -150Q${-150 + i * 37} -60 ${-70 + i * 17.5} -4`, {
        stroke: main[2],
        thick: 5,
        opacity: 0.4,
      }),
    ),
    ...times(10, (i) => disc(-198 + i * 44, -156, 24, { fill: main[0] })),
    box(-214, -168, 428, 14, 7, { fill: main[1] }),
    disc(0, -22, 12, { fill: trim[0] }),
  ]),
};

const spray = (x: number, y: number) =>
  times(6, (i) =>
    path(`M${x - 20 + i * 8} ${y}l${(i - 2.5) * 7} 92`, {
      stroke: '#d9f4fd',
      thick: 3.5,
      opacity: 0.8,
      dash: '14 9',
    }),
  ).join('');

export const shower: Builds<'shower'> = {
  cabin: ({ ink, main, trim, accent, isOld }) => [
    shade(ink, 220),
    body(ink, [-108, -26, 216, 26], 8, main),
    path('M-40 -26V-316Q-38 -340 0 -338V-322', { stroke: trim[1], thick: 8 }),
    path('M-26 -306H26L18 -322H-18Z', { fill: trim[1] }),
    isOld ? '' : spray(0, -304),
    box(-98, -352, 196, 328, 8, { fill: isOld ? '#b9ad94' : '#cfeefb', opacity: isOld ? 0.5 : 0.42 }),
    path('M-70 -330L-84 -120M-46 -330L-72 -40', { stroke: '#fff', thick: 11, opacity: 0.55 }),
    box(-104, -360, 208, 14, 6, { fill: ink.across(...trim) }),
    ...[-104, 92, -6].map((x) => side(ink, [x, -352, 12, 328], 4, trim)),
    isOld
      ? path('M30 -300l-20 40l26 30l-18 50', { stroke: '#fff', thick: 4 })
      : disc(18, -180, 7, { fill: accent[1] }),
  ],
  curtain: ({ ink, main, trim, accent }) => [
    shade(ink, 220),
    path('M-106 -40Q-104 0 -70 0H70Q104 0 106 -40Z', { fill: ink.down('#ffffff', '#e9dfd2') }),
    path('M70 -40V-330Q66 -356 26 -352V-336', { stroke: trim[1], thick: 8 }),
    path('M0 -318H52L42 -336H10Z', { fill: trim[1] }),
    spray(26, -316),
    side(ink, [-116, -372, 232, 10], 5, trim),
    path('M-108 -364H-2Q8 -200 -14 -30Q-60 -14 -112 -28Z', {
      fill: ink.across(main[1], main[0], main[1], main[2]),
    }),
    ...times(12, (i) =>
      disc(-92 + (i % 3) * 34 + (i % 2) * 8, -330 + Math.floor(i / 3) * 80, 10, {
        fill: accent[1],
        opacity: 0.9,
      }),
    ),
    ...[-100, -74, -48, -22].map((x) => disc(x, -366, 6, { stroke: trim[2], thick: 3 })),
  ],
  arched: ({ ink, main, trim, accent }) => [
    shade(ink, 230),
    path('M-112 0V-262Q-112 -372 0 -372Q112 -372 112 -262V0Z', { fill: ink.down(...main) }),
    path('M-88 -18V-258Q-88 -346 0 -346Q88 -346 88 -258V-18Z', { fill: ink.down(accent[0], accent[1]) }),
    ...times(8, (i) => path(`M-88 ${-280 + i * 34}H88`, { stroke: '#fff', thick: 3, opacity: 0.5 })),
    ...times(4, (i) => path(`M${-53 + i * 35} -330V-18`, { stroke: '#fff', thick: 3, opacity: 0.4 })),
    path('M0 -346V-296', { stroke: trim[1], thick: 8 }),
    oval(0, -292, 42, 10, { fill: trim[1] }),
    spray(0, -284),
    box(6, -290, 82, 272, 4, { fill: '#d9f4fd', opacity: 0.4 }),
    path('M30 -270L16 -90', { stroke: '#fff', thick: 9, opacity: 0.6 }),
    body(ink, [-100, -24, 200, 24], 8, main),
  ],
};

export const sink: Builds<'sink'> = {
  pedestal: ({ ink, main, trim, accent, isOld }) => [
    shade(ink, 110),
    path('M-26 -100Q-14 -50 -34 0H34Q14 -50 26 -100Z', { fill: ink.across(...main) }),
    path('M-98 -150Q-90 -92 -30 -90H30Q90 -92 98 -150Z', { fill: ink.down(...main) }),
    body(ink, [-106, -162, 212, 20], 10, main),
    tap(-14, -158, trim),
    isOld
      ? crack(40, -146, 1.2)
      : box(52, -190, 22, 30, 6, { fill: accent[1] }) + box(58, -200, 10, 12, 3, { fill: accent[2] }),
  ],
  vanity: ({ ink, main, trim, accent }) => [
    shade(ink, 270),
    legs(ink, [-108, 108], 26, main, 14),
    body(ink, [-126, -134, 252, 112], 10, main),
    ...[-116, 4].map(
      (x) =>
        box(x, -122, 112, 88, 7, { fill: main[2], opacity: 0.3 }) +
        box(x + 3, -119, 107, 84, 6, { fill: ink.down(main[0], main[1]) }),
    ),
    ...[-14, 14].map((x) => disc(x, -80, 6, { fill: trim[1] })),
    body(ink, [-138, -154, 276, 24], 8, ['#ffffff', '#f8eedf', '#d8c5ae']),
    path('M-62 -166Q-56 -150 0 -150Q56 -150 62 -166Z', { fill: '#fff' }),
    tap(-12, -158, trim),
    vase(ink, 98, -154, accent, [accent[0], '#fff', accent[1]]),
  ],
  bowl: ({ ink, main, trim, accent }) => [
    shade(ink, 240),
    path('M-96 0L-82 -116M96 0L82 -116', { stroke: trim[1], thick: 11 }),
    body(ink, [-116, -132, 232, 20], 8, trim),
    path('M-74 -182Q-62 -132 -24 -132H24Q62 -132 74 -182Z', { fill: ink.across(...main) }),
    oval(0, -182, 75, 12, { fill: main[0] }),
    oval(0, -181, 62, 8, { fill: '#a8dcec' }),
    tap(-92, -132, ['#fff0a8', '#f5c44e', '#bd8320']),
    towel(ink, 56, -116, accent),
  ],
};

/** A mirror, with the origin in its middle. */
const glass = (ink: Ink, shape: string, [light, base, deep]: Kit['main'], isOld: boolean) =>
  [
    path(shape, { fill: base, stroke: base, thick: 26 }),
    path(shape, { stroke: light, thick: 7, move: 'translate(0 -3)' }),
    path(shape, { fill: isOld ? ink.down('#b9b09a', '#8f8878') : ink.down('#e9fbff', '#b4e0ee', '#d9f2f6') }),
    path('M-50 40L20 -76M-22 64L52 -56', { stroke: '#fff', thick: 13, opacity: isOld ? 0.2 : 0.6 }),
    isOld ? path('M-10 -60l22 40l-30 24l26 50M12 -20l34 10', { stroke: '#5c4a3c', thick: 4 }) : '',
    path(shape, { stroke: deep, thick: 3, opacity: 0.5 }),
  ].join('');

export const mirror: Builds<'mirror'> = {
  oval: ({ ink, main, accent, isOld }) => [
    glass(ink, 'M0 -104Q84 -104 84 0Q84 104 0 104Q-84 104 -84 0Q-84 -104 0 -104Z', main, isOld),
    isOld
      ? ''
      : blossom(0, -114, 17, accent[1]) +
        blossom(-26, -106, 12, accent[0]) +
        blossom(26, -106, 12, accent[0]),
  ],
  round: ({ ink, main, accent }) => [
    ...times(16, (i) =>
      path('M0 -104V-132', { stroke: i % 2 ? main[1] : accent[1], thick: 9, move: `rotate(${i * 22.5})` }),
    ),
    glass(ink, 'M0 -92A92 92 0 1 1 -0.1 -92Z', main, false),
  ],
  arched: ({ ink, main, accent }) => [
    glass(ink, 'M-80 106V-36Q-80 -112 0 -112Q80 -112 80 -36V106Z', main, false),
    ...times(7, (i) => disc(-78 + i * 26, 112, 7, { fill: accent[0] })),
  ],
};

/** The foot, bowl and lid of a toilet. */
const toiletBase = (ink: Ink, main: Kit['main'], lid: Kit['accent']) => [
  path('M-34 0Q-22 -30 -44 -62H44Q22 -30 34 0Z', { fill: ink.across(...main) }),
  path('M-62 -92Q-58 -46 0 -44Q58 -46 62 -92Z', { fill: ink.down(...main) }),
  oval(0, -94, 66, 15, { fill: ink.across(...lid) }),
];

export const toilet: Builds<'toilet'> = {
  classic: ({ ink, main, trim, accent, isOld }) => [
    shade(ink, 110),
    body(ink, [-64, -194, 128, 86], 12, main),
    body(ink, [-70, -204, 140, 18], 8, main),
    path('M-54 -98Q-58 -172 0 -174Q58 -172 54 -98Z', { fill: ink.down(...accent) }),
    ...toiletBase(ink, main, accent),
    disc(42, -170, 7, { fill: trim[1] }),
    isOld ? crack(-40, -190, 1.3) : '',
  ],
  modern: ({ ink, main, accent }) => [
    shade(ink, 110),
    body(ink, [-72, -222, 144, 124], 10, accent),
    ...[-14, 14].map((x) => disc(x, -196, 9, { fill: '#fff' })),
    path('M-60 -96Q-58 -24 -34 0H34Q58 -24 60 -96Z', { fill: ink.across(...main) }),
    oval(0, -98, 64, 15, { fill: main[0] }),
    oval(0, -102, 58, 11, { fill: main[1] }),
  ],
  throne: ({ ink, main, trim, accent }) => [
    shade(ink, 120),
    side(ink, [-5, -330, 10, 120], 4, trim),
    body(ink, [-54, -350, 108, 64], 12, main),
    path('M40 -290V-226', { stroke: trim[1], thick: 3 }),
    disc(40, -220, 9, { fill: accent[1] }),
    path('M-56 -98Q-70 -196 0 -214Q70 -196 56 -98Z', {
      fill: ink.down(...accent),
      stroke: trim[1],
      thick: 7,
    }),
    ...toiletBase(ink, main, trim),
  ],
};

const frame =
  (draw: (ink: Ink) => string[]): Build =>
  ({ ink, main, accent, isOld }) => [
    box(-106, -76, 212, 158, 8, { fill: '#5a3a40', opacity: 0.22 }),
    body(ink, [-106, -84, 212, 160], 8, main),
    box(-88, -66, 176, 124, 3, { fill: accent[0] }),
    group(
      {
        clip: ink.clip('<rect x="-80" y="-58" width="160" height="108" rx="2"/>'),
        opacity: isOld ? 0.45 : 1,
      },
      ...draw(ink),
    ),
    isOld ? path('M-40 -58l20 40l-16 20l24 48', { stroke: '#5c4a3c', thick: 4 }) : '',
  ];

export const painting: Builds<'painting'> = {
  sea: frame((ink) => [
    box(-80, -58, 160, 108, 0, { fill: ink.down('#ffd9a0', '#ffeccb') }),
    disc(30, -14, 19, { fill: '#ff9a6a' }),
    box(-80, -4, 160, 60, 0, { fill: ink.down('#7fcbe8', '#3f8fc4') }),
    path('M-46 8H6L-6 22H-36Z', { fill: '#a8503f' }),
    path('M-20 6V-44L10 0Z', { fill: '#fff' }),
    path('M-70 30q12 -8 24 0t24 0t24 0t24 0t24 0', { stroke: '#fff', thick: 4, opacity: 0.7 }),
  ]),
  flowers: frame((ink) => [
    box(-80, -58, 160, 108, 0, { fill: ink.down('#d3f5e2', '#a8dcc8') }),
    path('M0 50V0M-34 50L-30 10M34 50L30 6', { stroke: '#5d9a5c', thick: 6 }),
    blossom(0, -14, 27, '#ea6690'),
    blossom(-40, 2, 20, '#ffd35c', '#f2705f'),
    blossom(42, -2, 21, '#fff'),
  ]),
  cat: frame((ink) => [
    box(-80, -58, 160, 108, 0, { fill: ink.round('#ffe3a8', '#ffb27a') }),
    path('M-46 60Q-44 20 0 16Q44 20 46 60Z', { fill: '#eee3d2' }),
    group({ move: 'translate(0 4) scale(1.25)' }, catFace(ink, ['#ffffff', '#f8eedf', '#d8c5ae'])),
    path('M-16 38Q0 46 16 38', { stroke: '#ea6690', thick: 7 }),
  ]),
};

const green = { light: '#b5dd7c', base: '#74b05a', deep: '#3f7d52' };

export const hanging: Builds<'hanging'> = {
  basket: ({ ink, main, trim, accent, isOld }) => [
    path('M0 0V60L-52 130M0 60L52 130M0 60V130', { stroke: trim[1], thick: 4 }),
    path('M-60 128H60Q54 186 0 190Q-54 186 -60 128Z', { fill: ink.across(...main) }),
    isOld
      ? tuft(0, 130, 44, ['#a88e54', '#8f7746'], 4)
      : [
          foliage(0, 124, 56, green, 8, 0.6),
          ...times(9, (i) =>
            path(`M${-56 + i * 14} 130q${i % 2 ? 12 : -12} 40 0 ${50 + ((i * 31) % 50)}`, {
              stroke: i % 2 ? green.base : green.light,
              thick: 7,
            }),
          ),
          ...times(7, (i) => blossom(-48 + i * 16, 118 - (i % 3) * 14, 11, i % 2 ? accent[1] : accent[0])),
        ].join(''),
  ],
  lanterns: ({ ink, main, accent }) =>
    [
      [-66, 70, main],
      [64, 50, accent],
      [0, 130, main],
    ].map(([x, y, paint]) => {
      const [px, py, tone] = [Number(x), Number(y), paint as Kit['main']];
      return [
        path(`M${px} 0V${py}`, { stroke: '#a8845a', thick: 3 }),
        disc(px, py + 38, 66, { fill: ink.round('#fff3b4/0.6', '#ffe48a/0') }),
        oval(px, py + 38, 40, 36, { fill: ink.across(tone[1], '#fff3c8', tone[1]) }),
        ...[-18, 0, 18].map((dx) =>
          path(`M${px + dx} ${py + 4}Q${px + dx * 2} ${py + 38} ${px + dx} ${py + 72}`, {
            stroke: tone[2],
            thick: 2.5,
            opacity: 0.5,
          }),
        ),
        path(`M${px} ${py + 74}v22`, { stroke: tone[1], thick: 6 }),
      ].join('');
    }),
  birdcage: ({ ink, main, accent }) => [
    path('M0 0V44', { stroke: main[1], thick: 5 }),
    foliage(0, 158, 40, green, 6, 0.6),
    ...[-24, 0, 24].map((x, i) => blossom(x, 146 - (i % 2) * 16, 15, i % 2 ? accent[1] : accent[0])),
    ...[-56, -28, 0, 28, 56].map((x) => path(`M0 46Q${x * 1.2} 70 ${x} 184`, { stroke: main[1], thick: 5 })),
    path('M-58 126H58', { stroke: main[1], thick: 4 }),
    body(ink, [-64, 180, 128, 16], 7, main),
  ],
};

/** A lamp that stands in front of the wall, on a slim foot. */
const sconce =
  (draw: (kit: Kit) => string[]): Build =>
  (kit) => [
    shade(kit.ink, 70),
    side(kit.ink, [-5, -250, 10, 248], 4, kit.trim),
    body(kit.ink, [-26, -12, 52, 12], 5, kit.trim),
    kit.isOld ? '' : disc(0, -286, 100, { fill: kit.ink.round('#fff3b4/0.75', '#ffe48a/0.25', '#ffe48a/0') }),
    ...draw(kit),
  ];

export const wallLamp: Builds<'wallLamp'> = {
  torch: sconce(({ ink, main, isOld }) => [
    path('M-34 -322H34L12 -246H-12Z', { fill: ink.down(...main) }),
    isOld ? crack(-8, -312) : path('M-22 -314L-8 -262', { stroke: '#fff', thick: 6, opacity: 0.6 }),
  ]),
  globe: sconce(({ ink, main, trim }) => [
    disc(0, -290, 38, { fill: ink.round('#ffffff', '#fff6d0', main[0]) }),
    body(ink, [-18, -256, 36, 12], 5, trim),
    path('M-20 -304q6 -12 18 -12', { stroke: '#fff', thick: 6 }),
  ]),
  tulip: sconce(({ ink, main, trim }) => [
    ...[-34, 34].map((x) => path(`M0 -226Q${x * 1.2} -226 ${x} -258`, { stroke: trim[1], thick: 7 })),
    ...[-34, 34].map((x) =>
      path(
        `M${x - 26} -312Q${x - 12} -300 ${x} -318Q${x + 12} -300 ${x + 26} -312Q${x + 24} -256 ${x} -254Q${x - 24} -256 ${x - 26} -312Z`,
        { fill: ink.down(...main) },
      ),
    ),
  ]),
};
