import { runInOrder, WindowComponent, type WindowManager } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import type { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerWindowStrategy } from '#scripts/assets-manager/strategies/AssetsManagerWindowStrategy';

interface Options {
  windowManager: WindowManager;
  assetsManager: AssetsManager;
  transparentBackdropWindows: readonly string[];
}

type Progress = (percent: number, completed: number, total: number) => void;

/** Answers the game's questions about its windows, and loads and closes them. */
export class WindowsHelper {
  private readonly loads = new Map<string, Promise<void>>();
  private readonly lockedWindows = new Set<string>();
  private isInterfaceLocked = false;

  constructor(private readonly options: Options) {}

  getCurrentWindow(): WindowComponent | null {
    return this.options.windowManager.getCurrentWindow();
  }
  getCurrentWindowKey(): string | null {
    return this.getCurrentWindow()?.key ?? null;
  }
  /** Whether this window is in front. Without a key, any window counts. */
  isWindowOpened(key?: string): boolean {
    const window = this.getCurrentWindow();
    return window !== null && (!key || window.key === key);
  }
  /** Whether the window is open or waits for its turn. */
  isWindowInChain(key: string): boolean {
    return this.options.windowManager.getWindows().some((window) => window.key === key);
  }
  /** At position 0 is the window in front. */
  isWindowInChainAt(key: string, position: number): boolean {
    return this.options.windowManager.getWindows()[position]?.key === key;
  }
  isWindowWithTransparentBackdrop(key: string): boolean {
    return this.options.transparentBackdropWindows.includes(key);
  }

  isWindowLoading(key: string): boolean {
    return this.loads.has(key);
  }
  isWindowLoaded(key: string): boolean {
    return this.options.assetsManager.hasAsset(requestOf(key));
  }
  /** Calls made while the window is loading wait for the same load, and their callbacks aren't used. */
  loadWindow(key: string, resourceLoadCallback?: Progress): Promise<void> {
    if (!this.loads.has(key)) {
      const load = async (): Promise<void> => {
        await this.options.assetsManager.loadAsset({ ...requestOf(key), resourceLoadCallback });
      };
      const loading = load().finally(() => this.loads.delete(key));
      this.loads.set(key, loading);
    }
    return this.waitLoadingWindow(key);
  }
  async waitLoadingWindow(key: string): Promise<void> {
    await this.loads.get(key);
  }
  async waitLoadingWindows(): Promise<void> {
    await Promise.all(this.loads.values());
  }

  /** Asks for the window to be closed, as the player would. The code that opened it decides what follows. */
  async closeCurrentWindow(): Promise<void> {
    await this.getCurrentWindow()?.emitEventClose();
  }
  /** Closes all windows without asking the code that opened them. */
  async closeAllWindows(): Promise<void> {
    const { windowManager } = this.options;
    const windows = windowManager.getWindows();
    windowManager.removeAllWindows();
    for (const { events } of windows) events.emit(WindowComponent.EVENT_DISMISS).catch(reportError);
    await runInOrder(...windows.map((window) => () => windowManager.close(window)));
  }

  isInterfaceShowingLocked(): boolean {
    return this.isInterfaceLocked;
  }
  /** Keeps the interface hidden once, the next time that all windows have closed. */
  lockInterfaceShowing(): void {
    this.isInterfaceLocked = true;
  }
  unlockInterfaceShowing(): void {
    this.isInterfaceLocked = false;
  }
  isWindowLockedToShow(key: string): boolean {
    return this.lockedWindows.has(key);
  }
  /** Keeps the game from opening the window by itself. Only `checkShowMetaTask` obeys. Not called yet. */
  lockWindowToShow(key: string): void {
    this.lockedWindows.add(key);
  }
  unlockWindowToShow(key: string): void {
    this.lockedWindows.delete(key);
  }
}

const requestOf = (windowKey: string) => ({
  strategy: AssetsManagerWindowStrategy.KEY,
  resolver: 'bundle',
  options: { windowKey },
});

declare module '#scripts/common/services' {
  interface Services {
    WindowsHelper: WindowsHelper;
  }
}
