import type { Node, Vec2 } from '@quorvane/stage';
import type { EffectOptions } from '../prefab-particles/PooledEffect';

/** What "playParticle" carries; the effect itself gets all of it. */
export interface EffectRequest extends EffectOptions {
  /** The pool from which the effect is taken. */
  name?: string;
  /** Relative to the player of effects, or in the world where so marked. */
  pos?: Vec2;
  /** What flies. */
  subType?: 'roomBeautyStar' | 'money';
  target?: Vec2;
  /** Wins over `target`. */
  targetNode?: Node;
  isWorldPos?: boolean;
  /** Wishes that a trail hears, but it keeps its own time. */
  isInstant?: boolean;
  speed?: number;
}
