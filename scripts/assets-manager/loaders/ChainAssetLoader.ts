import type { Asset } from '@quorvane/stage';
import type { AssetLoader } from './AssetLoader';
import { GroupAssetLoader } from './GroupAssetLoader';

/** Loads its members one after the other and stops at the first failure. */
export class ChainAssetLoader extends GroupAssetLoader {
  private current: AssetLoader | null = null;

  override get description(): string | undefined {
    return super.description || this.current?.description;
  }

  override async load(): Promise<Asset[]> {
    const assets: Asset[] = [];
    try {
      for (const loader of this._loaders) {
        this.current = loader;
        assets.push(...(await this._loadMember(loader)));
      }
    } catch (error) {
      await this._complete(error, assets);
      throw error;
    }
    await this._complete(false, assets);
    return assets;
  }

  override async preload(): Promise<unknown[]> {
    const results: unknown[] = [];
    for (const loader of this._loaders) results.push(...(await loader.preload()));
    return results;
  }
}
