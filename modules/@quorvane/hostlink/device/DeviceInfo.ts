import type { SystemInfo } from '../bridge';

/** What the phone reports about itself. Only `NativeDeviceInfo` asks for it; in this class it stays empty. */
export class DeviceInfo {
  info: SystemInfo = {};

  async init(): Promise<void> {}
}

/** True in Google Play Games for PC, which has no phone ads or reminders. */
export const isPlayedOnPC = ({ info }: DeviceInfo): boolean => info.features?.includes('HPE') ?? false;
