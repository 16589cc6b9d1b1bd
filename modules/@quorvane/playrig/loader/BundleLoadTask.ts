import type { Getter } from '@quorvane/corebits';
import { type Asset, type AssetType, type Bundle, bundles, splitAddress } from '@quorvane/stage';
import { LoadTask } from './LoadTask';

export interface BundleLoadOptions {
  /** Whether to load the one asset at the path instead of everything under it. */
  asFile?: boolean;
  assetType?: AssetType;
}

/** Loads the assets at an address. If that fails, the task finishes with an error and an empty list. */
export class BundleLoadTask extends LoadTask<Asset[]> {
  static readonly MODE_DIR = 'dir';
  static readonly MODE_FILE = 'file';

  private readonly bundleName: string;
  private readonly path: string;
  private readonly mode: 'dir' | 'file';
  private readonly assetType: AssetType | undefined;

  constructor(address: string | Getter<string>, { asFile = false, assetType }: BundleLoadOptions = {}) {
    super();
    [this.bundleName, this.path] = splitAddress(typeof address === 'string' ? address : address.get());
    this.mode = asFile ? BundleLoadTask.MODE_FILE : BundleLoadTask.MODE_DIR;
    this.assetType = assetType;
  }

  override get description(): string {
    return `[bundle] ${this.bundleName}/${this.path}`;
  }

  override async load(): Promise<Asset[]> {
    let assets: Asset[] = [];
    let fault: unknown = null;
    try {
      assets = await this.loadFrom(await this.open());
    } catch (error) {
      fault = error;
    }
    return this._processComplete(fault, assets);
  }

  private async open(): Promise<Bundle> {
    try {
      return await bundles.load(this.bundleName);
    } catch (error) {
      // Otherwise the loader's progress would never reach 1.
      this._processProgress(1, 1);
      throw error;
    }
  }

  private async loadFrom(bundle: Bundle): Promise<Asset[]> {
    const progress = (done: number, total: number): void => this._processProgress(done, total);
    if (this.mode === BundleLoadTask.MODE_DIR || !this.path) {
      return bundle.loadFolder(this.path, progress, this.assetType);
    }
    return [await bundle.load(this.path, progress, this.assetType)];
  }
}
