import { type Action, ease, moveBy, sequence, type Vec2 } from '@quorvane/stage';
import { SpillAnimation } from './SpillAnimation';

/** The node hops up and falls with a bounce. */
export class DropAnimation extends SpillAnimation {
  protected override _duration = 0.8;

  protected override _move({ x, y }: Vec2): Action[] {
    const { _duration: duration } = this;
    // The higher it ends, the higher it hops: it always falls by `_range.y`.
    const up = Math.abs(y + Math.abs(this._range.y));
    return [
      ease(moveBy(duration, { x, y: 0 }), 'sineOut'),
      sequence(
        ease(moveBy(0.34 * duration, { x: 0, y: up }), 'sineOut'),
        ease(moveBy(0.66 * duration, { x: 0, y: y - up }), 'bounceOut'),
      ),
    ];
  }
}
