// What a builder hands over, and when it is played.

import type { Entity, StateKey } from '../../engine';
import type { Animation } from '../animations';
import type { GameActionBuilder } from './GameActionBuilder';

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

/** What a group of an entry waits for: those before it on the same items, or all that settles. */
export type GameActionType = 'wait' | 'settled';

/** Binds states of the board to the builder that shows them. */
export interface GameActionEntry {
  builder: GameActionBuilder;
  /** It builds when one of them is present; without any in every pass. */
  state?: StateKey | readonly StateKey[];
  type?: GameActionType;
  /** False for what is played even when the rest is skipped. */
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
