import { type Asset, type AssetType, type Bundle, bundles, type Sheet } from '@quorvane/stage';
import { AssetLoader } from './AssetLoader';

export interface BundleAssetOptions {
  bundle: string;
  path: string;
  type?: AssetType;
  /** Loads everything under the path, or all that is of the `type` if one is given. */
  isDir?: boolean;
  /** For logs and loading views. */
  description?: string;
}

/** Loads one file or one folder of a bundle. */
export class BundleAssetLoader extends AssetLoader {
  private isCounted = false;

  constructor(private readonly options: BundleAssetOptions) {
    super(options.description);
  }

  /** Counted on demand: most loaders are only asked whether everything is there, which is quicker. */
  override get totalCount(): number {
    if (!this.isCounted) this.setCounts(0, this.countFiles() || super.totalCount);
    return super.totalCount;
  }

  override has(): boolean {
    const bundle = bundles.get(this.options.bundle);
    return bundle !== null && this.pathsIn(bundle).every((path) => bundle.has(path));
  }

  override get(): Asset[] {
    const bundle = this.loadedBundle();
    return this.pathsIn(bundle).flatMap((path) => bundle.get(path, this.options.type) ?? []);
  }

  override async load(): Promise<Asset[]> {
    const { path, type, isDir } = this.options;
    const bundle = await bundles.load(this.options.bundle);
    const progress = (completed: number, total: number): void => {
      this.setCounts(completed, total);
      this._tellProgress();
    };
    const assets = isDir
      ? await bundle.loadFolder(path, progress, type)
      : [await bundle.load(path, progress, type)];
    // `false`: there was no error.
    await this._complete(false, assets);
    return assets;
  }

  override async preload(): Promise<unknown[]> {
    const { path, isDir } = this.options;
    const bundle = await bundles.load(this.options.bundle);
    return [await (isDir ? bundle.preloadFolder(path) : bundle.preload(path))];
  }

  override async sheets(): Promise<Sheet[]> {
    const bundle = this.loadedBundle();
    return (await Promise.all(this.pathsIn(bundle).map((path) => bundle.sheetsOf(path)))).flat();
  }

  override release(): void {
    const bundle = this.loadedBundle();
    for (const path of this.pathsIn(bundle)) bundle.release(path);
  }

  override releaseAll(): void {
    this.loadedBundle().releaseAll();
  }

  private setCounts(completed: number, total: number): void {
    this.isCounted = true;
    this._setCounts(completed, total);
  }

  private pathsIn(bundle: Bundle): string[] {
    const { path, type, isDir } = this.options;
    return isDir ? bundle.paths(path, type) : [path];
  }

  private loadedBundle(): Bundle {
    const bundle = bundles.get(this.options.bundle);
    if (!bundle) throw new Error(`bundle "${this.options.bundle}" not found`);
    return bundle;
  }

  /** Counts the files to load, so that several loaders can show a common progress before any has reported. */
  private countFiles(): number {
    const bundle = bundles.get(this.options.bundle);
    if (!bundle) return 0;
    return new Set(this.pathsIn(bundle).flatMap((path) => bundle.dependencies(path))).size;
  }
}
