import type { RemoteConfigSource, RemoteConfigValue, RemoteValues } from './RemoteConfigValueType';

interface Params {
  getParam(name: string): unknown;
  /** Saves at once. */
  setParam(name: string, value: unknown): void;
}

/** Remote values that a developer sets by hand; they live in the player's record. */
export class UserStorageMockRemoteConfig implements RemoteConfigSource {
  private readonly userStorage: Params;
  private readonly paramsKey: string;

  constructor({ userStorage, paramsKey = 'mockRemoteConfig' }: { userStorage: Params; paramsKey?: string }) {
    this.userStorage = userStorage;
    this.paramsKey = paramsKey;
  }

  async init(): Promise<void> {}
  async fetch(): Promise<void> {}

  /** Returns the value as it was set, whatever its type. */
  readonly getBoolean = async (key: string): Promise<RemoteConfigValue> => ({
    key,
    value: this.properties()[key],
  });
  readonly getInteger = this.getBoolean;
  readonly getDouble = this.getBoolean;
  readonly getString = this.getBoolean;
  readonly getJSON = this.getBoolean;

  setProperty(key: string, value: unknown): void {
    this.userStorage.setParam(this.paramsKey, { ...this.properties(), [key]: value });
  }

  reset(): void {
    this.userStorage.setParam(this.paramsKey, {});
  }

  private properties(): RemoteValues {
    return (this.userStorage.getParam(this.paramsKey) as RemoteValues | undefined) ?? {};
  }
}
