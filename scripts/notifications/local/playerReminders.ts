// Reminders of full energy and the daily bonus, and one for tests.

import { LocalNotificationHandler, LocalNotificationMessage } from '@quorvane/hostlink';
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
    return this.remindIn(wait);
  }
}

const BONUS_HOUR = 10;

export class AvailDailyBonusLocalNotificationHandler extends LocalNotificationHandler {
  static override readonly ID = 20;

  override async handle() {
    const next = new Date();
    const days = next.getHours() < BONUS_HOUR ? 0 : 1;
    next.setDate(next.getDate() + days);
    next.setHours(BONUS_HOUR, 0, 0, 0);
    return this.remindAt(next);
  }
}

/**
 * Arrives after 10 seconds, to test whether reminders work. Its texts aren't keys, so the phone shows it
 * without any. Not used yet.
 */
export class TestLocalNotificationHandler extends LocalNotificationHandler {
  static override readonly ID = 1;

  override async handle(): Promise<LocalNotificationMessage> {
    const texts = { ticker: 'Test ticker', title: 'Test title', text: 'Test text' };
    return new LocalNotificationMessage({ ...texts, delay: 10 });
  }
}
