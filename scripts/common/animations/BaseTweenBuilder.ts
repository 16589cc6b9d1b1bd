import { type Node, type Tween, tween } from '@quorvane/stage';
import { TweenAnimation } from './TweenAnimation';

/** A motion with its own timing. Random values and positions are decided when it is built. */
export class BaseTweenBuilder extends TweenAnimation {
  protected _delay = 0;
  protected _duration = 1;

  constructor(protected readonly _node: Node) {
    super(tween(_node));
  }

  delay(seconds: number): this {
    this._delay = seconds;
    return this;
  }

  duration(seconds: number): this {
    this._duration = seconds;
    return this;
  }

  build(): Tween<Node> {
    // Even a delay of zero would take a frame.
    return this._delay > 0 ? this._tween.delay(this._delay) : this._tween;
  }
}
