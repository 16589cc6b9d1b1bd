import { Component, component, NodeEvent, reportError, type ScrollView } from '@quorvane/stage';
import type { CheckboxComponent } from './CheckboxComponent';
import type { TermsAcceptButtonComponent } from './TermsAcceptButtonComponent';
import type { TermsHelpMessageComponent } from './TermsHelpMessageComponent';

/** Tolerance, as scroll positions are never exact. */
const SCROLL_TOLERANCE = 1;

/** The full terms: the player has to read to the end and tick every condition before he can agree. */
@component('TermsWindowComponent', { menu: 'Ruzid/Terms/TermsWindowComponent' })
export class TermsWindowComponent extends Component {
  _scrollView: ScrollView | null = null;
  _acceptButton: TermsAcceptButtonComponent | null = null;
  _conditions: CheckboxComponent[] = [];
  _mustReadAllMessage: TermsHelpMessageComponent | null = null;
  _mustAcceptAllMessage: TermsHelpMessageComponent | null = null;

  get isAllAccepted(): boolean {
    return this._conditions.every(({ value }) => value);
  }

  override start(): void {
    for (const condition of this._conditions) {
      condition.setDisabled(true);
      condition.node.on(
        NodeEvent.TOUCH_END,
        () => condition.isDisabled && show(this._mustReadAllMessage),
        this,
      );
    }
    this._acceptButton?.setDisabled(true);
    // This listener only shows a hint. The consent itself goes to `TermsWindowConfirmationComponent`.
    this._acceptButton?.node.on(
      NodeEvent.TOUCH_END,
      () => this.isAllAccepted || show(this._mustAcceptAllMessage),
      this,
    );
  }

  override update(): void {
    this._acceptButton?.setDisabled(!this.isAllAccepted);
    const text = this._scrollView;
    if (!text || text.offset.y < text.maxOffset.y - SCROLL_TOLERANCE) return;
    for (const condition of this._conditions) condition.setDisabled(false);
  }
}

function show(message: TermsHelpMessageComponent | null): void {
  message?.show().catch(reportError);
}
