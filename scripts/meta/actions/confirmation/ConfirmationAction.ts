import { Action, type ActionOptions } from '@quorvane/playrig';

export interface ConfirmationActionOptions extends ActionOptions {
  /** What the player agrees to, such as "cookies". Without it, the answer is neither read nor saved. */
  confirmTargetKey?: string | null;
}

/** Base of actions on what the player has agreed to. */
export class ConfirmationAction<
  Options extends ConfirmationActionOptions = ConfirmationActionOptions,
> extends Action<Options> {
  protected readonly _confirmTargetKey: string | null;

  constructor(options: Options) {
    super(options);
    this._confirmTargetKey = options.confirmTargetKey || null;
  }
}
