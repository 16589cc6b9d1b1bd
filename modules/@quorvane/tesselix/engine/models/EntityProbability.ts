import type { Options } from './records';

export interface EntityProbabilityOptions {
  /**
   * How many are left. If missing, an `EntityProbability` has no limit, but a plain record has none left:
   * `createRandomEntity` never draws it.
   */
  amount?: number | null;
  /** Weight in the draw, 1 if missing. */
  probability?: number;
  options?: Options;
}

/** Maps entity types to their entries in a weighted table. */
export type ProbabilityTable<Entry = EntityProbabilityOptions> = Record<string, Entry>;

/** An entry of a weighted table: how many are left, their weight, and their creation options. */
export class EntityProbability {
  amount: number;
  probability: number;
  readonly options: Options;

  constructor({ amount, probability = 1, options = {} }: EntityProbabilityOptions = {}) {
    this.amount = Number.isInteger(amount) ? Number(amount) : Number.POSITIVE_INFINITY;
    this.probability = probability;
    this.options = options;
  }

  toJSON(): EntityProbabilityOptions {
    return {
      probability: this.probability,
      ...(Number.isInteger(this.amount) && { amount: this.amount }),
      ...(Object.keys(this.options).length > 0 && { options: this.options }),
    };
  }
}
