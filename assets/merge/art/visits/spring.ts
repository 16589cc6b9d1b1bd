import { at, brimming, full, glinting, gold, heap, mark, own, type Row, red, tint, treasure } from '../brush';
import { levelColour } from '../series';

export const eggs = [
  own('egg', '#ff9fbf', own('stripes', '#ffffff')),
  own('egg', '#8fd0ff', own('spots', '#ffffff')),
  own('egg', '#ffe07a', own('stripes', '#ff8fb3')),
  own('egg', '#b7e58f', own('spots', '#ff9f45')),
];

/** What sits in the Easter basket, lowest level first. */
const easterGuests = [
  'blossom',
  'cherry-blossom',
  'tulip',
  'hibiscus',
  'baby-chick',
  'hatching-chick',
  'front-facing-baby-chick',
  'rabbit-face',
  'ewe',
  'bird',
  'peacock',
];

/** Lunar New Year, St. Patrick and Easter. */
export const spring = {
  'cny-firework': [
    'firecracker',
    heap('firecracker', 'firecracker', 'firecracker'),
    treasure([own('confetti', red), at('rocket', 0.5, 0.54, 0.86)]),
  ],
  'closed-cny-fireworks-box': [mark(own('carton', '#8a4fd0'), 'firecracker', 0.62, 0.58)],
  'open-cny-fireworks-box': [
    glinting(full('carton-open', '#8a4fd0', 'firecracker', 'rocket', 'firecracker'), 3),
  ],
  'patrick-hat': [[at(tint('top-hat', '#4fae4a'), 0.5, 0.5), at('shamrock', 0.52, 0.6, 0.34)]],
  'easter-egg': [...eggs, treasure(own('egg', gold, at('star', 0.5, 0.56, 0.5)))],
  'closed-easter-basket': easterGuests.map((guest, i) => [
    own('basket', levelColour(i), at(own('cover', levelColour(i)), 0.5, 0.42, 0.72)),
    at(guest, 0.5, 0.68, 0.58),
  ]),
  // The basket of the highest level never opens.
  'open-easter-basket': easterGuests
    .slice(0, 10)
    .map((guest, i) => brimming('basket', levelColour(i), eggs[i % 4]!, eggs[(i + 1) % 4]!, guest)),
} satisfies Record<string, Row>;
