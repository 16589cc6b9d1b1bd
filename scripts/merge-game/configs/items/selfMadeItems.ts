import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { charging, defineLine, type ItemTraits, itemName } from './defineItem';
import { only } from './emissions';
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
   * The first working level gives this line's first level, the next one its second, and so on. So a merged
   * generator gives what the items of the two would merge into.
   */
  gives: MergeLine;
  /** How many items come at once. */
  count: number;
  /** The next ones come after `count` times this, in milliseconds. */
  rest: number;
}

const selfMade: readonly SelfMade[] = [
  { line: 'solar', buy: 8, gives: 'energy', count: 2, rest: 30 * MINUTE },
  { line: 'ruby-tree', buy: 12, gives: 'ruby', count: 1, rest: 240 * MINUTE },
];

const selfMadeLine = ({ line, buy, gives, count, rest }: SelfMade) =>
  defineLine(line, (level): Omit<ItemTraits, 'line'> => {
    const common = { buy: buy * 2 ** (level - 1), sell: 2 ** (level - 1), boosters: true };
    if (level < FIRST_WORKING_LEVEL) return { ...common, kind: { base: {} } };
    const generator = {
      entities: only(itemName(gives, level - FIRST_WORKING_LEVEL + 1)),
      chargesRestoreTimeouts: [rest],
      maxGenerationCount: count,
      generatorType: 'auto' as const,
      reduceEnergy: false,
    };
    return { ...common, kind: { generator }, reduceTimer: charging.reduceTimer };
  });

export const selfMadeItems: Record<string, ItemDefinition> = Object.assign({}, ...selfMade.map(selfMadeLine));
