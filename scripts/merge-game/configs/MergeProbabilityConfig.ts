import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { EmissionTable } from './items/ItemDefinition';

/**
 * What the first opened chests of a kind contain; after these, chance decides. The tables of web boxes have
 * no effect: only `chestTemplate` adds the component that uses them, `updateEntityProbabilityOnEmit`.
 */
export const MergeProbabilityConfig: Partial<Record<MergeItemName, readonly EmissionTable[]>> = {
  'open-chest-1': [
    {
      'design-box-1': { amount: 1 },
      'garden-box-1': { amount: 2 },
      'ruby-1': { amount: 2 },
      'energy-1': { amount: 1 },
    },
    {
      'design-box-1': { amount: 1 },
      'energy-1': { amount: 2 },
      'ruby-1': { amount: 1 },
      'cleaning-box-1': { amount: 1 },
      'garden-box-1': { amount: 1 },
    },
  ],
  'design-web-box': [
    { 'design-tool-1': { amount: 1 }, 'design-tool-2': { amount: 1 }, 'design-food-2': { amount: 2 } },
  ],
  'garden-web-box': [
    { 'garden-tool-1': { amount: 1 }, 'garden-statue-1': { amount: 1 }, 'plant-box-2': { amount: 2 } },
  ],
};
