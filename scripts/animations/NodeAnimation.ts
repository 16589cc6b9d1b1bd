// The interface of node animations, and the tools to write them.

import { type ActionTag, type Node, type Tween, tween } from '@quorvane/stage';

/** An animation that is ready to be played. Nothing moves before `run`. */
export interface NodeAnimation {
  /** Completes when the animation is over, or at once if its node is gone. */
  run(): Promise<unknown>;
}

/** Runs a tween on the node. Completes when the tween ends or the node is destroyed. */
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
  /** In seconds, like `delay`. */
  duration?: number;
  /** Strength of the motion; 1 is the usual one. */
  amplitude?: number;
  delay?: number;
}

/** Base of motions that can be played at any length and strength. */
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

  /** A new tween on each read. */
  protected get _tween(): Tween<Node> {
    return tween(this._target);
  }

  /** Returns the factor that stretches a motion written for `baseDuration` to `duration`. */
  protected _calculateTimescale(baseDuration: number, duration: number): number {
    return duration / baseDuration;
  }

  abstract run(): Promise<void>;
}
