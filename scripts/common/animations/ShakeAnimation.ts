import {
  delay,
  type EasingName,
  ease,
  type Node,
  rotateTo,
  scaleTo,
  sequence,
  type Tween,
} from '@quorvane/stage';
import { BaseTweenBuilder } from './BaseTweenBuilder';

/** Grows, is shaken and shrinks back. */
export class ShakeAnimation extends BaseTweenBuilder {
  protected override _duration = 1.2;
  private _scale = 1.2;
  private _angle = 10;

  scale(scale: number): this {
    this._scale = scale;
    return this;
  }

  /** Degrees to each side. */
  shakeAngle(degrees: number): this {
    this._angle = degrees;
    return this;
  }

  override build(): Tween<Node> {
    const [grow, hold, shrink] = [0.15, 0.65, 0.2].map((share) => share * this._duration);
    // `rotateTo` counts clockwise, angles of nodes count the other way.
    const turn = (angle: number, easing: EasingName) => ease(rotateTo(0.2 * hold, -angle), easing);
    return super
      .build()
      .parallel(
        sequence(
          ease(scaleTo(grow, this._scale), 'sineOut'),
          delay(hold),
          ease(scaleTo(shrink, 1), 'sineInOut'),
        ),
        sequence(
          delay(grow),
          turn(this._angle, 'sineIn'),
          turn(-this._angle, 'sineInOut'),
          turn(this._angle, 'sineInOut'),
          turn(0, 'sineOut'),
        ),
      );
  }
}
