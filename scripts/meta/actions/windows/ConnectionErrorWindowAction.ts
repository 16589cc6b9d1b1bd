import { WindowComponent } from '@quorvane/playrig';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';
import { liftWindow } from './liftWindow';

export interface ConnectionErrorWindowActionOptions extends BaseWindowActionOptions {
  /** Called when the player closes the message. */
  customCallback?: () => unknown;
  /** Keeps the game from restarting. */
  disableDefaultCallback?: boolean;
}

/** Says that something could not be loaded. Opens even in a busy game, which can't go on without it. */
export class ConnectionErrorWindowAction extends BaseWindowAction<ConnectionErrorWindowActionOptions> {
  static readonly CALLER_MOVE_NODE_TO_TOP = Symbol('ConnectionErrorWindowAction.CALLER_MOVE_NODE_TO_TOP');
  static readonly CALLER_RELOAD_GAME = 'reloadGame';

  constructor(options: ConnectionErrorWindowActionOptions) {
    super({ blockingGameFlags: [], ...options });
  }

  protected override _configureWindow(window: WindowComponent): void {
    super._configureWindow(window);
    window.events.once(WindowComponent.EVENT_SHOWN, () => this.lift(window, true));
    window.events.once(WindowComponent.EVENT_CLOSE, () => this.end(window));
    // Otherwise, if it is closed while still appearing, the game would stay dark and ignore touches.
    window.events.on(WindowComponent.EVENT_HIDDEN, () => this.lift(window, false));
  }

  private async end(window: WindowComponent): Promise<void> {
    const { customCallback, disableDefaultCallback } = this.options;
    customCallback?.();
    await this.lift(window, false);
    if (!disableDefaultCallback) await this.caller?.run(ConnectionErrorWindowAction.CALLER_RELOAD_GAME);
  }

  private lift(window: WindowComponent, isOn: boolean): Promise<void> {
    return liftWindow(window, isOn, this.caller, ConnectionErrorWindowAction.CALLER_MOVE_NODE_TO_TOP);
  }
}
