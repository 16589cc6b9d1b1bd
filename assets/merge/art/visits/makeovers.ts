import { at, gold, heap, hue, mark, own, type Row, type Thing, tint, treasure } from '../brush';
import { pairs } from '../series';

/** What the ladies' mirrors show, lowest level first. */
const ladies: readonly Thing[] = [
  'ribbon',
  'lipstick',
  'flat-shoe',
  'womans-hat',
  'womans-clothes',
  hue('purse', -80),
  'scarf',
  own('sandal', '#1fa37a'),
  'sunglasses',
  'folding-hand-fan',
  'ballet-shoes',
  'dress',
  'womans-boot',
  'handbag',
  'kimono',
  'high-heeled-shoe',
  'sari',
  'prayer-beads',
  'ring',
  'crown',
];

/** What Rudur's mirrors show. She likes to be comfortable. */
const easygoing: readonly Thing[] = [
  'socks',
  'billed-cap',
  't-shirt',
  'shorts',
  'thong-sandal',
  'glasses',
  'running-shirt',
  'jeans',
  'running-shoe',
  'gloves',
  'hair-pick',
  'coat',
  'hiking-boot',
  'scarf',
  'womans-boot',
  'watch',
  'womans-clothes',
  'handbag',
  'womans-hat',
  'gem-stone',
];

const cosmetics = (paint: string): Row => [
  own('tube', paint),
  'lipstick',
  own('bottle', paint),
  'hair-pick',
  own('mascara', paint),
  own('makeupbrush', paint),
  own('powderbox', paint),
  own('shadows', paint),
  own('polish', paint),
  treasure(own('perfume', paint)),
];

const bathing = (paint: string): Row => [
  'toothbrush',
  own('tube', paint),
  'hair-pick',
  own('bottle', paint),
  own('curler', paint),
  own('hairdryer', paint),
  'lipstick',
  own('makeupbrush', paint),
  own('polish', paint),
  treasure(own('perfume', paint)),
];

const hearts = (paint: string): Row => {
  const heart = own('heart', paint);
  return [
    at(heart, 0.5, 0.5, 0.74),
    heap(heart, heart),
    heap(heart, heart, heart),
    tint('heart-with-ribbon', paint),
    treasure(own('heart', gold), paint),
  ];
};

/** One visit to the dressing table: bag, make-up, hearts and the mirror with its twenty looks. */
function makeover<Name extends string>(
  name: Name,
  paint: string,
  looks: readonly Thing[],
  care: typeof cosmetics,
) {
  // The board's own badges cover the upper left and the lower right corner.
  const mirror = at(own('mirror', paint), 0.6, 0.44, 0.84);
  const rows: Record<string, Row> = {
    [`${name}-handbag`]: [own('handbag', paint)],
    [`${name}-cosmetic`]: care(paint),
    [`${name}-heart`]: hearts(paint),
  };
  return {
    ...(rows as Record<`${Name}-${'handbag' | 'cosmetic' | 'heart'}`, Row>),
    ...pairs(`${name}-mirror`, looks, {
      closed: (look) => [
        mirror,
        { ...at(own('drape', '#8a78cc'), 0.65, 0.35, 0.8), flip: true },
        at(look, 0.39, 0.62, 0.72),
      ],
      open: (look) => treasure([mirror, at(look, 0.39, 0.62, 0.72)]),
    }),
  };
}

export const makeovers = {
  ...makeover('makeover1', '#ff86ac', ladies, cosmetics),
  ...makeover('makeover2', '#9a78f2', ladies, cosmetics),
  ...makeover('makeover3', '#2fb5aa', ladies, cosmetics),
  ...makeover('makeoverrudur1', '#ff9f45', easygoing, bathing),
  ...makeover('makeoverrudur2', '#4fa5f2', easygoing, bathing),
  ...makeover('makeoverrudur3', '#ee5a5f', easygoing, bathing),
  'closed-makeover-casket': [mark(own('chest', '#c94f93'), 'ring', 0.42, 0.6)],
  'open-makeover-casket': [
    treasure(
      own(
        'chest-open',
        '#e0659a',
        at('lipstick', 0.3, 0.34, 0.46),
        at(own('perfume', '#9a78f2'), 0.7, 0.34, 0.46),
        at('ring', 0.5, 0.26, 0.46),
      ),
    ),
  ],
} satisfies Record<string, Row>;
