import type { EventKey } from '@quorvane/corebits';
import { reportError } from '@quorvane/stage';
import type { WindowPresenter } from '../../../presenter';
import { runInOrder } from '../../../ui/common';
import { WindowComponent, type WindowManager, type WindowOptions } from '../../../ui/window-manager';
import { Action, type ActionOptions } from '../../Action';

/** When to close the window if an event both closes it and runs a slot. */
export enum WindowCloseType {
  AfterCaller = 1,
  WithCaller = 2,
  BeforeCaller = 3,
}

/** What happens on an event of the window. */
export interface WiredEvent {
  /** Without one, the entry has no effect. */
  event?: EventKey;
  /** The caller's slot to run. */
  caller: EventKey;
  once?: boolean;
  closeWindow?: boolean;
  /** By default `AfterCaller`. */
  closeType?: WindowCloseType;
}

export interface WindowActionOptions extends ActionOptions {
  windowManager: WindowManager;
  windowPresenter?: WindowPresenter | null;
  window: string | { key: string; options?: WindowOptions };
  /** Makes the window wait until those in front of it are closed. */
  queue?: boolean;
  actions?: readonly WiredEvent[];
  /** Whether the window closes when the player asks for it. By default it does. */
  handleEventClose?: boolean;
}

/**
 * Shows a window and runs the configured actions on its events. Completes when the window is shown and its
 * presenter has run or, with `queue`, at once.
 */
export class WindowAction<Options extends WindowActionOptions = WindowActionOptions> extends Action<Options> {
  protected readonly _windowManager: WindowManager;
  protected readonly _windowPresenter: WindowPresenter | null;
  protected readonly _window: { key: string; options?: WindowOptions };
  protected readonly _queue: boolean;
  protected readonly _actions: readonly WiredEvent[];
  protected readonly _handleEventClose: boolean;

  constructor(options: Options) {
    super(options);
    const { window } = options;
    this._windowManager = options.windowManager;
    this._windowPresenter = options.windowPresenter ?? null;
    this._window = typeof window === 'string' ? { key: window } : window;
    this._queue = options.queue ?? false;
    this._actions = options.actions ?? [];
    this._handleEventClose = options.handleEventClose ?? true;
  }

  protected _createWindow(): Promise<WindowComponent> {
    return this._windowManager.create(this._window.key, this._window.options);
  }

  protected _prepareWindow(window: WindowComponent): void {
    if (this._handleEventClose) {
      // Not awaited, so that `emitEventClose` needn't wait until the window is gone.
      window.events.once(WindowComponent.EVENT_CLOSE, () => {
        this.closeWindow(window).catch(reportError);
      });
    }
    if (!this.caller) return;
    for (const wired of this._actions) {
      const { event, once } = wired;
      if (event === undefined || event === '') continue;
      window.events[once ? 'once' : 'on'](event, () => this.followUp(window, wired));
    }
  }

  private async followUp(window: WindowComponent, wired: WiredEvent): Promise<void> {
    const { caller, closeWindow, closeType = WindowCloseType.AfterCaller } = wired;
    const closes = (type: WindowCloseType): boolean => closeWindow === true && closeType === type;
    const runCaller = async (): Promise<void> => this.caller?.run(caller);

    if (closes(WindowCloseType.BeforeCaller)) await this.closeWindow(window);
    await Promise.all([runCaller(), closes(WindowCloseType.WithCaller) && this.closeWindow(window)]);
    if (closes(WindowCloseType.AfterCaller)) await this.closeWindow(window);
  }

  /** Derived actions fill the window's layouts here. */
  protected _configureWindow(_window: WindowComponent): void {}

  async openWindow(window: WindowComponent): Promise<void> {
    await runInOrder(
      () => this._windowManager.open(window),
      () => window.isShowed && this._windowPresenter?.run(),
    );
  }

  /** Doesn't run the presenter, as nothing here waits until the window is shown. */
  async queueWindow(window: WindowComponent): Promise<void> {
    this._windowManager.queue(window);
  }

  async closeWindow(window: WindowComponent): Promise<void> {
    await runInOrder(
      () => this._windowPresenter?.release(),
      () => this._windowManager.close(window),
    );
  }

  override async run(): Promise<unknown> {
    const window = await this._createWindow();
    try {
      this._prepareWindow(window);
      this._configureWindow(window);
      await this._windowPresenter?.init(window);
    } catch (error) {
      // Nothing else has a reference to the window yet.
      window.node.destroy();
      throw error;
    }
    return this._queue ? this.queueWindow(window) : this.openWindow(window);
  }
}
