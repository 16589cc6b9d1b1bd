import { box, disc, group, type Insets, type Picture, path, picture } from './draw';
import { colours, tones } from './palette';

const { wood, green, cream } = tones;
const insets: Insets = [56, 56, 56, 60];

/** Framed parchment. The frame is green once everything for the order is there. */
function card(ready: boolean): Picture {
  const edge = ready ? green : wood;
  const paper = ready ? ['#fbffe6', '#e8f8b9', '#d6ef97'] : ['#fffaea', '#fdeecb', '#f6dda6'];
  return picture(
    200,
    200,
    (ink) => [
      box(6, 12, 188, 184, 40, { fill: colours.bark, opacity: 0.35, filter: ink.blur(4) }),
      box(5, 4, 190, 186, 40, { fill: edge.line }),
      box(10, 9, 180, 176, 35, { fill: edge.lip }),
      box(10, 9, 180, 168, 35, { fill: ink.down(edge.light, edge.base, edge.deep) }),
      box(20, 19, 160, 148, 27, { fill: edge.line, opacity: 0.75 }),
      box(22, 22, 156, 144, 25, { fill: ink.down(...paper) }),
      box(26, 26, 148, 136, 21, { stroke: '#fff', thick: 3, opacity: 0.8 }),
    ],
    insets,
  );
}

/** The ring around a round portrait; the portrait shows through its middle. */
function portraitFrame(ready: boolean): Picture {
  const tone = ready ? green : tones.yellow;
  return picture(176, 176, (ink) => [
    disc(88, 93, 77, { stroke: colours.bark, thick: 14, opacity: 0.3, filter: ink.blur(3) }),
    disc(88, 86, 74, { stroke: tone.line, thick: 22 }),
    disc(88, 86, 74, { stroke: ink.down(tone.light, tone.base, tone.lip), thick: 13 }),
    disc(88, 86, 77.5, { stroke: '#fff', thick: 2.5, opacity: 0.6 }),
  ]);
}

/** The place of an item that the order asks for. It is green once the item is there. */
function partSlot(present: boolean): Picture {
  const line = present ? green.line : '#c9995b';
  const fill = present ? ['#bce873', '#e1f8b4'] : ['#ecc98f', '#f9e4b8'];
  return picture(116, 116, (ink) => [
    box(4, 4, 108, 108, 28, { fill: line }),
    box(8, 8, 100, 100, 24, { fill: ink.down(...fill) }),
    box(11, 80, 94, 25, 14, { fill: '#fff', opacity: 0.35 }),
  ]);
}

/** What an order pays, in a pill over the card's edge. */
const rewardPill = () =>
  picture(
    152,
    72,
    (ink) => [
      box(4, 7, 144, 62, 31, { fill: colours.bark, opacity: 0.3, filter: ink.blur(2.5) }),
      box(4, 3, 144, 62, 31, { fill: cream.line }),
      box(9, 8, 134, 52, 26, { fill: ink.down('#ffffff', '#fff0cc') }),
    ],
    [40, 34, 40, 36],
  );

/** Colour of each flag, and how deep the string hangs there. */
const flags = [
  ['red', 15],
  ['yellow', 20],
  ['teal', 21],
  ['pink', 18],
  ['blue', 12],
  ['yellow', 18],
  ['red', 21],
  ['teal', 20],
  ['pink', 15],
] as const;

/** Flags along the upper edge of the cards that belong to a running event. */
const garland = (): Picture =>
  picture(352, 54, (ink) => [
    path('M4 7Q90 33 176 13Q262 33 348 7', { stroke: colours.bark, thick: 5 }),
    ...flags.map(([tone, y], i) => {
      const { light, base, deep, line } = tones[tone];
      return path(`M${10 + 38 * i} ${y}h28l-14 25Z`, {
        fill: ink.down(light, base, deep),
        stroke: line,
        thick: 4,
      });
    }),
  ]);

/** A cup of tea for the moments without orders. */
const restCup = () =>
  picture(176, 176, (ink) => [
    path('M66 54Q56 42 66 32Q76 22 66 10M96 54Q86 42 96 32Q106 22 96 10', {
      stroke: '#fff',
      thick: 9,
      opacity: 0.9,
    }),
    group({ opacity: 0.3, filter: ink.blur(4) }, box(20, 146, 132, 20, 10, { fill: colours.bark })),
    path('M124 82Q158 76 154 104Q150 128 116 126', { stroke: tones.blue.line, thick: 22 }),
    path('M124 82Q158 76 154 104Q150 128 116 126', { stroke: tones.blue.base, thick: 11 }),
    path('M30 66H130V104Q130 150 80 150Q30 150 30 104Z', {
      fill: ink.down(tones.blue.light, tones.blue.base, tones.blue.deep),
      stroke: tones.blue.line,
      thick: 7,
    }),
    path('M46 84V104Q46 122 56 132', { stroke: '#fff', thick: 8, opacity: 0.65 }),
    path('M80 126Q58 110 60 98Q62 88 71 89Q78 90 80 97Q82 90 89 89Q98 88 100 98Q102 110 80 126Z', {
      fill: '#fff',
    }),
  ]);

export const orderPictures = (): Record<string, Picture> => ({
  'orders/card': card(false),
  'orders/card-ready': card(true),
  'orders/portrait-frame': portraitFrame(false),
  'orders/portrait-frame-ready': portraitFrame(true),
  'orders/part': partSlot(false),
  'orders/part-present': partSlot(true),
  'orders/reward': rewardPill(),
  'orders/rest': restCup(),
  'orders/garland': garland(),
});
