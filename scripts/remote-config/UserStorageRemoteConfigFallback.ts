interface RemoteConfigMap {
  getRemoteConfig(key: string): unknown;
  /** Saves at once. */
  setRemoteConfig(key: string, value: unknown): void;
}

/** Keeps the last downloaded feature flags, for starts when they can't be downloaded. */
export class UserStorageRemoteConfigFallback {
  private readonly userStorage: RemoteConfigMap;

  constructor({ userStorage }: { userStorage: RemoteConfigMap }) {
    this.userStorage = userStorage;
  }

  /** `type` is the key under which `updateData` has stored the flags. */
  async getData(type: string): Promise<unknown> {
    return this.userStorage.getRemoteConfig(type);
  }

  async updateData({ type, features }: { type: string; features: unknown }): Promise<void> {
    this.userStorage.setRemoteConfig(type, features);
  }
}
