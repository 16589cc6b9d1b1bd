import type { Entity } from '../../engine';
import type { Animation } from '../animations';

/** An animation to play. A plain record with these fields does as well. */
export class AnimationData {
  /** What it moves: it waits its turn among the animations of this entity. */
  readonly target?: Entity | null;
  /** Finds it among the animations of its target. */
  readonly tag?: string | null;

  constructor(
    target: Entity | null | undefined,
    readonly animation: Animation,
    tag: string | null = null,
  ) {
    this.target = target;
    this.tag = tag;
  }
}
