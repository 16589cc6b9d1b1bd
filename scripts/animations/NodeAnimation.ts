// What an animation of a node is, and what its kinds are written with.

import { type ActionTag, type Node, type Tween, tween } from '@quorvane/stage';

/** Something that is seen for a while. Made for one use; nothing moves before it runs. */
export interface NodeAnimation {
  /** Completes when the effect is over, and at once when its node is gone. */
  run(): Promise<unknown>;
}

/** Moves the node and completes with the motion, or when the node goes. */
export async function playTween(
  node: Node | null | undefined,
  addSteps: (motion: Tween<Node>, node: Node) => unknown,
  tag?: ActionTag,
): Promise<void> {
  if (!node?.isValid) return;
  const motion = tween(node);
  addSteps(motion, node);
  if (tag !== undefined) motion.tag(tag);
  await motion.start().finished;
}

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
