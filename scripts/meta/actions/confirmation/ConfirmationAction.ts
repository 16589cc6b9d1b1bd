import { Action, type ActionOptions } from '@quorvane/playrig';

export interface ConfirmationActionOptions extends ActionOptions {
  /** To what the player agrees, such as "cookies". */
  confirmTargetKey?: string | null;
}

export class ConfirmationAction extends Action {
  protected readonly _confirmTargetKey: string | null;

  constructor(options: ConfirmationActionOptions) {
    super(options);
    this._confirmTargetKey = options.confirmTargetKey || null;
  }
}
