import type { ScreenManager } from '../device';
import type { AdProvider, ShowResult } from './AdProvider';
import { ProxyAdProvider } from './ProxyAdProvider';

interface Options {
  provider: AdProvider;
  /** Unless it is true, there are no ads at all. */
  enabled?: boolean;
  screenManager?: ScreenManager;
  toggleFullscreenOnWatchAd?: boolean;
}

/** Milliseconds. The ad needs a moment to close before the game returns to full screen. */
const RETURN_DELAY = 1000;

/** With `toggleFullscreenOnWatchAd`, the game leaves full screen while an ad plays. */
export class ScreenAdProvider extends ProxyAdProvider {
  private readonly enabled: boolean;
  private readonly screenManager: ScreenManager | null;

  constructor({ provider, enabled = false, screenManager, toggleFullscreenOnWatchAd = false }: Options) {
    super(provider);
    this.enabled = enabled;
    this.screenManager = (toggleFullscreenOnWatchAd && screenManager) || null;
  }

  override isAvailable(): boolean {
    return this.enabled && super.isAvailable();
  }

  override async showAd(): Promise<ShowResult> {
    const hasLeft = await this.leaveFullScreen();
    try {
      return await super.showAd();
    } finally {
      if (hasLeft) await this.returnToFullScreen();
    }
  }

  private async leaveFullScreen(): Promise<boolean> {
    try {
      if (!this.screenManager?.isAvailable()) return false;
      if (!(await this.screenManager.isFullScreenWindowMode())) return false;
      await this.screenManager.toggleFullScreenWindowMode();
      return true;
    } catch (error) {
      console.warn('Cannot leave full screen for the ad:', error);
      return false;
    }
  }

  /** Never fails: a watched ad counts, whatever the screen does. */
  private async returnToFullScreen(): Promise<void> {
    await new Promise((resolve) => setTimeout(resolve, RETURN_DELAY));
    try {
      await this.screenManager?.toggleFullScreenWindowMode();
    } catch (error) {
      console.warn('Cannot return to full screen after the ad:', error);
    }
  }
}
