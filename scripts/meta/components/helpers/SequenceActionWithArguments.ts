import type { PlainRecord } from '@quorvane/corebits';
import { CompositeAction, type CompositeActionOptions } from '@quorvane/playrig';

interface Options extends CompositeActionOptions {
  /** Override the options of every action in the list. */
  overrideParams?: PlainRecord;
}

/** Runs its actions one after the other, all with `overrideParams`. */
export class SequenceActionWithArguments extends CompositeAction {
  private readonly overrideParams: PlainRecord;

  constructor(options: Options) {
    super(options);
    this.overrideParams = options.overrideParams ?? {};
  }

  override async run(): Promise<void> {
    for (const recipe of this.builders) await this._runActionInstance(recipe, this.overrideParams);
  }
}
