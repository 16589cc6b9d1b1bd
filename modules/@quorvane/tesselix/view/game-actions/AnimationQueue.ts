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

/** A group waits for the earlier animations on its items to end, or for the groups before it to settle. */
export type GameActionType = 'wait' | 'settled';

/** Binds states of the board to the builder that shows them. */
export interface GameActionEntry {
  builder: GameActionBuilder;
  /** The builder is called when one of these is set; without any, in every pass. */
  state?: StateKey | readonly StateKey[];
  type?: GameActionType;
  /** If false, it is played even when the rest is skipped. */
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
