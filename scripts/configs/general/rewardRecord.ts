import type { MergeItemName } from '../merge/mergeItemsEnum';
import { mergeItemsEnum } from '../merge/mergeItemsEnum';
import { type ResourceId, type ResourceName, resourcesEnum } from './resourcesEnum';

/** What is paid out: an amount of a resource. Only merge items have a `mergeItemId`. */
export interface RewardRecord {
  type: ResourceId;
  amount: number;
  mergeItemId?: number;
}

export const pay = (name: ResourceName, amount: number): RewardRecord => ({
  type: resourcesEnum[name],
  amount,
});

export const payItem = (name: MergeItemName, amount = 1): RewardRecord => ({
  type: resourcesEnum.mergeItem,
  amount,
  mergeItemId: mergeItemsEnum[name],
});
