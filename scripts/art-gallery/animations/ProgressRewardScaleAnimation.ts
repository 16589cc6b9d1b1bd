import type { Node } from '@quorvane/stage';
import { type NodeAnimation, playTween } from '#scripts/animations/NodeAnimation';

/** Bounces a reward's mark, and the percentage beside it, when the player has taken the reward. */
export class ProgressRewardScaleAnimation implements NodeAnimation {
  constructor(private readonly _options: { targetNode?: Node | null }) {}

  run(): Promise<void> {
    return playTween(this._options.targetNode, (motion, node) => {
      node.scale = 1;
      for (const scale of [0.7, 1.04, 1]) motion.to(0.1, { scaleX: scale, scaleY: scale });
    });
  }
}
