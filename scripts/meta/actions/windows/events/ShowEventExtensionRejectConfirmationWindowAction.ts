import type { WindowComponent } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { EventExtensionRejectConfirmationWindowLayoutComponent } from '../../../windows/events/EventExtensionRejectConfirmationWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

export interface ShowEventExtensionRejectConfirmationWindowActionOptions extends BaseWindowActionOptions {
  eventName: string;
}

const { EVENT_REJECT, EVENT_RETURN } = EventExtensionRejectConfirmationWindowLayoutComponent;

/** Asks whether the player knows what he gives up by refusing more time for an event. */
export class ShowEventExtensionRejectConfirmationWindowAction extends BaseWindowAction<ShowEventExtensionRejectConfirmationWindowActionOptions> {
  static readonly CALLER_REJECT = Symbol('ShowEventExtensionRejectConfirmationWindowAction.CALLER_REJECT');
  static readonly CALLER_CLOSE_ALL_WINDOWS = Symbol(
    'ShowEventExtensionRejectConfirmationWindowAction.CALLER_CLOSE_ALL_WINDOWS',
  );
  /** No action runs for it. The table of actions makes `EVENT_RETURN` close the window. */
  static readonly CALLER_RETURN = Symbol('ShowEventExtensionRejectConfirmationWindowAction.CALLER_RETURN');

  protected override _configureWindow(window: WindowComponent): void {
    const { CALLER_REJECT, CALLER_CLOSE_ALL_WINDOWS, CALLER_RETURN } =
      ShowEventExtensionRejectConfirmationWindowAction;
    window.events.once(EVENT_REJECT, () => {
      this.caller?.run(CALLER_REJECT, { eventName: this.options.eventName }).catch(reportError);
      this.caller?.run(CALLER_CLOSE_ALL_WINDOWS).catch(reportError);
    });
    window.events.on(EVENT_RETURN, () => this.caller?.run(CALLER_RETURN));
  }
}
