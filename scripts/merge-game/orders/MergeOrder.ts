import type { TaskReward } from '@quorvane/tesselix/engine';

export interface MergeOrderReward extends TaskReward {
  /** Number of a resource. */
  resource: number;
  amount: number;
  /** Paid only while this timed event is active on the board. */
  event?: string;
  /** Type name; for the resource "merge item". */
  mergeItemId?: string;
  /** A merge item comes out of the storage before the others, unless this is false. */
  isPrioritized?: boolean;
}

export interface MergeOrder {
  /** "task-" and the order's number in its group, from 1. Saved games hold it. */
  type: string;
  /** Item type name to a number of items. */
  parts: Record<string, number>;
  reward: MergeOrderReward[];
  payload?: {
    /** Timed events that pay something of their own for the order. */
    events?: string[];
    /** Whether its money counts towards what the room still needs. */
    availByMoney?: number;
  };
}

/** Groups that are played one after another. */
export type MergeOrderList = readonly (readonly MergeOrder[])[];
