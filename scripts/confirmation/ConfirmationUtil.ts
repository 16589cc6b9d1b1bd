import { storage } from '@quorvane/stage';
import { service } from '#scripts/common/services';

/** Consents for which the device has no room. They are kept until the game is closed. */
const unstored = new Set<string>();

/** Remembers what the player has agreed to, such as "cookies", on the device and in their record. */
export const ConfirmationUtil = {
  checkConfirm(key: string): boolean {
    const userStorage = service('userStorage');
    const isInRecord = userStorage.inited && Boolean(userStorage.getParam(key));
    return isInRecord || Boolean(storage.get(key)) || unstored.has(key);
  },

  /** Before the record is loaded, only the device remembers the consent. */
  fixateConfirm(key: string): void {
    try {
      storage.set(key, 'true');
    } catch (error) {
      console.warn(`Cannot store the consent "${key}" on the device:`, error);
      unstored.add(key);
    }
    if (service('userStorage').inited) service('userStorage').setParam(key, true);
  },
};
