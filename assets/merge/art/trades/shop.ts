import {
  at,
  blue,
  brimming,
  cardboard,
  full,
  gold,
  green,
  heap,
  heaped,
  hue,
  mark,
  orange,
  own,
  pink,
  type Row,
  red,
  sized,
  small,
  steel,
  type Thing,
  teal,
  tint,
  treasure,
  violet,
} from '../brush';

const roll = (paint: string) => own('roll', paint);

/** A roll of coloured paper. */
const dyedRoll = (paint: string) => tint(roll(paint), paint);

/** Four of the same thing, seen through the wrapping. */
const packed = (one: Thing) => [0.32, 0.68].flatMap((x) => [0.37, 0.7].map((y) => at(one, x, y, 0.36)));

/** Six rolls: three, on them two, and one on top. */
const pyramid = (paints: readonly string[]) =>
  [
    [0.5, 0.2],
    [0.33, 0.47],
    [0.67, 0.47],
    [0.18, 0.76],
    [0.5, 0.76],
    [0.82, 0.76],
  ].map(([x, y], i) => at(dyedRoll(paints[i % paints.length]!), x!, y!, 0.42));

/** Furniture, and what a bathroom needs. Items called "crane" are taps. */
export const shop = {
  'shop-box': [
    small(mark(own('carton', orange), 'label', 0.66, 0.6), 0.8),
    full('carton-open', orange, own('lamp-floor', violet), 'teddy-bear'),
    full('bag', orange, own('lamp-floor', pink), own('stool', red)),
    'shopping-bags',
    full('cart', orange, own('lamp-floor', blue), own('stool', red)),
    own(
      'platform',
      orange,
      at(own('sofa', pink), 0.58, 0.5, 0.66),
      at(own('nightstand', teal), 0.42, 0.2, 0.38),
      at(own('lamp-desk', violet), 0.74, 0.2, 0.4),
    ),
    'delivery-truck',
    own('store', orange, at(own('armchair', teal), 0.39, 0.66, 0.32)),
    heaped(orange, own('armchair', teal), own('lamp-floor', pink)),
    brimming('chest-open', orange, 'chair', own('lamp-floor', violet), own('armchair', red)),
    treasure(brimming('chest-royal', orange, own('armchair', pink), own('chandelier', blue), 'teddy-bear')),
  ],
  'shop-furniture': [
    own('stool', red),
    'chair',
    own('table', '#d99a52'),
    own('armchair', green),
    own('sofa', orange),
    'bed',
    'file-cabinet',
    'mantelpiece-clock',
    'couch-and-lamp',
    'television',
    own('fridge', '#ffa9bd'),
    treasure(own('piano', '#a8553a')),
  ],
  'shop-storage': [
    own('carton-open', cardboard),
    own('basket', '#d99a52', at(own('cloths', pink), 0.5, 0.36, 0.62)),
    full('crate', '#a8703f', 'books', 'amphora'),
    own('nightstand', '#b5774a'),
    own(
      'shelf',
      '#d98f5a',
      ...['books', 'amphora'].map((thing, i) => at(thing, 0.34 + i * 0.32, 0.32, 0.34)),
      at('teddy-bear', 0.5, 0.7, 0.36),
    ),
    own('dresser', '#d99a52'),
    own('cupboard', '#b5603f'),
    treasure(own('wardrobe', '#a85f3a')),
  ],
  'shop-crane': [
    small(own('faucet-old', '#c98a5a'), 0.86),
    own('faucet-old', steel),
    own('faucet', '#8fb4e8'),
    own('faucet-pair', '#9fb4d9'),
    own('faucet-shower', steel),
    treasure(own('faucet-shower', gold)),
  ],
  'shop-crane-broken': [
    [own('faucet-old', '#a5785c'), own('leak', steel)],
    [own('faucet', '#8d93ad'), own('leak', steel)],
    [own('puddle', blue), { ...own('faucet-pair', '#a5603c'), turn: -16 }, own('leak', steel)],
  ],
  'crane-plumbing': [
    own('gasket', '#c9503f'),
    own('pipe', '#e0844a'),
    own('elbow', '#5f9fe0'),
    own('valve', red),
    own('siphon', steel),
    'plunger',
    own('cabin', '#7f9fd0'),
    own('washbasin', '#a9c4f2'),
    'toilet',
    treasure(hue('bathtub', 160)),
  ],
  'toilet-paper': [
    sized(roll(blue), 0.66),
    heap(roll(blue), roll(blue)),
    heap(roll(blue), roll(blue), roll(blue)),
    sized(own('pack', blue, ...packed(roll(blue))), 0.86),
    [own('pack', pink, ...packed(dyedRoll(pink))), at('ribbon', 0.5, 0.12, 0.4)],
    pyramid([pink, blue, green, violet, orange, teal]),
    brimming('basket', violet, dyedRoll(green), dyedRoll(pink), dyedRoll(blue)),
    treasure(pyramid(['#f5a614'])),
  ],
} satisfies Record<string, Row>;
