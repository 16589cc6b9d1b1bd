import { ConfirmationUtil } from '#scripts/confirmation/ConfirmationUtil';
import { ConfirmationAction } from './ConfirmationAction';

/** Runs one slot or the other, depending on whether the player has agreed to `confirmTargetKey`. */
export class CheckConfirmationAction extends ConfirmationAction {
  static readonly CALLER_IS_CONFIRMED = 'isConfirmed';
  static readonly CALLER_IS_NOT_CONFIRMED = 'isNotConfirmed';

  override async run(): Promise<void> {
    if (!this.caller || !this._confirmTargetKey) return;
    const isConfirmed = ConfirmationUtil.checkConfirm(this._confirmTargetKey);
    const { CALLER_IS_CONFIRMED, CALLER_IS_NOT_CONFIRMED } = CheckConfirmationAction;
    await this.caller.run(isConfirmed ? CALLER_IS_CONFIRMED : CALLER_IS_NOT_CONFIRMED);
  }
}
