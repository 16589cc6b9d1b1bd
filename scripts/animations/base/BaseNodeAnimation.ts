import { type Node, type Tween, tween } from '@quorvane/stage';
import type { NodeAnimation } from './NodeAnimation';

export interface BaseNodeAnimationOptions {
  target: Node;
  /** Seconds, as is the delay. */
  duration?: number;
  amplitude?: number;
  delay?: number;
}

/** For motions that are written once and played at any length and strength. */
export abstract class BaseNodeAnimation implements NodeAnimation {
  protected readonly _target: Node;
  protected readonly _duration: number;
  protected readonly _amplitude: number;
  protected readonly _delay: number;

  constructor({ target, duration = 1, amplitude = 1, delay = 0 }: BaseNodeAnimationOptions) {
    this._target = target;
    this._duration = duration;
    this._amplitude = amplitude;
    this._delay = delay;
  }

  /** A new one at every read. */
  protected get _tween(): Tween<Node> {
    return tween(this._target);
  }

  protected _calculateTimescale(baseDuration: number, duration: number): number {
    return duration / baseDuration;
  }

  abstract run(): Promise<void>;
}
