import {
  type BundleFolder,
  BundlePrefabFactory,
  type BundlePrefabFactoryOptions,
} from './BundlePrefabFactory';

interface Options extends Partial<BundlePrefabFactoryOptions> {
  /** Know folders that depend on what is played. */
  resolvers: readonly { resolve(): BundleFolder }[];
}

/** What a resolver finds goes before the fixed folders. */
export class BundleResolverPrefabFactory extends BundlePrefabFactory {
  constructor({ resolvers, bundles = [], defaultPrefab }: Options) {
    super({ bundles: [...bundles, ...resolvers.map((resolver) => resolver.resolve())], defaultPrefab });
  }
}
