import type { Options } from '../models/records';
import type { Goal } from './Goal';

/** A goal as levels and saves describe it. */
export interface GoalRecord {
  type?: string;
  options?: Options;
}

/** Each game has its own kinds of goals. */
export abstract class GoalCreator {
  create(_type?: string, _options?: Options): Goal {
    throw new Error("Method 'create' not implemented");
  }
}
