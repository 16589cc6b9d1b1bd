import { type NativeBridge, NotificationStatus } from '@quorvane/hostlink';

const statuses: Record<NotificationPermission, NotificationStatus> = {
  default: NotificationStatus.Unsettled,
  granted: NotificationStatus.Granted,
  denied: NotificationStatus.Denied,
};

/** Milliseconds. Timers can't wait any longer, so later reminders are left out. */
const MAX_DELAY = 2 ** 31 - 1;

const timers = new Map<number, ReturnType<typeof setTimeout>>();

const status = (): NotificationStatus =>
  typeof Notification === 'undefined' ? NotificationStatus.Denied : statuses[Notification.permission];

function show(id: number, title: string, body: string): void {
  timers.delete(id);
  if (status() !== NotificationStatus.Granted) return;
  try {
    new Notification(title, { body, tag: `hearthmoor-${id}`, icon: '/icon.svg' });
  } catch (error) {
    // Browsers on phones show notifications only for installed pages.
    console.warn('Cannot show the reminder:', error);
  }
}

/** Shows the browser's own notifications as long as the page is open somewhere. */
export const browserReminders: NativeBridge['Notification'] = {
  async add(id, _ticker, title, text, delaySeconds) {
    clearTimeout(timers.get(id));
    const delay = delaySeconds * 1000;
    if (delay <= MAX_DELAY)
      timers.set(
        id,
        setTimeout(() => show(id, title, text), delay),
      );
  },

  async cancel(id) {
    clearTimeout(timers.get(id));
    timers.delete(id);
  },
};

export const browserPermission: Pick<
  NativeBridge['Device'],
  'getNotificationStatus' | 'requestNotificationPermission'
> = {
  getNotificationStatus: async () => ({ status: status() }),

  /** Browsers accept this question only during a gesture, so it waits for the player's next one. */
  async requestNotificationPermission() {
    if (status() === NotificationStatus.Unsettled) {
      window.addEventListener('pointerup', () => void Notification.requestPermission().catch(() => {}), {
        once: true,
      });
    }
    return { status: status() };
  },
};
