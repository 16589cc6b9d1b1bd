import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { LocalisedLabel } from '../../../common/LocalisedLabel';
import { LocalFooterWindowLayoutComponent } from '../common/LocalFooterWindowLayoutComponent';

/** Terms and privacy policy in a few words. Who knows the terms only hears of the new policy. */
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
