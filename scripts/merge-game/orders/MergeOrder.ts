import type { TaskReward } from '@quorvane/tesselix/engine';

export interface MergeOrderReward extends TaskReward {
  /** Resource id. */
  resource: number;
  amount: number;
  /** Paid only while this timed event is active on the board. */
  event?: string;
  /** Type name of the item, if the resource is "merge item". */
  mergeItemId?: string;
  /** Unless false, a merge item comes out of the storage before the others. */
  isPrioritized?: boolean;
}

export interface MergeOrder {
  /** "task-" and the order's number in its group, counting from 1. Saved games contain it. */
  type: string;
  /** Number of items needed, keyed by item type. */
  parts: Record<string, number>;
  reward: MergeOrderReward[];
  payload?: {
    /** Timed events that add a reward of their own to the order. */
    events?: string[];
    /** 1 if the order's money counts towards what the room still needs, otherwise 0. */
    availByMoney?: number;
  };
}

/** Groups of orders, played one after another. */
export type MergeOrderList = readonly (readonly MergeOrder[])[];
