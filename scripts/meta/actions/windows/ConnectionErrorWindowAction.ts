import { WindowComponent } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';

export interface ConnectionErrorWindowActionOptions extends BaseWindowActionOptions {
  /** The player has read it. */
  customCallback?: () => unknown;
  /** The game isn't started anew. */
  disableDefaultCallback?: boolean;
}

/** Says that something could not be loaded. It comes whatever the game is doing: nothing goes on without it. */
export class ConnectionErrorWindowAction extends BaseWindowAction {
  static readonly CALLER_MOVE_NODE_TO_TOP = Symbol('ConnectionErrorWindowAction.CALLER_MOVE_NODE_TO_TOP');
  static readonly CALLER_RELOAD_GAME = 'reloadGame';

  private readonly afterwards: Pick<
    ConnectionErrorWindowActionOptions,
    'customCallback' | 'disableDefaultCallback'
  >;

  constructor(options: ConnectionErrorWindowActionOptions) {
    super({ blockingGameFlags: [], ...options });
    this.afterwards = options;
  }

  protected override _configureWindow(window: WindowComponent): void {
    super._configureWindow(window);
    window.events.once(WindowComponent.EVENT_SHOWN, () => this.lift(window, true));
    window.events.once(WindowComponent.EVENT_CLOSE, () => this.end(window));
    // Whoever has closed it while it was still appearing would find the game dark and deaf.
    window.events.on(WindowComponent.EVENT_HIDDEN, () => this.lift(window, false));
  }

  private async end(window: WindowComponent): Promise<void> {
    const { customCallback, disableDefaultCallback } = this.afterwards;
    customCallback?.();
    await this.lift(window, false);
    if (!disableDefaultCallback) await this.caller?.run(ConnectionErrorWindowAction.CALLER_RELOAD_GAME);
  }

  /** Above everything else, and nothing behind it can be touched. */
  private async lift(window: WindowComponent, isOn: boolean): Promise<void> {
    const options = { target: window.node, disableBackInteraction: isOn, showHighlight: isOn };
    await this.caller?.run(ConnectionErrorWindowAction.CALLER_MOVE_NODE_TO_TOP, options).catch(reportError);
  }
}
