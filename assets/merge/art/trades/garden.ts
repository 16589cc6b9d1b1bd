import {
  at,
  blue,
  brimming,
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

const stone = '#8f9ab0';

const statue = (figure: Thing, paint: string): Thing =>
  own('pedestal', paint, at(tint(figure, paint), 0.5, 0.36, 0.78));

/** Garden tools, beds, trees and statues. */
export const garden = {
  'garden-box': [
    small(mark(own('carton', green), 'seedling', 0.66, 0.6), 0.8),
    full('carton-open', green, 'seedling', 'herb'),
    full('crate', green, 'tulip', 'sunflower'),
    inside(hue('bucket', -60), own('trowel', red), own('hand-fork', orange)),
    full('basket', '#8fcf5a', 'tulip', 'rose', 'hibiscus'),
    full('sack-open', '#4f9f4a', own('rake', orange), own('spade', red)),
    full('barrow', green, 'potted-plant', 'tulip', 'sunflower'),
    own('shed', green, at(own('rake', red), 0.5, 0.72, 0.42), at('sunflower', 0.82, 0.72, 0.44)),
    heaped(green, own('can', teal), 'tulip'),
    brimming('chest-open', green, own('trowel', red), 'tulip', 'sunflower'),
    treasure(brimming('chest-royal', green, 'hyacinth', 'sunflower', 'hibiscus')),
  ],
  'garden-tool': [
    own('seeds', pink),
    tint('gloves', '#7cc95a'),
    own('trowel', red),
    own('hand-fork', blue),
    own('shears', green),
    own('can', teal),
    own('rake', blue),
    at(own('spade', gold), 0.5, 0.5, 1, 90),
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
    small(own('boulder', stone), 0.86),
    own('column', stone),
    statue('frog', '#7fb86a'),
    statue('owl', '#996544'),
    statue('swan', '#7f9fc9'),
    'fountain',
    treasure(statue('unicorn', '#f2b021')),
  ],
} satisfies Record<string, Row>;
