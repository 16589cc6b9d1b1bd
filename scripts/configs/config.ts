import { buildConfig } from './buildConfig';
import { generalConfig } from './general/generalConfig';
import {
  APP_BUILD_PLATFORM,
  APP_DISTRIBUTION_PLATFORM,
  type BuildPlatform,
  type DistributionPlatform,
} from './general/platformConfigConstants';
import { mergeConfig } from './merge/mergeConfig';
import { metaConfig } from './meta/metaConfig';
import { getByPath, hasByPath, setByPath } from './paths';

type Path = Parameters<typeof getByPath>[1];

const tables = {
  isProduction: false,
  currentPlatform: APP_BUILD_PLATFORM.Other as BuildPlatform,
  currentAppPlatform: APP_DISTRIBUTION_PLATFORM.Default as DistributionPlatform,
  /** Whether the game and the backend exchange payments, and the server's time, as signed tokens. */
  jwt: false,
  meta: metaConfig,
  merge: mergeConfig,
  general: generalConfig,
};

/** The built-in settings of the game. The values of the build override the tables. */
export const config = {
  ...tables,
  getCurrentUserIdKey(): string | undefined {
    return config.general.platformUserIdKeys[config.currentAppPlatform];
  },
  get: (path: Path, defaultValue?: unknown): unknown => getByPath(config, path, defaultValue),
  set: (path: Path, value: unknown, options?: { merge?: boolean }): void =>
    setByPath(config, path, value, options),
  has: (path: Path): boolean => hasByPath(config, path),
  ...buildConfig,
} satisfies typeof tables & Record<string, unknown>;
