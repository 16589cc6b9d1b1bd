import { ease, fadeIn, type Node, scaleTo, sequence, set, type Tween } from '@quorvane/stage';
import { BaseTweenBuilder } from './BaseTweenBuilder';

export class ShowAnimation extends BaseTweenBuilder {
  protected override _duration = 0.3;
  private _scaleInEnabled = false;

  /** Lets the node also grow, from a scale of 0. */
  scaleIn(): this {
    this._scaleInEnabled = true;
    return this;
  }

  override build(): Tween<Node> {
    const { _duration: duration } = this;
    const fade = fadeIn(duration);
    if (!this._scaleInEnabled) return super.build().append(fade);
    const grow = sequence(set<Node>({ scaleX: 0, scaleY: 0 }), ease(scaleTo(duration, 1), 'backOut'));
    return super.build().parallel(fade, grow);
  }
}
