import { type AssetType, isAsset } from './Asset';
import { type BundleEntry, type BundleSource, bundleNotFound } from './BundleSource';
import { JsonAsset } from './media';

/** By bundle and path: assets as they are, everything else as JSON. */
export type MemoryBundles = Readonly<Record<string, Readonly<Record<string, unknown>>>>;

/** Bundles that need neither files nor a network. */
export function memorySource(content: MemoryBundles): BundleSource {
  return {
    async index(name) {
      const bundle = content[name];
      if (!bundle) throw bundleNotFound(name);
      return new Map(Object.entries(bundle).map(([path, value]) => [path, entryOf(value)]));
    },
  };
}

function entryOf(value: unknown): BundleEntry {
  const asset = isAsset(value) ? value : new JsonAsset(value);
  return { type: asset.constructor as AssetType, load: async () => asset };
}
