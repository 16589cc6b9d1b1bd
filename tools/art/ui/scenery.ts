import { repeatable } from '../rooms/shapes/scatter';
import { box, disc, glintPath, group, type Ink, oval, type Picture, path, picture, round } from './draw';

const width = 2048;
const height = 1152;

/** Returns random places and sizes from 0 to 1. */
function scatter(count: number, seed = 7) {
  const next = repeatable(seed);
  return Array.from({ length: count }, () => ({ x: next(), y: next(), size: next() }));
}

export const plant = (ink: Ink, x: number, y: number, scale: number, pot: string) => {
  const leaf = 'M0 0Q-34 -60 0 -128Q34 -60 0 0Z';
  const green = ink.down('#9fd873', '#4f9c4c');
  return group(
    { move: `translate(${x} ${y}) scale(${scale})` },
    ...[-62, -38, -16, 8, 30, 56].map((turn, i) =>
      path(leaf, { fill: green, move: `rotate(${turn}) scale(${1 + (i % 2) * 0.28})` }),
    ),
    path('M-46 -8H46L34 78Q33 86 25 86H-25Q-33 86 -34 78Z', { fill: pot }),
    box(-54, -20, 108, 24, 10, { fill: pot }),
    box(-54, -20, 108, 10, 5, { fill: '#fff', opacity: 0.25 }),
  );
};

/** An arched window with a view of hills. */
const glass = (ink: Ink, x: number, y: number, w: number, h: number) =>
  group(
    { move: `translate(${x} ${y})` },
    path(`M-18 ${h + 18}V${w / 2}A${w / 2 + 18} ${w / 2 + 18} 0 0 1 ${w + 18} ${w / 2}V${h + 18}Z`, {
      fill: '#fff7e3',
    }),
    path(`M0 ${h}V${w / 2}A${w / 2} ${w / 2} 0 0 1 ${w} ${w / 2}V${h}Z`, {
      fill: ink.down('#aee3f5', '#e4f7ea', '#fff2c8'),
    }),
    `<g clip-path="${ink.clip(`<path d="M0 ${h}V${w / 2}A${w / 2} ${w / 2} 0 0 1 ${w} ${w / 2}V${h}Z"/>`)}">`,
    oval(w * 0.2, h * 1.02, w * 0.5, h * 0.3, { fill: '#a5d694' }),
    oval(w * 0.85, h * 1.04, w * 0.55, h * 0.36, { fill: '#86c382' }),
    disc(w * 0.72, w * 0.36, 34, { fill: '#fffbe0', opacity: 0.9 }),
    '</g>',
    path(`M${w / 2} -8V${h}M0 ${h * 0.56}H${w}`, { stroke: '#fff7e3', thick: 15 }),
    box(-42, h + 6, w + 84, 30, 12, { fill: '#fffaf0' }),
    box(-42, h + 28, w + 84, 10, 5, { fill: '#d9b98c', opacity: 0.6 }),
  );

const curtain = (ink: Ink, x: number, flip: boolean) =>
  path('M0 0H150Q150 240 92 360Q60 420 70 560H0Z', {
    fill: ink.across('#ff9d8f', '#ffc1ae', '#f58a80'),
    move: `translate(${x} 96)${flip ? ' scale(-1 1)' : ''}`,
  });

/** A sunny living room, kept pale and calm so that the board stands out. */
const room = () =>
  picture(width, height, (ink) => {
    const papers = Array.from({ length: 17 }, (_, i) =>
      box(i * 128, 0, 64, 830, 0, { fill: '#fff', opacity: 0.16 }),
    );
    const sprigs = Array.from({ length: 17 * 6 }, (_, i) => {
      const column = i % 17;
      const x = column * 128 + 32;
      const y = Math.floor(i / 17) * 140 + (column % 2 ? 100 : 30);
      return path(glintPath(x, y, 13), { fill: '#fff', opacity: 0.3 });
    });
    const boards = Array.from({ length: 8 }, (_, i) => {
      const x = (i - 3.5) * 330;
      return path(`M${1024 + x * 0.72} 886L${1024 + x * 1.25} 1152`, {
        stroke: '#b67a45',
        thick: 5,
        opacity: 0.5,
      });
    });
    return [
      box(0, 0, width, height, 0, { fill: ink.down('#9fdccb', '#bfe8d3', '#d8efd2') }),
      ...papers,
      ...sprigs,
      box(0, 826, width, 60, 0, { fill: '#fff7e3' }),
      box(0, 872, width, 16, 0, { fill: '#dcbf94' }),
      box(0, 886, width, 266, 0, { fill: ink.down('#dfa66b', '#c98a50') }),
      ...boards,
      path('M0 950H2048M0 1040H2048', { stroke: '#b67a45', thick: 4, opacity: 0.35 }),
      glass(ink, 150, 150, 330, 470),
      glass(ink, 1568, 150, 330, 470),
      ...[112, 1530].map((x) => curtain(ink, x, false)),
      ...[518, 1936].map((x) => curtain(ink, x, true)),
      ...[92, 1510].map((x) => box(x, 78, 446, 26, 13, { fill: '#c98a50' })),
      // The carpet.
      oval(1024, 1064, 760, 74, { fill: '#f7e2bd' }),
      oval(1024, 1064, 690, 60, { fill: '#ee9a88', opacity: 0.6 }),
      oval(1024, 1064, 610, 48, { fill: '#f7e2bd' }),
      plant(ink, 70, 884, 1.5, '#e98a5a'),
      plant(ink, 1980, 884, 1.6, '#5da9c9'),
      // Two hanging lamps.
      path('M820 0V120', { stroke: '#8a5a34', thick: 7 }),
      path('M740 196Q746 116 820 116Q894 116 900 196Z', { fill: ink.down('#ffd884', '#f7ae3d') }),
      oval(820, 198, 80, 15, { fill: '#fff6cf' }),
      path('M1228 0V120', { stroke: '#8a5a34', thick: 7 }),
      path('M1148 196Q1154 116 1228 116Q1302 116 1308 196Z', { fill: ink.down('#ffd884', '#f7ae3d') }),
      oval(1228, 198, 80, 15, { fill: '#fff6cf' }),
      box(0, 0, width, height, 0, { fill: ink.round('#fff6d5/0.5', '#fff6d5/0.18', '#6a3a1a/0.3') }),
    ];
  });

export const bush = (x: number, y: number, size: number, fill: string) =>
  [
    [-0.75, 0.12, 0.62],
    [0, -0.22, 0.8],
    [0.72, 0.1, 0.6],
    [0.1, 0.3, 0.9],
  ]
    .map(([dx, dy, r]) => disc(round(x + dx! * size), round(y + dy! * size), round(r! * size), { fill }))
    .join('');

export const lantern = (ink: Ink, x: number, y: number, size = 1) =>
  group(
    { move: `translate(${x} ${y}) scale(${size})` },
    disc(0, 0, 92, { fill: ink.round('#ffdf86/0.75', '#ffc65a/0.28', '#ffb34a/0') }),
    path('M0 -52V-30', { stroke: '#3f2a52', thick: 5 }),
    box(-20, -30, 40, 52, 15, { fill: ink.down('#fff6c4', '#ffc24d') }),
    box(-24, -36, 48, 13, 6, { fill: '#5c3b5e' }),
    box(-20, 17, 40, 11, 5, { fill: '#5c3b5e' }),
  );

/** The house that the game is named after, seen over its garden at dusk. */
export const house = (ink: Ink) => {
  const pane = ink.down('#fff3b0', '#ffbe55');
  const window = (x: number, y: number, w = 62, h = 82) =>
    group(
      { move: `translate(${x} ${y})` },
      box(-26, -22, w + 52, h + 44, 40, { fill: '#ffcf6a', opacity: 0.26, filter: ink.blur(14) }),
      box(-8, -8, w + 16, h + 16, 12, { fill: '#fff1dc' }),
      box(0, 0, w, h, 6, { fill: pane }),
      path(`M${w / 2} 0V${h}M0 ${h / 2}H${w}`, { stroke: '#fff1dc', thick: 6 }),
      box(-14, h + 6, w + 28, 13, 6, { fill: '#d9727a' }),
    );
  return group(
    { move: 'translate(1024 742)' },
    box(196, -430, 62, 150, 8, { fill: '#a2566a' }),
    box(186, -440, 82, 24, 8, { fill: '#7f4058' }),
    box(-290, -214, 580, 234, 14, { fill: ink.down('#f3cfa6', '#d99a86') }),
    path('M-342 -196L-196 -370H196L342 -196Q350 -180 330 -180H-330Q-350 -180 -342 -196Z', {
      fill: ink.down('#a24e74', '#7c3a66'),
    }),
    path('M-320 -204H320M-262 -262H262M-226 -318H226', { stroke: '#c26d8d', thick: 6, opacity: 0.5 }),
    path('M-118 -190L0 -342L118 -190V20H-118Z', { fill: ink.down('#ffe2bb', '#e8b098') }),
    path('M-150 -170L0 -360L150 -170', { stroke: '#6d3360', thick: 32 }),
    path('M-150 -176L0 -366L150 -176', { stroke: '#b4587f', thick: 12 }),
    disc(0, -228, 36, { fill: '#fff1dc' }),
    disc(0, -228, 27, { fill: pane }),
    path('M0 -255V-201M-27 -228H27', { stroke: '#fff1dc', thick: 5 }),
    path('M-42 20V-80Q-42 -126 0 -126Q42 -126 42 -80V20Z', { fill: '#fff1dc' }),
    path('M-32 20V-78Q-32 -116 0 -116Q32 -116 32 -78V20Z', { fill: ink.down('#5ab0a6', '#34807f') }),
    disc(18, -38, 5.5, { fill: '#ffd76b' }),
    disc(0, -82, 13, { fill: pane }),
    window(-236, -130),
    window(174, -130),
  );
};

const dusk = () =>
  picture(width, height, (ink) => {
    const stars = scatter(70).map(({ x, y, size }) =>
      disc(round(x * width), round(y * y * 430), round(1.5 + size * 2.4), {
        fill: '#fff',
        opacity: round(0.35 + size * 0.6),
      }),
    );
    const fireflies = scatter(34, 91).map(({ x, y, size }) =>
      disc(round(x * width), round(690 + y * 420), round(4 + size * 5), {
        fill: ink.round('#fffbd0', '#ffe27a/0.7', '#ffe27a/0'),
      }),
    );
    const flowers = scatter(90, 23).map(({ x, y, size }, i) => {
      const px = x * width;
      const side = Math.abs(px - 1024) / 1024;
      // None grow on the path: those that would are moved below the picture.
      const py = 900 + y * 230 + (side < 0.16 ? 400 : 0);
      const colour = ['#ff9fb8', '#ffd27a', '#f5f0ff', '#c7a0ff'][i % 4]!;
      const r = 6 + size * 6;
      // 1.257 is a fifth of a full turn.
      const petals = Array.from({ length: 5 }, (_, p) =>
        disc(round(px + r * Math.cos(p * 1.257)), round(py + r * Math.sin(p * 1.257)), round(r * 0.72), {
          fill: colour,
        }),
      );
      return [...petals, disc(round(px), round(py), round(r * 0.5), { fill: '#fff2a8' })].join('');
    });
    const cable = (from: number, to: number, y: number, sag: number, count: number) => [
      path(`M${from} ${y}Q${(from + to) / 2} ${y + sag * 2} ${to} ${y}`, { stroke: '#3f2a52', thick: 5 }),
      ...Array.from({ length: count }, (_, i) => {
        const t = (i + 1) / (count + 1);
        // The lanterns hang 50 below the cable.
        return lantern(ink, round(from + (to - from) * t), round(y + sag * 4 * t * (1 - t) + 50), 0.85);
      }),
    ];
    return [
      box(0, 0, width, height, 0, { fill: ink.down('#3d3a86', '#8a5aa8', '#f58f88', '#ffcf8e', '#ffdf9f') }),
      ...stars,
      // The moon.
      disc(1560, 190, 128, { fill: ink.round('#fff6d0/0.6', '#fff6d0/0') }),
      disc(1560, 190, 62, { fill: '#fff3cf' }),
      disc(1584, 174, 52, { fill: '#7a559f', opacity: 0.32 }),
      path('M0 640Q260 470 560 600Q820 690 1100 580Q1480 440 2048 620V1152H0Z', {
        fill: ink.down('#9b6aa6', '#6f5590'),
      }),
      path('M0 730Q340 610 700 700Q1100 780 1500 680Q1800 620 2048 710V1152H0Z', {
        fill: ink.down('#5f7d94', '#406b78'),
      }),
      bush(640, 716, 92, '#3d6f6c'),
      bush(1410, 716, 96, '#3d6f6c'),
      house(ink),
      path('M0 790Q420 730 1024 762Q1640 730 2048 800V1152H0Z', { fill: ink.down('#5f9d6a', '#2f6a58') }),
      // The path to the house, and its stones.
      path('M984 760H1064Q1080 900 1400 1152H648Q968 900 984 760Z', { fill: ink.down('#f3cf9f', '#c99a83') }),
      ...[810, 870, 946, 1040].map((y, i) =>
        path(`M${1024 - 30 - i * 52} ${y}Q1024 ${y + 14} ${1024 + 30 + i * 52} ${y}`, {
          stroke: '#a87868',
          thick: 5 + i * 1.5,
          opacity: 0.5,
        }),
      ),
      ...flowers,
      bush(110, 880, 170, '#2d6153'),
      bush(1950, 880, 180, '#2d6153'),
      bush(330, 1010, 130, '#3a7a5c'),
      bush(1740, 1010, 130, '#3a7a5c'),
      ...cable(-40, 760, 250, 84, 5),
      ...cable(1288, 2090, 250, 84, 5),
      bush(30, 1090, 170, '#234f4a'),
      bush(2030, 1090, 170, '#234f4a'),
      ...fireflies,
      box(0, 0, width, height, 0, { fill: ink.round('#ffe9b0/0.16', '#ffe9b0/0', '#241a4a/0.42') }),
    ];
  });

export const sceneryPictures = (): Record<string, Picture> => ({
  'scenery/room': room(),
  'scenery/dusk': dusk(),
});
