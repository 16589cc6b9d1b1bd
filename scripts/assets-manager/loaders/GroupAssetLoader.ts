import type { Asset, Sheet } from '@quorvane/stage';
import { AssetLoader } from './AssetLoader';

/** Loads its members in parallel. Each counts in the progress by its number of files. */
export class GroupAssetLoader extends AssetLoader {
  protected readonly _loaders: readonly AssetLoader[];

  constructor({ loaders, description }: { loaders: readonly AssetLoader[]; description?: string }) {
    super(description);
    this._loaders = loaders;
  }

  override get totalCount(): number {
    return this._loaders.reduce((sum, loader) => sum + loader.totalCount, 0);
  }

  override get completedCount(): number {
    return this._loaders.reduce((sum, loader) => sum + loader.completedCount, 0);
  }

  override has(): boolean {
    return this._loaders.every((loader) => loader.has());
  }

  override get(): Asset[] {
    return this._loaders.flatMap((loader) => loader.get());
  }

  override async load(): Promise<Asset[]> {
    try {
      const lists = await Promise.all(this._loaders.map((loader) => this._loadMember(loader)));
      const assets = lists.flat();
      await this._complete(false, assets);
      return assets;
    } catch (error) {
      await this._complete(error, []);
      throw error;
    }
  }

  override async preload(): Promise<unknown[]> {
    return (await Promise.all(this._loaders.map((loader) => loader.preload()))).flat();
  }

  override async sheets(): Promise<Sheet[]> {
    return (await Promise.all(this._loaders.map((loader) => loader.sheets()))).flat();
  }

  override release(): void {
    for (const loader of this._loaders) loader.release();
  }

  override releaseAll(): void {
    for (const loader of this._loaders) loader.releaseAll();
  }

  protected _loadMember(loader: AssetLoader): Promise<Asset[]> {
    // Otherwise a second load would report its progress twice.
    loader.remove(AssetLoader.EVENT_PROGRESS, null, this);
    loader.on(AssetLoader.EVENT_PROGRESS, this._tellProgress, this);
    return loader.load();
  }
}
