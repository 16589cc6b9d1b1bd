/** Parts of the platform that not every build has, as far as the game uses them. */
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
