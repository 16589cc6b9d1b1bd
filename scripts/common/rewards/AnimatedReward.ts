import type { Node } from '@quorvane/stage';
import type { MergeGameKey } from '../MergeGameKey';

/** A reward as widgets get it. `type` is the resource's number, as in tables and saved games. */
export interface ShownReward {
  type: number;
  amount: number;
  mergeItemId?: number;
  /** The board to which the reward belongs, if it names one. */
  mergeGameKey?: MergeGameKey;
  /** Names the folder with the merge item's picture in another size. No item has such a picture yet. */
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
