interface RemoteConfigMap {
  getRemoteConfig(key: string): unknown;
  /** Saves at once. */
  setRemoteConfig(key: string, value: unknown): void;
}

/** Keeps the last feature flags that could be downloaded, for starts when they can't. */
export class UserStorageRemoteConfigFallback {
  private readonly userStorage: RemoteConfigMap;

  constructor({ userStorage }: { userStorage: RemoteConfigMap }) {
    this.userStorage = userStorage;
  }

  async getData(type: string): Promise<unknown> {
    return this.userStorage.getRemoteConfig(type);
  }

  async updateData({ type, features }: { type: string; features: unknown }): Promise<void> {
    this.userStorage.setRemoteConfig(type, features);
  }
}
