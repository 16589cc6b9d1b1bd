export enum RemoteConfigValueType {
  Boolean = 0,
  Integer = 1,
  Double = 2,
  String = 3,
  JSON = 4,
}

/** How a value of each type is asked for. */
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

/** Answers one question at a time. */
export type RemoteConfigSource = Record<RemoteConfigGetter, (key: string) => Promise<RemoteConfigValue>>;

export type RemoteValues = Record<string, unknown>;
