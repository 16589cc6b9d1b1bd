import type { Node, Vec2 } from '@quorvane/stage';
import type { EffectOptions } from '../prefab-particles/PooledEffect';

/** What "playParticle" carries; the effect itself gets all of it. */
export interface EffectRequest extends EffectOptions {
  /** The pool from which the effect is taken. */
  name?: string;
  /** Relative to the particle player, or a world position if `isWorldPos` is set. */
  pos?: Vec2;
  /** What flies. */
  subType?: 'roomBeautyStar' | 'money';
  target?: Vec2;
  /** Wins over `target`. */
  targetNode?: Node;
  isWorldPos?: boolean;
  /** Ignored by trails, which keep their own time. */
  isInstant?: boolean;
  speed?: number;
}
