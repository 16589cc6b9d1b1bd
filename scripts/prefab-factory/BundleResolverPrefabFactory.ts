import {
  type BundleFolder,
  BundlePrefabFactory,
  type BundlePrefabFactoryOptions,
} from './BundlePrefabFactory';

interface Options extends Partial<BundlePrefabFactoryOptions> {
  /** Each finds a folder that depends on what is being played. */
  resolvers: readonly { resolve(): BundleFolder }[];
}

/** Folders found by a resolver take precedence over the fixed ones. */
export class BundleResolverPrefabFactory extends BundlePrefabFactory {
  constructor({ resolvers, bundles = [], defaultPrefab }: Options) {
    super({ bundles: [...bundles, ...resolvers.map((resolver) => resolver.resolve())], defaultPrefab });
  }
}
