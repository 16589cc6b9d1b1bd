// Sets single values of the configuration: fixed ones, remote ones, or the player's own settings.

import type { RemoteConfigStorage } from '#scripts/remote-config/RemoteConfigStorage';
import type { Configuration, Configurator, ConfiguratorResult } from './Configurator';

export interface SetEntry {
  /** Dotted path in the configuration object. */
  path: string;
  /** What to write, or the name under which it is looked up. */
  value: unknown;
  /** If given, only this field of the record at `path` is written. */
  key?: string;
}

export interface SetGeneralConfigOptions {
  set: readonly SetEntry[];
  /** If not set, entries are skipped if nothing is at their `path` yet. Their `key` may always be new. */
  allowNewKeys?: boolean;
  /** If not set, entries without a value are skipped. */
  allowUndefinedValues?: boolean;
}

/** Accesses values by dotted path, as the game's configuration does. */
interface PathConfig {
  has(path: string): boolean;
  get(path: string): unknown;
  set(path: string, value: unknown): void;
}

/** Writes values into the game's configuration object. Derived classes look them up elsewhere. */
export class SetGeneralConfigConfigurator implements Configurator {
  private readonly options: SetGeneralConfigOptions;

  constructor(options: SetGeneralConfigOptions) {
    this.options = options;
  }

  configure(config: Configuration): ConfiguratorResult {
    const { set, allowNewKeys = false, allowUndefinedValues = false } = this.options;
    const target = config as PathConfig;
    let used = false;
    for (const { path, value: source, key } of set) {
      if (!allowNewKeys && !target.has(path)) continue;
      const value = this._getValue(source);
      if (value === undefined && !allowUndefinedValues) continue;
      if (key === undefined) target.set(path, value);
      else write(target, path, key, value);
      used = true;
    }
    return { config, used };
  }

  protected _getValue(value: unknown): unknown {
    return value;
  }
}

function write(target: PathConfig, path: string, key: string, value: unknown): void {
  const holder = target.get(path);
  if (typeof holder === 'object' && holder !== null) (holder as Record<string, unknown>)[key] = value;
  else target.set(path, { [key]: value });
}

/** Writes the remote values that the entries name. */
export class SetGeneralConfigFromRemoteConfigStorageConfigurator extends SetGeneralConfigConfigurator {
  private readonly remoteConfigStorage: Pick<RemoteConfigStorage, 'getConfig'>;

  constructor({
    remoteConfigStorage,
    ...options
  }: SetGeneralConfigOptions & { remoteConfigStorage: Pick<RemoteConfigStorage, 'getConfig'> }) {
    super(options);
    this.remoteConfigStorage = remoteConfigStorage;
  }

  protected override _getValue(name: unknown): unknown {
    return this.remoteConfigStorage.getConfig()[String(name)];
  }
}

interface Params {
  getParam(name: string): unknown;
}

/** Writes the fields that the entries name, from a record in the player's saved params. */
export class SetGeneralConfigFromUserSettingsConfigurator extends SetGeneralConfigConfigurator {
  private readonly userStorage: Params;
  private readonly paramKey: string;

  constructor({
    userStorage,
    paramKey = 'settings',
    ...options
  }: SetGeneralConfigOptions & { userStorage: Params; paramKey?: string }) {
    super(options);
    this.userStorage = userStorage;
    this.paramKey = paramKey;
  }

  protected override _getValue(name: unknown): unknown {
    const settings = this.userStorage.getParam(this.paramKey) as Record<string, unknown> | null | undefined;
    return settings?.[String(name)];
  }
}
