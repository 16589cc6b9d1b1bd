import { Component, type Skeleton } from '@quorvane/stage';

/** What a caller can set for an effect. */
export interface EffectOptions {
  /** Name of the animation. */
  type?: string;
  /** The animation starts again by itself, but the effect still ends when it has played often enough. */
  loop?: boolean;
  /** How many more times it plays, for effects that repeat. */
  repeat?: number;
  zIndex?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  angle?: number;
  onEnd?(): void;
}

/** Takes effects back when they have played. */
export interface EffectPool {
  put(effect: Component): void;
}

/** An effect from a pool. Plays when its node emits "play", and then returns to the pool. */
export abstract class PooledEffect extends Component {
  _pool: EffectPool | null = null;

  override onLoad(): void {
    this.node.on('play', this.play, this);
  }

  protected abstract play(options?: EffectOptions): void;

  protected applyTransform({ zIndex = 0, scale, scaleX, scaleY, angle = 0 }: EffectOptions): void {
    const { node } = this;
    node.zIndex = zIndex;
    node.setScale(scaleX || scale || 1, scaleY || scale || 1);
    node.setAnchor(0.5, 0.5);
    node.angle = angle;
  }

  /** Returns to its pool before it calls `onEnd`, because the caller may want the next effect at once. */
  protected finish({ onEnd }: EffectOptions): void {
    this._pool?.put(this);
    onEnd?.();
  }
}

/** Plays the animation `passes` times, even if it loops, then calls `end`; at once if it doesn't exist. */
export function playPasses(
  skeleton: Skeleton | null,
  options: EffectOptions,
  passes: number,
  end: () => void,
): void {
  const { type = '', loop = false } = options;
  if (!skeleton) {
    end();
    return;
  }
  const pass = (left: number): void => {
    if (left === 0) {
      skeleton.onComplete = null;
      end();
      return;
    }
    skeleton.onComplete = () => pass(left - 1);
    if (!skeleton.setAnimation(0, type, loop)) pass(0);
  };
  pass(passes);
}
