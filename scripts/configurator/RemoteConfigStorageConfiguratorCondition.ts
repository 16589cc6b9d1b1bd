import type { RemoteConfigStorage } from '#scripts/remote-config/RemoteConfigStorage';
import type { ConfiguratorCondition } from './Configurator';

export interface RemoteConfigStorageConditionOptions {
  remoteConfigStorage: Pick<RemoteConfigStorage, 'getConfig'>;
  key: string;
  value?: unknown;
}

/** Holds while a remote value is exactly the given one, such as the name of a test group. */
export class RemoteConfigStorageConfiguratorCondition implements ConfiguratorCondition {
  private readonly options: RemoteConfigStorageConditionOptions;

  constructor(options: RemoteConfigStorageConditionOptions) {
    this.options = options;
  }

  check(): boolean {
    const { remoteConfigStorage, key, value = true } = this.options;
    return remoteConfigStorage.getConfig()[key] === value;
  }
}
