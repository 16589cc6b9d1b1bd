import { paints } from '#assets/rooms/art/paints';
import { box, disc, group, type Ink, oval, path } from '../../ui/draw';
import { houseWindow, steps, tiles, wallLamp } from '../shapes/building';
import { foliage, rose } from '../shapes/plants';
import { dice, times } from '../shapes/scatter';
import { type Build, type Builds, body, crack, type Kit } from './build';

/** Half the width of the front, and the height of its walls. The origin is the middle of its lower edge. */
const [HALF, HIGH] = [480, 400];
/** `x` of the door, and of the windows on both floors. */
const DOOR = 170;
const lower = [-350, -130, 380];
const upper = [-350, -130, DOOR, 380];

const roof = ({ ink, accent, trim }: Kit) => [
  ...[-300, 330].map((x) =>
    [
      box(x - 34, -600, 68, 120, 6, { fill: ink.across('#e8a184', '#b56a54') }),
      box(x - 42, -610, 84, 22, 7, { fill: trim[1] }),
    ].join(''),
  ),
  tiles(
    ink,
    `M${-HALF - 62} ${-HIGH + 12}L${-HALF + 70} -566H${HALF - 70}L${HALF + 62} ${-HIGH + 12}Z`,
    [-560, -570, 1120, 190],
    [accent[1], accent[2]],
  ),
  path(`M${-HALF + 70} -566H${HALF - 70}`, { stroke: accent[2], thick: 14 }),
  body(ink, [-HALF - 72, -HIGH - 2, HALF * 2 + 144, 24], 11, trim),
  box(-HALF, -HIGH + 22, HALF * 2, 18, 0, { fill: '#5a3a40', opacity: 0.2 }),
];

const gable = ({ ink, main, trim, accent }: Kit) => [
  path(`M${DOOR - 124} ${-HIGH + 20}L${DOOR} -540L${DOOR + 124} ${-HIGH + 20}Z`, {
    fill: ink.down(main[0], main[1]),
  }),
  path(`M${DOOR - 146} ${-HIGH + 22}L${DOOR} -556L${DOOR + 146} ${-HIGH + 22}`, {
    stroke: accent[2],
    thick: 24,
  }),
  path(`M${DOOR - 146} ${-HIGH + 14}L${DOOR} -564L${DOOR + 146} ${-HIGH + 14}`, {
    stroke: trim[0],
    thick: 10,
  }),
  disc(DOOR, -446, 32, { fill: trim[0] }),
  disc(DOOR, -446, 24, { fill: ink.down('#fff0b8', '#ffc766') }),
  path(`M${DOOR} -470V-422M${DOOR - 24} -446H${DOOR + 24}`, { stroke: trim[0], thick: 5 }),
];

const wall =
  (texture: Build): Build =>
  (kit) => {
    const { ink, main, trim, isOld } = kit;
    const climbers = times(13, (i) => {
      const up = i / 12;
      const tone = isOld
        ? { light: '#b8a868', base: '#8f8650', deep: '#665f3c' }
        : { light: '#a5d48a', base: '#6aa965', deep: '#3f7a54' };
      return foliage(-HALF + 8 + up * up * 60, -16 - up * 330, 32 - up * 10, tone, i + 4);
    });
    const { between } = dice(17);
    const blooms = isOld
      ? []
      : times(12, (i) =>
          rose(-HALF + between(-22, 44), -30 - i * 27, between(8, 11), i % 2 ? '#ff9fb8' : '#fff0f4'),
        );
    return [
      oval(0, 4, HALF + 50, 22, { fill: '#2f4a24', opacity: 0.3, filter: ink.blur(7) }),
      box(-HALF, -HIGH, HALF * 2, HIGH, 0, { fill: ink.down(main[0], main[1]) }),
      group(
        { clip: ink.clip(`<rect x="${-HALF}" y="${-HIGH}" width="${HALF * 2}" height="${HIGH}"/>`) },
        ...[texture(kit)].flat(),
      ),
      box(-HALF, -22, HALF * 2, 26, 3, { fill: ink.down(trim[1], trim[2]) }),
      box(-HALF, -212, HALF * 2, 12, 0, { fill: trim[1] }),
      box(-HALF, -200, HALF * 2, 7, 0, { fill: '#5a3a40', opacity: 0.16 }),
      ...[-HALF, HALF - 30].map((x) => box(x, -HIGH, 30, HIGH, 3, { fill: ink.across(trim[0], trim[2]) })),
      ...roof(kit),
      ...gable(kit),
      ...climbers,
      ...blooms,
      ...(isOld
        ? [crack(-230, -330, 1.8), crack(60, -140, 1.6), crack(280, -290, 2)]
        : [DOOR - 118, DOOR + 118].map((x) => group({ move: `translate(${x} -150)` }, wallLamp(ink)))),
    ].flat();
  };

const courses =
  (height: number, width: number): Build =>
  ({ main }) => {
    const { one, next } = dice(9);
    return times(Math.floor(HIGH / height), (row) =>
      times(Math.ceil((HALF * 2) / width), (i) =>
        next() > 0.4
          ? ''
          : box(
              -HALF + i * width + (row % 2 ? width / 2 : 0) + 2,
              -HIGH + row * height + 2,
              width - 4,
              height - 4,
              3,
              { fill: one([main[0], main[2]]), opacity: 0.4 },
            ),
      ).join(''),
    ).join('');
  };

export const facade: Builds<'facade'> = {
  stucco: wall(() => ''),
  brick: wall(courses(22, 54)),
  boards: wall(({ main }) =>
    times(15, (i) =>
      path(`M${-HALF} ${-HIGH + i * 27}H${HALF}`, { stroke: main[2], thick: 3, opacity: 0.4 }),
    ),
  ),
};

/** All windows of the front: three below, four above. */
const everywhere =
  (one: (kit: Kit, width: number, height: number, isLow: boolean) => string): Build =>
  (kit) =>
    [
      ...lower.map((x) => group({ move: `translate(${x} -62)` }, one(kit, 96, 112, true))),
      ...upper.map((x) => group({ move: `translate(${x} -258)` }, one(kit, 84, 86, false))),
    ].join('');

const glass = (ink: Ink) => ink.down('#bfe9f7', '#8cc9e6', '#d8f2ee');

export const facadeWindows: Builds<'facadeWindows'> = {
  shutters: everywhere(({ ink, main, isOld }, width, height, isLow) => {
    const planks = [-0.3, 0.24].map((at, i) =>
      box(-width / 2 - 22, height * (at - 0.5), width + 44, 22, 4, {
        fill: ink.down('#c49a70', '#8f653f'),
        move: `rotate(${i ? 7 : -9})`,
      }),
    );
    const whole = houseWindow(ink, {
      width: width - 10,
      height,
      shutters: [main[1], main[2]],
      box: isLow && !isOld,
    });
    return isOld ? whole + planks.join('') : whole;
  }),
  arched: everywhere(({ ink, main, trim }, width, height, isLow) => {
    const half = width / 2;
    const arch = (grow: number) =>
      `M${-half - grow} ${grow}V${-height * 0.66}Q${-half - grow} ${-height - grow - 10} 0 ${-height - grow - 10}Q${half + grow} ${-height - grow - 10} ${half + grow} ${-height * 0.66}V${grow}Z`;
    return [
      path(arch(12), { fill: main[1] }),
      path(arch(12), { stroke: main[2], thick: 3, opacity: 0.4 }),
      path(arch(0), { fill: glass(ink) }),
      path(`M${-half + 8} -20L4 ${-height}H24L${-half + 10} -2Z`, { fill: '#fff', opacity: 0.4 }),
      path(`M0 0V${-height - 8}M${-half} ${-height * 0.5}H${half}`, { stroke: main[0], thick: 6 }),
      body(ink, [-half - 22, 8, width + 44, 14], 6, main),
      isLow
        ? [
            path(`M${-half - 6} 8Q${-half + 6} 50 0 50Q${half - 6} 50 ${half + 6} 8`, {
              stroke: trim[1],
              thick: 5,
            }),
            ...times(6, (i) => rose(-half + 6 + i * 17, 6 - (i % 2) * 9, 10, i % 2 ? trim[0] : trim[1])),
          ].join('')
        : '',
    ].join('');
  }),
  lattice: everywhere(({ ink, main, accent }, width, height) => {
    const half = width / 2;
    const lines = [-1, 0, 1, 2]
      .map((i) => `M${-half + i * 28} 0l${height} ${-height}M${half - i * 28} 0l${-height} ${-height}`)
      .join('');
    return [
      box(-half - 10, -height - 10, width + 20, height + 20, 6, { fill: main[1] }),
      box(-half, -height, width, height, 3, { fill: glass(ink) }),
      group(
        { clip: ink.clip(`<rect x="${-half}" y="${-height}" width="${width}" height="${height}"/>`) },
        path(lines, { stroke: main[0], thick: 4, opacity: 0.9 }),
      ),
      path(`M${-half - 16} ${-height - 8}Q0 ${-height - 40} ${half + 16} ${-height - 8}Z`, {
        fill: ink.down(...accent),
      }),
      body(ink, [-half - 18, 8, width + 36, 14], 6, main),
    ].join('');
  }),
};

const porch = (ink: Ink) => group({ move: `translate(${DOOR} -22)` }, steps(ink, 190, 2));

const doorway =
  (draw: (kit: Kit) => (string | string[])[]): Build =>
  (kit) => [porch(kit.ink), group({ move: `translate(${DOOR} -22)` }, draw(kit).flat().join(''))];

/** One half of a double door. */
const wing = ({ ink, main, isOld }: Kit, x: number) =>
  [
    box(x, -176, 58, 176, 3, { fill: ink.across(...main) }),
    ...[
      [-164, 74],
      [-78, 64],
    ].map(([y, height]) => box(x + 9, y!, 40, height!, 5, { fill: main[2], opacity: 0.45 })),
    isOld ? crack(x + 20, -150) : '',
  ].join('');

export const facadeDoor: Builds<'facadeDoor'> = {
  double: doorway((kit) => [
    box(-76, -194, 152, 194, 6, { fill: kit.trim[1] }),
    wing(kit, -60),
    wing(kit, 2),
    ...[-9, 9].map((x) => disc(x, -86, 5.5, { fill: kit.isOld ? '#7b6a55' : '#ffd76b' })),
    kit.isOld ? '' : path('M-96 -196H96L80 -222H-80Z', { fill: kit.ink.down(...kit.accent) }),
  ]),
  arched: doorway(({ ink, main, trim }) => [
    path('M-74 0V-128Q-74 -206 0 -206Q74 -206 74 -128V0Z', { fill: trim[1] }),
    path('M-60 0V-128Q-60 -192 0 -192Q60 -192 60 -128V0Z', { fill: ink.across(...main) }),
    path('M-42 -96V-128Q-42 -174 0 -174Q42 -174 42 -128V-96Z', { fill: ink.down('#fff3c4', '#ffd27d') }),
    path('M0 -174V-96M0 -96L-34 -150M0 -96L34 -150', { stroke: main[2], thick: 5 }),
    box(-42, -80, 84, 62, 8, { fill: main[2], opacity: 0.4 }),
    disc(46, -84, 6, { fill: '#ffd76b' }),
  ]),
  glass: doorway(({ ink, main, trim, accent }) => [
    box(-84, -200, 168, 200, 6, { fill: trim[0] }),
    ...[-70, 3].map((x) =>
      [
        box(x, -186, 67, 186, 4, { fill: main[1] }),
        box(x + 9, -176, 49, 140, 4, { fill: ink.down('#fff0c0', '#c8ebf5', '#9fd4ea') }),
        path(`M${x + 9} -130H${x + 58}M${x + 9} -84H${x + 58}M${x + 33} -176V-36`, {
          stroke: main[0],
          thick: 4,
        }),
      ].join(''),
    ),
    path('M-104 -200H104L90 -236H-90Z', { fill: ink.down(...accent) }),
    ...times(5, (i) =>
      path(`M${-104 + i * 42} -200q21 22 42 0Z`, { fill: i % 2 ? paints.white[1] : accent[1] }),
    ),
  ]),
};
