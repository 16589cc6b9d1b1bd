import type { Easing, EasingName, Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

interface Options {
  targetNode?: Node | null;
  duration: number;
  scaleTo: number;
  easing?: EasingName | Easing;
}

export class ScaleAnimation implements NodeAnimation {
  constructor(private readonly options: Options) {}

  run(): Promise<void> {
    const { targetNode, duration, scaleTo: scale, easing } = this.options;
    return playTween(targetNode, (motion) =>
      motion.to(duration, { scaleX: scale, scaleY: scale }, { easing }),
    );
  }
}
