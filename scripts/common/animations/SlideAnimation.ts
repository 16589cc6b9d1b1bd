import { type Action, ease, moveBy, type Vec2 } from '@quorvane/stage';
import { SpillAnimation } from './SpillAnimation';

/** The node slides in a straight line to a random place nearby. */
export class SlideAnimation extends SpillAnimation {
  protected override _duration = 0.55;
  protected override _range: Vec2 = { x: 150, y: 150 };

  protected override _move(offset: Vec2): Action[] {
    return [ease(moveBy(this._duration, offset), 'sineOut')];
  }
}
