import { splitAddress } from '@quorvane/stage';
import type { BundleAssetOptions } from './loaders/BundleAssetLoader';

/** What a request resolves to: a file or folder in a bundle. */
export type AssetsManagerResource = BundleAssetOptions;

/** "resources/prefabs/hand" lies in the bundle "resources" at "prefabs/hand". */
export function resourceAt(address: string, description?: string): AssetsManagerResource {
  const [bundle, path] = splitAddress(address);
  return { bundle, path, description };
}
