import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { itemName } from './defineItem';
import type { EmissionTable } from './ItemDefinition';

/** How often each item comes out, relative to the others. */
export type Weights = Partial<Record<MergeItemName, number>>;

export const weigh = (weights: Weights): EmissionTable =>
  Object.fromEntries(Object.entries(weights).map(([type, probability]) => [type, { probability }]));

/** Weights of a line's items, from level 1 on. */
export const levels = (line: MergeLine, weights: readonly number[]): Weights =>
  Object.fromEntries(weights.map((weight, index) => [itemName(line, index + 1), weight]));

export const only = (type: MergeItemName): EmissionTable => ({ [type]: { probability: 100 } });
