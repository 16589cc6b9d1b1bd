import {
  at,
  blue,
  full,
  gold,
  green,
  heap,
  heaped,
  hue,
  inside,
  mark,
  orange,
  own,
  pink,
  type Row,
  red,
  sized,
  small,
  type Thing,
  teal,
  tint,
  treasure,
  wood,
} from '../brush';

const marble = '#c9ccd9';

const statue = (figure: Thing, stone = marble): Thing =>
  own('pedestal', stone, at(tint(figure, stone), 0.5, 0.36, 0.74));

/** Garden tools, beds, trees and statues. */
export const garden = {
  'garden-box': [
    small(mark(own('carton', green), 'seedling', 0.66, 0.6), 0.8),
    full('carton-open', green, 'seedling', 'herb'),
    full('crate', '#b98a55', 'tulip', 'herb'),
    inside(hue('bucket', -60), own('trowel', red), own('hand-fork', orange)),
    full('basket', '#d99a52', 'tulip', 'sunflower', 'herb'),
    full('sack-open', '#c79a62', own('rake', green), own('spade', red)),
    full('barrow', green, 'potted-plant', 'tulip', 'sunflower'),
    [own('house', green), at(own('spade', red), 0.24, 0.68, 0.5), at('sunflower', 0.76, 0.66, 0.48)],
    heaped(green, own('can', teal), 'tulip'),
    full('chest-open', green, own('trowel', red), 'tulip', 'sunflower'),
    treasure(full('chest-open', gold, 'rose', 'hibiscus', 'sunflower')),
  ],
  'garden-tool': [
    own('seeds', pink),
    tint('gloves', '#7cc95a'),
    sized(own('trowel', red), 1.14),
    sized(own('hand-fork', blue), 1.14),
    own('shears', green),
    own('can', teal),
    own('rake', blue),
    own('spade', gold),
    own('hose', green),
    own('barrow', red),
    own('mower', orange),
    treasure('tractor'),
  ],
  'plant-box': [
    at(own('pot', '#d9734f'), 0.5, 0.34),
    full('pot', '#d9734f', 'seedling'),
    full('planter', wood, 'seedling', 'seedling', 'seedling'),
    full('planter', '#5f9fe0', 'herb', 'potted-plant', 'herb'),
    treasure(full('planter', '#e88a3a', 'tulip', 'rose', 'sunflower')),
  ],
  'plant-flower': ['blossom', 'tulip', 'sunflower', 'rose', treasure('bouquet')],
  'plant-tree': [
    'seedling',
    full('pot', teal, 'herb'),
    sized(own('tree', '#6cc25a'), 0.82),
    'deciduous-tree',
    treasure(
      own(
        'tree',
        '#4fae4a',
        ...[
          [0.27, 0.42],
          [0.72, 0.42],
          [0.5, 0.22],
          [0.5, 0.5],
        ].map(([x, y]) => at('red-apple', x!, y!, 0.3)),
      ),
    ),
  ],
  'tree-apple': [
    'green-apple',
    'red-apple',
    heap('red-apple', 'green-apple', 'red-apple'),
    full('basket', '#c98f4e', 'red-apple', 'green-apple', 'red-apple'),
    treasure(tint('red-apple', gold)),
  ],
  'garden-statue': [
    'rock',
    at(own('pedestal', marble), 0.5, 0.28),
    statue('frog', '#a6cf95'),
    statue('owl', '#d9b184'),
    statue('swan'),
    'fountain',
    treasure(statue('unicorn', '#f2c04a')),
  ],
} satisfies Record<string, Row>;
