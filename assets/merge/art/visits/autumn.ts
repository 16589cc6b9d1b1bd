import {
  at,
  full,
  glinting,
  gold,
  heap,
  mark,
  own,
  type Row,
  red,
  sized,
  type Thing,
  tint,
  treasure,
  violet,
  wood,
} from '../brush';

const pumpkin = own('pumpkin', '#ff8a2b');

const pumpkinPie = (...on: Thing[]) => own('pie', '#f08a3c', ...on);

/** Halloween and Thanksgiving. */
export const autumn = {
  pumpkin: [
    sized(own('pumpkin', '#9cc45a'), 0.72),
    pumpkin,
    heap(pumpkin, own('pumpkin', '#ffb04a')),
    'jack-o-lantern',
    treasure([at(tint('jack-o-lantern', gold), 0.5, 0.6, 0.86), at(tint('top-hat', violet), 0.5, 0.2, 0.5)]),
  ],
  'pumpkin-pie': [
    tint('shortcake', '#f59a4a'),
    'pie',
    treasure([at('pie', 0.5, 0.6, 0.96), at('cloud', 0.5, 0.36, 0.6), at(pumpkin, 0.5, 0.22, 0.5)]),
  ],
  'pumpkin-patch': [
    [at(own('soil', '#7d4b2e'), 0.5, 0.44), at(pumpkin, 0.5, 0.5, 0.5)],
    full('planter', wood, pumpkin, 'leafy-green'),
    full('crate', '#c98f5a', pumpkin, pumpkin),
    treasure(full('barrow', red, pumpkin, pumpkin, 'jack-o-lantern')),
  ],
  'closed-magic-cauldron': [[own('cauldron', '#7be04f'), own('cauldron-lid', '#8d6bd9')]],
  'open-magic-cauldron': [
    glinting(own('cauldron', '#7be04f', at(tint('bubbles', '#9cf06a'), 0.5, 0.24, 0.6)), 2),
  ],
  'closed-big-magic-cauldron': [
    [own('cauldron', '#e05ad0'), own('cauldron-lid', gold), at('skull', 0.5, 0.68, 0.36)],
  ],
  'open-big-magic-cauldron': [
    treasure(
      [
        own('cauldron', '#e05ad0', at(tint('bubbles', '#ff8ae8'), 0.5, 0.28, 0.6)),
        at('skull', 0.5, 0.68, 0.36),
      ],
      '#f3a8ff',
    ),
  ],
  'halloween2024-offerbox': [mark(own('carton', '#7a4fc9'), 'ghost', 0.62, 0.58)],
  'closed-thanksgiving-stove': [mark(own('stove', '#d98a54'), 'maple-leaf', 0.6, 0.5)],
  'open-thanksgiving-stove': [own('stove-hot', '#d98a54', at('pie', 0.5, 0.6, 0.56))],
  'thanksgiving-pumpkin-pie': [
    pumpkinPie(),
    pumpkinPie(at('maple-leaf', 0.5, 0.28, 0.62)),
    treasure(pumpkinPie(at('turkey', 0.5, 0.28, 0.56))),
  ],
} satisfies Record<string, Row>;
