import { box, disc, glintPath, group, type Ink, oval, type Picture, path, picture } from './draw';
import { colours, tones } from './palette';

const SIZE = 300;

/** Draws a cut ruby, `size` wide, around its centre. */
function ruby(ink: Ink, x: number, y: number, size: number, turn = 0): string {
  const outline = 'M-30 -36H30L50 -8L0 44L-50 -8Z';
  return group(
    { move: `translate(${x} ${y}) rotate(${turn}) scale(${size / 100})` },
    path(outline, { fill: '#fff', stroke: '#fff', thick: 13 }),
    path(outline, { fill: ink.down('#f2627f', '#d92a55'), stroke: '#b01c45', thick: 4 }),
    path('M-30 -36L-20 -8L0 -36L20 -8L30 -36Z', { fill: '#ff9db1' }),
    path('M-50 -8L-30 -36L-20 -8Z', { fill: '#ffb9c8' }),
    path('M-20 -8H20L0 44Z', { fill: '#f0486d' }),
    path('M20 -8H50L0 44Z', { fill: '#c21d49' }),
  );
}

/** From the back to the front. */
type Spots = readonly (readonly [x: number, y: number, size: number, turn?: number])[];
const pile = (ink: Ink, spots: Spots) => spots.map(([x, y, size, turn]) => ruby(ink, x, y, size, turn));

const shadow = (width: number, y = 268) => oval(150, y, width, 13, { fill: colours.shadow, opacity: 0.26 });

/** The rubies that show above the rim of a container. */
const onTop: Spots = [
  [122, 62, 66, -10],
  [178, 62, 66, 10],
  [90, 96, 68, -16],
  [210, 96, 68, 16],
  [150, 92, 74],
  [62, 126, 62, -20],
  [238, 126, 62, 20],
  [112, 128, 70, -6],
  [188, 128, 70, 6],
];

const handful = () =>
  picture(SIZE, SIZE, (ink) => [
    shadow(112, 232),
    ...pile(ink, [
      [150, 108, 132],
      [90, 182, 106, -14],
      [210, 182, 106, 14],
    ]),
  ]);

const bowl = () =>
  picture(SIZE, SIZE, (ink) => {
    const { light, base, deep, line } = tones.blue;
    return [
      shadow(96),
      ...pile(ink, onTop),
      path('M26 146H274Q270 262 182 264H118Q30 262 26 146Z', {
        fill: ink.down(light, base, deep),
        stroke: line,
        thick: 7,
      }),
      box(18, 138, 264, 26, 13, { fill: ink.down('#c9f0ff', base), stroke: line, thick: 6 }),
      path('M58 184Q66 222 96 238', { stroke: '#fff', thick: 11, opacity: 0.65 }),
    ];
  });

const sack = () =>
  picture(SIZE, SIZE, (ink) => {
    const { light, base, deep, line } = tones.purple;
    return [
      shadow(124),
      ...pile(
        ink,
        onTop.map(([x, y, size, turn = 0]) => [150 + (x - 150) * 0.84, y - 6, size, turn]),
      ),
      path('M66 130Q150 156 234 130Q278 196 250 250Q236 270 150 270Q64 270 50 250Q22 196 66 130Z', {
        fill: ink.down(light, base, deep),
        stroke: line,
        thick: 7,
      }),
      path(
        'M54 132Q60 112 80 122Q112 140 150 140Q188 140 220 122Q240 112 246 132Q236 162 150 164Q64 162 54 132Z',
        {
          fill: ink.down('#e9d0ff', base),
          stroke: line,
          thick: 6,
        },
      ),
      path('M66 188Q60 220 74 242', { stroke: '#fff', thick: 11, opacity: 0.55 }),
      ...pile(ink, [
        [48, 246, 60, -10],
        [254, 246, 60, 12],
      ]),
    ];
  });

const chest = () =>
  picture(SIZE, SIZE, (ink) => {
    const { light, base, deep, line } = tones.yellow;
    const gold = ink.down(light, base, deep);
    return [
      shadow(134),
      path('M40 150V72Q44 22 96 20H204Q256 22 260 72V150Z', { fill: '#5d1c36', stroke: line, thick: 7 }),
      path('M40 150V72Q44 22 96 20H204Q256 22 260 72V150', { stroke: base, thick: 17 }),
      ...pile(
        ink,
        onTop.map(([x, y, size, turn = 0]) => [150 + (x - 150) * 0.86, y + 16, size, turn]),
      ),
      box(34, 156, 232, 110, 14, { fill: ink.down('#c0486a', '#8d2749'), stroke: '#4d1229', thick: 7 }),
      ...[34, 230].map((x) => box(x, 156, 36, 110, 10, { fill: gold, stroke: line, thick: 5 })),
      box(28, 148, 244, 28, 12, { fill: gold, stroke: line, thick: 6 }),
      box(124, 148, 52, 58, 14, { fill: gold, stroke: line, thick: 6 }),
      disc(150, 172, 8, { fill: line }),
      path('M150 172V190', { stroke: line, thick: 8 }),
    ];
  });

const cart = () =>
  picture(SIZE, SIZE, (ink) => {
    const { light, base, deep, line } = tones.wood;
    const wheel = (x: number) => [
      disc(x, 234, 40, { fill: ink.down(light, deep), stroke: line, thick: 8 }),
      disc(x, 234, 23, { fill: '#fff0cf', stroke: line, thick: 6 }),
      path(`M${x} 212V256M${x - 22} 234H${x + 22}`, { stroke: line, thick: 7 }),
      disc(x, 234, 8, { fill: tones.yellow.base, stroke: line, thick: 4 }),
    ];
    return [
      shadow(140, 276),
      ...pile(ink, [[150, 30, 62], ...onTop]),
      path('M8 142H292L268 226H32Z', { fill: ink.down(light, base, deep), stroke: line, thick: 8 }),
      path('M20 170H280M26 198H274', { stroke: line, thick: 4, opacity: 0.5 }),
      box(2, 132, 296, 24, 12, { fill: ink.down('#ffdcae', base), stroke: line, thick: 7 }),
      ...wheel(84),
      ...wheel(216),
      ...[
        [40, 64],
        [262, 50],
      ].map(([x, y]) => path(glintPath(x!, y!, 22), { fill: '#fff3b4', stroke: '#f7a81d', thick: 2 })),
    ];
  });

/** What the shop sells: the more rubies, the larger their container. */
export const gemPictures = (): Record<string, Picture> => ({
  'gems/handful': handful(),
  'gems/bowl': bowl(),
  'gems/sack': sack(),
  'gems/chest': chest(),
  'gems/cart': cart(),
});
