import { type ScreenProvider, ScreenWindowMode } from './ScreenProvider';

/** For devices on which the game can't switch between a window and the full screen. */
export class MockScreenProvider implements ScreenProvider {
  async init(): Promise<void> {}

  isAvailable(): boolean {
    return false;
  }

  async isWindowModeAvailable(_mode: ScreenWindowMode): Promise<boolean> {
    return false;
  }

  async getWindowMode(): Promise<ScreenWindowMode> {
    return ScreenWindowMode.WINDOWED;
  }

  async setWindowMode(_mode: ScreenWindowMode): Promise<void> {}
}
