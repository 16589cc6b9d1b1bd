import { CompositeAction } from './CompositeAction';

/** Runs its children one after another. Each is built only when the one before it is done. */
export class SequenceAction extends CompositeAction {
  override async run(): Promise<void> {
    for (const recipe of this.builders) await this._runActionInstance(recipe);
  }
}
