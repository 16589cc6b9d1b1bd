import type { Node } from '@quorvane/stage';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';

/** A reward that is paid, and where on screen it is seen. */
export interface GivenReward extends ShownReward {
  /** Without one nothing flies. */
  animatedNode?: Node | null;
  /** Seconds before it flies. */
  delay?: number;
  /** A merge item comes out of the storage before the others. True unless it says otherwise. */
  isPrioritized?: boolean;
}
