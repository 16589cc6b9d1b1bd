import type { AssetsManagerResource } from './AssetsManagerResource';
import type { AssetLoader } from './loaders/AssetLoader';

/** Creates the loader for a list of resources. */
export abstract class AssetsManagerResolver {
  /** `description`, a text for logs, is for resources that have none of their own. */
  constructor(readonly description?: string) {}

  abstract getLoader(resources?: readonly AssetsManagerResource[]): AssetLoader;
}
