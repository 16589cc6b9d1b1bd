import type { ActionTag, Easing, EasingName, Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

interface Options {
  targetNode?: Node | null;
  duration: number;
  tag?: ActionTag;
  /** Both count: one that is left out is 0. */
  x?: number;
  y?: number;
  easing?: EasingName | Easing;
}

export class AbsoluteMoveAnimation implements NodeAnimation {
  constructor(private readonly options: Options) {}

  run(): Promise<void> {
    const { targetNode, duration, tag, x = 0, y = 0, easing } = this.options;
    return playTween(targetNode, (motion) => motion.to(duration, { x, y }, { easing }), tag);
  }
}
