import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { defineLine } from './defineItem';
import type { ItemDefinition } from './ItemDefinition';

/** A line of event items that give nothing themselves. Orders or other items of the event ask for them. */
interface Things {
  line: MergeLine;
  /** Crystals for the first level; each further one costs 1.5 times as much. */
  buy: number;
  event: string;
  /** The last level can't be sold, as the event's prize is paid for it. */
  treasure?: true;
}

const things: readonly Things[] = [
  { line: 'fruit', buy: 4, event: 'officeParty' },
  { line: 'vinyl', buy: 4, event: 'gardenParty' },
  { line: 'makeover1-cosmetic', buy: 4, event: 'makeover1' },
  { line: 'makeover2-cosmetic', buy: 4, event: 'makeover2' },
  { line: 'makeover3-cosmetic', buy: 4, event: 'makeover3' },
  { line: 'makeoverrudur1-cosmetic', buy: 4, event: 'makeoverRudur1' },
  { line: 'makeoverrudur2-cosmetic', buy: 4, event: 'makeoverRudur2' },
  { line: 'makeoverrudur3-cosmetic', buy: 4, event: 'makeoverRudur3' },
  { line: 'easter-egg', buy: 3, event: 'easter', treasure: true },
  { line: 'longorder-cattoy', buy: 4, event: 'longOrder', treasure: true },
  { line: 'longorder-rudurscake', buy: 4, event: 'longOrderRudur', treasure: true },
  { line: 'longorder-evatoys', buy: 4, event: 'longOrderEva', treasure: true },
  { line: 'ny-decor', buy: 3, event: 'newYear' },
  { line: 'ny-light', buy: 5, event: 'newYear' },
  { line: 'ny-dough', buy: 4, event: 'newYear' },
  { line: 'ny-cocoa', buy: 5, event: 'newYear' },
  { line: 'ny-cookies', buy: 12, event: 'newYear' },
  { line: 'ny-lollipop', buy: 6, event: 'newYear' },
  { line: 'ny-clothes', buy: 8, event: 'newYear' },
  { line: 'ny-postcards', buy: 6, event: 'newYear' },
  { line: 'ny-snowglobe', buy: 10, event: 'newYear' },
];

/** On the new year board, merges of higher items also give a snowflake. */
const bonusSnowflake = (level: number): MergeItemName | undefined =>
  level >= 4 ? 'ny-snowflake-1' : undefined;

const thingLine = ({ line, buy, event, treasure }: Things) =>
  defineLine(line, (level, isLast) => ({
    kind: { base: {} },
    buy: Math.ceil(buy * 1.5 ** (level - 1)),
    sell: treasure && isLast ? undefined : level - 1,
    fuel: 2 * level,
    onMerge: event === 'newYear' ? bonusSnowflake(level) : undefined,
    boosters: true,
    event,
  }));

export const seasonThings: Record<string, ItemDefinition> = Object.assign({}, ...things.map(thingLine));
