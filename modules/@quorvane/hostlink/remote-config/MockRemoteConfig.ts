import { definedValue, type IRemoteConfig, type RemoteConfigValue } from './IRemoteConfig';

/** Fixed values, which every getter returns unconverted. */
export class MockRemoteConfig implements IRemoteConfig {
  private readonly values: Readonly<Record<string, unknown>>;

  constructor(values?: Record<string, unknown> | null) {
    this.values = values ?? {};
  }

  async init(): Promise<void> {}
  async fetch(): Promise<void> {}

  getBoolean = async (key: string): Promise<RemoteConfigValue> =>
    definedValue(key, Object.hasOwn(this.values, key) ? this.values[key] : null);
  getInteger = this.getBoolean;
  getDouble = this.getBoolean;
  getString = this.getBoolean;
  getJSON = this.getBoolean;
}
