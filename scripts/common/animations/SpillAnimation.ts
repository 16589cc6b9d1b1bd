import { Random } from '@quorvane/corebits';
import {
  type Action,
  ease,
  fadeIn,
  type Node,
  scaleTo,
  sequence,
  type Tween,
  type Vec2,
} from '@quorvane/stage';
import { BaseTweenBuilder } from './BaseTweenBuilder';

const random = new Random();

/** The node grows from nothing while it moves to a random place nearby. */
export abstract class SpillAnimation extends BaseTweenBuilder {
  protected _range: Vec2 = { x: 100, y: 100 };
  private _scaleMiddle = 1;

  /** How far the node may move to each side. */
  range(range: Vec2): this {
    this._range = range;
    return this;
  }

  /** The scale that the node reaches on the way. At the end it has its former scale again. */
  scaleMiddle(scale: number): this {
    this._scaleMiddle = scale;
    return this;
  }

  protected abstract _move(offset: Vec2): readonly Action[];

  override build(): Tween<Node> {
    const { _duration: duration, _range: range, _node: node } = this;
    const offset = { x: random.getInteger(-range.x, range.x), y: random.getInteger(-range.y, range.y) };
    const { scaleX, scaleY } = node;
    this._tween.set({ scaleX: 0, scaleY: 0, opacity: 0 });
    return super
      .build()
      .parallel(
        fadeIn(0.05 * duration),
        sequence(
          ease(scaleTo(0.34 * duration, this._scaleMiddle), 'sineInOut'),
          ease(scaleTo(0.66 * duration, scaleX, scaleY), 'sineInOut'),
        ),
        ...this._move(offset),
      );
  }
}
