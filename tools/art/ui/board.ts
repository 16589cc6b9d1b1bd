import {
  box,
  disc,
  glintPath,
  group,
  type Ink,
  oval,
  type Picture,
  path,
  picture,
  round,
  starPath,
} from './draw';
import { colours, tones } from './palette';
import { plump } from './plump';

const { wood, cream, green, yellow } = tones;

/** Side of a cell on the board. */
const cellSize = 128;

/** How far the rim of light reaches beyond a free cell, up to the ground of the next one. */
const RIM = 4;

/** An even ground with a rim of light. The rims join all free cells into one bright island. */
const cell = (ground: string, line: string, rim: string): Picture =>
  picture(cellSize + 2 * RIM, cellSize + 2 * RIM, () => [
    // Without this, the corners would leave dark specks where cells meet and along the edge of the island.
    box(0.5, 0.5, 135, 135, 4, { fill: rim, opacity: 0.45 }),
    box(2, 2, 132, 132, 3, { fill: rim }),
    box(7, 7, 122, 122, 17, { fill: line }),
    box(9, 9, 118, 118, 15, { fill: ground }),
  ]);

/** The shadow below an item. */
const itemShadow = () =>
  picture(80, 24, (ink) =>
    oval(40, 12, 40, 12, {
      fill: ink.round(`${colours.shadow}/0.32`, `${colours.shadow}/0.2`, `${colours.shadow}/0`),
    }),
  );

/** The glow behind a generator, shown together with its mark. */
const gold = () =>
  picture(cellSize, cellSize, (ink) =>
    disc(64, 64, 62, { fill: ink.round('#ffd84a', '#ffd84a/0.85', '#ffd84a/0.55', '#ffd84a/0') }),
  );

/** The hollow for the cells. It reaches about 16 beyond them on each side, which is the width of its rim. */
const tray = (line: string, rim: string[], floor: string[]): Picture =>
  picture(
    160,
    160,
    (ink) => [
      box(0, 0, 160, 160, 36, { fill: line }),
      box(4, 4, 152, 152, 32, { fill: ink.down(...rim) }),
      box(7, 7, 146, 146, 29, { stroke: '#fff', thick: 2.5, opacity: 0.35 }),
      box(13, 12, 134, 135, 24, { fill: line }),
      box(15, 16, 130, 130, 23, { fill: ink.down(...floor) }),
    ],
    [52, 52, 52, 52],
  );

/** Angles and centres that turn the upper left twig into the others. The lower two stay above a dark lip. */
const corners = [
  [0, 160, 152],
  [90, 160, 160],
  [180, 160, 152],
  [270, 152, 152],
] as const;

/** The carved frame around the tray. The tray hides its middle. */
const trayFrame = (): Picture =>
  picture(
    320,
    320,
    (ink) => [
      box(10, 20, 300, 298, 76, { fill: colours.bark, opacity: 0.4, filter: ink.blur(6) }),
      box(6, 6, 308, 308, 76, { fill: wood.line }),
      box(11, 11, 298, 298, 71, { fill: wood.lip }),
      box(11, 11, 298, 282, 71, { fill: ink.down(wood.light, wood.base, wood.base, wood.deep) }),
      box(16, 16, 288, 272, 66, { stroke: ink.down('#fff/0.7', '#fff/0.12'), thick: 4 }),
      box(25, 25, 270, 256, 58, { stroke: wood.deep, thick: 4, opacity: 0.5 }),
      box(29, 29, 262, 248, 54, { stroke: wood.light, thick: 2.5, opacity: 0.6 }),
      ...corners.map(([turn, x, y]) =>
        group(
          { move: `rotate(${turn} ${x} ${y})` },
          path('M31 72Q22 34 68 29Q50 40 47 49Q40 54 31 72Z', {
            fill: green.deep,
            stroke: green.line,
            thick: 4,
          }),
          path('M37 58Q40 42 57 35', { stroke: green.light, thick: 3.5 }),
          disc(38, 37, 8.5, { fill: ink.down('#ff9d86', '#e24b46'), stroke: tones.red.line, thick: 3.5 }),
          disc(35.5, 34, 2.6, { fill: '#fff', opacity: 0.9 }),
        ),
      ),
    ],
    [112, 112, 112, 112],
  );

function selection(): Picture {
  const bracket = 'M12 44V34Q12 12 34 12H44';
  return picture(152, 152, (ink) => [
    box(14, 14, 124, 124, 26, { stroke: '#fff1a0', thick: 12, opacity: 0.5, filter: ink.blur(4) }),
    ...[0, 90, 180, 270].map((turn) =>
      group(
        { move: `rotate(${turn} 76 76)` },
        path(bracket, { stroke: green.line, thick: 18 }),
        path(bracket, { stroke: '#d8ff86', thick: 10 }),
      ),
    ),
  ]);
}

/** Light behind a prize or an offer. Some windows turn it slowly. */
function rays(): Picture {
  const wedge = (i: number, half: number) => {
    const at = (turn: number) => {
      const angle = ((i * 30 + turn) * Math.PI) / 180;
      return `${round(256 + 256 * Math.cos(angle))} ${round(256 + 256 * Math.sin(angle))}`;
    };
    return `M256 256L${at(-half)}L${at(half)}Z`;
  };
  return picture(512, 512, (ink) => {
    const fade = ink.mask(
      disc(256, 256, 256, { fill: ink.round('#fff/0.2', '#fff', '#fff/0.45', '#fff/0') }),
    );
    return group(
      { mask: fade },
      ...Array.from({ length: 12 }, (_, i) =>
        path(wedge(i, i % 2 ? 6 : 9), { fill: i % 2 ? '#fffbe0' : '#ffe680' }),
      ),
    );
  });
}

const softDisc = (size: number, ...shades: string[]) =>
  picture(size, size, (ink) => disc(size / 2, size / 2, size / 2, { fill: ink.round(...shades) }));

function inventorySlot(): Picture {
  return picture(176, 176, (ink) => [
    plump(ink, { x: 4, y: 4, width: 168, height: 164, corner: 44 }, wood, 10),
    box(20, 18, 136, 126, 30, { fill: wood.line }),
    box(24, 24, 128, 118, 26, { fill: ink.down('#e3bb7e', '#f7dca8', '#fdeecb') }),
  ]);
}

/** The cloth bag beside the board, where items wait for a free cell. */
function storageBag(): Picture {
  const body = 'M52 74Q16 108 20 150Q24 186 92 186Q160 186 164 150Q168 108 132 74Z';
  return picture(184, 200, (ink) => [
    oval(92, 186, 66, 10, { fill: colours.bark, opacity: 0.35, filter: ink.blur(4) }),
    path(body, { fill: tones.red.line, stroke: tones.red.line, thick: 12 }),
    path(body, { fill: ink.down(tones.red.light, tones.red.base, tones.red.deep) }),
    path('M48 100Q34 122 34 146', { stroke: '#fff', thick: 9, opacity: 0.45 }),
    path('M54 72Q44 44 36 32Q62 40 70 28Q84 40 94 26Q106 40 118 28Q128 40 148 32Q140 44 130 72Z', {
      fill: ink.down('#ffc5ae', tones.red.base),
      stroke: tones.red.line,
      thick: 6,
    }),
    box(46, 66, 92, 19, 9.5, { fill: ink.down(yellow.light, yellow.deep), stroke: yellow.line, thick: 5 }),
    path(starPath(92, 138, 5, 26, 13), { fill: yellow.base, stroke: yellow.line, thick: 5 }),
  ]);
}

/** Colour of the carton's outlines. */
const cartonLines = '#7a4315';
/** The closed carton, or one of the pieces into which it bursts. */
function carton(ink: Ink, part: 'body' | 'left' | 'right' | 'whole') {
  const body = [
    box(38, 92, 180, 136, 18, { fill: cartonLines, stroke: cartonLines, thick: 10 }),
    box(38, 92, 180, 136, 14, { fill: ink.down('#d99a57', '#e8b06c', '#d08c48') }),
    box(112, 92, 32, 136, 0, { fill: '#f8ddaa', opacity: 0.9 }),
    path('M54 206H92M54 190H78', { stroke: cartonLines, thick: 7, opacity: 0.45 }),
  ];
  const flap = (d: string) => [
    path(d, { fill: cartonLines, stroke: cartonLines, thick: 11 }),
    path(d, { fill: ink.down('#ffd495', '#eebb78') }),
  ];
  const left = flap('M40 92L22 56Q20 48 30 48H128V92Z');
  const right = flap('M216 92L234 56Q236 48 226 48H128V92Z');
  const tape = [
    path('M112 48H144V112H112Z', { fill: '#fff0c8' }),
    path('M112 48V112H144V48', { stroke: '#dcb87c', thick: 3 }),
  ];
  if (part === 'body') return body;
  if (part === 'left') return left;
  if (part === 'right') return right;
  return [...body, ...left, ...right, ...tape];
}

const cartonPicture = (part: 'body' | 'left' | 'right' | 'whole') =>
  picture(256, 256, (ink) => carton(ink, part));

/** A pointing glove, seen from the back; the finger's tip is at (46, 20). */
function hand(): Picture {
  const palm =
    'M34 34Q32 16 46 16Q59 16 60 32L65 82Q72 70 86 74Q92 76 95 84Q106 78 115 85Q120 89 121 97Q134 94 141 104Q149 117 146 140Q143 166 126 182H76Q56 160 34 140Q20 126 18 118Q18 106 32 108Q40 110 48 118Z';
  return picture(176, 224, (ink) => [
    group(
      { move: 'translate(4 8)', opacity: 0.3, filter: ink.blur(5) },
      path(palm, { fill: colours.bark, stroke: colours.bark, thick: 12 }),
    ),
    path(palm, { fill: colours.ink, stroke: colours.ink, thick: 13 }),
    path(palm, { fill: ink.across('#fff', '#fffaf0', '#f7d9b0') }),
    path('M65 82L68 104M95 84L97 106M121 97L121 114', { stroke: '#c68f58', thick: 5.5 }),
    path('M41 32Q41 24 46 24', { stroke: '#fff', thick: 5 }),
    box(66, 170, 76, 38, 14, { fill: tones.red.line, stroke: tones.red.line, thick: 8 }),
    box(66, 170, 76, 38, 12, { fill: ink.down(tones.red.light, tones.red.base, tones.red.deep) }),
    path('M78 181H124', { stroke: '#fff', thick: 6, opacity: 0.55 }),
  ]);
}

const ripple = () =>
  picture(160, 160, (ink) => [
    disc(80, 80, 64, { stroke: '#ffb52e', thick: 20, opacity: 0.8, filter: ink.blur(4) }),
    disc(80, 80, 64, { stroke: '#ff9a1f', thick: 12 }),
    disc(80, 80, 64, { stroke: '#fffbe0', thick: 5 }),
  ]);

const particle = (size: number, d: string, fill: string[], line: string) =>
  picture(size, size, (ink) => [
    path(d, { fill: line, stroke: line, thick: 6 }),
    path(d, { fill: ink.down(...fill) }),
  ]);

const mark = (name: keyof typeof tones, d: string, thick = 9) =>
  picture(72, 72, (ink) => [
    disc(36, 39, 31, { fill: colours.bark, opacity: 0.3, filter: ink.blur(2.5) }),
    disc(36, 36, 32, { fill: '#fff' }),
    disc(36, 36, 27, { fill: ink.down(tones[name].light, tones[name].base, tones[name].deep) }),
    path(d, { stroke: tones[name].line, thick: thick + 6 }),
    path(d, { stroke: '#fff', thick }),
  ]);

/** Holds the pieces of furniture from which the player chooses. */
const showcase = () =>
  picture(
    144,
    144,
    (ink) => [
      box(6, 12, 132, 128, 34, { fill: colours.bark, opacity: 0.4, filter: ink.blur(4) }),
      box(4, 4, 136, 134, 34, { fill: wood.line }),
      box(9, 9, 126, 122, 29, { fill: ink.down(wood.light, wood.base, wood.deep) }),
      box(11, 11, 122, 118, 27, { stroke: '#fff', thick: 3, opacity: 0.4 }),
      box(20, 20, 104, 100, 21, { fill: wood.line, opacity: 0.55 }),
      box(23, 24, 98, 94, 18, { fill: ink.down(wood.lip, wood.deep) }),
    ],
    [48, 48, 48, 48],
  );

export const boardPictures = (): Record<string, Picture> => ({
  'board/cell-light': cell('#fff8e8', '#e2bd85', '#ffe9a8'),
  'board/cell-dark': cell('#fdebc8', '#e2bd85', '#ffe9a8'),
  'board/cell-snow-light': cell('#f6fbff', '#a9cbe8', '#ffffff'),
  'board/cell-snow-dark': cell('#dcedfb', '#a9cbe8', '#ffffff'),
  'board/item-shadow': itemShadow(),
  'board/gold': gold(),
  'board/tray': tray(wood.line, [wood.light, wood.deep], [colours.hollowDeep, colours.hollow]),
  'board/tray-snow': tray('#2c4f74', ['#d9efff', '#8fbfe4'], ['#4c7fae', '#6d9fcb']),
  'board/tray-frame': trayFrame(),
  'panels/showcase': showcase(),
  'board/selection': selection(),
  'board/rays': rays(),
  'board/glow': softDisc(256, '#fff7c4', '#ffe77a/0.75', '#ffd84a/0'),
  'board/inventory-slot': inventorySlot(),
  'board/storage-bag': storageBag(),
  'board/carton': cartonPicture('whole'),
  'board/carton-body': cartonPicture('body'),
  'board/carton-flap-left': cartonPicture('left'),
  'board/carton-flap-right': cartonPicture('right'),
  'board/hand': hand(),
  'board/ripple': ripple(),
  'marks/ready': mark('green', 'M23 37L33 47L51 26'),
  'marks/missed': mark('clay', 'M25 25L47 47M47 25L25 47'),
  'marks/sale': mark('red', 'M26 48L46 26M26 28H27M46 46H47'),
  'marks/info': mark('blue', 'M36 35V51M36 22V22.1'),
  'marks/alert': mark('red', 'M36 20V38M36 51V51.1'),
  /** Marks something new. It is smaller and quieter than the others, as several may be visible at once. */
  'marks/news': picture(48, 48, (ink) => [
    disc(24, 26, 20, { fill: colours.bark, opacity: 0.35, filter: ink.blur(2) }),
    disc(24, 23, 20, { fill: '#fff' }),
    disc(24, 23, 14, { fill: ink.down(tones.red.light, tones.red.base, tones.red.deep) }),
  ]),
  'marks/lock': picture(72, 72, (ink) => [
    path('M23 34V26Q23 12 36 12Q49 12 49 26V34', { stroke: colours.ink, thick: 14 }),
    path('M23 34V26Q23 12 36 12Q49 12 49 26V34', { stroke: '#eae4f4', thick: 7 }),
    box(12, 30, 48, 36, 11, { fill: yellow.line }),
    box(16, 33, 40, 28, 8, { fill: ink.down(yellow.light, yellow.base, yellow.deep) }),
    path('M36 44V53', { stroke: yellow.line, thick: 8 }),
  ]),
  'particles/star': particle(64, starPath(32, 34, 5, 24, 12), ['#fffbd0', yellow.base], yellow.line),
  'particles/glint': picture(64, 64, (ink) => [
    path(glintPath(32, 32, 30), { fill: '#ffe680', opacity: 0.8, filter: ink.blur(3) }),
    path(glintPath(32, 32, 28), { fill: '#fff' }),
  ]),
  'particles/puff': softDisc(96, '#fffdf6', '#fff6e2', '#edcf9c/0.8', '#d9ad6c/0'),
  'particles/heart': particle(
    64,
    'M32 54Q8 36 10 24Q12 12 22 12Q29 12 32 20Q35 12 42 12Q52 12 54 24Q56 36 32 54Z',
    [tones.pink.light, tones.red.base],
    tones.red.line,
  ),
  'particles/shard': particle(64, 'M10 18L50 12L54 40L26 52Z', ['#f3c07c', '#cf8c47'], cartonLines),
  'particles/confetti': picture(32, 32, () => box(8, 3, 16, 26, 5, { fill: cream.light })),
});
