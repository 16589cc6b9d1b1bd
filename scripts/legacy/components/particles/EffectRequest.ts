import type { Node, Vec2 } from '@quorvane/stage';
import type { EffectOptions } from '../prefab-particles/PooledEffect';

/** The argument of "playParticle", which is passed on to the effect. */
export interface EffectRequest extends EffectOptions {
  /** Name of the effect's component. */
  name?: string;
  /** Relative to the particle player. For trails with `isWorldPos`, a world position. */
  pos?: Vec2;
  /** What a trail shows: a star or a coin. */
  subType?: 'roomBeautyStar' | 'money';
  /** Where a trail ends, in the same coordinates as `pos`. */
  target?: Vec2;
  /** Wins over `target`, and must be a sibling of the trail's node. Not used yet. */
  targetNode?: Node;
  isWorldPos?: boolean;
  /** Ignored, like `speed`: the effects keep their own time. */
  isInstant?: boolean;
  speed?: number;
}
