import type { AssetsManagerResource } from './AssetsManagerResource';
import type { AssetLoader } from './loaders/AssetLoader';

/** Creates the loader for a list of resources. */
export abstract class AssetsManagerResolver {
  /** `description` is for logs and loading views. A resource's own one comes first. */
  constructor(readonly description?: string) {}

  abstract getLoader(resources?: readonly AssetsManagerResource[]): AssetLoader;
}
