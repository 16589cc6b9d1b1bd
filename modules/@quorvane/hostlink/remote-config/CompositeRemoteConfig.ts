import type { IRemoteConfig, RemoteConfigGetter, RemoteConfigValue } from './IRemoteConfig';

export class CompositeRemoteConfigExtractValueError extends Error {
  constructor(key: string) {
    super(`Cannot extract remote config value for key: ${key}`);
  }
}

export interface CompositeRemoteConfigOptions {
  configs?: readonly IRemoteConfig[];
  defaults?: Record<string, unknown>;
}

/** Asks several configs; the last one that has a value wins. */
export class CompositeRemoteConfig implements IRemoteConfig {
  readonly #configs: readonly IRemoteConfig[];
  readonly #defaults: Readonly<Record<string, unknown>>;

  constructor({ configs = [], defaults = {} }: CompositeRemoteConfigOptions = {}) {
    this.#configs = configs;
    this.#defaults = defaults;
  }

  /** Starts the configs one after another; the first failure ends it. */
  async init(): Promise<void> {
    for (const config of this.#configs) await config.init();
  }

  async fetch(): Promise<void> {
    await Promise.all(this.#configs.map((config) => config.fetch()));
  }

  getBoolean(key: string): Promise<RemoteConfigValue> {
    return this.lastValue(key, 'getBoolean');
  }
  getInteger(key: string): Promise<RemoteConfigValue> {
    return this.lastValue(key, 'getInteger');
  }
  getDouble(key: string): Promise<RemoteConfigValue> {
    return this.lastValue(key, 'getDouble');
  }
  getString(key: string): Promise<RemoteConfigValue> {
    return this.lastValue(key, 'getString');
  }
  getJSON(key: string): Promise<RemoteConfigValue> {
    return this.lastValue(key, 'getJSON');
  }

  private async lastValue(key: string, getter: RemoteConfigGetter): Promise<RemoteConfigValue> {
    let found: RemoteConfigValue = { key, value: this.#defaults[key] };
    for (const config of this.#configs) {
      try {
        const answer = await config[getter](key);
        if (answer?.value !== undefined) found = answer;
      } catch {
        // This config has no value for the key, but another one may.
      }
    }
    if (found.value === undefined) throw new CompositeRemoteConfigExtractValueError(key);
    return found;
  }
}
