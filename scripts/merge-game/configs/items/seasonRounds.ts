import { type MergeLine, mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { defineItem, itemName } from './defineItem';
import { levels, only, type Weights, weigh } from './emissions';
import type { GeneratorOptions, ItemDefinition } from './ItemDefinition';

/**
 * Pairs of items that take turns: the closed form waits for an item of the event; the open one gives items
 * and then leaves the next closed form. The last pair repeats until the event ends, except at Easter.
 */
interface Rounds {
  closed: MergeLine;
  open: MergeLine;
  wants: MergeLine;
  /** The level that each round asks for. */
  asks: readonly number[];
  /** How many items the open form gives. */
  count: number;
  /** For the first, the second and the last third of the rounds. */
  gives: readonly [Weights, Weights, Weights];
  event: string;
  /** What each item from the open form costs; nothing if left out. */
  costs?: 'eventEnergy';
}

const ASKED_LEVELS = [3, 3, 4, 4, 4, 5, 5, 5, 5, 6, 6, 6, 6, 7, 7, 7, 7, 8, 8, 8];

const growing = (line: MergeLine): Rounds['gives'] => [
  levels(line, [70, 30]),
  levels(line, [40, 45, 15]),
  levels(line, [20, 45, 35]),
];

const mirror = (
  owner: `makeover${'1' | '2' | '3'}` | `makeoverrudur${'1' | '2' | '3'}`,
  event: string,
): Rounds => ({
  closed: `closed-${owner}-mirror`,
  open: `open-${owner}-mirror`,
  wants: `${owner}-cosmetic`,
  asks: ASKED_LEVELS,
  count: 5,
  gives: growing(`${owner}-heart`),
  event,
});

const rounds: readonly Rounds[] = [
  {
    closed: 'closed-blender',
    open: 'open-blender',
    wants: 'fruit',
    asks: ASKED_LEVELS,
    count: 5,
    gives: growing('cocktail'),
    event: 'officeParty',
  },
  {
    closed: 'closed-djconsole',
    open: 'open-djconsole',
    wants: 'vinyl',
    asks: ASKED_LEVELS,
    count: 5,
    gives: growing('note'),
    event: 'gardenParty',
  },
  mirror('makeover1', 'makeover1'),
  mirror('makeover2', 'makeover2'),
  mirror('makeover3', 'makeover3'),
  mirror('makeoverrudur1', 'makeoverRudur1'),
  mirror('makeoverrudur2', 'makeoverRudur2'),
  mirror('makeoverrudur3', 'makeoverRudur3'),
  {
    closed: 'closed-easter-basket',
    open: 'open-easter-basket',
    wants: 'easter-egg',
    asks: [1, 1, 2, 2, 2, 3, 3, 4, 4, 4],
    count: 4,
    gives: [
      { 'money-2': 40, 'energy-1': 40, 'ruby-1': 20 },
      { 'money-3': 40, 'energy-2': 40, 'ruby-1': 20 },
      { 'money-3': 35, 'energy-2': 35, 'ruby-2': 30 },
    ],
    event: 'easter',
  },
  {
    closed: 'closed-ny-spruce',
    open: 'open-ny-spruce',
    wants: 'ny-decor',
    asks: [2, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8],
    count: 6,
    gives: [
      { 'ny-snowflake-1': 45, 'ny-socks-1': 30, 'ny-snowman-1': 25 },
      { 'ny-snowflake-1': 30, 'ny-snowflake-2': 20, 'ny-socks-1': 25, 'ny-snowman-1': 25 },
      { 'ny-snowflake-2': 30, 'ny-snowflake-3': 20, 'ny-socks-2': 25, 'ny-snowman-2': 25 },
    ],
    event: 'newYear',
    costs: 'eventEnergy',
  },
  {
    closed: 'closed-ny-stove',
    open: 'open-ny-stove',
    wants: 'ny-dough',
    asks: [2, 2, 3, 3, 3, 4, 4, 5, 5],
    count: 5,
    gives: [
      { 'ny-cookies-1': 60, 'ny-snowflake-1': 40 },
      { 'ny-cookies-1': 50, 'ny-snowflake-2': 50 },
      { 'ny-cookies-1': 35, 'ny-cookies-2': 25, 'ny-snowflake-2': 40 },
    ],
    event: 'newYear',
    costs: 'eventEnergy',
  },
];

function roundItems(row: Rounds): Record<string, ItemDefinition> {
  const { closed, open, wants, asks, count, gives, event, costs } = row;
  const lastClosed = mergeItemsLines[closed].length;
  const pairs = asks.flatMap((itemLevel, index) => {
    const round = index + 1;
    const openName = itemName(open, round);
    const generator: GeneratorOptions = {
      entities: weigh(gives[Math.floor((index * gives.length) / asks.length)]),
      maxGenerationCountToRemove: count,
      maxGenerationCount: count,
      reduceEnergy: costs !== undefined,
      ...(costs && { energyType: costs }),
      generateOnRemove: only(itemName(closed, Math.min(round + 1, lastClosed))),
    };
    const chargeable = {
      generateOnRemove: only(openName),
      entitiesToUnlock: { [itemName(wants, itemLevel)]: { amount: 1 } },
    };
    return [
      [
        itemName(closed, round),
        defineItem({ line: closed, level: round, kind: { chargeable }, eventInfo: true, event }),
      ],
      [openName, defineItem({ line: open, level: round, kind: { generator }, event })],
    ] as const;
  });
  // Only Easter has one more closed form than open ones. It never opens, so the rounds end with it.
  const goal = defineItem({ line: closed, level: lastClosed, kind: { base: {} }, event });
  return {
    ...(lastClosed > asks.length && { [itemName(closed, lastClosed)]: goal }),
    ...Object.fromEntries(pairs),
  };
}

export const seasonRounds: Record<string, ItemDefinition> = Object.assign({}, ...rounds.map(roundItems));
