import {
  at,
  blue,
  brimming,
  full,
  glinting,
  gold,
  green,
  heap,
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
import { levelColour, pairs } from '../series';

const bauble = (paint: string, ...sign: Thing[]) => own('bauble', paint, ...sign);
const bulb = (paint: string) => own('fairylight', paint);
const snowball = own('ball', '#d9ecff');
const fir = '#1f7a55';

/** What the New Year stove bakes, lowest level first. */
const bakes: readonly Thing[] = [
  own('cookie', '#d9a066', at('star', 0.5, 0.5, 0.62)),
  own('gingerbread', '#c9824a'),
  'pretzel',
  'croissant',
  'cupcake',
  'pie',
  own('cake-layer', '#e0567f'),
  'birthday-cake',
  own('cake-three', '#ff8fb3'),
];

/** Where the decorations hang on the spruce, in the order in which they are hung. */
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
  [0.36, 0.58, own('candlestick', gold)],
  [0.64, 0.4, 'star'],
  [0.44, 0.28, bauble(orange)],
];

/** The spruce grows with each decoration. It stands a little to the right, as one is shown beside it. */
const spruce = (hung: number): Thing[] =>
  small(
    ['evergreen-tree', ...twigs.slice(0, hung).map(([x, y, thing]) => at(thing, x, y, 0.24))],
    0.72 + hung * 0.018,
  ).map((part) => ({ ...part, x: part.x! + 0.08, y: part.y! - 0.04 }));

/** The New Year board. */
export const winter = {
  'ny-giftbox': [
    mark(own('gift', red), 'snowflake', 0.7, 0.42),
    mark(own('gift', '#3fa55a'), 'star', 0.7, 0.42),
  ],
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
    mark(own('sack', '#b98a5f'), 'sheaf-of-rice', 0.64, 0.6),
    own('dough', '#eebc6f'),
    treasure(own('dough', '#eebc6f', at('star', 0.32, 0.64, 0.42), at('red-heart', 0.66, 0.66, 0.38))),
  ],
  ...pairs('ny-stove', bakes, {
    closed: (bake) => [at(own('stove', '#7f8fc0'), 0.5, 0.47, 0.92), at(bake, 0.5, 0.64, 0.7)],
    open: (bake, level) =>
      treasure(
        [at(own('stove-hot', levelColour(level)), 0.5, 0.47, 0.92), at(bake, 0.5, 0.64, 0.7)],
        '#ff9a4a',
        2,
      ),
  }),
  'ny-cookies': [
    own('cookie', '#d9a066', at('snowflake', 0.5, 0.5, 0.6)),
    [own('gingerbread', '#d99a5a'), at(own('bow', green), 0.5, 0.42, 0.44)],
    own('gingerhouse', '#ff86ac'),
    treasure(own('jar', green, at(own('gingerbread', '#c9824a'), 0.5, 0.62, 0.66))),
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
    mark(own('carton', fir), bauble(red), 0.62, 0.56),
    full('carton-open', fir, bauble(red), bauble(yellow)),
    full('crate', '#8fb4e0', bauble(red), 'bell', bauble(violet)),
    treasure(brimming('chest-open', fir, bauble(red), bauble(blue), 'star')),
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
    treasure(
      own(
        'wreath',
        '#3fa55a',
        at(bauble(red), 0.2, 0.36, 0.3),
        at(bauble(gold), 0.8, 0.36, 0.3),
        at(bauble(blue), 0.5, 0.14, 0.3),
        at('ribbon', 0.5, 0.78, 0.52),
      ),
    ),
  ],
  'ny-light': [
    sized(bulb(red), 0.76),
    heap(bulb(red), bulb(green)),
    heap(bulb(red), bulb(green), bulb(blue)),
    own('lantern', red),
    own('sparkler', gold),
    [at(own('garland', violet), 0.5, 0.34), at(own('garland', orange), 0.5, 0.64)],
    treasure([
      at(own('garland', violet), 0.5, 0.3),
      at(own('garland', red), 0.5, 0.68),
      at(own('star', gold), 0.5, 0.46, 0.74),
    ]),
  ],
  ...pairs('ny-spruce', twigs, {
    closed: ([, , thing], index) => [
      ...spruce(index),
      // A snowball lies at the foot of a spruce that waits for its decoration.
      at(own('ball', snow), 0.78, 0.86, 0.26),
      at(thing, 0.3, 0.7, 0.56),
    ],
    open: ([, , thing], index) =>
      glinting([...spruce(index + 1), at('glowing-star', 0.58, 0.13, 0.34), at(thing, 0.3, 0.7, 0.56)], 3),
  }),
  'ny-socks': [
    'socks',
    own('stocking', red),
    own('stocking', green, at(own('cane', red), 0.56, 0.22, 0.44)),
    treasure(
      own('stocking', violet, at('wrapped-gift', 0.36, 0.19, 0.34), at('teddy-bear', 0.64, 0.19, 0.36)),
    ),
  ],
  'ny-lollipop': [
    sized('candy', 0.76),
    small(own('cane', green), 0.86),
    [own('cane', red), at(own('bow', green), 0.4, 0.6, 0.56)],
    [
      at({ ...own('cane', green), flip: true }, 0.36, 0.48, 0.94, 14),
      at(own('cane', red), 0.64, 0.48, 0.94, -14),
      at(own('bow', gold), 0.5, 0.72, 0.6),
    ],
    sized(own('lolly', '#2fb5aa'), 0.9),
    [
      at(own('cane', green), 0.5, 0.36, 0.74),
      at(own('lolly', '#9a78f2'), 0.3, 0.42, 0.66, -22),
      at(own('lolly', '#ff8f2e'), 0.7, 0.42, 0.66, 22),
      at(own('bow', red), 0.5, 0.8, 0.56),
    ],
    treasure(sized(own('lolly', '#ff3f7c'), 1.08)),
  ],
  'ny-clothes': [
    tint('gloves', blue),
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
    sized('snowman-without-snow', 0.8),
    [at('snowman-without-snow', 0.44, 0.5, 0.96), at('broom', 0.8, 0.5, 0.66), at('bird', 0.2, 0.8, 0.36)],
    treasure([
      at('evergreen-tree', 0.2, 0.5, 0.7),
      at('snowman-without-snow', 0.54, 0.56, 0.92),
      at(own('santahat', red), 0.55, 0.2, 0.5),
      at('wrapped-gift', 0.82, 0.8, 0.42),
    ]),
  ],
  'ny-snowflake': [
    sized('snowflake', 0.66),
    heap('snowflake', 'snowflake'),
    heap('snowflake', 'snowflake', 'snowflake'),
    glinting(tint('snowflake', violet), 2),
    treasure(tint('snowflake', gold)),
  ],
  'ny-giftbag': [full('sack-open', '#d9404f', 'wrapped-gift', own('cane', red), 'teddy-bear')],
  'ny-postcards': [
    tint('envelope', '#8fb4f0'),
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
    mark(own('carton', '#9fc8f0'), 'snowflake', 0.62, 0.58),
    mark(own('crate', '#9fc8f0'), 'snowman', 0.6, 0.62),
    treasure(mark(own('chest', '#8fc0f5'), 'snowflake', 0.36, 0.56)),
  ],
} satisfies Record<string, Row>;
