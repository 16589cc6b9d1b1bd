import {
  bezierTo,
  delay,
  ease,
  fadeOut,
  type Node,
  scaleBy,
  scaleTo,
  sequence,
  type Tween,
  type Vec2,
} from '@quorvane/stage';
import { BaseTweenBuilder } from './BaseTweenBuilder';

/**
 * A control point, seen from its end of the curve: the angle in degrees between it and the straight line, and
 * `length` for `getOffsetCirclePoint`, as a share of that line.
 */
export type CurvePoint = readonly [angle: number, factor: number];

/** Moves a node along a curve to another one, where it fades out. */
export class MoveBezierAnimation extends BaseTweenBuilder {
  protected override _duration = 1.2;
  private _scale = 2;
  private _points: readonly CurvePoint[] = [
    [45, 0.5],
    [45, 0.5],
  ];

  constructor(
    node: Node,
    private readonly target: Node,
  ) {
    super(node);
  }

  /** Returns a point around `from`, turned clockwise from the direction of `to`. */
  static getOffsetCirclePoint(from: Vec2, to: Vec2, angle: number, length: number): Vec2 {
    const direction = Math.atan2(to.y - from.y, to.x - from.x) - (angle * Math.PI) / 180;
    // At 45 degrees, the point is `length` away both along the straight line and across it.
    const distance = length * Math.SQRT2;
    return { x: from.x + distance * Math.cos(direction), y: from.y + distance * Math.sin(direction) };
  }

  /** Sets the control points, one for each end of the curve. */
  points(points: readonly CurvePoint[]): void {
    if (points.length < 2) throw new Error('Points length must be equal to 2');
    this._points = points;
  }

  /** Sets the factor by which the node grows on the way, before it takes on the target's scale. */
  scale(scale: number): this {
    this._scale = scale;
    return this;
  }

  override build(): Tween<Node> {
    const { _duration: duration, _node: node, target } = this;
    const start = node.position;
    const end = node.parent ? this.getTargetPoint(node.parent, target) : target.position;
    const length = Math.hypot(start.x - end.x, start.y - end.y);
    const [first, second] = this._points;
    const startControl = MoveBezierAnimation.getOffsetCirclePoint(start, end, first[0], length * first[1]);
    const endControl = MoveBezierAnimation.getOffsetCirclePoint(end, start, second[0], length * second[1]);
    return super
      .build()
      .parallel(
        sequence(
          ease(scaleBy(0.7 * duration, this._scale), 'sineInOut'),
          ease(scaleTo(0.3 * duration, target.scaleX, target.scaleY), 'sineInOut'),
        ),
        ease(bezierTo(duration, startControl, endControl, end), 'sineIn'),
        sequence(delay(0.95 * duration), fadeOut(0.05 * duration)),
      );
  }
}
