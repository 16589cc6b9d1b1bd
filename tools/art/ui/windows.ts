import { box, disc, group, type Ink, type Insets, type Picture, path, picture } from './draw';
import { colours, type Tone, type ToneName, tones } from './palette';
import { plump } from './plump';

const { wood, cream, green, yellow } = tones;

/** Wood whose grain runs along the border, so that every side can be stretched. */
function carved(ink: Ink, size: number, corner: number, border: number, tone: Tone = wood) {
  const ring = (at: number, stroke: string, thick: number, opacity = 1) =>
    box(at, at, size - at * 2, size - at * 2, Math.max(corner - at, 8), { stroke, thick, opacity });
  const inner = border + 6;
  return [
    box(8, 14, size - 16, size - 16, corner, { fill: colours.bark, opacity: 0.35, filter: ink.blur(5) }),
    box(6, 8, size - 12, size - 12, corner, { fill: tone.line }),
    box(6, 6, size - 12, size - 14, corner, { fill: tone.lip, stroke: tone.line, thick: 6 }),
    box(9, 9, size - 18, size - 26, corner - 3, {
      fill: ink.down(tone.light, tone.base, tone.base, tone.deep),
    }),
    ring(border * 0.36, tone.deep, 4, 0.5),
    ring(border * 0.36 + 4, tone.light, 2.5, 0.6),
    ring(border * 0.68, tone.deep, 3.5, 0.45),
    ring(border * 0.68 + 3.5, tone.light, 2.5, 0.55),
    ring(13, '#fff', 3.5, 0.4),
    box(inner, inner - 2, size - inner * 2, size - inner * 2, corner - border + 10, {
      fill: tone.line,
    }),
  ].join('');
}

/** Cream inside a hollow, with the shade of the rim along its edge. */
function creamField(ink: Ink, at: number, size: number, corner: number) {
  const side = size - at * 2;
  return [
    box(at, at, side, side, corner, { fill: ink.down(colours.paper, colours.paper, '#fdeac2') }),
    box(at + 5, at + 5, side - 10, side - 10, corner - 4, { stroke: '#e8c58b', thick: 9, opacity: 0.5 }),
    box(at + 2, at + 2, side - 4, side - 4, corner - 2, { stroke: '#fff', thick: 3, opacity: 0.75 }),
  ].join('');
}

function stud(ink: Ink, x: number, y: number, radius: number) {
  return [
    disc(x, y + 2, radius + 3, { fill: wood.line, opacity: 0.85 }),
    disc(x, y, radius, { fill: ink.down(yellow.light, yellow.base, yellow.lip) }),
    disc(x - radius * 0.3, y - radius * 0.35, radius * 0.32, { fill: '#fff', opacity: 0.85 }),
  ].join('');
}

function woodFrame(
  size: number,
  corner: number,
  border: number,
  studRadius: number,
  tone: Tone = wood,
): Picture {
  const slice = corner + 26;
  const at = border * 0.62 + 12;
  return picture(
    size,
    size,
    (ink) => [
      carved(ink, size, corner, border, tone),
      creamField(ink, border + 10, size, corner - border + 8),
      ...(studRadius
        ? [at, size - at].flatMap((x) => [
            stud(ink, x, at - 2, studRadius),
            stud(ink, x, size - at - 3, studRadius),
          ])
        : []),
    ],
    [slice, slice, slice, slice],
  );
}

/** The frame of an event's window, in the colour of its season. */
export const seasonFrame = (tone: Tone): Picture => woodFrame(300, 70, 26, 0, tone);

/** An inset sheet that groups what belongs together. `light` is the opacity of its white inner line. */
export const sheet = (fill: string[], edge: string, light = 0.8): Picture =>
  picture(
    128,
    128,
    (ink) => [
      box(3, 3, 122, 122, 32, { fill: edge }),
      box(6, 8, 116, 114, 29, { fill: ink.down(...fill) }),
      box(9, 11, 110, 108, 26, { stroke: '#fff', thick: 3, opacity: light }),
    ],
    [44, 44, 44, 44],
  );

/** A card with a thick green edge, for a room task that the player can pay. */
const readySheet = () =>
  picture(
    128,
    128,
    (ink) => [
      box(3, 3, 122, 122, 32, { fill: green.lip }),
      box(3, 3, 122, 117, 32, { fill: ink.down(green.base, green.deep) }),
      box(12, 12, 104, 100, 24, { fill: ink.down('#fbffec', '#e9f8c4') }),
    ],
    [44, 44, 44, 44],
  );

/** A blue sheet for pictures of furniture, on which white pieces stand out, too. */
const airySheet = () =>
  picture(
    128,
    128,
    (ink) => [
      box(3, 3, 122, 122, 32, { fill: '#e8c58b' }),
      box(6, 6, 116, 116, 29, { fill: '#fff' }),
      box(13, 13, 102, 102, 23, { fill: ink.down('#cbe5f0', '#9dc8db') }),
    ],
    [44, 44, 44, 44],
  );

/** A golden ring around somebody's round portrait. */
const portraitRing = () =>
  picture(240, 240, (ink) => [
    disc(120, 126, 104, { stroke: colours.bark, thick: 18, opacity: 0.3, filter: ink.blur(4) }),
    disc(120, 118, 101, { stroke: yellow.line, thick: 26 }),
    disc(120, 118, 101, { stroke: ink.down(yellow.light, yellow.base, yellow.lip), thick: 15 }),
    disc(120, 118, 105, { stroke: '#fff', thick: 3, opacity: 0.6 }),
  ]);

/** A folded ribbon for headings; its middle stretches. */
export function ribbon(tone: Tone): Picture {
  const tail = (flip: boolean, ink: Ink) =>
    group(
      { move: flip ? 'translate(480 0) scale(-1 1)' : undefined },
      path('M8 42H96V134H8L34 88Z', { fill: tone.line, stroke: tone.line, thick: 8 }),
      path('M8 42H96V134H8L34 88Z', { fill: ink.down(tone.deep, tone.lip) }),
      path('M64 122L96 134V150Z', { fill: tone.line, stroke: tone.line, thick: 6 }),
    );
  return picture(
    480,
    160,
    (ink) => [
      tail(false, ink),
      tail(true, ink),
      box(62, 30, 356, 100, 16, { fill: tone.line, opacity: 0.3, filter: ink.blur(4) }),
      box(60, 10, 360, 114, 16, { fill: tone.line }),
      box(65, 15, 350, 104, 12, { fill: ink.down(tone.light, tone.base, tone.base, tone.deep) }),
      box(72, 21, 336, 26, 10, { fill: ink.down('#fff/0.55', '#fff/0.05') }),
      path('M72 106H408', { stroke: tone.light, thick: 4, opacity: 0.7 }),
    ],
    [124, 87, 124, 72],
  );
}

/** The wooden beam along the upper or the lower edge of a window that fills the screen. */
function beam(height: number, atTop: boolean): Picture {
  const insets: Insets = [60, 40, 60, 40];
  return picture(
    240,
    height,
    (ink) => [
      box(-20, atTop ? -40 : 12, 280, height + 16, 30, {
        fill: colours.bark,
        opacity: 0.35,
        filter: ink.blur(5),
      }),
      box(-20, atTop ? -40 : 8, 280, height + 24, 30, { fill: wood.line }),
      box(-20, atTop ? -40 : 14, 280, height + 10, 26, { fill: wood.lip }),
      box(-20, atTop ? -40 : 16, 280, height + 2 - (atTop ? 0 : 4), 24, {
        fill: ink.down(wood.light, wood.base, wood.deep),
      }),
      ...[0.3, 0.52, 0.74].map((part) =>
        path(`M0 ${height * part}H240`, { stroke: wood.deep, thick: 4, opacity: 0.4 }),
      ),
      ...[0.3, 0.52, 0.74].map((part) =>
        path(`M0 ${height * part + 4}H240`, { stroke: wood.light, thick: 2.5, opacity: 0.45 }),
      ),
    ],
    insets,
  );
}

/** The background of a window that fills the screen; smooth enough to be stretched. */
const wallpaper = (from: string, middle: string, to: string, rim: string) =>
  picture(960, 540, (ink) => {
    const leaf = 'M0 -17Q13 -4 0 17Q-13 -4 0 -17Z';
    const leaves = Array.from({ length: 13 * 8 }, (_, i) => {
      const row = Math.floor(i / 13);
      const x = (i % 13) * 80 + (row % 2 ? 40 : 0);
      return group(
        { move: `translate(${x} ${row * 74 + 12})`, opacity: 0.16 },
        path(leaf, { fill: '#fff' }),
        path(leaf, { fill: '#fff', move: 'translate(11 3) rotate(48) scale(0.7)' }),
        path(leaf, { fill: '#fff', move: 'translate(-11 3) rotate(-48) scale(0.7)' }),
      );
    });
    return [
      box(0, 0, 960, 540, 0, { fill: ink.down(from, middle, to) }),
      ...leaves,
      box(0, 0, 960, 540, 0, { fill: ink.round('#fff6cf/0.5', '#fff6cf/0.12', `${rim}/0.45`) }),
    ];
  });

export const seasonWallpaper = ({ light, base, deep, line }: Tone): Picture =>
  wallpaper(light, base, deep, line);

/** Writing paper with a pressed flower in two of its corners. */
const letter = () =>
  picture(900, 480, (ink) => [
    box(10, 14, 880, 460, 26, { fill: colours.bark, opacity: 0.35, filter: ink.blur(6) }),
    box(8, 6, 884, 460, 26, { fill: '#cf9f5c' }),
    box(13, 11, 874, 450, 22, { fill: ink.down('#fffaf0', '#fdeecb') }),
    box(30, 28, 840, 416, 16, { stroke: '#e393ad', thick: 4, dash: '2 14' }),
    ...[
      [66, 64],
      [834, 408],
    ].flatMap(([x, y]) =>
      [0, 72, 144, 216, 288].map((turn) =>
        path('M0 0Q-13 -14 0 -28Q13 -14 0 0Z', {
          fill: '#fb85a9',
          move: `translate(${x} ${y}) rotate(${turn})`,
        }),
      ),
    ),
  ]);

const closeButton = (pressed: boolean): Picture =>
  picture(112, 112, (ink) => [
    plump(
      ink,
      { x: 4, y: pressed ? 10 : 4, width: 104, height: pressed ? 96 : 102, corner: 38 },
      tones.red,
      pressed ? 4 : 11,
    ),
    group(
      { move: `translate(0 ${pressed ? 2 : -2})` },
      path('M38 38L74 74M74 38L38 74', { stroke: tones.red.line, thick: 24 }),
      path('M38 38L74 74M74 38L38 74', { stroke: ink.down('#fff', '#ffe3d6'), thick: 13 }),
    ),
  ]);

/** The window templates already have red, blue and green ones. */
const ribbonTones: ToneName[] = ['purple', 'orange', 'yellow', 'teal', 'pink'];

export const windowPictures = (): Record<string, Picture> => ({
  'windows/wood/frame': woodFrame(360, 84, 40, 10),
  'windows/wood/panel': sheet(['#fdebc6', '#fff6e0'], '#ddb679'),
  'windows/wood/header': ribbon(tones.red),
  'windows/woodSmall/frame': woodFrame(260, 64, 28, 0),
  'windows/woodSmall/header': ribbon(tones.blue),
  'windows/woodAdaptive/frame': woodFrame(300, 74, 34, 8),
  'windows/woodAdaptive/header': ribbon(tones.green),
  'windows/fullscreen/frame': wallpaper('#8fd6c2', '#63bda9', '#3f9c90', '#1c5a5c'),
  'windows/fullscreen/panel': woodFrame(300, 70, 26, 0),
  'windows/fullscreen/header': beam(136, true),
  'windows/fullscreen/footer': beam(136, false),
  'windows/portrait': portraitRing(),
  'windows/close': closeButton(false),
  'windows/close-pressed': closeButton(true),
  ...Object.fromEntries(ribbonTones.map((tone) => [`ribbons/${tone}`, ribbon(tones[tone])])),
  'panels/cream': sheet(['#fffaf0', '#fdeecb'], cream.lip),
  'panels/card': sheet(['#fffaf0', '#fdeecb'], wood.line),
  'panels/parchment': sheet(['#fbe7bb', '#f6dca6'], '#cf9f5c', 0.45),
  'panels/green': sheet(['#e6f7bf', '#cdeb97'], '#8dba4c'),
  'panels/ready': readySheet(),
  'panels/airy': airySheet(),
  'panels/blue': sheet(['#dff4ff', '#bfe6fb'], '#72b4da'),
  'panels/pink': sheet(['#ffeaf0', '#ffd2df'], '#e393ad'),
  'panels/wood': sheet([wood.base, wood.deep], wood.line, 0.25),
  'panels/letter': letter(),
  'panels/dark': picture(
    96,
    96,
    () => box(0, 0, 96, 96, 30, { fill: colours.bark, opacity: 0.62 }),
    [36, 36, 36, 36],
  ),
});
