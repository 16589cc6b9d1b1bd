import type { Node } from '@quorvane/stage';
import { type NodeAnimation, playTween } from '#scripts/animations/NodeAnimation';

/** Bounces a part of a window that has just appeared. */
export class ArtGalleryElementBounceAnimation implements NodeAnimation {
  constructor(private readonly _options: { targetNode?: Node | null }) {}

  run(): Promise<void> {
    return playTween(this._options.targetNode, (motion, node) => {
      node.scale = 1.04;
      motion.to(0.1, { scaleX: 0.98, scaleY: 0.98 }).to(0.23, { scaleX: 1, scaleY: 1 });
    });
  }
}
