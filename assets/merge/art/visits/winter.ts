import {
  at,
  blue,
  full,
  glinting,
  gold,
  green,
  heap,
  hue,
  mark,
  orange,
  own,
  pink,
  type Row,
  red,
  sized,
  small,
  snow,
  type Thing,
  teal,
  tint,
  treasure,
  violet,
  yellow,
} from '../brush';
import { pairs } from '../series';

const bauble = (paint: string, ...sign: Thing[]) => own('bauble', paint, ...sign);
const bulb = (paint: string) => tint('light-bulb', paint);
const snowball = own('ball', snow);

/** What the New Year stove bakes, lowest level first. */
const bakes: readonly Thing[] = [
  own('cookie', '#d9a066'),
  own('gingerbread', '#c9824a'),
  'pretzel',
  'croissant',
  'cupcake',
  'pie',
  own('cake-layer', '#e0567f'),
  'birthday-cake',
  own('cake-three', '#ff8fb3'),
];

/** Where the spruce carries its decorations, in the order they are hung. */
const twigs: readonly [x: number, y: number, thing: Thing][] = [
  [0.34, 0.7, bauble(red)],
  [0.62, 0.72, bauble(blue)],
  [0.48, 0.6, bauble(yellow)],
  [0.4, 0.46, bauble(violet)],
  [0.6, 0.52, bauble(pink)],
  [0.52, 0.36, bauble(teal)],
  [0.26, 0.62, 'bell'],
  [0.74, 0.62, 'ribbon'],
  [0.5, 0.78, own('cane', red)],
  [0.36, 0.58, 'candle'],
  [0.64, 0.4, 'star'],
  [0.44, 0.28, bauble(orange)],
];

const spruce = (hung: number): Thing[] => [
  'evergreen-tree',
  ...twigs.slice(0, hung).map(([x, y, thing]) => at(thing, x, y, 0.22)),
];

/** The New Year board. */
export const winter = {
  'ny-giftbox': [own('gift', red), own('gift', '#3fa55a')],
  'open-ny-giftbox': [
    full('gift-open', red, bauble(blue), own('cane', red)),
    full('gift-open', '#3fa55a', 'teddy-bear', bauble(red), own('cane', green)),
  ],
  'ny-fridge': [
    small(own('fridge', '#8fc8f5'), 0.86),
    own('fridge', red, at('snowflake', 0.5, 0.62, 0.34)),
    own('fridge-open', '#8fc8f5', at('glass-of-milk', 0.44, 0.28, 0.26), at('egg', 0.68, 0.3, 0.24)),
    treasure(
      own(
        'fridge-open',
        gold,
        at('glass-of-milk', 0.44, 0.27, 0.26),
        at('egg', 0.68, 0.29, 0.24),
        at('butter', 0.56, 0.5, 0.28),
        at('cheese-wedge', 0.56, 0.74, 0.28),
      ),
    ),
  ],
  'ny-dough': [
    'egg',
    'butter',
    mark(own('sack', '#f0e6d2'), 'sheaf-of-rice', 0.66, 0.5),
    own('dough', '#f0cf96'),
    treasure(own('dough', '#f0cf96', at('star', 0.34, 0.5, 0.36), at('red-heart', 0.64, 0.56, 0.32))),
  ],
  ...pairs('ny-stove', bakes, {
    closed: (bake) =>
      own(
        'stove',
        '#a9b6d9',
        at(
          { ...(typeof bake === 'string' ? { name: bake } : bake), saturation: 0.1, opacity: 0.6 },
          0.5,
          0.6,
          0.38,
        ),
      ),
    open: (bake) => own('stove-hot', red, at(bake, 0.5, 0.6, 0.42)),
  }),
  'ny-cookies': [
    own('cookie', '#d9a066', at('snowflake', 0.5, 0.5, 0.6)),
    own('gingerbread', '#c9824a'),
    own('house', '#c9824a', at('candy', 0.5, 0.72, 0.36)),
    treasure(own('jar', green, at(own('gingerbread', '#c9824a'), 0.5, 0.62, 0.58))),
  ],
  'ny-cocoa': [
    'beans',
    'chocolate-bar',
    tint('teapot', '#a8653a'),
    own('mug', blue),
    own('mug', green, at('cloud', 0.44, 0.22, 0.54)),
    treasure(own('mug', red, at('cloud', 0.44, 0.22, 0.54), at(own('cane', red), 0.7, 0.2, 0.5, 20))),
  ],
  'ny-decorbox': [
    mark(own('carton', '#3fa55a'), bauble(red), 0.68, 0.4),
    full('carton-open', red, bauble(blue), bauble(yellow)),
    full('crate', '#8fb4e0', bauble(red), 'bell', bauble(violet)),
    treasure(full('chest-open', '#3fa55a', bauble(red), 'star', bauble(blue))),
  ],
  'ny-decor': [
    small(bauble(red), 0.84),
    bauble(blue, own('band', '#ffffff')),
    'ribbon',
    'bell',
    bauble(violet, at('star', 0.5, 0.57, 0.4)),
    bauble(pink, own('stripes', '#ffffff')),
    bauble(teal, at('snowflake', 0.5, 0.57, 0.46)),
    'dove',
    [own('star', red), at(own('star', yellow), 0.5, 0.51, 0.6)],
    treasure([
      at('pine-decoration', 0.5, 0.52, 0.94),
      at(bauble(red), 0.24, 0.6, 0.34),
      at(bauble(gold), 0.76, 0.62, 0.34),
    ]),
  ],
  'ny-light': [
    sized(bulb(red), 0.76),
    heap(bulb(red), bulb(green)),
    heap(bulb(red), bulb(green), bulb(blue)),
    'diya-lamp',
    'sparkler',
    own('garland', violet),
    treasure([at(own('star', gold), 0.5, 0.38, 0.7), at(own('garland', red), 0.5, 0.66, 0.92)]),
  ],
  ...pairs('ny-spruce', twigs, {
    closed: (_, index) => [
      ...spruce(index),
      at(own('ball', snow), 0.28, 0.86, 0.26),
      at(own('ball', snow), 0.72, 0.87, 0.22),
    ],
    open: (_, index) => glinting([...spruce(index + 1), at('glowing-star', 0.5, 0.15, 0.3)], 2),
  }),
  'ny-socks': [
    'socks',
    own('stocking', red),
    own('stocking', green, at(own('cane', red), 0.56, 0.16, 0.44)),
    treasure(
      own('stocking', violet, at('wrapped-gift', 0.36, 0.14, 0.34), at('teddy-bear', 0.64, 0.13, 0.36)),
    ),
  ],
  'ny-lollipop': [
    sized('candy', 0.76),
    own('cane', green),
    own('cane', red),
    heap(own('cane', red), own('cane', green)),
    hue('lollipop', 90),
    heap(hue('lollipop', 90), hue('lollipop', 120), own('cane', red)),
    treasure(hue('lollipop', 200)),
  ],
  'ny-clothes': [
    tint('gloves', red),
    'scarf',
    own('santahat', red),
    'womans-boot',
    treasure(tint('coat', '#e0404f')),
  ],
  'ny-sleigh': [
    'sled',
    own('sleigh', red),
    own('sleigh', green, at('wrapped-gift', 0.5, 0.3, 0.44)),
    treasure([
      at(
        own('sleigh', violet, at('wrapped-gift', 0.4, 0.26, 0.44), at('teddy-bear', 0.64, 0.26, 0.44)),
        0.37,
        0.56,
        0.74,
      ),
      at('deer', 0.8, 0.56, 0.44),
    ]),
  ],
  'ny-snowman': [
    sized(snowball, 0.6),
    heap(snowball, snowball),
    [at(snowball, 0.5, 0.68, 0.66), at(snowball, 0.5, 0.3, 0.48)],
    'snowman-without-snow',
    'snowman',
    treasure([at('snowman', 0.5, 0.54, 0.92), at(own('santahat', red), 0.5, 0.16, 0.44)]),
  ],
  'ny-snowflake': [
    sized('snowflake', 0.66),
    heap('snowflake', 'snowflake'),
    heap('snowflake', 'snowflake', 'snowflake'),
    tint('snowflake', violet),
    treasure(tint('snowflake', gold)),
  ],
  'ny-giftbag': [full('sack-open', '#d9404f', 'wrapped-gift', own('cane', red), 'teddy-bear')],
  'ny-postcards': [
    'envelope',
    own('card', blue, at('snowflake', 0.5, 0.5, 0.56)),
    own('card', green, at('evergreen-tree', 0.5, 0.5, 0.56)),
    own('card', violet, at('snowman', 0.5, 0.5, 0.56)),
    own('card', red, at('santa-claus', 0.5, 0.5, 0.56)),
    treasure(own('card', gold, at('christmas-tree', 0.5, 0.5, 0.6))),
  ],
  'ny-snowglobe': [
    own('globe', blue, at('evergreen-tree', 0.5, 0.44, 0.5)),
    own('globe', red, at('house', 0.5, 0.46, 0.5)),
    own('globe', green, at('snowman', 0.5, 0.45, 0.5)),
    treasure(own('globe', gold, at('castle', 0.5, 0.44, 0.54))),
  ],
  'ny-box': [
    mark(own('carton', '#9fc8f0'), 'snowflake', 0.68, 0.44),
    mark(own('crate', '#9fc8f0'), 'snowman', 0.68, 0.5),
    treasure(mark(own('chest', '#5f9fe8'), 'snowflake', 0.3, 0.36)),
  ],
} satisfies Record<string, Row>;
