import { at, glinting, gold, heap, own, type Row, tint, treasure } from '../brush';
import { pairs } from '../series';

const ladies = [
  'ribbon',
  'lipstick',
  'flat-shoe',
  'womans-hat',
  'womans-clothes',
  'clutch-bag',
  'scarf',
  'womans-sandal',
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

const gentlemen = [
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
  'necktie',
  'mans-shoe',
  'watch',
  'martial-arts-uniform',
  'graduation-cap',
  'top-hat',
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
  'nail-polish',
  treasure(own('perfume', paint)),
];

const grooming = (paint: string): Row => [
  'razor',
  own('tube', paint),
  'hair-pick',
  own('bottle', paint),
  tint('soap', paint),
  own('spray', paint),
  'toothbrush',
  own('makeupbrush', paint),
  own('canister', paint),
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
  looks: readonly string[],
  care: typeof cosmetics,
) {
  const rows: Record<string, Row> = {
    [`${name}-handbag`]: [[own('bag', paint), at('sparkles', 0.5, 0.66, 0.44)]],
    [`${name}-cosmetic`]: care(paint),
    [`${name}-heart`]: hearts(paint),
  };
  return {
    ...(rows as Record<`${Name}-${'handbag' | 'cosmetic' | 'heart'}`, Row>),
    ...pairs(`${name}-mirror`, looks, {
      closed: (look) => ({
        ...own('mirror', paint, at({ name: look, saturation: 0, opacity: 0.7 }, 0.5, 0.36, 0.5)),
        saturation: 0.45,
      }),
      open: (look) => glinting(own('mirror', paint, at(look, 0.5, 0.36, 0.5)), 2),
    }),
  };
}

export const makeovers = {
  ...makeover('makeover1', '#ff86ac', ladies, cosmetics),
  ...makeover('makeover2', '#9a78f2', ladies, cosmetics),
  ...makeover('makeover3', '#2fb5aa', ladies, cosmetics),
  ...makeover('makeoverrudur1', '#ff9f45', gentlemen, grooming),
  ...makeover('makeoverrudur2', '#4fa5f2', gentlemen, grooming),
  ...makeover('makeoverrudur3', '#ee5a5f', gentlemen, grooming),
  'closed-makeover-casket': [[own('chest', '#e0659a'), at('lipstick', 0.5, 0.3, 0.34)]],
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
