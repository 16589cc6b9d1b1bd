import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { LocalFooterWindowLayoutComponent } from '../common/LocalFooterWindowLayoutComponent';

/**
 * The terms and the privacy policy in brief. A player who has already accepted the terms is only told of the
 * new policy.
 */
@component('TermsWindowLayoutComponent', { menu: 'Windows/TermsWindowLayoutComponent' })
export class TermsWindowLayoutComponent extends WindowLayoutComponent {
  _textLabel: LocalisedLabel | null = null;
  _policyAndTermsHolder: Node | null = null;

  override setContent({ termsConfirmed }: { termsConfirmed: boolean }): void {
    const { policyAndTerms } = this.getOptions() as { policyAndTerms?: LayoutOptions };
    if (policyAndTerms && this._policyAndTermsHolder)
      this._instantiateLayout(this._policyAndTermsHolder, policyAndTerms);
    if (!termsConfirmed) return;
    this._textLabel?.setString('newPrivacyPolicyText');
    const accept = this.window?.getLayout('footer', LocalFooterWindowLayoutComponent)?.getControl('accept');
    accept?.node.getComponentInChildren<LocalisedLabel>('languageTranslator')?.setString('okay');
  }
}
