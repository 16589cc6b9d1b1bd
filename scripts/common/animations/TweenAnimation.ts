import { type Node, type Tween, tween } from '@quorvane/stage';
import { BaseAnimation } from './BaseAnimation';

type Settled = (value?: unknown) => unknown;

/** A sequence of steps on a node, which is built first and then played. */
export class TweenAnimation extends BaseAnimation {
  protected _tween: Tween<Node> = tween<Node>();

  constructor(motion?: Tween<Node> | null) {
    super();
    if (motion) this.tween = motion;
  }

  set tween(motion: Tween<Node>) {
    this._tween = motion;
  }

  /** Resolves after the last step, or when the node is destroyed. */
  run(): Promise<void> {
    this.start();
    return this._promise;
  }

  override start(): this {
    void this._tween.start().finished.then(() => this.finish());
    return this;
  }

  override stop(): this {
    this._tween.stop();
    return this;
  }

  /**
   * Appends the other animation, whose end can still be awaited. `await` calls this too, with a function, and
   * so waits for the end.
   */
  then(other: TweenAnimation | Settled, failed?: Settled): this {
    if (other instanceof TweenAnimation) {
      this._tween.append(other._tween);
      // Not a step of the sequence: if this animation is skipped or its node destroyed, the other one never plays.
      void this._promise.then(() => other.finish());
    } else void this._promise.then(other, failed);
    return this;
  }

  call(act: () => void): this {
    this._tween.call(act);
    return this;
  }
}
