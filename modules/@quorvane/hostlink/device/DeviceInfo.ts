import type { SystemInfo } from '../bridge';

/** What the phone tells about itself; nothing until it was asked. */
export class DeviceInfo {
  info: SystemInfo = {};

  async init(): Promise<void> {}
}

/** Google Play Games for PC, where a phone's ads and reminders don't exist. */
export const isPlayedOnPC = ({ info }: DeviceInfo): boolean => info.features?.includes('HPE') ?? false;
