/** Asks the player to subscribe to the platform's notifications. Null if the platform has none. */
interface NotificationAdapter {
  canSubscribe(): Promise<boolean>;
  subscribe(): Promise<unknown>;
}

declare module '#scripts/common/services' {
  interface Services {
    NotificationAdapter: NotificationAdapter | null | undefined;
  }
}

export {};
