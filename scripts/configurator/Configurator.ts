// Configuration patches, and how they are combined.

/** A plain record, or the game's configuration object, which is read and written by dotted path. */
export type Configuration = object;

export interface ConfiguratorResult<T extends Configuration = Configuration> {
  config: T;
  /** Whether there was anything to apply. */
  used: boolean;
}

/** Applies one patch to a configuration. What the context holds is up to the caller. */
export interface Configurator {
  configure(config: Configuration, context?: unknown): ConfiguratorResult;
}

export interface ConfiguratorCondition {
  check(context?: unknown): boolean;
}

declare module '#scripts/common/services' {
  interface Services {
    GeneralConfigConfigurator: Configurator;
  }
}

export enum CompositeConfiguratorStrategy {
  All = 0,
  /** Only the first that applies. */
  OneOf = 1,
}

export interface CompositeConfiguratorOptions {
  strategy: CompositeConfiguratorStrategy;
  configurators: readonly Configurator[];
}

/** Runs configurators one after another, each on the result of the one before. */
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

/** Lays a record over the configuration, or over its field named `path`. Fields are replaced as a whole. */
export class MergeObjectsConfigurator implements Configurator {
  private readonly overrides: Configuration;
  private readonly path: string | undefined;

  constructor({ config, path }: { config: Configuration; path?: string }) {
    this.overrides = config;
    this.path = path;
  }

  /** With a path, changes the given configuration. Without one, returns a new record. */
  configure(config: Configuration): ConfiguratorResult {
    if (!this.path) return { config: { ...config, ...this.overrides }, used: true };
    const fields = config as Record<string, Configuration | undefined>;
    fields[this.path] = { ...fields[this.path], ...this.overrides };
    return { config, used: true };
  }
}
