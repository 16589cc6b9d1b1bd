import { ConfirmationUtil } from '#scripts/confirmation/ConfirmationUtil';
import { ConfirmationAction } from './ConfirmationAction';

/** Notes that the player has agreed. */
export class FixateConfirmationAction extends ConfirmationAction {
  override async run(): Promise<void> {
    if (this._confirmTargetKey) ConfirmationUtil.fixateConfirm(this._confirmTargetKey);
  }
}
