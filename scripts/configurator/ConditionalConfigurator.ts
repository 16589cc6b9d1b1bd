// Configuration patches that only apply under a condition.

import type { RemoteConfigStorage } from '#scripts/remote-config/RemoteConfigStorage';
import type { Configuration, Configurator, ConfiguratorCondition, ConfiguratorResult } from './Configurator';

export class ConditionalConfigurator implements Configurator {
  private readonly condition: ConfiguratorCondition;
  private readonly configurator: Configurator;

  constructor({ condition, configurator }: { condition: ConfiguratorCondition; configurator: Configurator }) {
    this.condition = condition;
    this.configurator = configurator;
  }

  configure(config: Configuration, context?: unknown): ConfiguratorResult {
    return this.condition.check(context)
      ? this.configurator.configure(config, context)
      : { config, used: false };
  }
}

/** Holds while a field of a record is exactly true. Not used yet. */
export class ConfigConfiguratorCondition implements ConfiguratorCondition {
  constructor(
    private readonly record: object,
    private readonly key: string,
  ) {}

  check(): boolean {
    return (this.record as Record<string, unknown>)[this.key] === true;
  }
}

export interface RemoteConfigStorageConditionOptions {
  remoteConfigStorage: Pick<RemoteConfigStorage, 'getConfig'>;
  key: string;
  /** By default true. */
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
