import { AssetsManagerResolver } from './AssetsManagerResolver';
import type { AssetsManagerResource } from './AssetsManagerResource';
import type { AssetLoader } from './loaders/AssetLoader';
import { BundleAssetLoader } from './loaders/BundleAssetLoader';
import { GroupAssetLoader } from './loaders/GroupAssetLoader';

export class AssetsManagerBundleResolver extends AssetsManagerResolver {
  override getLoader(resources: readonly AssetsManagerResource[] = []): AssetLoader {
    const loaders = resources.map(
      (resource) =>
        new BundleAssetLoader({ ...resource, description: resource.description || this.description }),
    );
    return new GroupAssetLoader({ loaders });
  }
}
