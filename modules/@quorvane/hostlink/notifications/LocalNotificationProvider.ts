import type { LocalNotificationMessage } from './LocalNotificationMessage';

/** Whoever shows reminders while the game is closed. The base forgets them. */
export class LocalNotificationProvider {
  async init(): Promise<void> {}

  async isAvailable(): Promise<boolean> {
    return true;
  }

  async add(_id: number, _message: LocalNotificationMessage): Promise<void> {}

  async cancel(_id: number): Promise<void> {}
}
