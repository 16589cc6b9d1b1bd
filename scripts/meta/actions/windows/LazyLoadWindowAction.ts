import {
  type ActionManager,
  type BackdropManager,
  WindowAction,
  type WindowActionOptions,
  type WindowComponent,
  type WindowTable,
} from '@quorvane/playrig';
import { blockInput } from '#scripts/common/ask';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WindowConfig } from '#scripts/configs/windows/WindowConfig';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { LoadingCover, type LoadingCoverOptions, type LoadingCoverTimes } from './LoadingCover';

export interface LazyLoadWindowActionOptions extends WindowActionOptions {
  windowsHelper: Pick<
    WindowsHelper,
    'isWindowLoaded' | 'isWindowWithTransparentBackdrop' | 'loadWindow' | 'waitLoadingWindows'
  >;
  actionManager: Pick<ActionManager, 'run'>;
  backdropManager: LoadingCoverOptions['backdropManager'] & Pick<BackdropManager, 'detachInput'>;
  backdropLoaderComponentResolver?: { resolve(): LoadingCoverOptions['loader'] } | null;
  animations?: Partial<LoadingCoverTimes>;
  /** Logs the window's progress to the console; true by default. */
  debug?: boolean;
}

/** The room stays bright while a celebration loads, as only its lower part gets dark behind the window. */
const isCelebration = (key: string): boolean => (WindowConfig as WindowTable)[key]?.parent === 'celebration';

const seconds = (value = 0): number => Math.max(value, 0);

/** Loads the window when it is opened for the first time, and tells the player if that fails. */
export class LazyLoadWindowAction<
  Options extends LazyLoadWindowActionOptions = LazyLoadWindowActionOptions,
> extends WindowAction<Options> {
  protected readonly _actionManager: LazyLoadWindowActionOptions['actionManager'];
  private cover: LoadingCover | null = null;

  constructor(options: Options) {
    super(options);
    this._actionManager = options.actionManager;
  }

  override async run(): Promise<unknown> {
    const { key } = this._window;
    const { windowsHelper } = this.options;
    this.note('Try open window', key);
    await windowsHelper.waitLoadingWindows();
    if (!windowsHelper.isWindowLoaded(key)) {
      if (!(await this.onLoadWindowFailed())) return;
      this.note('Window loaded', key);
    }
    try {
      await super.run();
    } catch (error) {
      await this.cover?.drop();
      throw error;
    }
    this.note('Window opened', key);
  }

  /** The covered window takes no taps while it fades out, as a second tap would open a second window. */
  override async openWindow(window: WindowComponent): Promise<void> {
    const covered = this._windowManager.getCurrentWindow();
    if (covered) this.options.backdropManager.detachInput(covered);
    await super.openWindow(window);
    // All windows were closed before this one could appear and remove the loader.
    if (!window.isShowed) await this.cover?.drop();
  }

  /** Called when the window isn't loaded yet. Returns false when it can't be loaded. */
  protected async onLoadWindowFailed(): Promise<boolean> {
    const { key } = this._window;
    const { windowsHelper } = this.options;
    const cover = this.makeCover();
    this.cover = cover;
    blockInput(true);
    try {
      // Already counts as open, or a talk or an event could begin, and the window would open above it.
      await busy.during(GameFlags.WINDOW_IS_OPEN, async () => {
        await cover.raise(isCelebration(key) || windowsHelper.isWindowWithTransparentBackdrop(key));
        await windowsHelper.loadWindow(key, (...progress) => cover.setProgress(...progress));
      });
      return true;
    } catch (error) {
      console.error(error);
    } finally {
      blockInput(false);
    }
    try {
      await this._actionManager.run(ACTIONS.SHOW_CONNECTION_ERROR_WINDOW);
    } finally {
      await cover.drop();
    }
    return false;
  }

  private makeCover(): LoadingCover {
    const { backdropManager, backdropLoaderComponentResolver, animations = {} } = this.options;
    return new LoadingCover({
      windowManager: this._windowManager,
      backdropManager,
      loader: backdropLoaderComponentResolver?.resolve() ?? null,
      times: {
        loaderDelay: seconds(animations.loaderDelay),
        showDuration: seconds(animations.showDuration),
        hideDuration: seconds(animations.hideDuration),
      },
    });
  }

  private note(step: string, key: string): void {
    if (this.options.debug ?? true) console.log(`${step} ${key}`);
  }
}
