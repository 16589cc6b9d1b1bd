import type { WindowComponent } from '@quorvane/playrig';
import { ConfirmationUtil } from '#scripts/confirmation/ConfirmationUtil';
import { TermsWindowLayoutComponent } from '../../windows/terms/TermsWindowLayoutComponent';
import { BaseWindowAction } from './BaseWindowAction';

/** Asks for consent to the terms, or tells players who have already given it about a new privacy policy. */
export class ShowTermsWindowAction extends BaseWindowAction {
  static readonly CALLER_OPEN_LINK = Symbol('ShowTermsWindowAction.CALLER_OPEN_LINK');
  static readonly CALLER_FIXATE_CONFIRMATION = Symbol('ShowTermsWindowAction.CALLER_FIXATE_CONFIRMATION');
  static readonly CALLER_FIXATE_CONFIRMATION_NEW = Symbol(
    'ShowTermsWindowAction.CALLER_FIXATE_CONFIRMATION_NEW',
  );

  protected override _configureWindow(window: WindowComponent): void {
    const { CALLER_FIXATE_CONFIRMATION, CALLER_FIXATE_CONFIRMATION_NEW, CALLER_OPEN_LINK } =
      ShowTermsWindowAction;
    const termsConfirmed = ConfirmationUtil.checkConfirm('terms');
    const open = (localizedLinkKey: string) =>
      this.caller?.run(CALLER_OPEN_LINK, { localizedLinkKey, windowKey: this._window.key });
    window.events.on('policy', () => open('privacyPolicyURL'));
    window.events.on('terms', () => open('termsOfServiceURL'));
    window.events.on('accept', async () => {
      await this.caller?.run(termsConfirmed ? CALLER_FIXATE_CONFIRMATION_NEW : CALLER_FIXATE_CONFIRMATION);
      await this.closeWindow(window);
    });
    window.getLayout('content', TermsWindowLayoutComponent)?.setContent({ termsConfirmed });
  }
}
