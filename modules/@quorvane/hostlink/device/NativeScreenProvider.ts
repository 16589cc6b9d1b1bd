import { hasNativeService, nativeBridge } from '../bridge';
import { checkWindowMode, isWindowMode, type ScreenProvider, type ScreenWindowMode } from './ScreenProvider';

export class NativeScreenProvider implements ScreenProvider {
  private readonly enabled: boolean;
  private isInitialized = false;

  constructor({ enabled = false }: { enabled?: boolean } = {}) {
    this.enabled = enabled;
  }

  async init(): Promise<void> {
    this.isInitialized = true;
  }

  isAvailable(): boolean {
    return this.enabled && this.isInitialized && hasNativeService('Device');
  }

  async isWindowModeAvailable(mode: ScreenWindowMode): Promise<boolean> {
    return isWindowMode(mode);
  }

  async getWindowMode(): Promise<ScreenWindowMode> {
    return (await nativeBridge.Device.getWindowMode()).mode;
  }

  async setWindowMode(mode: ScreenWindowMode): Promise<void> {
    checkWindowMode(mode);
    await nativeBridge.Device.setWindowMode(mode);
  }
}
