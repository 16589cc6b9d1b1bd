import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { defineLine, type ItemTraits } from './defineItem';
import type { ItemDefinition } from './ItemDefinition';

interface ResourceRow {
  line: MergeLine;
  gives: ResourceName;
  amounts: readonly number[];
  /** Crystals by level; `undefined` for a level that isn't sold. */
  buy?: readonly (number | undefined)[];
  /** Crystals to tear the web, by level. Levels that aren't sold would have no price otherwise. */
  web?: readonly number[];
  event?: string;
}

const rows: readonly ResourceRow[] = [
  {
    line: 'money',
    gives: 'money',
    amounts: [1, 3, 7, 15, 31, 63],
    buy: [undefined, 1, 2, 4, 8, 16],
    web: [50, 51, 52, 54, 58, 66],
  },
  { line: 'cup', gives: 'cup', amounts: [2, 5, 12, 27, 58] },
  { line: 'ruby', gives: 'crystal', amounts: [1, 3, 7, 15, 31], buy: [1, 3, 7, 15, 31] },
  { line: 'exp', gives: 'experiencePoint', amounts: [1, 3, 8, 20, 50] },
  { line: 'energy', gives: 'energy', amounts: [2, 6, 15, 40, 100], buy: [1, 2, 5, 12, 25] },
  { line: 'energy-bar', gives: 'energy', amounts: [25, 55, 120], buy: [8, 16, 32] },
  { line: 'event-energy', gives: 'eventEnergy', amounts: [2, 6, 15, 40, 100], buy: [1, 2, 5, 12, 25] },

  { line: 'pumpkin-pie', gives: 'energy', amounts: [10, 22, 48] },
  { line: 'thanksgiving-pumpkin-pie', gives: 'energy', amounts: [10, 22, 48] },
  { line: 'cny-firework', gives: 'crystal', amounts: [2, 5, 12] },

  { line: 'pumpkin', gives: 'halloweenPoint', amounts: [2, 5, 12, 28, 64], event: 'halloween' },
  { line: 'xmas2024-sweets', gives: 'xmasPoint', amounts: [10, 24, 58, 140], event: 'xmas' },
  { line: 'xmas2024-supersweets', gives: 'xmasPoint', amounts: [340], event: 'xmas' },
  { line: 'swim-ring', gives: 'swimDayPoint', amounts: [5, 12, 28, 65, 150, 345], event: 'swimDay' },
  { line: 'cocktail', gives: 'officePartyPoint', amounts: [15, 36, 85, 200, 460], event: 'officeParty' },
  { line: 'new-cocktail', gives: 'officePartyNewPoint', amounts: [15, 36, 85, 200], event: 'officePartyNew' },
  { line: 'note', gives: 'gardenPartyPoint', amounts: [30, 70, 165, 380, 880], event: 'gardenParty' },
  { line: 'palette', gives: 'artGalleryPoint', amounts: [5, 12, 28], event: 'artGallery' },
  {
    line: 'artGallery2025-palette',
    gives: 'artGallery2025Point',
    amounts: [5, 12, 28],
    event: 'artGallery2025',
  },
  { line: 'photo-roll', gives: 'photoGalleryPoint', amounts: [5, 12, 28], event: 'photoGallery' },
  { line: 'makeover1-heart', gives: 'makeover1Point', amounts: [5, 12, 28, 65, 150], event: 'makeover1' },
  { line: 'makeover2-heart', gives: 'makeover2Point', amounts: [6, 14, 33, 77, 180], event: 'makeover2' },
  { line: 'makeover3-heart', gives: 'makeover3Point', amounts: [8, 19, 44, 102, 240], event: 'makeover3' },
  {
    line: 'makeoverrudur1-heart',
    gives: 'makeoverRudur1Point',
    amounts: [8, 19, 44, 102, 240],
    event: 'makeoverRudur1',
  },
  {
    line: 'makeoverrudur2-heart',
    gives: 'makeoverRudur2Point',
    amounts: [9, 21, 49, 115, 270],
    event: 'makeoverRudur2',
  },
  {
    line: 'makeoverrudur3-heart',
    gives: 'makeoverRudur3Point',
    amounts: [10, 24, 56, 130, 300],
    event: 'makeoverRudur3',
  },
  { line: 'springpass-medal', gives: 'springPassPoint', amounts: [50, 120, 280], event: 'springBattlePass' },
  { line: 'summerpass-medal', gives: 'summerPassPoint', amounts: [50, 120, 280], event: 'summerBattlePass' },
  { line: 'autumnpass-medal', gives: 'autumnPassPoint', amounts: [50, 120, 280], event: 'autumnBattlePass' },
  { line: 'winterpass-medal', gives: 'winterPassPoint', amounts: [50, 120, 280], event: 'winterBattlePass' },
  { line: 'ny-snowflake', gives: 'snowflake', amounts: [2, 5, 12, 28, 64], event: 'newYear' },
];

const paying = (name: ResourceName, amount: number) => ({
  resourcesList: { [name]: { type: resourcesEnum[name], amount } },
});

const resourceLine = ({ line, gives, amounts, buy, web, event }: ResourceRow) =>
  defineLine(
    line,
    (level): Omit<ItemTraits, 'line'> => ({
      kind: { resource: paying(gives, amounts[level - 1]) },
      buy: buy?.[level - 1],
      ...(web && { web: web[level - 1] }),
      event,
    }),
  );

/**
 * Card packs don't merge. While an album runs, they are opened as they leave the storage. Otherwise they come
 * onto the board, where a tap turns them into a few crystals.
 */
const cardPacks = defineLine('card-set', (level) => ({
  kind: { resource: paying('crystal', level) },
  mergeIn: undefined,
}));

export const resourceItems: Record<string, ItemDefinition> = Object.assign(
  {},
  ...rows.map(resourceLine),
  cardPacks,
);
