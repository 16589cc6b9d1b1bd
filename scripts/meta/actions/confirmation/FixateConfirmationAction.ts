import { ConfirmationUtil } from '#scripts/confirmation/ConfirmationUtil';
import { ConfirmationAction } from './ConfirmationAction';

/** Saves that the player has agreed to what `confirmTargetKey` names, such as the terms. */
export class FixateConfirmationAction extends ConfirmationAction {
  override async run(): Promise<void> {
    if (this._confirmTargetKey) ConfirmationUtil.fixateConfirm(this._confirmTargetKey);
  }
}
