import {
  at,
  beside,
  blue,
  bronze,
  card,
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
const bolt = own('bolt', '#ffc21f');
const blueBolt = own('bolt', '#2f9bff');
/** A little brighter than drawn: it stands for progress everywhere. */
const star: Thing = { name: 'star', light: 1.14 };
const bigStar: Thing = { name: 'glowing-star', light: 1.14 };

/** The same helper in ever finer metal. */
const helper = (plain: Thing, colour: string): Row => [
  tint(plain, '#b58a6c'),
  tint(plain, steel),
  plain,
  plated(plain, colour, steel),
  plated(tint(plain, gold), colour, gold),
  treasure([own('wings', '#bfe0ff'), at(tint(plain, gold), 0.5, 0.54, 0.72)]),
];

/** Stays inside the box, or its rim would thicken every thread. */
const cobwebs = [
  at(own('web', '#ffffff'), 0.34, 0.63, 0.48),
  { ...at(own('web', '#ffffff'), 0.66, 0.63, 0.48), flip: true },
];
const webbed = (paint: string, sign: Thing): Thing[] => [
  own('carton', paint),
  ...cobwebs,
  at(sign, 0.5, 0.7, 0.46),
];

const tree = (paint: string, stones: number, trunk = 1): Thing => ({
  ...own(
    'tree',
    paint,
    ...[
      [0.28, 0.42],
      [0.72, 0.42],
      [0.5, 0.24],
      [0.5, 0.5],
      [0.36, 0.22],
      [0.66, 0.2],
    ]
      .slice(0, stones)
      .map(([x, y]) => at(gem, x!, y!, 0.26)),
  ),
  scale: trunk,
});

/** What lies on every board: means, helpers, chests and gifts. */
export const everyday = {
  // What lies free is to catch the eye, not what is shut.
  box: ['#a87a55', '#a57752', '#a2744f'].map((paint) => ({
    layers: [own('closed-cell', paint)],
    isFlat: true,
  })),
  money: [
    sized('coin', 0.8),
    heap('coin', 'coin'),
    heap('coin', 'coin', 'coin'),
    'dollar-banknote',
    'money-bag',
    treasure(full('chest-open', '#b8573f', 'coin', 'coin', 'coin')),
  ],
  cup: [
    own('goblet', bronze),
    own('goblet', steel),
    own('goblet', gold),
    'trophy',
    treasure([at('trophy', 0.5, 0.58, 0.86), at('crown', 0.5, 0.16, 0.42)]),
  ],
  ruby: [
    sized(own('shard', ruby), 0.8),
    gem,
    heap(gem, gem, gem),
    full('sack-open', '#8d5bd6', gem, gem),
    treasure(full('chest-open', '#b8435f', gem, gem, gem)),
  ],
  exp: [
    sized(star, 0.72),
    heap(star, star),
    heap(star, star, star),
    bigStar,
    treasure([at(bigStar, 0.5, 0.56, 0.86), at('crown', 0.5, 0.17, 0.44)]),
  ],
  energy: [
    sized(bolt, 0.76),
    heap(bolt, bolt),
    heap(bolt, bolt, bolt),
    mark('battery', bolt, 0.56, 0.5),
    treasure([{ ...own('jar', '#57b7ff', at(bolt, 0.5, 0.6, 0.62)) }]),
  ],
  'booster-scissors': helper('scissors', '#ff9db8'),
  'booster-mirror': helper('mirror', '#a9dcff'),
  'booster-alarm': helper('alarm-clock', '#bdeb9a'),
  'design-web-box': [webbed(violet, 'artist-palette')],
  'garden-web-box': [webbed(green, 'tulip')],
  'cleaning-web-box': [webbed(blue, 'sponge')],
  'repair-web-box': [webbed(red, 'wrench')],
  'cabinet-web-box': [webbed(teal, 'thread')],
  'shop-web-box': [webbed(orange, 'shopping-bags')],
  'choice-chest': [[own('chest', '#2fa89c'), at(own('question', red), 0.5, 0.66, 0.62)]],
  'magic-choice-chest': [
    glinting([own('chest', '#7a5be0'), at(own('question', '#ff7ad0'), 0.5, 0.66, 0.62)], 2),
  ],
  'choice-item-box': [[own('carton', card), at(own('question', blue), 0.5, 0.66, 0.6)]],
  'improved-choice-item-box': [[own('gift', '#58b9e8'), at(own('question', blue), 0.5, 0.68, 0.56)]],
  'magic-choice-item-box': [
    glinting([own('carton', violet), at(own('question', violet), 0.5, 0.66, 0.6)], 2),
  ],
  'improved-magic-choice-item-box': [
    treasure([own('gift', violet), at(own('question', '#e05ad0'), 0.5, 0.68, 0.56)], '#e6b3ff'),
  ],
  chest: [sized(own('chest', wood), 0.8), own('chest', '#8c9cc6'), glinting(own('chest', '#d94f4f'), 2)],
  'open-chest': [
    small(full('chest-open', wood, 'coin', 'high-voltage'), 0.84),
    full('chest-open', '#8c9cc6', 'coin', 'gem-stone', 'star'),
    treasure(full('chest-open', '#d94f4f', gem, 'gem-stone', 'crown')),
  ],
  'magic-chest': [
    small(mark(own('chest', '#5b7be8'), 'star', 0.3, 0.3), 0.84),
    mark(own('chest', violet), 'crescent-moon', 0.3, 0.3),
    glinting(mark(own('chest', '#c04fd8'), 'glowing-star', 0.28, 0.36), 3),
  ],
  'open-magic-chest': [
    small(full('chest-open', '#5b7be8', 'star', 'magic-wand'), 0.86),
    full('chest-open', violet, 'crystal-ball', 'star', 'magic-wand'),
    treasure(full('chest-open', '#c04fd8', 'crystal-ball', 'gem-stone', 'unicorn'), '#e9b0ff'),
  ],
  'money-case': [
    mark(own('case', '#9a6a4a'), 'coin', 0.68, 0.36),
    full('case-open', '#3f9d6c', 'dollar-banknote', 'dollar-banknote'),
    treasure(full('case-open', '#d9a520', 'dollar-banknote', 'dollar-banknote', 'money-bag')),
  ],
  'cash-case': [own('safe', '#8f9ac2'), own('safe', '#4d78c9'), treasure(own('safe', '#e0a92a'))],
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
    full('pot', '#d9734f', tint('herb', '#f0708a')),
    tree('#f7a1b5', 0, 0.72),
    tree('#f58aa5', 1, 0.84),
    tree('#f27897', 2, 0.94),
    tree('#d957c0', 4),
    tree('#8f5be0', 6),
    treasure(tree('#ffcf4a', 6)),
  ],
  'friend-chest': [
    mark(own('carton', pink), 'red-heart', 0.68, 0.4),
    mark(own('gift', pink), 'two-hearts', 0.68, 0.46),
    mark(own('chest', pink), 'red-heart', 0.3, 0.32),
    full('chest-open', pink, 'two-hearts'),
    full('chest-open', '#f05a8c', 'love-letter', 'red-heart', 'teddy-bear'),
    treasure(full('chest-open', gold, 'heart-with-ribbon', 'gem-stone', 'sparkling-heart'), '#ffb6cf'),
  ],
  'designer-pack': [full('bag', violet, 'artist-palette', 'paintbrush')],
  'tools-pack': [full('bag', red, 'hammer', 'wrench')],
  'shopping-pack': [full('bag', orange, 'shopping-bags', 'label')],
  'event-energy': [
    sized(blueBolt, 0.76),
    heap(blueBolt, blueBolt),
    heap(blueBolt, blueBolt, blueBolt),
    mark(hue('battery', 110), blueBolt, 0.56, 0.5),
    treasure(own('jar', '#8a6cf0', at(blueBolt, 0.5, 0.6, 0.62)), '#a9dcff'),
  ],
  'tutor-umbrella': [own('umbrella', red)],
  'card-set': [
    own('playcard', steel, at('star', 0.5, 0.5, 0.5)),
    own('playcard', green, ...heap('star', 'star').map((star) => at(star, star.x!, star.y!, 0.62))),
    own('playcard', blue, ...heap('star', 'star', 'star').map((star) => at(star, star.x!, star.y!, 0.6))),
    own('playcard', violet, at('glowing-star', 0.5, 0.5, 0.66)),
    treasure(own('playcard', '#f5a623', at('crown', 0.5, 0.34, 0.5), at('glowing-star', 0.5, 0.66, 0.5))),
  ],
} satisfies Record<string, Row>;
