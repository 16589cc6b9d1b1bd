import { LocalNotificationHandler } from '@quorvane/hostlink';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { appTime } from '#scripts/legacy/components/services/appTime';

export class RecoveredEnergyLocalNotificationHandler extends LocalNotificationHandler {
  static override readonly ID = 10;

  override async handle() {
    const { resources, maxEnergyRestoreAmount, energyRecoveryTimeout } = config.general;
    const missing = maxEnergyRestoreAmount - service('userStorage').getResource(resources.energy);
    const recovery = service('userStorage').getParam<{ startTime: number }>('energyRecoveryData');
    if (missing <= 0 || !recovery) return false;
    const wait = recovery.startTime + missing * energyRecoveryTimeout * 1000 - appTime.now;
    return this.remindAt(new Date(Date.now() + wait));
  }
}
