import { reportError } from '@quorvane/stage';
import { Loader, type LoadTask } from '../../loader';
import { FaultTolerantEmitter, runInOrder } from '../common';
import type { WindowComponent } from './WindowComponent';
import type { WindowController } from './WindowController';
import { WindowFactory } from './WindowFactory';
import type { WindowOptions } from './WindowOptions';

/** Knows what has to be loaded before a window can be made. */
export interface WindowLoader {
  getDataToLoad(key: string, config: WindowOptions): LoadTask[];
}

export interface WindowManagerOptions {
  windowFactory: WindowFactory;
  windowLoader?: WindowLoader | null;
}

/** Lets callers write `WindowManager.Options`. */
export declare namespace WindowManager {
  type Options = WindowManagerOptions;
}

type Windows = WindowComponent | readonly WindowComponent[];
type WindowActionName = 'show' | 'hide' | 'close';

/**
 * Shows one window at a time, the first in the stack; the others are covered or waiting. The stack changes at
 * once, but windows appear and disappear in a chain of steps, so that two never move together.
 */
export class WindowManager extends FaultTolerantEmitter {
  // The events. Their comments end with what the listeners receive, after a semicolon.
  /** A window is being created while none is open. */
  static readonly EVENT_CREATE_WINDOWS = 'createWindows';
  /** A window is about to appear where none was open; the window. */
  static readonly EVENT_OPEN_WINDOWS = 'openWindows';
  /** `create` has begun to load what a new window needs; the `Loader`. */
  static readonly EVENT_PRELOAD = 'preload';
  /** A window is about to appear; the window. */
  static readonly EVENT_SHOW = 'show';
  /** A window has appeared; the window. */
  static readonly EVENT_SHOWN = 'shown';
  /** A window is about to disappear, covered or closed, or is closed before it ever appeared; the window. */
  static readonly EVENT_HIDE = 'hide';
  /** A window has disappeared; the window. */
  static readonly EVENT_HIDDEN = 'hidden';
  /** A window has been closed, and the next one, if any, is shown; the closed window. */
  static readonly EVENT_CLOSE = 'close';
  /** The last window has been closed. */
  static readonly EVENT_CLOSE_WINDOWS = 'closeWindows';

  static readonly ACTION_SHOW = 'show';
  static readonly ACTION_HIDE = 'hide';
  static readonly ACTION_CLOSE = 'close';
  /** The events before and after each action. */
  static readonly ACTION_EVENTS = {
    [WindowManager.ACTION_SHOW]: [WindowManager.EVENT_SHOW, WindowManager.EVENT_SHOWN],
    [WindowManager.ACTION_HIDE]: [WindowManager.EVENT_HIDE, WindowManager.EVENT_HIDDEN],
    [WindowManager.ACTION_CLOSE]: [WindowManager.EVENT_HIDE, WindowManager.EVENT_HIDDEN],
  } as const;

  private readonly windowFactory: WindowFactory;
  private readonly windowLoader: WindowLoader | null;
  private controller: WindowController | null = null;
  private windows: WindowComponent[] = [];
  /** Resolves when all steps added so far have run. */
  private chain: Promise<void> = Promise.resolve();
  /** How often `removeAllWindows` was called. */
  private removals = 0;
  /** What `close` returned for each window that it was called for. */
  private readonly closing = new WeakMap<WindowComponent, Promise<void>>();
  /** Functions that resolve the promises which `whenClosed` has returned. */
  private closedResolvers: (() => void)[] = [];

  constructor(options: WindowManagerOptions | WindowFactory) {
    super();
    if (options instanceof WindowFactory) {
      console.warn('Deprecated WindowManager constructor argument, use WindowManager.Options');
    }
    const { windowFactory, windowLoader = null } =
      options instanceof WindowFactory ? { windowFactory: options } : options;
    this.windowFactory = windowFactory;
    this.windowLoader = windowLoader;
  }

  setController(controller: WindowController): void {
    this.controller = controller;
    // A step of the old scene may never end.
    this.chain = Promise.resolve();
  }
  getController(): WindowController | null {
    return this.controller;
  }

  getCurrentWindow(): WindowComponent | null {
    return this.windows[0] ?? null;
  }
  getWindowCount(): number {
    return this.windows.length;
  }
  /** The stack: the window on screen, then those that come after it. */
  getWindows(): readonly WindowComponent[] {
    return [...this.windows];
  }

  /** The new window is neither in the stack nor shown, and the caller owns it until it is opened. */
  async create(key: string, options?: WindowOptions): Promise<WindowComponent> {
    // Windows that the caller opens right after this call count as open.
    await Promise.resolve();
    this.announce(WindowManager.EVENT_CREATE_WINDOWS);
    await this.load(key, options, (loader) => this.tell(WindowManager.EVENT_PRELOAD, loader));
    return this.windowFactory.create(key, options);
  }

  preload(key: string, options?: WindowOptions): Promise<void> {
    return this.load(key, options);
  }

  private async load(
    key: string,
    options?: WindowOptions,
    onStart?: (loader: Loader) => void,
  ): Promise<void> {
    if (!this.windowLoader) return;
    const config = this.windowFactory.getWindowConfig(key, options);
    const loader = new Loader(this.windowLoader.getDataToLoad(key, config));
    const loading = loader.load();
    onStart?.(loader);
    await loading;
  }

  /** Covers the current window; the first one of a list comes on top. Resolves when it is shown. */
  open(windows: Windows): Promise<void> {
    const list = listOf(windows);
    if (list.length === 0) return Promise.resolve();
    this.announce(WindowManager.EVENT_OPEN_WINDOWS, list[0]);
    const covered = this.windows[0];
    this.windows.unshift(...list);
    if (covered) this.append(() => this.act('hide', covered)).catch(reportError);
    return this.appendShow(list[0]!);
  }

  /** Shows the window once all those in front of it are closed. */
  queue(windows: Windows): void {
    if (this.windows.length === 0) this.open(windows).catch(reportError);
    else this.windows.push(...listOf(windows));
  }

  /** Resolves when the window is gone, before the next one is shown. */
  close(window: WindowComponent): Promise<void> {
    const earlierCall = this.closing.get(window);
    if (earlierCall) return earlierCall;
    const wasCurrent = this.windows[0] === window;
    const wasInStack = this.windows.includes(window);
    if (!window.isValid && !wasInStack) return Promise.resolve();
    this.windows = this.windows.filter((other) => other !== window);

    const closed = window.isValid ? this.append(() => this.act('close', window)) : Promise.resolve();
    this.closing.set(window, closed);
    const next = this.windows[0];
    if (wasCurrent && next) this.appendShow(next).catch(reportError);
    this.tell(WindowManager.EVENT_CLOSE, window);
    if (this.windows.length === 0) this.append(() => this.reportClosed()).catch(reportError);
    return closed;
  }

  closeCurrentWindow(): Promise<void> {
    const window = this.getCurrentWindow();
    return window ? this.close(window) : Promise.resolve();
  }

  /** Forgets all windows without closing them: their scene is gone, or the caller closes them. */
  removeAllWindows(): void {
    // Windows that were never on screen needn't be waited for.
    const shown = this.windows.filter((window) => window.isValid && window.node.parent);
    this.windows = [];
    this.removals++;
    const resolvers = this.closedResolvers.splice(0);
    const ends = shown.map(({ node }) => new Promise<void>((gone) => node.whenDestroyed(gone)));
    void Promise.all(ends).then(() => releaseAll(resolvers));
  }

  /**
   * Resolves when no window is open any more, even if a scene change removed them without closing them; at
   * once if the last one is already disappearing.
   */
  whenClosed(): Promise<void> {
    if (this.windows.length === 0) return Promise.resolve();
    return new Promise((resolve) => this.closedResolvers.push(resolve));
  }

  private reportClosed(): Promise<unknown> {
    releaseAll(this.closedResolvers.splice(0));
    return this.emit(WindowManager.EVENT_CLOSE_WINDOWS);
  }

  /**
   * Emits the event only if no window is open. If a new scene comes first, it isn't emitted at all: the window
   * is forgotten, and the new scene would wait for its end.
   */
  private announce(event: string, ...args: unknown[]): void {
    if (this.windows.length > 0) return;
    const { controller } = this;
    this.append(async () => {
      if (controller === this.controller) await this.emit(event, ...args);
    }).catch(reportError);
  }

  /** Emits the event as the next step of the chain. */
  private tell(event: string, ...args: unknown[]): void {
    this.append(() => this.emit(event, ...args)).catch(reportError);
  }

  /** The next step runs even if this one fails, but only after this step's caller has been notified. */
  private append(step: () => Promise<unknown>): Promise<void> {
    const running = this.chain.then(step);
    const finished = running.then(nothing);
    this.chain = running.then(nothing, nothing);
    return finished;
  }

  /**
   * A window forgotten before its turn must not appear: its scene may be gone, or all windows are being closed.
   * One that was only closed still appears, and the next step closes it.
   */
  private appendShow(window: WindowComponent): Promise<void> {
    const { removals } = this;
    return this.append(async () => {
      if (removals === this.removals) await this.act('show', window);
      else if (!this.closing.has(window)) window.node.destroy();
    });
  }

  private act(action: WindowActionName, window: WindowComponent): Promise<void> {
    const [begin, end] = WindowManager.ACTION_EVENTS[action];
    return runInOrder(
      () => this.emit(begin, window),
      () => this.control(action, window),
      () => this.emit(end, window),
    );
  }

  /**
   * A window that can't be shown is closed, so that it doesn't cover others. Closing destroys a window even
   * if hiding it fails.
   */
  private async control(action: WindowActionName, window: WindowComponent): Promise<void> {
    try {
      if (!this.controller) throw new Error(`There is no place to ${action} the window "${window.key}"`);
      await this.controller[action](window);
    } finally {
      if (action === 'close') window.node.destroy();
      const isSeen = window.isValid && window.isShowed;
      if (action === 'show' && !isSeen) this.close(window).catch(reportError);
    }
  }
}

function listOf(windows: Windows): readonly WindowComponent[] {
  return Array.isArray(windows) ? windows : [windows as WindowComponent];
}

function releaseAll(waiting: readonly (() => void)[]): void {
  for (const release of waiting) release();
}

function nothing(): void {}
