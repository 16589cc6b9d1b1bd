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
