import { storage } from '@quorvane/stage';
import { service } from '../common/services';

/** Remembers what the player has agreed to, such as "cookies", on the device and in their record. */
export const ConfirmationUtil = {
  checkConfirm(key: string): boolean {
    const userStorage = service('userStorage');
    return Boolean(userStorage.inited && userStorage.getParam(key)) || Boolean(storage.get(key));
  },

  /** Before the record is loaded, only the device remembers the consent. */
  fixateConfirm(key: string): void {
    try {
      storage.set(key, 'true');
    } catch (error) {
      console.warn(`Cannot store the consent "${key}" on the device:`, error);
    }
    if (service('userStorage').inited) service('userStorage').setParam(key, true);
  },
};
