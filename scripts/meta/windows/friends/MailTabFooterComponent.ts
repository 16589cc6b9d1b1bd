import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';

/** How much energy friends can still give the player today. */
@component('MailTabFooterComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Friends/MailTabFooterComponent',
})
export class MailTabFooterComponent extends WindowLayoutComponent {
  _messageLabel: LocalisedLabel | null = null;
  _currentValueLabel: LocalisedLabel | null = null;

  override setContent({ currentValue }: { currentValue?: number }): void {
    const [message, value] = [this._messageLabel, this._currentValueLabel];
    if (!message?.isValid || !value?.isValid || currentValue === undefined) return;
    // Not highlighted when there is nothing left to get.
    if (currentValue <= 0) value.node.color = message.node.color;
    showRaw(value, currentValue);
  }
}
