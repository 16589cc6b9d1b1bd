import { disc, group, type Ink, oval, type Picture, path, picture, round } from './draw';

/** Colour of the outlines. */
const EDGE = '#5a2440';
/** The cake's middle, from the left edge of its picture. */
const MIDDLE = 220;
const CANDLES = ['#4fb6e8', '#ffc23d', '#f0568a', '#ffc23d', '#4fb6e8'];
const SPRINKLES = ['#ffd34d', '#5cc4ef', '#7fcf5a', '#ff7fa6'];

interface Tier {
  top: number;
  width: number;
  height: number;
  sponge: readonly [light: string, base: string, deep: string];
}

/** From below, so that each stands on the one before it. */
const tiers: readonly Tier[] = [
  { top: 312, width: 356, height: 104, sponge: ['#ffd7e2', '#ff9dba', '#e0638d'] },
  { top: 216, width: 262, height: 98, sponge: ['#fff3d8', '#ffd99a', '#e9ab5d'] },
  { top: 134, width: 172, height: 84, sponge: ['#ffd7e2', '#ff9dba', '#e0638d'] },
];

/** Cream that runs down over the edge, in drops of different lengths. */
function icing(ink: Ink, { top, width }: Tier): string {
  const drops = Math.round(width / 36);
  const step = width / drops;
  const left = MIDDLE - width / 2;
  const runs = Array.from({ length: drops }, (_, index) => {
    const long = [34, 22, 42, 26][index % 4]!;
    return `v${long}q${round(-step / 2)} 18 ${round(-step)} 0v${-long}`;
  });
  const face = `M${left} ${top}Q${MIDDLE} ${top - 30} ${left + width} ${top}`;
  return [
    path(`${face}${runs.join('')}Z`, { fill: ink.down('#fffdf8', '#ffeede'), stroke: EDGE, thick: 5 }),
    oval(MIDDLE, top, width / 2 - 4, width * 0.055, { fill: '#fffdf8' }),
  ].join('');
}

function tier(ink: Ink, it: Tier): string {
  const { top, width, height, sponge } = it;
  const [left, right] = [MIDDLE - width / 2, MIDDLE + width / 2];
  const body = `M${left} ${top}V${top + height - 8}Q${MIDDLE} ${top + height + 26} ${right} ${top + height - 8}V${top}Z`;
  const count = Math.floor((width - 30) / 30);
  const dots = Array.from({ length: count }, (_, index) =>
    disc(left + 26 + index * 30, top + height - 18 + 9 * Math.sin(((index + 0.5) / count) * Math.PI), 5, {
      fill: SPRINKLES[index % SPRINKLES.length]!,
    }),
  );
  return group(
    {},
    path(body, { fill: ink.across(...sponge), stroke: EDGE, thick: 6 }),
    ...dots,
    icing(ink, it),
  );
}

/** Every other candle stands a little further back. */
function candle(ink: Ink, colour: string, index: number): string {
  const [x, foot] = [MIDDLE + (index - 2) * 30, 138 - (index % 2) * 8];
  return group(
    {},
    disc(x, foot - 78, 26, { fill: ink.round('#ffe58a/0.85', '#ffe58a/0') }),
    path(`M${x - 7} ${foot}V${foot - 54}H${x + 7}V${foot}Z`, { fill: colour, stroke: EDGE, thick: 4 }),
    path(`M${x - 7} ${foot - 14}L${x + 7} ${foot - 26}M${x - 7} ${foot - 34}L${x + 7} ${foot - 46}`, {
      stroke: '#fffdf8',
      thick: 4,
    }),
    path(`M${x} ${foot - 54}v-10`, { stroke: EDGE, thick: 3 }),
    path(
      `M${x} ${foot - 100}Q${x + 16} ${foot - 74} ${x} ${foot - 62}Q${x - 16} ${foot - 74} ${x} ${foot - 100}Z`,
      {
        fill: ink.down('#fff6b8', '#ffb62e', '#f5792a'),
        stroke: '#b8501c',
        thick: 3,
      },
    ),
  );
}

/** A letter that leans against the plate. */
const letter = (ink: Ink): string =>
  group(
    { move: 'translate(92 372) rotate(-10)' },
    path('M-62 -42H62Q70 -42 70 -34V40Q70 48 62 48H-62Q-70 48 -70 40V-34Q-70 -42 -62 -42Z', {
      fill: ink.down('#fffdf6', '#f6e3f0'),
      stroke: EDGE,
      thick: 5,
    }),
    path('M-68 -38L0 14L68 -38', { stroke: '#c98fb0', thick: 5 }),
    path('M0 30Q-30 8 -22 -8Q-12 -22 0 -6Q12 -22 22 -8Q30 8 0 30Z', {
      fill: '#ef3f6d',
      stroke: '#8f1f44',
      thick: 4,
    }),
  );

/** Three tiers with candles, and a letter. */
const cake = (): Picture =>
  picture(440, 470, (ink) => [
    oval(MIDDLE, 440, 210, 22, { fill: '#4a2036', opacity: 0.22 }),
    oval(MIDDLE, 420, 204, 26, { fill: ink.down('#ffffff', '#cfe4ee'), stroke: '#6f93a8', thick: 5 }),
    ...tiers.map((it) => tier(ink, it)),
    ...CANDLES.map((colour, index) => candle(ink, colour, index)),
    letter(ink),
  ]);

const FLAGS = ['#ef5a7f', '#ffc23d', '#4fb6e8', '#7fcf5a', '#a678e0'];

/** Little flags on a string, from one end to the other. */
const garland = (): Picture =>
  picture(1100, 190, () => {
    const stringY = (x: number) => 16 + 110 * (1 - ((x - 550) / 540) ** 2);
    const flags = Array.from({ length: 15 }, (_, index) => {
      const x = 46 + index * 72;
      const [left, right] = [stringY(x - 26), stringY(x + 26)];
      const colour = FLAGS[index % FLAGS.length]!;
      return path(
        `M${x - 26} ${round(left)}L${x + 26} ${round(right)}L${x} ${round((left + right) / 2 + 60)}Z`,
        {
          fill: colour,
          stroke: EDGE,
          thick: 4,
        },
      );
    });
    return [...flags, path('M10 16Q550 236 1090 16', { stroke: '#8a5a3a', thick: 6 })];
  });

export const birthdayPictures = (): Record<string, Picture> => ({
  'birthday/cake': cake(),
  'birthday/garland': garland(),
});
