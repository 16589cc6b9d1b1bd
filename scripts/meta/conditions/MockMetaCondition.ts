import { MetaCondition } from './MetaCondition';

/** Always the same answer: for what never happens by itself, and for testers. */
export class MockMetaCondition extends MetaCondition {
  constructor(private readonly value: boolean) {
    super();
  }

  override check(): boolean {
    return this.value;
  }
}
