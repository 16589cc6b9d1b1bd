import type { AssetsManagerResource } from './AssetsManagerResource';
import type { AssetLoader } from './loaders/AssetLoader';

/** Creates the loader for a list of resources. */
export abstract class AssetsManagerResolver {
  /** The loaders get `description` for resources that have none of their own. */
  constructor(readonly description?: string) {}

  abstract getLoader(resources?: readonly AssetsManagerResource[]): AssetLoader;
}
