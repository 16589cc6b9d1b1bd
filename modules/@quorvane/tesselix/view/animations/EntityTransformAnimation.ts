import type { EasingName, Node } from '@quorvane/stage';
import { ChainAnimation, GroupAnimation } from './CompositeAnimation';
import { type Axis, SeparateAxisScaleAnimation } from './TweenAnimation';

type Pair<T> = readonly [swell: T, settle: T];

/** How one axis grows and settles. All values but the easings are relative to the options. */
export interface AxisTransform {
  delayAdd: number;
  bounceFactor: number;
  durationFactor: Pair<number>;
  easing: Pair<EasingName>;
}

export interface EntityTransformOptions {
  config?: { x?: Partial<AxisTransform>; y?: Partial<AxisTransform> };
  /** The largest scale is this times `bounceFactor`. If missing, the node's own scale is used. */
  bounceScale?: number;
  endScale?: number;
  /** Seconds in which the width swells. Settling takes six times as long. */
  duration?: number;
  /** The delay before each step, as a multiple of `duration`. */
  delayFactor?: number;
}

const DEFAULT_CONFIG: Record<'x' | 'y', AxisTransform> = {
  x: { delayAdd: 0, bounceFactor: 1.2, durationFactor: [1, 6], easing: ['linear', 'backOut'] },
  y: { delayAdd: 0.15, bounceFactor: 1.25, durationFactor: [1.4, 3], easing: ['linear', 'backOut'] },
};

const SHRINKING_EASING: Pair<EasingName> = ['backInOut', 'linear'];

/** The wobble of something new: it grows and settles, its height slightly later than its width. */
export class EntityTransformAnimation extends GroupAnimation {
  static readonly DefaultConfig = DEFAULT_CONFIG;

  constructor(node: Node, options: EntityTransformOptions = {}) {
    super();
    const { config, bounceScale = node.scale, endScale = 1, duration = 0.1, delayFactor = 0 } = options;
    const wobble = (axis: Axis, transform: AxisTransform): ChainAnimation => {
      const easing = node.scale > endScale ? SHRINKING_EASING : transform.easing;
      const delay = duration * (delayFactor + transform.delayAdd);
      const step = (scale: number, part: 0 | 1): SeparateAxisScaleAnimation =>
        new SeparateAxisScaleAnimation(node, axis, {
          scale,
          delay,
          duration: duration * transform.durationFactor[part],
          easing: easing[part],
        });
      return new ChainAnimation([step(bounceScale * transform.bounceFactor, 0), step(endScale, 1)]);
    };
    this.add(wobble('X', { ...DEFAULT_CONFIG.x, ...config?.x }));
    this.add(wobble('Y', { ...DEFAULT_CONFIG.y, ...config?.y }));
  }
}
