// What a builder hands over, and when it is played.

import type { Entity, StateKey } from '../../engine';
import type { Animation } from '../animations';
import type { GameActionBuilder } from './GameActionBuilder';

/** An animation to play. A plain record with these fields does as well. */
export class AnimationData {
  /** The entity that it moves. It waits for the earlier animations of this entity. */
  readonly target?: Entity | null;
  /** Identifies it among the animations of its target. */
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

/**
 * When the groups of an entry start. "wait": as soon as the earlier animations on their items have ended.
 * "settled": each when nothing of the groups before it is visible any more. The last group of an earlier
 * entry isn't waited for.
 */
export type GameActionType = 'wait' | 'settled';

/** Binds states of the board to the builder that shows them. */
export interface GameActionEntry {
  builder: GameActionBuilder;
  /** The builder is called when one of these is set; without any, in every pass. */
  state?: StateKey | readonly StateKey[];
  type?: GameActionType;
  /** If false, it plays even when the rest is skipped, but only in the first stage with such entries. */
  skippable?: boolean;
}

/** Stages in the order in which they play. The entries of a stage play together. */
export type GameActionPipeline = readonly (readonly GameActionEntry[])[];

export interface QueuedEntry {
  type: GameActionType;
  skippable: boolean;
  groups: AnimationData[][];
}

/** The stages of a run that have something to show. */
export type AnimationQueue = readonly (readonly QueuedEntry[])[];
