import type { Node } from '@quorvane/stage';
import type { MergeGameKey } from '../MergeGameKey';

/** A reward as widgets get it: tables and old saves name resources by number. */
export interface ShownReward {
  type: number;
  amount: number;
  mergeItemId?: number;
  /** The board to which the reward belongs, if it names one. */
  mergeGameKey?: MergeGameKey;
  /** Which of the merge item's pictures is wanted. */
  size?: string;
}

/** A reward on screen that can fly to where the player keeps it. */
export interface AnimatedReward extends ShownReward {
  animatedNode: Node | null;
  /** Whether the merge item leaves the storage before the others. */
  isPrioritized: boolean;
  /** Seconds before it flies. */
  delay?: number;
}
