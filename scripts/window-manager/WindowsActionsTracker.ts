import { ActionManager, type WindowComponent, WindowManager } from '@quorvane/playrig';

interface Options {
  windowManager: Pick<WindowManager, 'on'>;
  actionManager: { readonly events: Pick<ActionManager['events'], 'on'> };
  debug?: boolean;
}

interface WindowActions {
  window: string;
  actions: string[];
}

/**
 * Records which actions completed after each window had opened and before the next one did. After all windows
 * have closed, the record stays until the next one opens.
 */
export class WindowsActionsTracker {
  private _actionsPerWindowStats: WindowActions[] = [];
  private _windowsPerActionStats = new Map<string, Set<string>>();
  /** Whether a window is open. Actions without one aren't recorded. */
  private _watch = false;

  constructor(private readonly options: Options) {}

  init(): void {
    const { windowManager, actionManager } = this.options;
    windowManager.on(WindowManager.EVENT_SHOW, (window: WindowComponent) => this.note(window.key ?? ''));
    windowManager.on(WindowManager.EVENT_CLOSE_WINDOWS, () => {
      this._watch = false;
      this.log('closeWindows');
    });
    actionManager.events.on(ActionManager.EVENT_AFTER_ACTION, (action: string) => this.noteAction(action));
  }

  serialize() {
    return {
      actionsPerWindowStats: this._actionsPerWindowStats,
      windowsPerActionStats: this._windowsPerActionStats,
    };
  }

  /** Returns the keys of the windows in which the action completed. */
  getWindowsWhichActionWasExecuted(action: string): string[] {
    return [...(this._windowsPerActionStats.get(action) ?? [])];
  }

  private note(window: string): void {
    if (!this._watch) {
      this._watch = true;
      this._actionsPerWindowStats = [];
      this._windowsPerActionStats = new Map();
    }
    this._actionsPerWindowStats.push({ window, actions: [] });
    this.log('show');
  }

  private noteAction(action: string): void {
    const current = this._actionsPerWindowStats.at(-1);
    if (!this._watch || !current) return;
    current.actions.push(action);
    const windows = this._windowsPerActionStats.get(action) ?? new Set();
    this._windowsPerActionStats.set(action, windows.add(current.window));
    this.log('afterAction');
  }

  private log(event: string): void {
    if (this.options.debug) console.log(`[WindowsActionsTracker ${event}]`, this.serialize());
  }
}
