import {
  delay,
  type Easing,
  type EasingName,
  ease,
  fadeOut,
  moveTo,
  type Node,
  scaleBy,
  scaleTo,
  sequence,
  type Tween,
} from '@quorvane/stage';
import { BaseTweenBuilder } from './BaseTweenBuilder';

export interface MoveOptions {
  /** Seconds. */
  duration?: number;
  easing?: EasingName | Easing;
  /** Whether it vanishes as it arrives; true by default. */
  fadeOut?: boolean;
  /** Factor by which it grows on the way, before it takes on the target's scale. Null keeps its size. */
  scaleMiddle?: number | null;
}

/** Moves a node to where another one stands. */
export class MoveAnimation extends BaseTweenBuilder {
  constructor(
    node: Node,
    private readonly target: Node,
    private readonly options: MoveOptions = {},
  ) {
    super(node);
  }

  override build(): Tween<Node> {
    const { target, _node: node } = this;
    const { duration = 0.4, easing = 'sineIn', fadeOut: isFading = true, scaleMiddle = 1.2 } = this.options;
    const end = node.parent ? this.getTargetPoint(node.parent, target) : target.position;
    const move = ease(moveTo(duration, end), easing);
    const grow = scaleMiddle && [
      ease(scaleBy(0.6 * duration, scaleMiddle), 'sineInOut'),
      ease(scaleTo(0.4 * duration, target.scaleX, target.scaleY), 'sineInOut'),
    ];
    return super
      .build()
      .parallel(
        move,
        ...(grow ? [sequence(...grow)] : []),
        ...(isFading ? [sequence(delay(0.97 * duration), fadeOut(0.03 * duration))] : []),
      );
  }
}
