import { elasticOut, type Node, type Tween } from '@quorvane/stage';
import { BaseTweenBuilder } from './BaseTweenBuilder';

/** Shrinks a little and springs back. */
export class AcceptAnimation extends BaseTweenBuilder {
  protected override _duration = 0.3;
  private _scale = 0.8;

  scale(scale: number): this {
    this._scale = scale;
    return this;
  }

  override build(): Tween<Node> {
    const { _duration: duration, _scale: scale } = this;
    return super
      .build()
      .to(0.1 * duration, { scaleX: scale, scaleY: scale }, { easing: 'sineOut' })
      .to(0.9 * duration, { scaleX: 1, scaleY: 1 }, { easing: elasticOut(3) });
  }
}
