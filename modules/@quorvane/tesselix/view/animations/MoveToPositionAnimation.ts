import {
  type Action,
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
  tween,
  type Vec2,
} from '@quorvane/stage';
import { delayed } from './delayed';
import { TweenAnimation } from './TweenAnimation';

export interface MoveOptions {
  /** Seconds. */
  delay?: number;
  /** Seconds. */
  duration?: number;
  easing?: EasingName | Easing;
  /** Grows by this factor on its way and comes back to its scale. */
  scaleMiddle?: number;
  /** Vanishes as it arrives. */
  fadeOut?: boolean;
}

/** Moves a node to a position among its siblings. */
export class MoveToPositionAnimation extends TweenAnimation {
  constructor(
    protected readonly _node: Node,
    private readonly _position: Readonly<Vec2>,
    private readonly _options: MoveOptions = {},
  ) {
    super(null, _node);
  }

  /** Asked for when it starts. */
  protected _getPosition(): Readonly<Vec2> {
    return this._position;
  }

  override run(): Promise<void> {
    const { delay: wait = 0, duration = 0.4, easing = 'sineIn' } = this._options;
    const parts = [ease(moveTo(duration, this._getPosition()), easing)];
    if (this._options.scaleMiddle) parts.push(this._swell(duration, this._options.scaleMiddle));
    if (this._options.fadeOut) parts.push(sequence(delay(0.97 * duration), fadeOut(0.03 * duration)));
    this._tween = delayed(tween(this._node), wait).parallel(...parts);
    return super.run();
  }

  private _swell(duration: number, factor: number): Action {
    const { scaleX, scaleY } = this._node;
    return sequence(
      ease(scaleBy(0.6 * duration, factor), 'sineInOut'),
      ease(scaleTo(0.4 * duration, scaleX, scaleY), 'sineInOut'),
    );
  }
}
