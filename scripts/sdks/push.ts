import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';

const MUTED_KEY = 'LocalNotificationMuted';
/** Milliseconds. Updates are delayed because the record changes many times a minute during play. */
const UPDATE_DELAY = 5000;

let update: ReturnType<typeof setTimeout> | undefined;

const reminders = () => service('LocalNotificationService');

/** Reminders that the phone shows while the game is closed. */
export const push = {
  async afterUserLoad(): Promise<void> {
    try {
      // If the service can't be created, nothing needs to listen.
      reminders();
      globalEvents.on(GameEvents.PUSH_UPDATE, updateLater);
      globalEvents.on(GameEvents.RESOURCE, updateLater);
      await reminders().init();
      if (isEnabled()) await reminders().handle();
      console.log('LocalNotificationService inited');
    } catch (error) {
      reportFailure(error);
    }
  },

  /** Returns false if reminders can't be switched on or off now. */
  async mute(muted = false): Promise<unknown> {
    const userStorage = service('userStorage');
    if (!(await reminders().isAvailable()) || !userStorage.inited) return false;
    userStorage.setParam(MUTED_KEY, muted);
    return muted ? reminders().unhandle() : reminders().handle();
  },
};

const isEnabled = (): boolean => service('userStorage').inited && !service('userStorage').getParam(MUTED_KEY);

const reportFailure = (error: unknown): void => console.error('LocalNotificationService error', error);

async function updateLater(): Promise<void> {
  try {
    if (!(await reminders().isAvailable())) return;
    clearTimeout(update);
    update = setTimeout(() => updateNow().catch(reportFailure), UPDATE_DELAY);
  } catch (error) {
    reportFailure(error);
  }
}

async function updateNow(): Promise<void> {
  if ((await reminders().isAvailable()) && isEnabled()) await reminders().handle();
}
