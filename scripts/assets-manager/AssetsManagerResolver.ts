import type { AssetsManagerResource } from './AssetsManagerResource';
import type { AssetLoader } from './loaders/AssetLoader';

/** Creates the loader for a list of resources. */
export abstract class AssetsManagerResolver {
  constructor(readonly description?: string) {}

  abstract getLoader(resources?: readonly AssetsManagerResource[]): AssetLoader;
}
