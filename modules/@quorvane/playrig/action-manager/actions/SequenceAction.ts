import { CompositeAction } from './CompositeAction';

/** One after another; a child is built only when the one before it is done. */
export class SequenceAction extends CompositeAction {
  override async run(): Promise<void> {
    for (const recipe of this.builders) await this._runActionInstance(recipe);
  }
}
