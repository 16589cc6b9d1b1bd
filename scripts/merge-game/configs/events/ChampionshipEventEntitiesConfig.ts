import { defineLine, during } from '../items/defineItem';
import { type Weights, weigh } from '../items/emissions';
import type { ItemTable } from '../items/ItemDefinition';
import { ladders } from '../items/ladderRows';
import { defineLadder, type LadderVariant } from '../items/ladders';

/**
 * How many things come out of a case, its price in the shop, the price of tearing a web off it, and the
 * weights of the things.
 */
interface Case {
  count: number;
  buy: number;
  web: number;
  gives: Weights;
}

const cases = (line: 'money-case' | 'cash-case', rows: readonly Case[]) =>
  defineLine(line, (level, isLast) => {
    const { count, buy, web, gives } = rows[level - 1];
    const generator = {
      entities: weigh(gives),
      maxGenerationCountToRemove: count,
      preventMergeIfUsed: !isLast,
      maxGenerationCount: count,
      reduceEnergy: false,
    };
    return { kind: { generator }, buy, web };
  });

const withCups: LadderVariant = {
  hasAds: true,
  expiresInto: 'cup-1',
  onMerge: ({ cupsFrom }, level) => (cupsFrom && level >= cupsFrom ? 'cup-1' : undefined),
};

/** During the championship, cups replace the money in cases and the experience from most merges. */
export const ChampionshipEventEntitiesConfig: ItemTable = during('championship', {
  ...cases('money-case', [
    { count: 5, buy: 10, web: 60, gives: { 'cup-1': 40, 'cup-2': 10, 'ruby-1': 50 } },
    { count: 8, buy: 30, web: 80, gives: { 'cup-1': 25, 'cup-2': 25, 'ruby-1': 35, 'ruby-2': 15 } },
    {
      count: 13,
      buy: 60,
      web: 110,
      gives: { 'cup-1': 15, 'cup-2': 25, 'cup-3': 10, 'ruby-1': 20, 'ruby-2': 30 },
    },
  ]),
  ...cases('cash-case', [
    { count: 6, buy: 7, web: 60, gives: { 'cup-1': 25, 'cup-2': 40, 'energy-1': 30, 'energy-2': 5 } },
    {
      count: 9,
      buy: 18,
      web: 80,
      gives: { 'cup-1': 20, 'cup-2': 30, 'cup-3': 15, 'energy-1': 25, 'energy-2': 10 },
    },
    {
      count: 13,
      buy: 40,
      web: 110,
      gives: { 'cup-2': 40, 'cup-3': 20, 'cup-4': 5, 'energy-1': 15, 'energy-2': 15, 'energy-3': 5 },
    },
  ]),
  ...Object.assign({}, ...ladders.map((ladder) => defineLadder(ladder, withCups))),
});
