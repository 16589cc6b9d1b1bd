import {
  at,
  beside,
  blue,
  brimming,
  bronze,
  cardboard,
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
  plated,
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
  wood,
} from './brush';

const ruby = '#f0365c';
const gem = own('gem', ruby);
const coins = own('coins', '#ffb02e');
const coinBag: Thing = own('sack', '#d9824a', at('coin', 0.5, 0.64, 0.52));
const brimmingChest = (paint: string, thing: Thing) => [brimming('chest-open', paint, thing, thing, thing)];
const bolt = own('bolt', '#ffc21f');
const blueBolt = own('bolt', '#2f9bff');
/** On a ball, because a bare bolt stands for energy itself. */
const spark = own('ball', '#4f8de0', at(bolt, 0.5, 0.5, 0.74));
const festiveSpark = own('ball', '#ffb6cf', at(blueBolt, 0.5, 0.5, 0.74));
/** As bright as the icon of experience points. */
const star: Thing = { name: 'star', light: 1.14 };
const bigStar: Thing = { name: 'glowing-star', light: 1.14 };

const forged = (thing: string) => (metal?: string) => (metal ? tint(thing, metal) : thing);

/** The levels of a booster, in ever finer metal: the fourth and fifth on a disc, the last with wings. */
const booster = (forge: (metal?: string) => Thing, light: string, dark: string): Row => [
  forge('#b58a6c'),
  forge(steel),
  forge(),
  plated(forge(), light, steel),
  glinting(plated(forge(gold), dark, gold)),
  treasure([own('wings', light), at(forge(gold), 0.5, 0.5, 0.68)]),
];

/** The webs stay inside the box: outside it, the white rim of the picture would thicken every thread. */
const cobwebs = [
  at(own('web', '#ffffff'), 0.25, 0.53, 0.3),
  { ...at(own('web', '#ffffff'), 0.75, 0.53, 0.3), flip: true },
];
const webbed = (paint: string, sign: Thing): Thing[] => [
  { ...own('carton', paint), saturation: 0.75 },
  ...cobwebs,
  at(sign, 0.5, 0.64, 0.64),
];

const tree = (paint: string, gems: number, scale = 1): Thing => ({
  ...own(
    'tree',
    paint,
    ...[
      [0.26, 0.42],
      [0.74, 0.42],
      [0.5, 0.2],
      [0.5, 0.52],
      [0.26, 0.2],
      [0.74, 0.2],
    ]
      .slice(0, gems)
      .map(([x, y]) => at(gem, x!, y!, 0.34)),
  ),
  scale,
});

/** What is in neither `trades` nor `visits`: money, energy, boosters, chests and gifts. */
export const everyday = {
  // Of similar colours, so that the items outside of closed cells catch the eye.
  box: [
    own('closed-cell', '#b5835a'),
    own('closed-cell-up', '#b07e55'),
    own('closed-cell-home', '#ab7a52'),
  ].map((lid) => ({ layers: [lid], isFlat: true })),
  money: [
    sized('coin', 0.8),
    heap('coin', 'coin'),
    heap('coin', 'coin', 'coin'),
    coins,
    coinBag,
    treasure([
      ...brimmingChest('#9a5a34', 'coin'),
      at('coin', 0.16, 0.86, 0.3),
      at('coin', 0.86, 0.87, 0.26),
    ]),
  ],
  cup: [
    sized(own('goblet', bronze), 0.84),
    own('goblet', steel),
    own('goblet', gold),
    'trophy',
    treasure([at('trophy', 0.5, 0.58, 0.86), at('crown', 0.5, 0.16, 0.42)]),
  ],
  ruby: [
    sized(own('shard', ruby), 0.8),
    gem,
    heap(gem, gem, gem),
    full('sack-open', '#8d5bd6', gem, gem, gem),
    treasure(brimmingChest('#2f8f9d', gem)),
  ],
  exp: [
    sized(star, 0.72),
    heap(star, star),
    heap(star, star, star),
    bigStar,
    treasure([at(bigStar, 0.5, 0.56, 0.86), at('crown', 0.5, 0.17, 0.44)]),
  ],
  energy: [
    sized(spark, 0.84),
    heap(spark, spark),
    heap(spark, spark, spark),
    mark('battery', bolt, 0.56, 0.5),
    treasure(own('jar', '#ff8a3d', at(bolt, 0.5, 0.6, 0.74))),
  ],
  'booster-scissors': booster(forged('scissors'), '#ffc4d6', '#c9386a'),
  // Players who confuse red and green take pink for the bronze of the first level.
  'booster-mirror': booster((metal = '#9a4fd8') => own('handglass', metal), '#c4e4ff', '#2f6fc9'),
  'booster-alarm': booster(forged('alarm-clock'), '#cdefb0', '#3f9150'),
  'design-web-box': [webbed(violet, 'artist-palette')],
  'garden-web-box': [webbed(green, 'tulip')],
  'cleaning-web-box': [webbed(blue, 'sponge')],
  'repair-web-box': [webbed(red, 'wrench')],
  'cabinet-web-box': [webbed(teal, 'thread')],
  'shop-web-box': [webbed(orange, 'shopping-bags')],
  'choice-chest': [[own('chest', '#2fa89c'), at(own('question', red), 0.5, 0.56, 0.84)]],
  'magic-choice-chest': [
    glinting([own('chest', '#cdb8ff'), at(own('question', '#ff5fc4'), 0.5, 0.56, 0.84)], 2),
  ],
  'choice-item-box': [[own('carton', cardboard), at(own('question', blue), 0.5, 0.66, 0.6)]],
  'improved-choice-item-box': [[own('gift', '#58b9e8'), at(own('question', blue), 0.5, 0.68, 0.56)]],
  'magic-choice-item-box': [
    glinting([own('carton', violet), at(own('question', violet), 0.5, 0.66, 0.6)], 2),
  ],
  'improved-magic-choice-item-box': [
    treasure([own('gift', violet), at(own('question', '#e05ad0'), 0.5, 0.68, 0.56)], '#e6b3ff'),
  ],
  chest: [sized(own('chest', wood), 0.8), own('chest', '#a9b4cc'), glinting(own('chest', '#d94f4f'), 2)],
  'open-chest': [
    small(full('chest-open', wood, bolt, 'star'), 0.84),
    full('chest-open', '#a9b4cc', 'coin', 'gem-stone', 'star'),
    treasure(full('chest-open', '#d94f4f', gem, 'gem-stone', 'crown')),
  ],
  'magic-chest': [
    small(mark(own('chest', '#5b7be8'), 'star', 0.32, 0.46), 0.84),
    mark(own('chest', '#4a3a9a'), 'crescent-moon', 0.34, 0.5),
    glinting(mark(own('chest', '#c04fd8'), 'glowing-star', 0.32, 0.52), 3),
  ],
  'open-magic-chest': [
    small(full('chest-open', '#5b7be8', 'star', 'magic-wand'), 0.86),
    full('chest-open', '#4a3a9a', 'crescent-moon', 'star', 'magic-wand'),
    treasure(full('chest-open', '#c04fd8', 'crystal-ball', 'gem-stone', 'unicorn'), '#e9b0ff'),
  ],
  'money-case': [
    mark(own('case', '#9a6a4a'), 'coin', 0.68, 0.36),
    full('case-open', '#3f9d6c', coins, coins),
    treasure(full('case-open', '#c9444f', coins, coins, coinBag)),
  ],
  'cash-case': [
    small(own('safe', '#8f9ac2'), 0.84),
    own('safe', '#4d78c9'),
    treasure(own('safe', '#e0a92a')),
  ],
  'daily-case': [
    mark('luggage', 'sun', 0.62, 0.5),
    mark(hue('luggage', 140), 'sun', 0.62, 0.5),
    treasure(mark(tint('luggage', gold), 'sun-with-face', 0.62, 0.56)),
  ],
  'energy-bar': [
    sized(own('bar', '#58b4f2'), 0.84),
    heap(own('bar', '#58b4f2'), own('bar', '#ff7f92')),
    treasure(full('carton-open', '#4f8de0', own('bar', '#58b4f2'), own('bar', green), own('bar', '#ff7f92'))),
  ],
  solar: [
    sized(own('cell', '#3a6fd8'), 0.72),
    heap(own('cell', '#3a6fd8'), own('cell', '#3a6fd8')),
    sized(own('solar', '#3a6fd8'), 0.84),
    beside(own('solar', '#3a6fd8'), 'low-battery'),
    heap(own('solar', '#3a6fd8'), own('solar', '#3a6fd8')),
    heap(own('solar', '#5a56e0'), own('solar', '#5a56e0'), own('solar', '#5a56e0')),
    [own('house', '#3a6fd8'), at(own('cell', '#3a6fd8'), 0.5, 0.29, 0.34)],
    [at('sun', 0.72, 0.26, 0.56), at(own('solar', '#8a4fe0'), 0.42, 0.58, 0.84)],
    treasure([at('sun-with-face', 0.5, 0.28, 0.6), at(own('solar', '#e0a020'), 0.5, 0.62, 0.8)]),
  ],
  'ruby-tree': [
    [at(own('soil', '#7d4b2e'), 0.5, 0.4), at(gem, 0.5, 0.42, 0.44)],
    beside(tint('seedling', '#f0708a'), gem, 0.46),
    [full('pot', '#6f7fe0', tint('herb', '#f0708a')), at(gem, 0.5, 0.74, 0.36)],
    tree('#ffb3c4', 0, 0.72),
    tree('#ffb3c4', 2, 0.84),
    tree('#ffb3c4', 4, 0.96),
    tree('#f06ad0', 6),
    glinting(tree('#4f6be8', 6), 3),
    treasure([tree('#ffcf4a', 6), at('crown', 0.5, 0.13, 0.38)]),
  ],
  'friend-chest': [
    mark(own('carton', pink), 'red-heart', 0.68, 0.4),
    mark(own('gift', pink), 'two-hearts', 0.68, 0.46),
    own('heartbox', pink),
    full('heartbox-open', pink, 'love-letter', 'red-heart'),
    brimming('heartbox-open', '#f04a7c', 'love-letter', 'red-heart', 'teddy-bear'),
    treasure(brimming('heartbox-open', gold, 'heart-with-ribbon', 'gem-stone', 'teddy-bear'), '#ffb6cf'),
  ],
  'designer-pack': [brimming('bag', violet, 'artist-palette', 'paintbrush')],
  'tools-pack': [brimming('bag', red, 'hammer', 'wrench')],
  // An orange one would look like the decorator's bag.
  'shopping-pack': [brimming('bag', pink, 'label', 'shopping-bags')],
  'event-energy': [
    sized(festiveSpark, 0.84),
    heap(festiveSpark, festiveSpark),
    heap(festiveSpark, festiveSpark, festiveSpark),
    mark(hue('battery', 110), blueBolt, 0.56, 0.5),
    treasure(own('jar', '#8a6cf0', at(blueBolt, 0.5, 0.6, 0.74)), '#a9dcff'),
  ],
  'tutor-umbrella': [own('umbrella', red)],
  'card-set': [
    own('playcard', steel, at('star', 0.5, 0.5, 0.42)),
    own('playcard', green, ...heap('star', 'star').map((star) => at(star, star.x!, star.y!, 0.62))),
    own('playcard', blue, ...heap('star', 'star', 'star').map((star) => at(star, star.x!, star.y!, 0.6))),
    own('playcard', violet, at('glowing-star', 0.5, 0.5, 0.8)),
    treasure(own('playcard', '#f5a623', at('crown', 0.5, 0.34, 0.5), at('glowing-star', 0.5, 0.66, 0.5))),
  ],
} satisfies Record<string, Row>;
