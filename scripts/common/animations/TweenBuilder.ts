import { type Node, tween, type Vec2 } from '@quorvane/stage';
import { AcceptAnimation } from './AcceptAnimation';
import type { BaseTweenBuilder } from './BaseTweenBuilder';
import { DropAnimation } from './DropAnimation';
import { MoveAnimation, type MoveOptions } from './MoveAnimation';
import { type CurvePoint, MoveBezierAnimation } from './MoveBezierAnimation';
import { ShakeAnimation } from './ShakeAnimation';
import { ShowAnimation } from './ShowAnimation';
import { SlideAnimation } from './SlideAnimation';
import type { SpillAnimation } from './SpillAnimation';
import { TweenAnimation } from './TweenAnimation';

/** Collects motions of a node: `TweenBuilder.create(node).show().move(target).run()`. Times in seconds. */
export class TweenBuilder extends TweenAnimation {
  constructor(private readonly _object: Node) {
    super(tween(_object));
  }

  static create(node: Node): TweenBuilder {
    return new TweenBuilder(node);
  }

  delay(seconds: number): this {
    this._tween.delay(seconds);
    return this;
  }

  /** Takes the node out of its parent. */
  removeSelf(): this {
    this._tween.removeSelf();
    return this;
  }

  /** The node appears, hops up and falls to a random place, up to `range` away in each direction. */
  drop(range?: Vec2, duration?: number): this {
    return this.spill(new DropAnimation(this._object), range, duration);
  }

  /** The node appears and slides to a random place, up to `range` away in each direction. */
  slide(range?: Vec2, duration?: number): this {
    return this.spill(new SlideAnimation(this._object), range, duration);
  }

  move(target: Node, options?: MoveOptions): this {
    return this.add(new MoveAnimation(this._object, target, options));
  }

  moveBezier(target: Node, duration?: number, points?: readonly CurvePoint[]): this {
    const motion = new MoveBezierAnimation(this._object, target);
    if (points) motion.points(points);
    return this.add(motion, duration);
  }

  /** Shrinks the node to `scale`, and lets it spring back. */
  accept(duration?: number, scale?: number): this {
    const motion = new AcceptAnimation(this._object);
    if (scale) motion.scale(scale);
    return this.add(motion, duration);
  }

  /** Hides the node, then lets it grow. */
  show(): this {
    this._object.scale = 0;
    return this.add(new ShowAnimation(this._object).scaleIn());
  }

  /** Shakes the node as if something had landed in it. */
  catch(): this {
    return this.add(new ShakeAnimation(this._object).shakeAngle(2).scale(1.4), 0.5);
  }

  private spill(motion: SpillAnimation, range?: Vec2, duration?: number): this {
    if (range) motion.range(range);
    return this.add(motion, duration);
  }

  private add(motion: BaseTweenBuilder, duration?: number): this {
    if (duration) motion.duration(duration);
    this._tween.append(motion.build());
    return this;
  }
}
