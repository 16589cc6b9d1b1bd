export interface RemoteConfigValue<T = unknown> {
  key: string;
  /** Absent when there is none for the key. */
  value?: T;
}

/** Values that change without a new version of the game. */
export interface IRemoteConfig {
  init(): Promise<unknown>;
  fetch(): Promise<unknown>;
  getBoolean(key: string): Promise<RemoteConfigValue>;
  getInteger(key: string): Promise<RemoteConfigValue>;
  getDouble(key: string): Promise<RemoteConfigValue>;
  getString(key: string): Promise<RemoteConfigValue>;
  getJSON(key: string): Promise<RemoteConfigValue>;
}

export type RemoteConfigGetter = Exclude<keyof IRemoteConfig, 'init' | 'fetch'>;

/** A config's answer, or its refusal when it has no value for the key. */
export function definedValue(key: string, value: unknown): RemoteConfigValue {
  if (value === undefined || value === null) throw new Error(`Value for '${key}' not defined`);
  return { key, value };
}
