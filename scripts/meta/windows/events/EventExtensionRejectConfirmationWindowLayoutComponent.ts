import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import { tellWindow } from './tellWindow';

/** Asks whether the player really wants to end the event without taking more time. */
@component('EventExtensionRejectConfirmationWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/EventExtensionRejectConfirmationWindowLayoutComponent',
})
export class EventExtensionRejectConfirmationWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_REJECT = Symbol();
  static readonly EVENT_RETURN = Symbol();

  handleRejectClick(): void {
    tellWindow(this, EventExtensionRejectConfirmationWindowLayoutComponent.EVENT_REJECT);
  }
  handleReturnClick(): void {
    tellWindow(this, EventExtensionRejectConfirmationWindowLayoutComponent.EVENT_RETURN);
  }
}
