import { LocalNotificationHandler } from '@quorvane/hostlink';
import { config } from '#scripts/configs/config';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';

export class RecoveredEnergyLocalNotificationHandler extends LocalNotificationHandler {
  static override readonly ID = 10;

  override async handle() {
    const { resources, maxEnergyRestoreAmount, energyRecoveryTimeout } = config.general;
    const missing = maxEnergyRestoreAmount - userStorage.getResource(resources.energy);
    const recovery = userStorage.getParam<{ startTime: number }>('energyRecoveryData');
    if (missing <= 0 || !recovery) return false;
    return this.remindAt(new Date(recovery.startTime + missing * energyRecoveryTimeout * 1000));
  }
}
