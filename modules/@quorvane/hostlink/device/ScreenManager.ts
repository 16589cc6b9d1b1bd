import { type ScreenProvider, ScreenWindowMode } from './ScreenProvider';

/**
 * Switches between a window and full screen. If that isn't available, methods fail with a plain string,
 * except `isFullScreenWindowMode` and `toggleFullScreenWindowMode`, which ask the provider all the same.
 */
export class ScreenManager {
  private readonly provider: ScreenProvider;

  constructor({ screenProvider }: { screenProvider: ScreenProvider }) {
    this.provider = screenProvider;
  }

  async init(): Promise<void> {
    await this.provider.init();
  }

  isAvailable(): boolean {
    return this.provider.isAvailable();
  }

  async isWindowModeAvailable(mode: ScreenWindowMode): Promise<boolean> {
    this.checkAvailable();
    return this.provider.isWindowModeAvailable(mode);
  }

  async getWindowMode(): Promise<ScreenWindowMode> {
    this.checkAvailable();
    return this.provider.getWindowMode();
  }

  async setWindowMode(mode: ScreenWindowMode): Promise<void> {
    if ((await this.getWindowMode()) !== mode) await this.provider.setWindowMode(mode);
  }

  isFullScreenWindowModeAvailable(): Promise<boolean> {
    return this.isWindowModeAvailable(ScreenWindowMode.FULLSCREEN);
  }

  async isFullScreenWindowMode(): Promise<boolean> {
    return (await this.provider.getWindowMode()) === ScreenWindowMode.FULLSCREEN;
  }

  /** Returns the new mode. */
  async toggleFullScreenWindowMode(): Promise<ScreenWindowMode> {
    const mode = await this.provider.getWindowMode();
    const next = OTHER_MODE.get(mode);
    if (next === undefined) throw `ScreenWindowMode type ${mode} not support`;
    await this.provider.setWindowMode(next);
    return next;
  }

  private checkAvailable(): void {
    if (!this.isAvailable()) throw 'ScreenManager not available';
  }
}

const OTHER_MODE = new Map([
  [ScreenWindowMode.WINDOWED, ScreenWindowMode.FULLSCREEN],
  [ScreenWindowMode.FULLSCREEN, ScreenWindowMode.WINDOWED],
]);
