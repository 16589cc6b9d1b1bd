import type { CacheStrategy } from '#scripts/cache-strategy/TtlCacheStrategy';
import type { RemoteConfigSource, RemoteValues } from './RemoteConfigValueType';

export interface RemoteConfigStorageOptions {
  remoteConfig: RemoteConfigSource;
  valuesExtractor: { extract(remoteConfig: RemoteConfigSource): Promise<RemoteValues> };
  /** Without one, every `sync` reads the values again. */
  cacheStrategy?: CacheStrategy | null;
}

/** Keeps the remote values for code that can't wait for an answer. */
export class RemoteConfigStorage {
  private readonly options: RemoteConfigStorageOptions;
  private values: RemoteValues | null = null;

  constructor(options: RemoteConfigStorageOptions) {
    this.options = options;
  }

  /** If it fails, the previous values stay, with a `cacheStrategy` for another period. */
  async sync(now = Date.now()): Promise<void> {
    const { remoteConfig, valuesExtractor, cacheStrategy } = this.options;
    if (cacheStrategy && !cacheStrategy.isExpired(now)) return;
    this.values = await valuesExtractor.extract(remoteConfig);
  }

  getConfig(): RemoteValues {
    if (!this.values) throw new Error('No config');
    return this.values;
  }
}

declare module '#scripts/common/services' {
  interface Services {
    RemoteConfigStorage: RemoteConfigStorage;
  }
}
