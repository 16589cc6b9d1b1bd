import { type EasingName, type Movable, type Node, tween } from '@quorvane/stage';
import { delayed } from './delayed';
import { TweenAnimation } from './TweenAnimation';

export const Axis = { X: 'X', Y: 'Y', Z: 'Z' } as const;
export type Axis = keyof typeof Axis;

export interface SeparateAxisScaleOptions {
  scale?: number;
  /** Seconds. */
  duration?: number;
  /** Seconds. */
  delay?: number;
  easing?: EasingName;
}

/** Scales a node along one axis. */
export class SeparateAxisScaleAnimation extends TweenAnimation {
  static readonly Axis = Axis;
  static readonly DefaultOptions = { scale: 1, duration: 0.1, delay: 0, easing: 'linear' } as const;

  constructor(node: Node, axis: Axis, options: SeparateAxisScaleOptions = {}) {
    const { scale, duration, delay, easing } = { ...SeparateAxisScaleAnimation.DefaultOptions, ...options };
    const end = { [`scale${axis}`]: scale } as Movable<Node>;
    super(delayed(tween<Node>(), delay).to(duration, end, { easing }), node);
  }
}
