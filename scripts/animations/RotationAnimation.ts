import type { Easing, EasingName, Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

interface Options {
  targetNode?: Node | null;
  duration: number;
  /** Degrees, counter-clockwise. */
  angle: number;
  easing?: EasingName | Easing;
}

export class RotationAnimation implements NodeAnimation {
  constructor(private readonly options: Options) {}

  run(): Promise<void> {
    const { targetNode, duration, angle, easing } = this.options;
    return playTween(targetNode, (motion) => motion.to(duration, { angle }, { easing }));
  }
}
