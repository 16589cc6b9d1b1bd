import type { Options } from './records';

export interface EntityProbabilityOptions {
  /** If missing, there is no limit. */
  amount?: number | null;
  probability?: number;
  options?: Options;
}

/** Maps entity types to their entries in a weighted table. */
export type ProbabilityTable<Entry = EntityProbabilityOptions> = Record<string, Entry>;

/** An entry of a weighted table: how many are left, how likely they are, and their creation options. */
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
