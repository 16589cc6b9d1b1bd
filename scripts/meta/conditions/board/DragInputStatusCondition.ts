import { MetaCondition } from '../MetaCondition';

/** The player holds an item. */
export class DragInputStatusCondition extends MetaCondition {
  constructor(private readonly dragStatus: { isInDrag(): boolean }) {
    super();
  }

  override check(): boolean {
    return this.dragStatus.isInDrag();
  }
}
