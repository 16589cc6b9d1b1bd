import { type MergeHelp, MergeHelpStrategy } from './MergeHelpStrategy';

export interface ConditionalMergeHelpOptions {
  mergeHelpStrategy: MergeHelpStrategy;
  /** Asked in order until one of them fails. */
  conditions: readonly { check(): boolean }[];
}

export class ConditionalMergeHelpStrategy extends MergeHelpStrategy {
  private readonly _mergeHelpStrategy: MergeHelpStrategy;
  private readonly _conditions: readonly { check(): boolean }[];

  constructor({ mergeHelpStrategy, conditions }: ConditionalMergeHelpOptions) {
    super();
    this._mergeHelpStrategy = mergeHelpStrategy;
    this._conditions = conditions;
  }

  override getHelp(): MergeHelp | null {
    const isAllowed = this._conditions.every((condition) => condition.check());
    return isAllowed ? this._mergeHelpStrategy.getHelp() : null;
  }
}
