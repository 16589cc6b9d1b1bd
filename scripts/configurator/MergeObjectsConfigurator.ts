import type { Configuration, Configurator, ConfiguratorResult } from './Configurator';

/** Lays a record over the configuration, or over the one in its field `path`; fields are replaced whole. */
export class MergeObjectsConfigurator implements Configurator {
  private readonly overrides: Configuration;
  private readonly path: string | undefined;

  constructor({ config, path }: { config: Configuration; path?: string }) {
    this.overrides = config;
    this.path = path;
  }

  /** With a path the given configuration is changed, without one a new record is made. */
  configure(config: Configuration): ConfiguratorResult {
    if (!this.path) return { config: { ...config, ...this.overrides }, used: true };
    const fields = config as Record<string, Configuration | undefined>;
    fields[this.path] = { ...fields[this.path], ...this.overrides };
    return { config, used: true };
  }
}
