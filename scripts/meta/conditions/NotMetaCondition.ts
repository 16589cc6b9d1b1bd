import { MetaCondition } from './MetaCondition';

export class NotMetaCondition extends MetaCondition {
  private readonly condition: MetaCondition;

  constructor({ condition }: { condition: MetaCondition }) {
    super();
    this.condition = condition;
  }

  override check(): boolean {
    return !this.condition.check();
  }

  override update(): Promise<void> {
    return this.condition.update();
  }
}
