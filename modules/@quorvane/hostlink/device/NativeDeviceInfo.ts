import { nativeBridge } from '../bridge';
import { DeviceInfo } from './DeviceInfo';

export class NativeDeviceInfo extends DeviceInfo {
  /** Never fails: the game can start without this information. */
  override async init(): Promise<void> {
    try {
      this.info = await nativeBridge.Device.getSystemInfo();
    } catch (error) {
      console.error('Error get device system info', error);
    }
  }
}
