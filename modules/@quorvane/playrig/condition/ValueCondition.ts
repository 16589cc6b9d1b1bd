import { ActionCondition } from './ActionCondition';

/** Always gives the same answer. */
export class ValueCondition extends ActionCondition {
  constructor(private readonly value: boolean) {
    super();
  }

  override check(): boolean {
    return this.value;
  }
}
