import { disc, group, type Ink, oval, type Picture, path, picture, round, starPath } from './draw';

const SIZE = 240;
const EDGE = '#7a3b4a';
const line = { stroke: EDGE, thick: 5 };

/** The darker water below something that swims. */
const wet = (x: number, y: number, width: number) =>
  oval(x, y, width / 2, width / 8, { fill: '#14698f', opacity: 0.35 });

/** The swim ring has eight pieces, alternately red and white. */
const RING = { rx: 78, ry: 56 };
/** Length of a piece, measured along the ring. */
const PIECE = round((Math.PI * Math.sqrt(2 * (RING.rx ** 2 + RING.ry ** 2))) / 8);

function ring(): string[] {
  const hoop = (thick: number, stroke: string, more = {}) =>
    oval(120, 114, RING.rx, RING.ry, { stroke, thick, cap: 'butt', ...more });
  return [
    wet(120, 182, 190),
    hoop(58, EDGE),
    hoop(48, '#fffaf0'),
    hoop(48, '#f0566a', { dash: `${PIECE} ${PIECE}` }),
    path('M50 150Q84 196 150 188Q184 182 200 146', { stroke: EDGE, thick: 9, opacity: 0.16 }),
    path('M42 96Q62 54 112 50', { stroke: '#fff', thick: 9, opacity: 0.75 }),
  ];
}

const duck = (ink: Ink): string[] => [
  wet(118, 204, 180),
  path(
    'M36 118Q40 100 58 116Q78 132 108 122Q148 108 184 130Q212 150 196 182Q182 208 118 208Q44 208 36 118Z',
    {
      fill: ink.slant('#ffe66b', '#ffcb2e', '#f09a1c'),
      ...line,
    },
  ),
  path('M204 74Q236 74 232 90Q226 106 196 100Z', { fill: ink.down('#ff9d3c', '#f0692e'), ...line }),
  disc(160, 82, 50, { fill: ink.slant('#ffee86', '#ffd23c', '#f7ac22'), ...line }),
  path('M78 150Q112 138 148 150Q138 184 104 182Q82 176 78 150Z', { fill: '#ffdc55', ...line }),
  disc(178, 72, 10, { fill: '#3b2230' }),
  disc(181, 68, 3.5, { fill: '#fff' }),
  path('M126 66Q134 48 152 44', { stroke: '#fff', thick: 8, opacity: 0.8 }),
];

const ball = (ink: Ink): string[] => [
  wet(120, 208, 150),
  disc(120, 118, 92, { fill: '#fffaf0' }),
  path('M98 72Q46 82 34 150A92 92 0 0 1 62 46Z', { fill: '#43b5f0' }),
  path('M98 72Q106 34 150 31A92 92 0 0 1 206 84Q150 46 98 72Z', { fill: '#ffc83a' }),
  path('M98 72Q166 102 176 191A92 92 0 0 1 106 209Q126 130 98 72Z', { fill: '#f0566a' }),
  disc(120, 118, 92, { fill: ink.round('#fff/0', '#fff/0', '#7a3b4a/0.3'), ...line }),
  disc(98, 72, 13, { fill: '#fffaf0', stroke: EDGE, thick: 4 }),
  path('M52 96Q60 70 76 58', { stroke: '#fff', thick: 9, opacity: 0.8 }),
];

const boat = (ink: Ink): string[] => [
  wet(120, 214, 200),
  path('M118 18V164', { stroke: '#9a6038', thick: 10 }),
  path('M130 26Q206 82 204 148H130Z', { fill: ink.across('#fffdf6', '#ffe9c9'), ...line }),
  path('M130 96H191Q204 122 204 148H130Z', { fill: '#43b5f0', opacity: 0.9 }),
  path('M106 48Q52 100 46 148H106Z', { fill: ink.across('#ff8a8f', '#f0566a'), ...line }),
  path('M118 18L84 30L118 42Z', { fill: '#ffc83a', stroke: EDGE, thick: 4 }),
  path('M22 162H218Q206 214 168 214H74Q34 214 22 162Z', {
    fill: ink.down('#f7a35c', '#d9713a'),
    ...line,
  }),
  path('M32 180H208', { stroke: '#fff3da', thick: 9 }),
];

/** The leaves from back to front: `x` and `y` of the tip, and the `y` towards which the leaf is bent. */
const LEAVES = [
  [26, 66, -34],
  [214, 62, -34],
  [8, 122, 4],
  [232, 118, 4],
  [58, 158, 34],
  [186, 156, 34],
] as const;

const palm = (ink: Ink): string[] => [
  oval(128, 224, 62, 12, { fill: '#4a2036', opacity: 0.3 }),
  path('M112 190Q128 130 112 70H132Q150 130 138 190Z', { fill: ink.across('#d99a5f', '#a9683c'), ...line }),
  path('M121 98H140M123 122H144M122 146H143M118 168H140', { stroke: EDGE, thick: 4, opacity: 0.5 }),
  ...LEAVES.map(([x, y, bow], index) =>
    path(`M120 70Q${round((x + 120) / 2)} ${bow + 8} ${x} ${y}Q${round((x + 120) / 2)} ${bow + 66} 120 70Z`, {
      fill: index < 2 ? '#3f9a4a' : ink.down('#8fd95a', '#46a848'),
      stroke: '#2c6b3c',
      thick: 4,
    }),
  ),
  disc(108, 84, 13, { fill: '#9a5a34', ...line }),
  disc(134, 86, 13, { fill: '#b36e42', ...line }),
  path('M82 182H172L160 226Q158 232 150 232H104Q96 232 94 226Z', {
    fill: ink.across('#ffa17a', '#e2694a'),
    ...line,
  }),
  path('M78 178H176V194H78Z', { fill: '#ffb492', ...line }),
];

const sun = (ink: Ink): string[] => [
  disc(120, 120, 118, { fill: ink.round('#fff3a8/0.9', '#ffe27a/0.5', '#ffe27a/0') }),
  path(starPath(120, 120, 12, 98, 74), { fill: '#ffb32e', stroke: '#e98a1f', thick: 5 }),
  disc(120, 120, 64, { fill: ink.slant('#fff08a', '#ffd23c', '#ffb32e'), stroke: '#e98a1f', thick: 5 }),
  path('M76 112Q84 84 108 76', { stroke: '#fff', thick: 9, opacity: 0.8 }),
];

const melon = (ink: Ink): string[] => [
  path('M20 84H220Q212 196 120 200Q28 196 20 84Z', { fill: ink.down('#6cc04a', '#2f8a45'), ...line }),
  path('M38 86H202Q192 176 120 180Q48 176 38 86Z', { fill: '#f4ffd9' }),
  path('M50 86H190Q180 164 120 168Q60 164 50 86Z', { fill: ink.down('#ff7a7f', '#ee4560') }),
  ...[
    [86, 108],
    [120, 104],
    [154, 108],
    [102, 136],
    [138, 136],
  ].map(([x, y]) => oval(x!, y!, 5, 9, { fill: '#4a2036' })),
];

const ice = (ink: Ink): string[] => [
  path('M82 124H158L128 228Q120 236 112 228Z', { fill: ink.across('#ffcf86', '#e39a4a'), ...line }),
  path('M92 152L140 190M104 130L150 164M148 148L104 186M134 130L92 160', {
    stroke: '#b8703a',
    thick: 4,
    opacity: 0.7,
  }),
  path(
    'M66 118Q60 88 90 84Q80 56 108 50Q108 24 136 10Q132 34 146 48Q166 62 152 84Q184 90 174 118Q168 136 120 136Q72 136 66 118Z',
    {
      fill: ink.slant('#fffdf8', '#ffe3ec', '#ff9dba'),
      ...line,
    },
  ),
  path('M90 86Q122 100 152 84M108 52Q128 62 146 48', { stroke: EDGE, thick: 4, opacity: 0.4 }),
];

const glasses = (ink: Ink): string[] => {
  const lens = (x: number) =>
    path(`M${x - 46} 92H${x + 46}Q${x + 50} 156 ${x} 158Q${x - 50} 156 ${x - 46} 92Z`, {
      fill: ink.slant('#7a5ad0', '#3f2f7a', '#f0799a'),
      stroke: '#f0566a',
      thick: 12,
    });
  return [
    oval(120, 170, 100, 12, { fill: '#4a2036', opacity: 0.22 }),
    path('M20 96L8 76M220 96L232 76M106 102Q120 90 134 102', { stroke: '#d9405a', thick: 12 }),
    lens(66),
    lens(174),
    path('M42 128L62 106M150 128L170 106', { stroke: '#fff', thick: 8, opacity: 0.7 }),
  ];
};

const guitar = (ink: Ink): string =>
  group(
    { move: 'rotate(24 120 120)' },
    path('M110 12H130L134 46H106Z', { fill: '#8a4d30', ...line }),
    path('M111 44H129V128H111Z', { fill: ink.across('#a9683c', '#7d452c'), ...line }),
    path(
      'M120 104Q168 96 164 128Q160 144 176 164Q190 226 120 226Q50 226 64 164Q80 144 76 128Q72 96 120 104Z',
      {
        fill: ink.slant('#ffd083', '#f2a04a', '#cf6c35'),
        ...line,
      },
    ),
    disc(120, 154, 19, { fill: '#6b3426', stroke: '#ffe9c4', thick: 5 }),
    path('M98 196H142', { stroke: '#6b3426', thick: 10 }),
    path('M115 24V194M125 24V194', { stroke: '#fff6e0', thick: 2.5 }),
  );

const things = { ring, duck, ball, boat, palm, sun, melon, ice, glasses, guitar };

/** Small things in and around the pool on swim day. */
export const poolThings = (): Record<string, Picture> =>
  Object.fromEntries(
    Object.entries(things).map(([name, draw]) => [`pool/${name}`, picture(SIZE, SIZE, draw)]),
  );
