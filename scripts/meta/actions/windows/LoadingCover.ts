import { type BackdropManager, WindowManager } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { InterfaceEvents } from '../../../common/InterfaceEvents';
import type { BackdropLoaderComponent } from '../../components/loaders/BackdropLoaderComponent';

/** Seconds. */
export interface LoadingCoverTimes {
  loaderDelay: number;
  showDuration: number;
  hideDuration: number;
}

export interface LoadingCoverOptions {
  windowManager: Pick<WindowManager, 'once' | 'remove' | 'getCurrentWindow'>;
  backdropManager: Pick<BackdropManager, 'enable' | 'disable' | 'fadeIn' | 'fadeOut' | 'isShown'>;
  /** None in scenes that have no loader. */
  loader: Pick<BackdropLoaderComponent, 'show' | 'hide' | 'setProgress'> | null;
  times: LoadingCoverTimes;
}

/** What the player sees while a window is loaded: the darkened scene with the loader on it. */
export class LoadingCover {
  private isLoaderUp = false;
  private isDark = false;

  constructor(private readonly options: LoadingCoverOptions) {}

  async raise(isTransparent: boolean): Promise<void> {
    const { backdropManager, times } = this.options;
    globalEvents.emit(InterfaceEvents.HIGHLIGHT, false);
    globalEvents.emit(InterfaceEvents.HIDE, { force: true, silent: true, checkWindows: true });
    if (backdropManager.isShown()) {
      if (isTransparent) await backdropManager.fadeOut(times.hideDuration);
    } else {
      backdropManager.enable();
      this.isDark = true;
      this.options.windowManager.once(WindowManager.EVENT_CLOSE_WINDOWS, this.lighten);
      if (!isTransparent) await backdropManager.fadeIn(times.showDuration);
    }
    await this.showLoader();
  }

  setProgress(percent: number, completed: number, total: number): void {
    this.options.loader?.setProgress(percent, completed, total);
  }

  /** No window has come of it: the scene must not stay in the dark. */
  async drop(): Promise<void> {
    const { windowManager } = this.options;
    windowManager.remove(WindowManager.EVENT_SHOW, this.hideLoader);
    await this.hideLoader();
    if (windowManager.getCurrentWindow() || !this.isDark) return;
    windowManager.remove(WindowManager.EVENT_CLOSE_WINDOWS, this.lighten);
    await this.lighten();
    globalEvents.emit(InterfaceEvents.SHOW, { force: true, silent: true });
  }

  private async showLoader(): Promise<void> {
    const { loader, windowManager, times } = this.options;
    if (!loader) return;
    this.isLoaderUp = true;
    // Whichever window comes next waits until the loader is gone.
    windowManager.once(WindowManager.EVENT_SHOW, this.hideLoader);
    loader.setProgress(0);
    await loader.show({ delay: times.loaderDelay, duration: times.showDuration });
  }

  private readonly hideLoader = async (): Promise<void> => {
    if (!this.isLoaderUp) return;
    this.isLoaderUp = false;
    await this.options.loader?.hide({ duration: this.options.times.hideDuration }).catch(reportError);
  };

  private readonly lighten = async (): Promise<void> => {
    if (!this.isDark) return;
    this.isDark = false;
    const { backdropManager, times } = this.options;
    await backdropManager.fadeOut(times.hideDuration);
    backdropManager.disable();
  };
}
