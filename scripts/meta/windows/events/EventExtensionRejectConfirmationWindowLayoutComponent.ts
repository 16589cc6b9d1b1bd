import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';

/** Asks whether the player really wants to end the event without taking more time. */
@component('EventExtensionRejectConfirmationWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/EventExtensionRejectConfirmationWindowLayoutComponent',
})
export class EventExtensionRejectConfirmationWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_REJECT = Symbol();
  static readonly EVENT_RETURN = Symbol();

  handleRejectClick(): void {
    this.tellWindow(EventExtensionRejectConfirmationWindowLayoutComponent.EVENT_REJECT);
  }
  handleReturnClick(): void {
    this.tellWindow(EventExtensionRejectConfirmationWindowLayoutComponent.EVENT_RETURN);
  }
}
