import type { LocalNotificationHandler } from './LocalNotificationHandler';

/** The rules of a build. */
export class LocalNotificationHandlers {
  constructor(readonly handlers: readonly LocalNotificationHandler[] = []) {}
}
