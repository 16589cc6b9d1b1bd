import type { ActionTag, Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

interface Options {
  targetNode?: Node | null;
  duration: number;
  tag?: ActionTag;
  x?: number;
  y?: number;
}

/** Moves away from where the node stands when it runs. */
export class RelativeMoveAnimation implements NodeAnimation {
  constructor(private readonly options: Options) {}

  run(): Promise<void> {
    const { targetNode, duration, tag, x = 0, y = 0 } = this.options;
    return playTween(
      targetNode,
      (motion, node) => motion.to(duration, { x: node.x + x, y: node.y + y }),
      tag,
    );
  }
}
