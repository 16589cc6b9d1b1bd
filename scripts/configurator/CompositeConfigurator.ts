import type { Configuration, Configurator, ConfiguratorResult } from './Configurator';

export enum CompositeConfiguratorStrategy {
  All = 0,
  /** The first that applies. */
  OneOf = 1,
}

export interface CompositeConfiguratorOptions {
  strategy: CompositeConfiguratorStrategy;
  configurators: readonly Configurator[];
}

/** Runs configurators one after another, each on what the one before has made. */
export class CompositeConfigurator implements Configurator {
  private readonly strategy: CompositeConfiguratorStrategy;
  private readonly configurators: readonly Configurator[];

  constructor({ strategy, configurators }: CompositeConfiguratorOptions) {
    this.strategy = strategy;
    this.configurators = configurators;
  }

  configure(config: Configuration, context?: unknown): ConfiguratorResult {
    const result: ConfiguratorResult = { config, used: false };
    for (const configurator of this.configurators) {
      const next = configurator.configure(result.config, context);
      if (!next.used) continue;
      Object.assign(result, { config: next.config, used: true });
      if (this.strategy === CompositeConfiguratorStrategy.OneOf) break;
    }
    return result;
  }
}
