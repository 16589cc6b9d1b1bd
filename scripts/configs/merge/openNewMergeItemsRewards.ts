import type { ResourceName } from '../general/resourcesEnum';
import type { MergeItemName } from './mergeItemsEnum';
import { type MergeLine, mergeItemsLines } from './mergeItemsLines';

export type FlatReward = Partial<Record<ResourceName, number>> & { mergeItems?: MergeItemName[] };

/** Lines in which every item from level 4 on has a reward. */
const discoveries: MergeLine[] = [
  'design-tool',
  'design-food',
  'garden-tool',
  'plant-flower',
  'garden-statue',
  'cleaning-tool',
  'cleaning-detergent',
  'shop-furniture',
  'shop-storage',
  'crane-plumbing',
  'toilet-paper',
  'repair-lighting',
  'repair-tool',
  'cabinet-transport',
  'sewing-curtains',
  'pinata-candy',
  'pinata-origami',
];

function discoveryRewards(): Partial<Record<MergeItemName, FlatReward>> {
  const rewards: Partial<Record<MergeItemName, FlatReward>> = {};
  for (const line of discoveries) {
    const last = mergeItemsLines[line].length;
    for (let level = 4; level <= last; level++) {
      rewards[`${line}-${level}` as MergeItemName] = level === last ? { crystal: 5 } : { crystal: 1 };
    }
  }
  return rewards;
}

/** Once the player has had an item, its reward can be taken in the window that shows the item's line. */
export const openNewMergeItemsRewards = discoveryRewards();
