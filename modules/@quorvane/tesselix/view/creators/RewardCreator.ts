import type { Node } from '@quorvane/stage';
import type { Entity } from '../../engine';
import type { Animation } from '../animations';

/** Something that the player gets, and where on the board it comes from. */
export interface RewardResource {
  type: number;
  amount: number;
  /** The cell that pays. */
  source: Node | null;
  entity?: Entity;
  entityNode?: Node | null;
}

export interface Reward {
  resources: readonly RewardResource[];
}

/** Shows a reward on its way to the player. */
export interface RewardCreator {
  create(reward: Reward): Animation;
}
