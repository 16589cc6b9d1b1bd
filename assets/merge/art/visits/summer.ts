import {
  at,
  blue,
  brimming,
  full,
  glinting,
  gold,
  hue,
  orange,
  own,
  pink,
  type Row,
  red,
  small,
  steel,
  teal,
  tint,
  treasure,
  violet,
  yellow,
} from '../brush';
import { levelColour, pairs } from '../series';

/** Fruits for the blender, each with the colour of its juice, lowest level first. */
const juices: readonly [fruit: string, juice: string][] = [
  ['strawberry', '#ff6078'],
  ['lemon', '#ffe24f'],
  ['kiwi-fruit', '#93d34c'],
  ['blueberries', '#6d74ea'],
  ['tangerine', '#ff9c3f'],
  ['cherries', '#d9304f'],
  ['banana', '#ffe9a0'],
  ['watermelon', '#ff7a85'],
  ['grapes', '#9a5fd9'],
  ['peach', '#ffb58f'],
  ['lime', '#b9e04f'],
  ['pear', '#d3df6a'],
  ['mango', '#ffb52e'],
  ['red-apple', '#f0575a'],
  ['coconut', '#f3ece0'],
  ['melon', '#c7e79a'],
  ['green-apple', '#e6f08c'],
  ['carrot', '#ff8534'],
  ['avocado', '#7fae4a'],
  ['pineapple', '#ffd23a'],
];

/** The day at the pool, and the office parties. */
export const summer = {
  'pool-pump': [
    small(own('pump', steel), 0.82),
    own('pump', red),
    [own('pump', blue), at(own('bubbles', blue), 0.8, 0.3, 0.56)],
    [at(own('pump', teal), 0.44, 0.5, 0.92), at('ring-buoy', 0.76, 0.34, 0.4)],
    treasure(own('pump', gold)),
  ],
  'swim-ring': [
    small(own('ring', blue), 0.84),
    'ring-buoy',
    [at('duck', 0.5, 0.32, 0.6), at(own('ring', yellow), 0.5, 0.58)],
    [at('flamingo', 0.5, 0.3, 0.66), at(own('ring', pink), 0.5, 0.58)],
    [at('swan', 0.5, 0.32, 0.62), at(own('ring', teal), 0.5, 0.58)],
    treasure([at('unicorn', 0.5, 0.3, 0.62), at(own('ring', violet), 0.5, 0.58)]),
  ],
  'fruit-basket': [
    full('basket', '#6fc9a8', 'cherries'),
    brimming('basket', '#f5a04a', 'strawberry', 'lemon'),
    brimming('basket', '#e0567f', 'grapes', 'pear', 'tangerine'),
    full('crate', '#c98f5a', 'watermelon', 'banana', 'peach'),
    treasure(brimming('basket', gold, 'grapes', 'watermelon', 'pineapple')),
  ],
  fruit: [
    'cherries',
    'strawberry',
    'lemon',
    'kiwi-fruit',
    'tangerine',
    'pear',
    'peach',
    'grapes',
    'watermelon',
    treasure('pineapple'),
  ],
  cocktail: [
    'beverage-box',
    'cup-with-straw',
    'cocktail-glass',
    'tropical-drink',
    treasure([
      at('coconut', 0.5, 0.6, 0.86),
      at(own('umbrella', pink), 0.7, 0.24, 0.46, 24),
      at('cherries', 0.3, 0.24, 0.38),
    ]),
  ],
  ...pairs('blender', juices, {
    closed: ([fruit, juice], level) => [
      at(own('blender', juice), 0.56, 0.5, 0.96),
      at(own('blender-lid', levelColour(level)), 0.56, 0.5, 0.96),
      at(fruit, 0.3, 0.7, 0.58),
    ],
    open: ([fruit, juice]) =>
      glinting([
        at(own('blender', juice, at(fruit, 0.5, 0.18, 0.56)), 0.6, 0.52, 0.94),
        at(own('shake', juice), 0.25, 0.7, 0.58),
      ]),
  }),
  'new-cocktail': [
    own('shake', '#ff8fb0', at('strawberry', 0.3, 0.2, 0.46)),
    'bubble-tea',
    [tint('cocktail-glass', '#5fc95a'), at('hibiscus', 0.72, 0.3, 0.5)],
    treasure([
      at(hue('tropical-drink', 250), 0.46, 0.52, 0.96),
      at(own('umbrella', orange), 0.74, 0.3, 0.5, 24),
    ]),
  ],
  'new-blender': [
    glinting([own('blender', '#ff7ab8', at('star', 0.5, 0.52, 0.4)), own('blender-lid', gold)], 2),
  ],
} satisfies Record<string, Row>;
