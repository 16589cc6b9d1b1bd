import type { Asset } from '@quorvane/stage';
import type {
  AssetsManagerRequest,
  AssetsManagerRequestGroup,
  AssetsManagerRequestList,
  ResourceLoadCallback,
} from './AssetsManagerRequest';
import type { AssetsManagerResolver } from './AssetsManagerResolver';
import type { AssetsManagerStrategy } from './AssetsManagerStrategy';
import { AssetLoader } from './loaders/AssetLoader';
import { ChainAssetLoader } from './loaders/ChainAssetLoader';
import { GroupAssetLoader } from './loaders/GroupAssetLoader';

interface AssetsManagerOptions {
  defaultResolverKey: string;
  defaultStrategyKey: string;
  resolvers: Readonly<Record<string, AssetsManagerResolver>>;
  /** Each reads the options of its own requests. */
  strategies: Readonly<Record<string, AssetsManagerStrategy<never>>>;
}

/**
 * Finds and loads assets. A request says what they are for, such as a window, and its strategy knows where
 * they are. Loaded assets stay in their bundles until they are released.
 */
export class AssetsManager {
  constructor(private readonly options: AssetsManagerOptions) {}

  getLoaderByRequest({ strategy, resolver, options = {} }: AssetsManagerRequest): AssetLoader {
    const { strategies, resolvers, defaultStrategyKey, defaultResolverKey } = this.options;
    const strategyKey = strategy || defaultStrategyKey;
    const chosen = strategies[strategyKey];
    if (!chosen) throw new Error(`assets resolver strategy "${strategyKey}" not found`);
    const resources = chosen.getResources(options as never);
    const resolverKey = resolver || defaultResolverKey;
    const found = resolvers[resolverKey];
    if (!found) throw new Error(`invalid assets resolver "${resolverKey}"`);
    return found.getLoader(resources);
  }

  /** Requests load in parallel. If one of several is a group, they load one after another. */
  getLoaderByRequests(requests: AssetsManagerRequestList): AssetLoader | null {
    const loaders = requests.map((item) =>
      isGroup(item)
        ? withCallback(
            new GroupAssetLoader({ loaders: item.map((request) => this.getObservedLoader(request)) }),
            item.resourceLoadCallback,
          )
        : this.getObservedLoader(item),
    );
    if (loaders.length <= 1) return loaders[0] ?? null;
    return requests.some(isGroup) ? new ChainAssetLoader({ loaders }) : new GroupAssetLoader({ loaders });
  }

  async loadAssets(requests: AssetsManagerRequestList): Promise<Asset[]> {
    return this.getRequiredLoader(requests).load();
  }

  async preloadAssets(requests: AssetsManagerRequestList): Promise<unknown[]> {
    return this.getRequiredLoader(requests).preload();
  }

  hasAssets(requests: AssetsManagerRequestList): boolean {
    return this.getLoaderByRequests(requests)?.has() ?? false;
  }

  getAssets(requests: AssetsManagerRequestList): Asset[] {
    return this.getLoaderByRequests(requests)?.get() ?? [];
  }

  releaseAssets(requests: AssetsManagerRequestList): void {
    this.getLoaderByRequests(requests)?.release();
  }

  async loadAsset<T extends Asset = Asset>(request: AssetsManagerRequest): Promise<T | undefined> {
    return (await this.loadAssets([request]))[0] as T | undefined;
  }

  async preloadAsset(request: AssetsManagerRequest): Promise<unknown> {
    return (await this.preloadAssets([request]))[0];
  }

  hasAsset(request: AssetsManagerRequest): boolean {
    return this.hasAssets([request]);
  }

  getAsset<T extends Asset = Asset>(request: AssetsManagerRequest): T | undefined {
    return this.getAssets([request])[0] as T | undefined;
  }

  releaseAsset(request: AssetsManagerRequest): void {
    this.releaseAssets([request]);
  }

  private getObservedLoader(request: AssetsManagerRequest): AssetLoader {
    return withCallback(this.getLoaderByRequest(request), request.resourceLoadCallback);
  }

  private getRequiredLoader(requests: AssetsManagerRequestList): AssetLoader {
    const loader = this.getLoaderByRequests(requests);
    if (!loader) throw new Error('Expected at least one asset request');
    return loader;
  }
}

function withCallback(loader: AssetLoader, callback?: ResourceLoadCallback): AssetLoader {
  if (callback) loader.on(AssetLoader.EVENT_PROGRESS, callback);
  return loader;
}

function isGroup(item: AssetsManagerRequest | AssetsManagerRequestGroup): item is AssetsManagerRequestGroup {
  return Array.isArray(item);
}

declare module '#scripts/common/services' {
  interface Services {
    AssetsManager: AssetsManager;
  }
}
