export interface RemoteConfigValue<T = unknown> {
  key: string;
  /** Missing if the key has no value; most configs throw an error instead. */
  value?: T;
}

/** Values that change without a new version of the game. */
export interface IRemoteConfig {
  init(): Promise<unknown>;
  /** Gets the current values from the service, unless `init` has done so. */
  fetch(): Promise<unknown>;
  getBoolean(key: string): Promise<RemoteConfigValue>;
  getInteger(key: string): Promise<RemoteConfigValue>;
  getDouble(key: string): Promise<RemoteConfigValue>;
  getString(key: string): Promise<RemoteConfigValue>;
  getJSON(key: string): Promise<RemoteConfigValue>;
}

export type RemoteConfigGetter = Exclude<keyof IRemoteConfig, 'init' | 'fetch'>;

/** Returns a config's value, or throws if there is none for the key. */
export function definedValue(key: string, value: unknown): RemoteConfigValue {
  if (value === undefined || value === null) throw new Error(`Value for '${key}' not defined`);
  return { key, value };
}
