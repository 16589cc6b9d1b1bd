export enum RemoteConfigValueType {
  Boolean = 0,
  Integer = 1,
  Double = 2,
  String = 3,
  JSON = 4,
}

/** The method that reads a value of each type. */
export const GETTERS_MAP = {
  [RemoteConfigValueType.Boolean]: 'getBoolean',
  [RemoteConfigValueType.Integer]: 'getInteger',
  [RemoteConfigValueType.Double]: 'getDouble',
  [RemoteConfigValueType.String]: 'getString',
  [RemoteConfigValueType.JSON]: 'getJSON',
} as const;

export type RemoteConfigGetter = (typeof GETTERS_MAP)[RemoteConfigValueType];

export interface RemoteConfigValue {
  key: string;
  value?: unknown;
}

/** Reads one value at a time. */
export type RemoteConfigSource = Record<RemoteConfigGetter, (key: string) => Promise<RemoteConfigValue>>;

export type RemoteValues = Record<string, unknown>;
