import { config } from '#scripts/configs/config';
import { type ResourceId, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';

export type { RewardRecord } from '#scripts/configs/general/rewardRecord';

/**
 * How some tables write rewards: amounts by resource name or id, and a name for each piece of an item.
 * `{ energy: 5, mergeItems: ['ruby-1', 'ruby-1'] }` is 5 energy and two small rubies.
 */
export interface FlatReward {
  [resource: string]: number | readonly string[] | undefined;
  mergeItems?: readonly string[];
}

const resources = config.general.resources;
const items = config.merge.items;

function fromFlat({ mergeItems = [], ...amounts }: FlatReward): RewardRecord[] {
  const rewards: RewardRecord[] = [];
  for (const [key, amount] of Object.entries(amounts)) {
    if (resources[key] === undefined) continue;
    rewards.push({ type: (Number(key) || resources[key]) as ResourceId, amount: amount as number });
  }
  const pieces = new Map<string, number>();
  for (const name of mergeItems) pieces.set(name, (pieces.get(name) ?? 0) + 1);
  for (const [name, amount] of pieces) {
    const id = items[name];
    if (typeof id !== 'number') continue;
    rewards.push({ type: resourcesEnum.mergeItem, amount, mergeItemId: id });
  }
  return rewards;
}

function toFlat(rewards: readonly RewardRecord[]): FlatReward {
  const mergeItems: string[] = [];
  const amounts: Record<string, number> = {};
  for (const { type, amount, mergeItemId } of rewards) {
    const item = mergeItemId ? items[mergeItemId] : undefined;
    if (!mergeItemId) amounts[type] = (amounts[type] ?? 0) + amount;
    else for (let piece = 0; item && piece < amount; piece++) mergeItems.push(String(item));
  }
  return { ...amounts, mergeItems };
}

/** Converts rewards between records and the flat form. */
export const RewardHelper = {
  /** Leaves out what the tables of resources and merge items don't know. */
  fromFlat,
  toFlat,
  /** One record for each resource, in the order of their ids, then one for each merge item. */
  sum: (rewards: readonly RewardRecord[]): RewardRecord[] => fromFlat(toFlat(rewards)),
};
