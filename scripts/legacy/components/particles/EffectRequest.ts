import type { Node, Vec2 } from '@quorvane/stage';
import type { EffectOptions } from '../prefab-particles/PooledEffect';

/** The argument of "playParticle", which is passed on to the effect. */
export interface EffectRequest extends EffectOptions {
  /** Name of the effect's component. */
  name?: string;
  /** Relative to the particle player, or a world position if `isWorldPos` is set. */
  pos?: Vec2;
  /** What a trail shows: a star or a coin. */
  subType?: 'roomBeautyStar' | 'money';
  target?: Vec2;
  /** Wins over `target`. */
  targetNode?: Node;
  isWorldPos?: boolean;
  /** Ignored, like `speed`: the effects keep their own time. */
  isInstant?: boolean;
  speed?: number;
}
