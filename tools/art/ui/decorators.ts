import { box, disc, group, type Ink, oval, type Picture, path, picture, round, starPath } from './draw';
import { colours, type ToneName, tones } from './palette';

/** Side of the square that an item fills. The board shows it at half this size. */
const field = 256;

const webThreads = () => {
  const spokes = Array.from({ length: 8 }, (_, i) => (i * 45 + 12) * (Math.PI / 180));
  const at = (angle: number, radius: number) =>
    `${round(128 + radius * Math.cos(angle))} ${round(128 + radius * Math.sin(angle) * 0.96)}`;
  const rings = [44, 76, 108].map((radius, ring) => {
    const parts = spokes.map((angle, i) => {
      const next = spokes[(i + 1) % spokes.length]! + (i === spokes.length - 1 ? Math.PI * 2 : 0);
      const wobble = ((i * 7 + ring * 3) % 5) * 1.6;
      return `${i ? '' : `M${at(angle, radius)}`}Q${at((angle + next) / 2, radius * 0.78 + wobble)} ${at(next, radius)}`;
    });
    return parts.join('');
  });
  const lines = spokes.map((angle, i) => `M128 128L${at(angle, 122 - (i % 3) * 5)}`);
  return [...lines, ...rings].join('');
};

function web(): Picture {
  const threads = webThreads();
  return picture(field, field, () => [
    path(threads, { stroke: '#6d6577', thick: 6, opacity: 0.5 }),
    path(threads, { stroke: '#ffffff', thick: 3 }),
    // The spider.
    disc(70, 196, 12, { fill: '#3b3046' }),
    path('M59 190L48 184M59 197L46 199M81 190L92 184M81 197L94 199M62 205L54 214M78 205L86 214', {
      stroke: '#3b3046',
      thick: 4,
    }),
    disc(66, 194, 2.6, { fill: '#fff' }),
    disc(74, 194, 2.6, { fill: '#fff' }),
  ]);
}

const bubbleBody = (ink: Ink) => [
  disc(144, 144, 126, { fill: ink.round('#ffffff/0', '#dff6ff/0.05', '#a9e2ff/0.28', '#6fc7ff/0.6') }),
  disc(144, 144, 126, { stroke: ink.down('#ffffff', '#ffd0f0', '#9be0ff', '#c9ffe6'), thick: 7 }),
  disc(144, 144, 117, { stroke: ink.across('#ffc3ea/0.8', '#ffffff/0.1', '#9dfff0/0.8'), thick: 7 }),
  path('M54 120Q64 68 112 50', { stroke: '#fff', thick: 17, opacity: 0.92 }),
  disc(50, 148, 8, { fill: '#fff', opacity: 0.92 }),
  path('M208 214Q190 234 164 240', { stroke: '#fff', thick: 9, opacity: 0.65 }),
];

function cornerMark(tone: ToneName, sign: (ink: Ink, line: string) => string[]): Picture {
  const { light, base, deep, line } = tones[tone];
  return picture(104, 104, (ink) => [
    disc(52, 56, 45, { fill: colours.bark, opacity: 0.35, filter: ink.blur(3) }),
    disc(52, 51, 46, { fill: line }),
    disc(52, 51, 40.5, { fill: '#fff' }),
    disc(52, 51, 36, { fill: ink.down(light, base, deep) }),
    oval(52, 32, 23, 11, { fill: '#fff', opacity: 0.4 }),
    ...sign(ink, line),
  ]);
}

const outlined = (d: string, line: string, fill = '#fff', edge = 9) => [
  path(d, { fill: line, stroke: line, thick: edge }),
  path(d, { fill }),
];

const stroked = (d: string, line: string, thick = 8, colour = '#fff') => [
  path(d, { stroke: line, thick: thick + 7 }),
  path(d, { stroke: colour, thick }),
];

const energyPath = 'M60 22L32 56H49L43 82L73 46H55Z';

/** Warm light with a star of rays, which is visible even on a bright board. */
const burst = () =>
  picture(320, 320, (ink) => [
    disc(160, 160, 158, { fill: ink.round('#ffb52e/0.95', '#ffb52e/0.75', '#ffc24a/0') }),
    path(starPath(160, 160, 12, 150, 92), {
      fill: ink.round('#ffffff', '#fff0a0', '#ffc93c/0.9'),
      filter: ink.blur(2),
    }),
  ]);

/** A quiet ring of light that can stay around an item for hours. */
const halo = (tone: ToneName) =>
  picture(320, 320, (ink) =>
    disc(160, 160, 158, {
      fill: ink.round(
        `${tones[tone].light}/0`,
        `${tones[tone].light}/0.2`,
        `${tones[tone].light}/0.85`,
        `${tones[tone].base}/0`,
      ),
    }),
  );

function timerDial(): Record<string, Picture> {
  return {
    'decorators/timer-dial': picture(112, 112, (ink) => [
      disc(56, 60, 48, { fill: colours.bark, opacity: 0.35, filter: ink.blur(3) }),
      disc(56, 55, 50, { fill: tones.blue.line }),
      disc(56, 55, 43, { fill: ink.down('#dcefff', '#ffffff') }),
    ]),
    /** Shown as a growing sector. */
    'decorators/timer-sector': picture(112, 112, (ink) =>
      disc(56, 55, 40, { fill: ink.down(tones.green.light, tones.green.deep) }),
    ),
    'decorators/timer-hands': picture(112, 112, () => [
      path('M56 34V56L70 64', { stroke: tones.blue.line, thick: 8 }),
      disc(56, 56, 6, { fill: tones.blue.line }),
    ]),
  };
}

/** Stands for an item that has no picture. */
const placeholder = () =>
  picture(field, field, (ink) => [
    box(38, 38, 180, 180, 44, { fill: tones.cream.line }),
    box(45, 45, 166, 166, 38, { fill: ink.down(tones.cream.light, tones.cream.deep) }),
    ...stroked(
      'M102 106Q102 74 130 74Q158 74 158 102Q158 120 130 130V142M130 172V172.2',
      tones.cream.line,
      17,
    ),
  ]);

/** A speech bubble with room for the item that another one needs. */
const needBubble = () =>
  picture(184, 200, (ink) => [
    group(
      { opacity: 0.3, filter: ink.blur(4), move: 'translate(0 5)' },
      box(8, 8, 168, 152, 46, { fill: colours.bark }),
    ),
    path('M68 150L92 190L116 150Z', { fill: '#b67c42', stroke: '#b67c42', thick: 12 }),
    box(8, 6, 168, 152, 46, { fill: '#b67c42' }),
    box(15, 13, 154, 138, 39, { fill: ink.down('#ffffff', '#fff1d0') }),
    path('M74 148L92 180L110 148Z', { fill: '#fff1d0' }),
  ]);

/** Its dark line also shows it to those who take the green for the gold under generators. */
const orderCushion = () =>
  picture(288, 288, (ink) => [
    box(24, 24, 240, 240, 44, { fill: '#c5f07a', opacity: 0.95, filter: ink.blur(10) }),
    box(24, 24, 240, 240, 44, { fill: ink.down('#e2fbae', '#a8e35a') }),
    box(30, 30, 228, 228, 39, { stroke: tones.green.deep, thick: 8 }),
  ]);

export const decoratorPictures = (): Record<string, Picture> => ({
  'decorators/sprite': placeholder(),
  'decorators/web': web(),
  'decorators/bubble': picture(288, 288, bubbleBody),
  'decorators/bubbleAd': cornerMark('purple', (_, line) => outlined('M42 33L70 51L42 69Z', line)),
  'decorators/lightning': cornerMark('blue', (ink, line) =>
    outlined(energyPath, line, ink.down('#fffbd0', '#ffd23c')),
  ),
  'decorators/autogenerator': cornerMark('green', (_, line) =>
    stroked('M70 44A20 20 0 0 0 35 42M34 58A20 20 0 0 0 69 60M36 29V43H49M68 74V60H55', line, 7),
  ),
  'decorators/closedChest': cornerMark('yellow', (_, line) => [
    disc(52, 44, 11, { fill: line }),
    path('M52 48L45 70H59Z', { fill: line, stroke: line, thick: 5 }),
  ]),
  'decorators/task': cornerMark('green', (_, line) => stroked('M34 52L47 65L71 37', line, 11)),
  'decorators/cellTask': orderCushion(),
  'decorators/lockByEntity': needBubble(),
  'decorators/broken': cornerMark('red', (_, line) =>
    stroked('M36 68L56 48M54 30A14 14 0 0 0 70 50M54 30L60 38M70 50L62 44', line, 9),
  ),
  'decorators/chargeable': cornerMark('teal', (_, line) => [
    ...stroked('M43 28V40M61 28V40M52 62V76', line, 7),
    ...outlined('M36 40H68V50Q68 64 52 64Q36 64 36 50Z', line),
  ]),
  'decorators/lockByFuel': cornerMark('orange', (_, line) =>
    outlined('M52 22Q74 48 72 60Q70 76 52 76Q34 76 32 60Q32 50 42 42Q46 48 48 46Q46 34 52 22Z', line),
  ),
  'decorators/maxLevel': cornerMark('purple', (ink, line) =>
    outlined('M32 66L28 38L42 49L52 30L62 49L76 38L72 66Z', line, ink.down('#fffbd0', '#ffc62e')),
  ),
  'decorators/eventInfoDecorator': cornerMark('pink', (ink, line) =>
    outlined(starPath(52, 53, 5, 24, 12), line, ink.down('#fffbd0', '#ffd23c')),
  ),
  'decorators/accumulator': cornerMark('blue', (_, line) => stroked('M38 66V56M52 66V44M66 66V32', line, 9)),
  'decorators/generatorAnim': halo('yellow'),
  'decorators/autogeneratorAnim': halo('green'),
  'decorators/mergeHintGlowAnim': picture(320, 320, (ink) => [
    disc(160, 160, 158, { fill: ink.round('#fff9cf/0.95', '#ffe873/0.85', '#ffd23c/0.35', '#ffd23c/0') }),
  ]),
  'decorators/mergeGlowAnim': burst(),
  'decorators/findEntityGlowAnim': picture(320, 320, (ink) => [
    disc(160, 160, 128, { stroke: '#ffe45c', thick: 30, opacity: 0.8, filter: ink.blur(10) }),
    disc(160, 160, 128, { stroke: '#fff', thick: 10 }),
  ]),
  'decorators/resourceAnim': picture(160, 160, (ink) => [
    path('M80 10V36M80 124V150M10 80H36M124 80H150M30 30L48 48M112 112L130 130M130 30L112 48M48 112L30 130', {
      stroke: ink.down('#fffbd0', '#ffd23c'),
      thick: 10,
    }),
  ]),
  'decorators/timerSkipAnim': cornerMark('blue', (_, line) =>
    stroked('M32 34L50 52L32 70M52 34L70 52L52 70', line, 9),
  ),
  ...timerDial(),
});
