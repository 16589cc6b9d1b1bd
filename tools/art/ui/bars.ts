import { box, disc, group, type Insets, oval, type Picture, path, picture, starPath } from './draw';
import { colours, type Tone, type ToneName, tones } from './palette';
import { plump, plumpDisc } from './plump';

export const track = (height: number): Picture => {
  const r = height / 2;
  const insets: Insets = [r, r - 1, r, r - 1];
  return picture(
    height * 2 + 20,
    height,
    (ink) => [
      box(0, 0, height * 2 + 20, height, r, { fill: colours.bark }),
      box(4, 4, height * 2 + 12, height - 8, r - 4, { fill: ink.down('#6f3d1d', '#9a6034', '#ad7040') }),
    ],
    insets,
  );
};

/** The filling of a bar. Its track is 7 or 8 wider on each side. */
export const fill = (height: number, tone: Tone): Picture => {
  const r = height / 2;
  return picture(
    height * 2 + 20,
    height,
    (ink) => [
      box(0, 0, height * 2 + 20, height, r, { fill: ink.down(tone.light, tone.base, tone.deep) }),
      box(r * 0.6, height * 0.14, height * 2 + 20 - r * 1.2, height * 0.28, height * 0.14, {
        fill: '#fff',
        opacity: 0.6,
      }),
    ],
    [r, r - 1, r, r - 1],
  );
};

/** Height of the shade over the lower half of a phone's screen. */
const DUSK = 560;

const barTones: ToneName[] = ['green', 'blue', 'yellow', 'orange', 'purple', 'pink', 'teal'];
const smallBarTones: ToneName[] = ['green', 'yellow', 'purple', 'pink'];

/** The slanted light that slides over a running bar; tiles sideways. */
const stripes = () =>
  picture(64, 40, () =>
    [-64, 0, 64].map((x) =>
      path(`M${x + 16} 40L${x + 48} 0H${x + 80}L${x + 48} 40Z`, { fill: '#fff', opacity: 0.28 }),
    ),
  );

const badge = (tone: Tone): Picture =>
  picture(
    68,
    68,
    (ink) => [
      box(3, 5, 62, 62, 31, { fill: colours.bark, opacity: 0.3, filter: ink.blur(2.5) }),
      box(3, 2, 62, 62, 31, { fill: '#fff' }),
      box(8, 7, 52, 52, 26, { fill: ink.down(tone.light, tone.base, tone.deep) }),
      box(17, 11, 34, 15, 7.5, { fill: '#fff', opacity: 0.4 }),
    ],
    [33, 33, 33, 33],
  );

type Side = 'down' | 'left' | 'right' | 'none';

const bubbleLine = '#8c4d20';

/** Each tail lies inside a corner's inset, so it keeps its shape however wide the bubble gets. */
const bubbles: Record<Side, { tail: string; insets: Insets }> = {
  down: { tail: 'M74 154H118L72 190Q65 194 67 186Z', insets: [122, 78, 82, 78] },
  left: { tail: 'M46 68V104L12 110Q4 111 10 104Z', insets: [82, 120, 82, 78] },
  right: { tail: 'M178 68V104L212 110Q220 111 214 104Z', insets: [82, 120, 82, 78] },
  none: { tail: '', insets: [82, 78, 82, 78] },
};

function bubble(side: Side): Picture {
  const { tail, insets } = bubbles[side];
  const [x, y, width, height] = [40, 40, 144, 120];
  const body = (by: number, fill: string) =>
    [
      box(x - by, y - by, width + by * 2, height + by * 2, 36 + by, { fill }),
      tail ? path(tail, { fill, stroke: fill, thick: by * 2 }) : '',
    ].join('');
  return picture(
    224,
    200,
    (ink) => [
      group({ move: 'translate(0 5)', opacity: 0.28, filter: ink.blur(3.5) }, body(6, colours.bark)),
      body(6, bubbleLine),
      // With 0, more of the dark line would show at the rounded corners.
      body(0.1, '#fffaf0'),
      box(x + 4, y + 4, width - 8, height - 8, 32, { stroke: ink.down('#fff', '#f6dfb0'), thick: 5 }),
      tail ? path(tail, { fill: '#fffaf0' }) : '',
    ],
    insets,
  );
}

/** A movable tail for the plain bubble, whose border it covers. */
const bubbleTail = () =>
  picture(72, 60, () => [
    path('M10 6L32 48Q36 54 40 48L62 6', { fill: '#fffaf0', stroke: bubbleLine, thick: 6 }),
    path('M13 0H59L56 12H16Z', { fill: '#fffaf0' }),
  ]);

/** The pill at the top of the screen that counts a resource; its icon overlaps the left end. */
function counter(): Picture {
  return picture(
    200,
    84,
    (ink) => [
      box(4, 8, 192, 72, 36, { fill: colours.bark, opacity: 0.3, filter: ink.blur(3) }),
      box(4, 5, 192, 72, 36, { fill: tones.wood.line }),
      box(9, 10, 182, 62, 31, { fill: ink.down(colours.paper, colours.paperShade) }),
      box(14, 13, 172, 22, 11, { fill: '#fff', opacity: 0.75 }),
    ],
    [60, 41, 60, 42],
  );
}

function tooltip(): Picture {
  return picture(
    160,
    96,
    (ink) => [
      box(4, 6, 152, 86, 34, { fill: colours.bark, opacity: 0.3, filter: ink.blur(3) }),
      box(4, 3, 152, 86, 34, { fill: '#fff0cc' }),
      box(9, 8, 142, 76, 29, { fill: ink.down('#7b4a28', '#5d331a') }),
    ],
    [46, 42, 46, 42],
  );
}

export const barPictures = (): Record<string, Picture> => ({
  'bars/track': track(56),
  'bars/track-small': track(36),
  ...Object.fromEntries(barTones.map((tone) => [`bars/${tone}`, fill(42, tones[tone])])),
  ...Object.fromEntries(smallBarTones.map((tone) => [`bars/${tone}-small`, fill(22, tones[tone])])),
  'bars/stripes': stripes(),
  'badges/red': badge(tones.red),
  'badges/blue': badge(tones.blue),
  'badges/dot': picture(44, 44, (ink) => plumpDisc(ink, 22, 20, 18, tones.red, 3, 4)),
  'bubbles/down': bubble('down'),
  'bubbles/left': bubble('left'),
  'bubbles/right': bubble('right'),
  'bubbles/plain': bubble('none'),
  'bubbles/tail': bubbleTail(),
  'bubbles/tooltip': tooltip(),
  'bubbles/name': picture(
    200,
    92,
    (ink) => plump(ink, { x: 4, y: 3, width: 192, height: 82, corner: 30 }, tones.orange, 8),
    [60, 42, 60, 44],
  ),
  'counters/pill': counter(),
  'counters/plus': picture(72, 72, (ink) => [
    plumpDisc(ink, 36, 34, 32, tones.green, 6, 4),
    path('M36 20V46M23 33H49', { stroke: tones.green.line, thick: 15 }),
    path('M36 20V46M23 33H49', { stroke: '#fff', thick: 8 }),
  ]),
  'counters/level': picture(112, 112, (ink) => [
    path(starPath(56, 56, 10, 47, 40), { fill: tones.blue.line, stroke: tones.blue.line, thick: 10 }),
    path(starPath(56, 56, 10, 47, 40), { fill: '#fff3c9', stroke: '#fff3c9', thick: 1 }),
    disc(56, 55, 40, { fill: ink.down(tones.blue.light, tones.blue.base, tones.blue.deep) }),
    oval(56, 34, 26, 12, { fill: '#fff', opacity: 0.45 }),
    disc(56, 55, 36, { stroke: '#fff', thick: 3, opacity: 0.5 }),
  ]),
  'fields/page-on': picture(36, 36, (ink) => plumpDisc(ink, 18, 17, 15, tones.orange, 3, 3)),
  'fields/page-off': picture(36, 36, () => disc(18, 18, 12, { fill: '#cf9f5c', opacity: 0.55 })),
  /** Has no insets: drawn small, their edges would let light through at the edge of the screen. */
  'backdrop/shade': picture(16, 16, () => box(0, 0, 16, 16, 0, { fill: '#301a46', opacity: 0.83 })),
  /** For windows above the loading curtain. Lighter than `shade`, which already dims the scene below. */
  'backdrop/veil': picture(16, 16, () => box(0, 0, 16, 16, 0, { fill: '#301a46', opacity: 0.3 })),
  /** Darkens the edges while people talk. The middle of the scene keeps its light. */
  'backdrop/edge': picture(256, 128, (ink) =>
    oval(128, 64, 186, 93, {
      fill: ink.round('#2a1240/0', '#2a1240/0', '#2a1240/0.08', '#2a1240/0.34', '#2a1240/0.66'),
    }),
  ),
  /** Darkens the lower part of the place behind a celebration, up to the height `DUSK`. */
  'backdrop/dusk': picture(
    16,
    DUSK + 8,
    (ink) => box(0, 8, 16, DUSK, 0, { fill: ink.down('#5b1f4a/0', '#5b1f4a/0.62', '#5b1f4a') }),
    [4, 4, 4, DUSK],
  ),
  /** The shadow below a gift. */
  'backdrop/foot': picture(192, 48, (ink) =>
    oval(96, 24, 76, 14, { fill: '#3a1030', opacity: 0.5, filter: ink.blur(5) }),
  ),
  'backdrop/white': picture(16, 16, () => box(0, 0, 16, 16, 0, { fill: '#fff' }), [4, 4, 4, 4]),
});
