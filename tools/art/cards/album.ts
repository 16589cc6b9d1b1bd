import type { DrawnPicture, Look, PictureRecipe } from '../recipe';
import { box, disc, glintPath, group, type Ink, path, picture, starPath } from '../ui/draw';
import { colours, type Tone, type ToneName, tones } from '../ui/palette';

const { yellow, cream } = tones;

const CARD = { width: 260, height: 372 };

const star = (ink: Ink, x: number, y: number, size: number): string =>
  [
    path(starPath(x, y, 5, size, size * 0.52), { fill: yellow.line, stroke: yellow.line, thick: size * 0.5 }),
    path(starPath(x, y, 5, size, size * 0.52), {
      fill: ink.down(yellow.light, yellow.base, yellow.deep),
      stroke: yellow.base,
      thick: size * 0.2,
    }),
  ].join('');

const front = (): DrawnPicture =>
  picture(CARD.width, CARD.height, (ink) => [
    box(4, 8, 252, 362, 34, { fill: colours.bark, opacity: 0.35, filter: ink.blur(3) }),
    box(3, 3, 254, 362, 34, { fill: cream.line }),
    box(7, 7, 246, 354, 30, { fill: ink.down('#ffffff', colours.paper, colours.paperShade) }),
  ]);

/** Where a card is still missing. */
const place = (): DrawnPicture =>
  picture(CARD.width, CARD.height, (ink) => [
    box(3, 3, 254, 362, 34, { fill: ink.down('#e2c48e', '#eed6a8') }),
    box(12, 12, 236, 344, 26, { stroke: '#c9a468', thick: 5, dash: '14 13' }),
  ]);

/** Lies behind the names of cards and pages. It is white, as the game tints it with the page's colour. */
const plate = (): DrawnPicture =>
  picture(
    96,
    72,
    (ink) => [
      box(0, 0, 96, 72, 20, { fill: ink.down('#ffffff', '#ffffff', '#d9d9d9') }),
      box(3, 3, 90, 66, 17, { stroke: '#fff', thick: 3, opacity: 0.6 }),
    ],
    [28, 28, 28, 28],
  );

function cover(tone: Tone): DrawnPicture {
  const size = 320;
  const corner = (move: string, ink: Ink): string =>
    group(
      { move },
      path('M10 96V44Q10 10 44 10H96Q84 40 62 62Q40 84 10 96Z', { fill: yellow.line }),
      path('M16 86V44Q16 16 44 16H86Q76 38 56 57Q38 75 16 86Z', {
        fill: ink.down(yellow.light, yellow.base, yellow.deep),
      }),
      disc(38, 38, 7, { fill: yellow.lip }),
    );
  return picture(
    size,
    size,
    (ink) => [
      box(6, 12, size - 12, size - 14, 48, { fill: colours.bark, opacity: 0.45, filter: ink.blur(5) }),
      box(4, 4, size - 8, size - 12, 48, { fill: tone.line }),
      box(10, 10, size - 20, size - 24, 42, { fill: ink.down(tone.base, tone.deep) }),
      box(22, 22, size - 44, size - 48, 32, { stroke: tone.light, thick: 3, opacity: 0.5, dash: '9 9' }),
      corner('', ink),
      corner(`translate(${size} 0) scale(-1 1)`, ink),
      corner(`translate(0 ${size - 4}) scale(1 -1)`, ink),
      corner(`translate(${size} ${size - 4}) scale(-1 -1)`, ink),
    ],
    [110, 110, 110, 110],
  );
}

/** A stack of pages. */
const paper = (): DrawnPicture =>
  picture(
    160,
    160,
    (ink) => [
      box(0, 4, 160, 156, 26, { fill: '#c99f63' }),
      box(2, 2, 156, 152, 25, { fill: '#e9cd98' }),
      box(3, 0, 154, 150, 24, { fill: ink.down('#fffaf0', '#fdf0d5') }),
      box(8, 5, 144, 140, 19, { stroke: '#e4c48c', thick: 3, opacity: 0.7 }),
    ],
    [50, 50, 50, 50],
  );

/** The fold between two open pages. */
const fold = (): DrawnPicture =>
  picture(
    96,
    64,
    (ink) => box(0, 0, 96, 64, 0, { fill: ink.across('#8a5a2b/0', '#8a5a2b/0.34', '#8a5a2b/0') }),
    [0, 20, 0, 20],
  );

/** Colours of packs, by their stars. */
const FOILS: readonly ToneName[] = ['clay', 'green', 'blue', 'purple', 'orange'];
/** The body of a pack begins at `top`, below the strip that is torn off. */
const PACK = { width: 320, height: 440, top: 76 };

/** The zigzag edge of a pack, with its tips pointing up or down. */
const teeth = (y: number, up: boolean): string => {
  const tip = up ? -13 : 13;
  const steps = Array.from({ length: 14 }, (_, i) => `L${30 + i * 20} ${y + tip}L${40 + i * 20} ${y}`).join(
    '',
  );
  return `M20 ${y}${steps}L300 ${y}`;
};

/** Two cards in front of a light, and a row of stars below them. */
function packBody(stars: number): DrawnPicture {
  const body = `M20 ${PACK.top}H300V412H20Z`;
  const tone = tones[FOILS[stars - 1]!];
  const row = Array.from({ length: stars }, (_, i) => (i - (stars - 1) / 2) * 44);
  return picture(PACK.width, PACK.height, (ink) => [
    path(body, { fill: tone.line, stroke: tone.line, thick: 14 }),
    path(`${teeth(412, false)}Z`, { fill: tone.lip, stroke: tone.line, thick: 6 }),
    path(body, { fill: ink.across(tone.deep, tone.base, tone.light, tone.base, tone.deep) }),
    path('M20 392H300', { stroke: tone.lip, thick: 5, opacity: 0.6 }),
    path(`M64 ${PACK.top}L44 392M262 ${PACK.top}L280 392`, { stroke: '#fff', thick: 7, opacity: 0.28 }),
    disc(160, 226, 96, { fill: tone.line, opacity: 0.3 }),
    disc(160, 222, 94, { fill: ink.round('#fffdf0', '#ffefb8', tone.light) }),
    disc(160, 222, 94, { stroke: '#fff', thick: 6, opacity: 0.8 }),
    group(
      { move: 'rotate(-12 160 222)' },
      box(112, 152, 88, 124, 14, { fill: colours.bark, opacity: 0.3, move: 'translate(4 7)' }),
      box(112, 152, 88, 124, 14, { fill: cream.line }),
      box(117, 157, 78, 114, 10, { fill: ink.down('#fff', colours.paper) }),
    ),
    group(
      { move: 'rotate(10 172 226)' },
      box(128, 160, 88, 124, 14, { fill: cream.line }),
      box(133, 165, 78, 114, 10, { fill: ink.down('#fff', colours.paperShade) }),
      star(ink, 172, 224, 27),
    ),
    ...row.map((x) => star(ink, 160 + x, 352, 15)),
  ]);
}

/** The strip that is torn off. */
function packTop(stars: number): DrawnPicture {
  const tone = tones[FOILS[stars - 1]!];
  return picture(PACK.width, PACK.top + 8, (ink) => [
    path(`${teeth(22, true)}V${PACK.top}H20Z`, { fill: tone.line, stroke: tone.line, thick: 14 }),
    path(`${teeth(22, true)}V${PACK.top}H20Z`, {
      fill: ink.across(tone.lip, tone.base, tone.light, tone.base, tone.lip),
    }),
    path(`M20 ${PACK.top - 6}H300`, { stroke: '#fff', thick: 5, dash: '10 12', opacity: 0.75 }),
  ]);
}

/** Colours of the light behind a pack, by its stars. */
const LIGHTS = ['#ffffff', '#c9ff8a', '#9be0ff', '#dca8ff', '#ffe27a'];

const light = (stars: number): DrawnPicture =>
  picture(320, 320, (ink) => {
    const colour = LIGHTS[stars - 1]!;
    return disc(160, 160, 160, { fill: ink.round(`${colour}/0.95`, `${colour}/0.45`, `${colour}/0`) });
  });

/** The glow around a card that is new to the album. */
const halo = (): DrawnPicture =>
  picture(340, 452, (ink) =>
    box(34, 34, 272, 384, 46, { fill: '#fff1a0', filter: ink.blur(15), opacity: 0.95 }),
  );

/** An album with cards that fan out of it. When the season is over, it has a heart and no cards. */
function scene(tone: Tone, isOver: boolean): DrawnPicture {
  return picture(820, 470, (ink) => {
    const card = (x: number, y: number, turn: number, paint: string): string =>
      group(
        { move: `translate(${x} ${y}) rotate(${turn})` },
        box(-62, -88, 132, 184, 20, { fill: colours.bark, opacity: 0.25 }),
        box(-66, -92, 132, 184, 20, { fill: cream.line }),
        box(-61, -87, 122, 174, 16, { fill: ink.down('#fff', colours.paper) }),
        box(-50, -76, 100, 104, 12, { fill: paint }),
        star(ink, 0, -24, 25),
        box(-42, 44, 84, 18, 9, { fill: '#e4c48c' }),
      );
    const fan = isOver
      ? []
      : [
          card(240, 200, -26, tones.blue.base),
          card(580, 200, 26, tones.pink.base),
          card(335, 150, -10, tones.green.base),
          card(485, 150, 10, tones.orange.base),
        ];
    return [
      disc(410, 250, 230, { fill: ink.round('#fff6c8/0.95', '#fff0a8/0.4', '#fff0a8/0') }),
      ...fan,
      box(200, 190, 420, 262, 34, { fill: colours.bark, opacity: 0.4, filter: ink.blur(7) }),
      box(190, 170, 440, 270, 36, { fill: tone.line }),
      box(198, 178, 424, 252, 30, { fill: ink.down(tone.base, tone.deep) }),
      box(212, 192, 396, 224, 22, { stroke: tone.light, thick: 4, dash: '12 11', opacity: 0.6 }),
      path('M236 178V430', { stroke: tone.line, thick: 7, opacity: 0.5 }),
      disc(426, 304, 78, { fill: yellow.line }),
      disc(426, 304, 70, { fill: ink.down(colours.paper, colours.paperShade) }),
      isOver
        ? path('M426 350Q372 314 384 282Q396 258 426 282Q456 258 468 282Q480 314 426 350Z', {
            fill: ink.down(tones.red.light, tones.red.base, tones.red.deep),
            stroke: tones.red.line,
            thick: 6,
          })
        : star(ink, 426, 306, 40),
      ...[
        [150, 110, 20],
        [690, 90, 26],
        [720, 330, 18],
        [110, 330, 22],
      ].map(([x, y, size]) =>
        path(glintPath(x!, y!, size!), { fill: '#fffbe0', stroke: '#ffb820', thick: 3 }),
      ),
    ];
  });
}

const byStars = (name: string, make: (stars: number) => DrawnPicture) =>
  Object.fromEntries([1, 2, 3, 4, 5].map((stars) => [`${name}/${stars}`, make(stars)]));

const icon = (...layers: Look['layers']): PictureRecipe => ({ width: 200, height: 200, look: { layers } });

/** What the seasons share. Only the winter season has a cover and a scene of its own. */
export const albumPictures = (): Record<string, PictureRecipe> => ({
  'card/front': front(),
  'card/place': place(),
  'card/plate': plate(),
  'card/halo': halo(),
  'book/cover': cover(tones.purple),
  'book/cover-winter': cover(tones.blue),
  'book/paper': paper(),
  'book/fold': fold(),
  'scene/start': scene(tones.purple, false),
  'scene/end': scene(tones.purple, true),
  'scene/winter': scene(tones.blue, false),
  ...byStars('pack', packBody),
  ...byStars('strip', packTop),
  ...byStars('light', light),
  'how/order': icon(
    { name: 'clipboard', x: 0.42, y: 0.5, scale: 0.86 },
    { name: 'check-mark-button', x: 0.74, y: 0.72, scale: 0.44 },
  ),
  'how/page': icon({ name: 'wrapped-gift', scale: 0.9 }),
  'how/album': icon({ name: 'trophy', scale: 0.94 }),
});
