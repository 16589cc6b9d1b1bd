import type { ConfiguratorCondition } from './Configurator';

/** Holds while a field of a record is exactly true. */
export class ConfigConfiguratorCondition implements ConfiguratorCondition {
  constructor(
    private readonly record: object,
    private readonly key: string,
  ) {}

  check(): boolean {
    return (this.record as Record<string, unknown>)[this.key] === true;
  }
}
