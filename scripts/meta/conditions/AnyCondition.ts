import { type Conditions, updateInTurn } from './collection';
import { MetaCondition } from './MetaCondition';

/** One of its members is enough. */
export class AnyCondition extends MetaCondition {
  private readonly conditions: Conditions;

  constructor({ conditions }: { conditions: Conditions }) {
    super();
    this.conditions = conditions;
  }

  override check(): boolean {
    return Object.values(this.conditions).some((condition) => condition.check());
  }

  override update(): Promise<void> {
    return updateInTurn(this.conditions);
  }
}
