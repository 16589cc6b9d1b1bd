/** A configuration record, or the configuration object itself. */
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
