import { pay, payItem, type RewardRecord } from '../general/rewardRecord';

export interface CardRow {
  id: string;
  /** The page that the card belongs to. */
  collectionId: string;
  /** From 1 to 5. A spare card is worth this many stars. */
  stars: number;
}

/** A page of the album. */
export interface CollectionRow {
  id: string;
  reward: readonly RewardRecord[];
  /** Colour of the plates under names. */
  accentColor: string;
  labelOutlineColor: string;
}

export interface PackRow {
  id: string;
  /** At least one of its cards has this many stars. */
  stars: number;
  /** For drawing the other cards: the weight of each number of stars. */
  probabilities: readonly number[];
  size: number;
  /** Its worth in stars if it was never opened. */
  conversionRate: number;
}

export interface StarStoreRow {
  id: string;
  /** In stars of spare cards. */
  price: number;
  reward: readonly RewardRecord[];
}

/** The fixed data of a season's album. */
export interface CardSet {
  cards: readonly CardRow[];
  collections: readonly CollectionRow[];
  common: {
    /** For the whole album: the first time, and after each restart. */
    rewards: readonly (readonly RewardRecord[])[];
    /** Energy for each star that is left over when the season ends or the album is restarted. */
    conversionRate: number;
  };
  packs: readonly PackRow[];
  starStore: readonly StarStoreRow[];
  /** Paid after each restart of the album. */
  prestigeStart: readonly RewardRecord[];
}

/** Each text is a page, and each digit the stars of a card. */
type Stars = readonly string[];

const eightCards: Stars = [
  '11111112',
  '11111122',
  '11111222',
  '11111223',
  '11112223',
  '11122233',
  '11222334',
  '12223334',
  '12233344',
  '22233344',
  '22333445',
  '23333455',
  '33344455',
  '34444555',
  '44445555',
];
const hobbyCards: Stars = [
  '11111112',
  '11111122',
  '11111222',
  '11112222',
  '11122223',
  '11122333',
  '11223334',
  '11223344',
  '12233445',
  '22334455',
  '23444555',
  '34445555',
  ...eightCards.slice(12),
];
const nineCards: Stars = [
  '111111112',
  '111111122',
  '111111222',
  '111112222',
  '111112223',
  '111122233',
  '111223333',
  '112233334',
  '122233344',
  '122333445',
  '123334445',
  '223344455',
  '223444455',
  '233444555',
  '234445555',
];

const cardsOf = (pages: Stars): CardRow[] =>
  pages
    .flatMap((page, index) =>
      [...page].map((stars) => ({ collectionId: `${index + 1}`, stars: Number(stars) })),
    )
    .map((card, index) => ({ id: `${index + 1}`, ...card }));

const pageRewards: readonly (readonly RewardRecord[])[] = [
  [pay('energy', 100)],
  [pay('energy', 100), payItem('design-web-box')],
  [pay('energy', 150)],
  [pay('energy', 150), payItem('choice-item-box-1')],
  [pay('energy', 200), payItem('booster-scissors-6')],
  [pay('energy', 200), payItem('choice-item-box-1')],
  [pay('energy', 250)],
  [pay('energy', 250), payItem('choice-chest-1')],
  [pay('energy', 300)],
  [pay('energy', 300), payItem('booster-alarm-6')],
  [pay('energy', 300), payItem('magic-choice-chest-1')],
  [pay('energy', 350), payItem('choice-item-box-1')],
  [pay('energy', 350), payItem('booster-mirror-6')],
  [pay('energy', 400), payItem('improved-magic-choice-item-box-1')],
  [pay('energy', 500), payItem('magic-choice-chest-1'), payItem('ruby-5')],
];

/** Maps accent colours to the outlines of the labels on them. */
const OUTLINES = {
  '#03C5D9': '#02808D',
  '#1683E4': '#0E5594',
  '#1982E0': '#0E5594',
  '#1F8B1F': '#145A14',
  '#24CF9C': '#178D69',
  '#7466ED': '#4C429A',
  '#84C016': '#567D0E',
  '#A382FF': '#6A55A6',
  '#BD3AFF': '#7B26A6',
  '#C34BFF': '#7B26A6',
  '#CE203A': '#7D1324',
  '#E52D8B': '#951D5A',
  '#F53030': '#9F1F1F',
  '#F66517': '#A0420F',
  '#FF51A3': '#A6356A',
  '#FF6FB3': '#B23F75',
  '#FF705A': '#AC4C3D',
  '#FFC300': '#A67F00',
} as const;

type Accent = keyof typeof OUTLINES;

/** Makes the pages from their colours. Callers spread lists of five only to keep their tables short. */
const collectionsOf = (...colours: readonly Accent[]): CollectionRow[] =>
  colours.map((accentColor, index) => ({
    id: `${index + 1}`,
    reward: pageRewards[index]!,
    accentColor,
    labelOutlineColor: OUTLINES[accentColor],
  }));

const albumReward = (crystals: number, energy: number, mirrors: number, boxes: number): RewardRecord[] => [
  pay('crystal', crystals),
  pay('energy', energy),
  payItem('booster-mirror-6', mirrors),
  payItem('improved-magic-choice-item-box-1', boxes),
];

/** `energyOfSecond` is paid when the album is full for the second time. */
const common = (energyOfSecond: number): CardSet['common'] => ({
  rewards: [
    albumReward(200, 700, 1, 1),
    albumReward(250, energyOfSecond, 1, 1),
    albumReward(300, 1000, 1, 2),
    albumReward(400, 1200, 2, 2),
  ],
  conversionRate: 0.25,
});

const packs: readonly PackRow[] = [
  { id: '1', stars: 1, probabilities: [80, 20, 0, 0, 0], size: 2, conversionRate: 2 },
  { id: '2', stars: 2, probabilities: [75, 25, 0, 0, 0], size: 3, conversionRate: 3 },
  { id: '3', stars: 3, probabilities: [65, 20, 15, 0, 0], size: 3, conversionRate: 4 },
  { id: '4', stars: 4, probabilities: [45, 35, 15, 5, 0], size: 4, conversionRate: 6 },
  { id: '5', stars: 5, probabilities: [20, 30, 30, 15, 5], size: 4, conversionRate: 9 },
];

const starStore: readonly StarStoreRow[] = [
  { id: '1', price: 100, reward: [payItem('card-set-3'), payItem('magic-choice-item-box-1')] },
  { id: '2', price: 200, reward: [payItem('card-set-4'), pay('energy', 50)] },
  { id: '3', price: 400, reward: [payItem('card-set-5'), pay('energy', 100)] },
];

const everywhere = { packs, starStore, prestigeStart: [payItem('card-set-1', 2), payItem('card-set-2')] };

/** Keyed by the season that the album belongs to. No season uses the summer album yet. */
export const cardSets = {
  halloween: {
    ...everywhere,
    cards: cardsOf(eightCards),
    common: common(850),
    collections: collectionsOf(
      ...(['#C34BFF', '#1982E0', '#E52D8B', '#A382FF', '#24CF9C'] as const),
      ...(['#CE203A', '#7466ED', '#FF6FB3', '#F53030', '#1F8B1F'] as const),
      ...(['#F66517', '#FFC300', '#FF705A', '#84C016', '#03C5D9'] as const),
    ),
  },
  hobby2025: {
    ...everywhere,
    cards: cardsOf(hobbyCards),
    common: common(850),
    collections: collectionsOf(
      ...(['#1F8B1F', '#7466ED', '#F66517', '#24CF9C', '#E52D8B'] as const),
      ...(['#CE203A', '#FFC300', '#FF51A3', '#BD3AFF', '#1683E4'] as const),
      ...(['#F53030', '#84C016', '#FF705A', '#A382FF', '#03C5D9'] as const),
    ),
  },
  summer2025: {
    ...everywhere,
    cards: cardsOf(nineCards),
    common: common(850),
    collections: collectionsOf(
      ...(['#F66517', '#1982E0', '#E52D8B', '#FF705A', '#1F8B1F'] as const),
      ...(['#FF6FB3', '#CE203A', '#7466ED', '#C34BFF', '#03C5D9'] as const),
      ...(['#24CF9C', '#FFC300', '#A382FF', '#84C016', '#F53030'] as const),
    ),
  },
  travel2025: {
    ...everywhere,
    cards: cardsOf(eightCards),
    common: common(900),
    collections: collectionsOf(
      ...(['#FF51A3', '#24CF9C', '#1683E4', '#84C016', '#1F8B1F'] as const),
      ...(['#CE203A', '#E52D8B', '#F66517', '#BD3AFF', '#7466ED'] as const),
      ...(['#FFC300', '#F53030', '#FF705A', '#A382FF', '#C34BFF'] as const),
    ),
  },
  winter2025: {
    ...everywhere,
    cards: cardsOf(eightCards),
    common: common(900),
    collections: collectionsOf(
      ...(['#1982E0', '#24CF9C', '#C34BFF', '#03C5D9', '#F66517'] as const),
      ...(['#1F8B1F', '#E52D8B', '#F53030', '#FFC300', '#7466ED'] as const),
      ...(['#84C016', '#FF6FB3', '#CE203A', '#A382FF', '#FF705A'] as const),
    ),
  },
} satisfies Record<string, CardSet>;

export type CardSetName = keyof typeof cardSets;
