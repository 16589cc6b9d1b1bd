import { type BackdropManager, WindowManager } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { BackdropLoaderComponent } from '../../components/loaders/BackdropLoaderComponent';

/** Seconds. */
export interface LoadingCoverTimes {
  loaderDelay: number;
  showDuration: number;
  hideDuration: number;
}

export interface LoadingCoverOptions {
  windowManager: Pick<WindowManager, 'once' | 'getCurrentWindow'>;
  backdropManager: Pick<BackdropManager, 'enable' | 'disable' | 'fadeIn' | 'fadeOut' | 'isShown'>;
  /** None in scenes that have no loader. */
  loader: Pick<BackdropLoaderComponent, 'show' | 'hide' | 'setProgress'> | null;
  times: LoadingCoverTimes;
}

/**
 * Darkens the scene and shows the loader while a window is loaded. `hideUntilLoaded` removes the loader when
 * the window can be seen; the scene stays dark until no window is open.
 */
export class LoadingCover {
  /** Whether this cover has switched the backdrop on, be it dark or transparent, and must switch it off. */
  private holdsBackdrop = false;

  constructor(private readonly options: LoadingCoverOptions) {}

  /**
   * Resolves when the scene is dark or, for a window with a transparent backdrop, bright. The loader appears
   * `loaderDelay` later.
   */
  async raise(isTransparent: boolean): Promise<void> {
    const { backdropManager, times } = this.options;
    globalEvents.emit(InterfaceEvents.HIGHLIGHT, false);
    globalEvents.emit(InterfaceEvents.HIDE, { force: true, silent: true, checkWindows: true });
    if (backdropManager.isShown()) {
      if (isTransparent) await backdropManager.fadeOut(times.hideDuration);
    } else {
      backdropManager.enable();
      this.holdsBackdrop = true;
      this.options.windowManager.once(WindowManager.EVENT_CLOSE_WINDOWS, this.releaseBackdrop);
      if (!isTransparent) await backdropManager.fadeIn(times.showDuration);
    }
    this.showLoader();
  }

  setProgress(percent: number, completed: number, total: number): void {
    this.options.loader?.setProgress(percent, completed, total);
  }

  /** For a window that can't be loaded: hides the loader, and brightens the scene if no other one is open. */
  async drop(): Promise<void> {
    const { windowManager, loader, times } = this.options;
    await loader?.hide({ duration: times.hideDuration });
    if (windowManager.getCurrentWindow() || !this.holdsBackdrop) return;
    await this.releaseBackdrop();
    globalEvents.emit(InterfaceEvents.SHOW, { force: true, silent: true });
  }

  private showLoader(): void {
    const { loader, times } = this.options;
    if (!loader) return;
    loader.setProgress(0);
    void loader.show({ delay: times.loaderDelay, duration: times.showDuration });
  }

  private readonly releaseBackdrop = async (): Promise<void> => {
    if (!this.holdsBackdrop) return;
    this.holdsBackdrop = false;
    const { backdropManager, times } = this.options;
    await backdropManager.fadeOut(times.hideDuration);
    backdropManager.disable();
  };
}
