import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { GeneratorOptions, ItemDefinition } from '#scripts/merge-game/configs/items/ItemDefinition';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import { orderPrices } from '#scripts/merge-game/configs/main/tasks/orderPrices';

/** What a tap on a thing gives. */
export interface Work {
  gives: readonly (readonly [thing: Thing, weight: number])[];
  /** How many times it gives before it rests or is used up. */
  count: number;
  /** Seconds until one part of the charge is back, by how many times in a row it was emptied. */
  rests: readonly number[];
  getsUsedUp: boolean;
  takesEnergy: boolean;
  /** What is left of it when it is used up. */
  leaves?: Thing;
}

/** A type of item. There is only one object for each, so they can be compared. */
export interface Thing {
  name: MergeItemName;
  line: string;
  level: number;
  /** How many things of the first level are in it. */
  pieces: number;
  next?: Thing;
  /**
   * Missing for things that give nothing, and for generators that also work without a tap, which the
   * simulated players don't keep.
   */
  work?: Work;
  definition: ItemDefinition;
}

const things = new Map<string, Thing>();

export function thing(name: MergeItemName): Thing {
  const existing = things.get(name);
  if (existing) return existing;
  const definition = MergeEntitiesConfig[name];
  if (!definition) throw new Error(`Unknown item "${name}"`);
  const { entityLine: line, level = 1, mergeIn, generator } = definition;
  const result: Thing = { name, line, level, definition, pieces: 2 ** Math.max(0, level - 1) };
  // Added before the things it leads to, as some of them lead back to it.
  things.set(name, result);
  if (mergeIn) result.next = thing(mergeIn);
  if (generator && generator.generatorType !== 'auto') result.work = workOf(generator);
  return result;
}

function workOf(options: GeneratorOptions): Work {
  const {
    entities = {},
    chargesRestoreTimeouts = [],
    maxGenerationCountToRemove,
    generateOnRemove,
  } = options;
  const gives = (Object.entries(entities) as [MergeItemName, { probability?: number }][]).map(
    ([name, { probability = 1 }]) => [thing(name), probability] as const,
  );
  const [left] = Object.keys(generateOnRemove ?? {}) as MergeItemName[];
  return {
    gives,
    count: maxGenerationCountToRemove ?? options.maxGenerationCount ?? 1,
    rests: chargesRestoreTimeouts.map((time) => time / 1000),
    getsUsedUp: maxGenerationCountToRemove !== undefined,
    takesEnergy: options.reduceEnergy ?? true,
    leaves: left && thing(left),
  };
}

const rates = new Map<Thing, Map<string, number>>();

/** Returns the pieces of a line that a tap gives on average. */
export function piecesPerTap(source: Thing, line: string): number {
  let byLine = rates.get(source);
  if (!byLine) {
    byLine = new Map();
    rates.set(source, byLine);
    const gives = source.work?.gives ?? [];
    const weight = gives.reduce((sum, [, part]) => sum + part, 0);
    for (const [each, part] of gives)
      byLine.set(each.line, (byLine.get(each.line) ?? 0) + (part * each.pieces) / weight);
  }
  return byLine.get(line) ?? 0;
}

/**
 * Items that have to be merged before they give things for energy, and are then used up, by the lines of what
 * they give. Of several levels that give something, only the first one counts.
 */
const makers = new Map<string, Thing[]>();
for (const name of Object.keys(MergeEntitiesConfig) as MergeItemName[]) {
  const each = thing(name);
  const isFirst = each.level > 1 && !thing(`${each.line}-${each.level - 1}` as MergeItemName).work;
  if (!each.work?.getsUsedUp || !each.work.takesEnergy || !isFirst) continue;
  for (const line of new Set(each.work.gives.map(([given]) => given.line)))
    makers.set(line, [...(makers.get(line) ?? []), each]);
}

export const makersOf = (line: string): readonly Thing[] => makers.get(line) ?? [];

/** Lines that are merged only until they give something. Nobody orders these things themselves. */
export const makerLines: ReadonlySet<string> = new Set([...makers.values()].flat().map(({ line }) => line));

/**
 * Returns whether these are the boxes from which the player gets his items, or gifts that are opened before
 * they reach the board. In spite of its name, `plant-box` is neither: it comes out of a box and is used up.
 */
export const isBox = (line: string): boolean => /-box$|^cabinet$/.test(line) && line !== 'plant-box';

/** Returns whether customers ask for this line, or for what it gives. */
export const isOrdered = (line: string): boolean => makerLines.has(line) || line in orderPrices;
