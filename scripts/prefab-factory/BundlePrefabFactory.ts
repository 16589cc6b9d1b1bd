import { bundles, type Node, Prefab } from '@quorvane/stage';
import { PrefabFactory } from '@quorvane/tesselix/view';

export interface BundleFolder {
  /** Must be loaded, with everything in the folder. */
  bundle: string;
  path: string;
}

export interface BundlePrefabFactoryOptions {
  bundles: readonly BundleFolder[];
  /** The name of the prefab that stands in for missing ones. */
  defaultPrefab?: string;
}

/**
 * Creates nodes from the prefabs in some folders, by name. Later folders take precedence over earlier ones.
 */
export class BundlePrefabFactory extends PrefabFactory {
  constructor({ bundles: folders, defaultPrefab }: BundlePrefabFactoryOptions) {
    super(Object.fromEntries(folders.flatMap(prefabsIn)), { defaultPrefab });
  }

  create(name: string): Node {
    return this.createNode(name);
  }
}

function prefabsIn({ bundle: name, path }: BundleFolder): [name: string, prefab: Prefab][] {
  const bundle = bundles.get(name);
  if (!bundle) throw new Error(`Cannot find the prefabs in "${path}": the bundle "${name}" is not loaded`);
  const prefabs = bundle.paths(path, Prefab).flatMap((address) => bundle.get(address, Prefab) ?? []);
  return prefabs.map((prefab) => [prefab.name, prefab]);
}
