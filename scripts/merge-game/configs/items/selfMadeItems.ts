import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { charging, defineLine, type ItemTraits } from './defineItem';
import { levels, type Weights, weigh } from './emissions';
import type { ItemDefinition } from './ItemDefinition';

const MINUTE = 60_000;
/** Lower levels are only merged. */
const FIRST_WORKING_LEVEL = 5;

/** Generators that also give items without a tap, into the free cells around them. */
interface SelfMade {
  line: MergeLine;
  /** Crystals for the first level; each further one costs twice as much. */
  buy: number;
  /**
   * For each level from `FIRST_WORKING_LEVEL` on: `count` items come at once, and the next ones after `count`
   * times `rest` milliseconds.
   */
  works: readonly { count: number; rest: number; gives: Weights }[];
}

const selfMade: readonly SelfMade[] = [
  {
    line: 'solar',
    buy: 8,
    works: [
      { count: 2, rest: 30 * MINUTE, gives: levels('energy', [100]) },
      { count: 3, rest: 25 * MINUTE, gives: levels('energy', [80, 20]) },
      { count: 4, rest: 20 * MINUTE, gives: levels('energy', [60, 40]) },
      { count: 5, rest: 18 * MINUTE, gives: levels('energy', [40, 50, 10]) },
      { count: 6, rest: 15 * MINUTE, gives: levels('energy', [20, 55, 25]) },
    ],
  },
  {
    line: 'ruby-tree',
    buy: 12,
    works: [
      { count: 1, rest: 240 * MINUTE, gives: levels('ruby', [100]) },
      { count: 2, rest: 210 * MINUTE, gives: levels('ruby', [100]) },
      { count: 3, rest: 180 * MINUTE, gives: levels('ruby', [90, 10]) },
      { count: 4, rest: 150 * MINUTE, gives: levels('ruby', [80, 20]) },
      { count: 5, rest: 120 * MINUTE, gives: levels('ruby', [70, 30]) },
    ],
  },
];

const selfMadeLine = ({ line, buy, works }: SelfMade) =>
  defineLine(line, (level): Omit<ItemTraits, 'line'> => {
    const common = { buy: buy * 2 ** (level - 1), sell: 2 ** (level - 1), boosters: true };
    const work = works[level - FIRST_WORKING_LEVEL];
    if (!work) return { ...common, kind: { base: {} } };
    const generator = {
      entities: weigh(work.gives),
      chargesRestoreTimeouts: [work.rest],
      maxGenerationCount: work.count,
      generatorType: 'auto' as const,
      reduceEnergy: false,
    };
    return { ...common, kind: { generator }, reduceTimer: charging.reduceTimer };
  });

export const selfMadeItems: Record<string, ItemDefinition> = Object.assign({}, ...selfMade.map(selfMadeLine));
