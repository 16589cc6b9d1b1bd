import { type DeviceInfo, isPlayedOnPC } from '@quorvane/hostlink';
import { MetaCondition } from '../MetaCondition';

/** A phone's game played on a PC. */
export class HPEAvailableCondition extends MetaCondition {
  constructor(private readonly deviceInfo: DeviceInfo) {
    super();
  }

  override check(): boolean {
    return isPlayedOnPC(this.deviceInfo);
  }
}
