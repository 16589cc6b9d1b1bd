import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { crystals, defineLine } from './defineItem';
import { only } from './emissions';
import type { ItemDefinition } from './ItemDefinition';

/**
 * What used-up generators leave, by level. For `repair` crystals, it turns into an item of the generator's
 * line, at a lower level than the generator had.
 */
const worn: readonly { line: MergeLine; repaired: readonly MergeItemName[]; repair: readonly number[] }[] = [
  {
    line: 'shop-crane-broken',
    repaired: ['shop-crane-2', 'shop-crane-3', 'shop-crane-4'],
    repair: [5, 10, 20],
  },
  {
    line: 'cabinet-sewing-broken',
    repaired: ['cabinet-sewing-3', 'cabinet-sewing-4', 'cabinet-sewing-5'],
    repair: [8, 16, 32],
  },
];

const wornLine = ({ line, repaired, repair }: (typeof worn)[number]) =>
  defineLine(line, (level) => ({
    kind: { broken: { generateOnRemove: only(repaired[level - 1]) } },
    sell: 2 ** level,
    locks: { broken: crystals(repair[level - 1]) },
  }));

export const wornItems: Record<string, ItemDefinition> = Object.assign({}, ...worn.map(wornLine));
