import type { Node } from '@quorvane/stage';
import { type NodeAnimation, playTween } from '#scripts/animations/NodeAnimation';

/** Pops up a reward in the window that shows the finished picture. */
export class ArtGalleryRewardPopAnimation implements NodeAnimation {
  constructor(private readonly _options: { targetNode?: Node | null }) {}

  run(): Promise<void> {
    return playTween(this._options.targetNode, (motion, node) => {
      node.scale = 0.7;
      motion.to(0.1, { scaleX: 1.04, scaleY: 1.04 }).to(0.23, { scaleX: 1, scaleY: 1 });
    });
  }
}
