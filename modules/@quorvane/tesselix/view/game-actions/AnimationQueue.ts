import type { StateKey } from '../../engine';
import type { AnimationData } from './AnimationData';
import type { GameActionBuilder } from './GameActionBuilder';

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
