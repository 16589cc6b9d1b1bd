import { type Asset, type AssetType, assetAs } from './Asset';
import { type BundleIndex, resourceNotFound, splitAddress } from './BundleSource';
import type { DownloadPreset } from './downloads';
import { LoadJob, type LoadProgress, type OpenBundle } from './LoadJob';
import { isDryRun } from './needs';
import { prepareQuietly, Sheet } from './Sheet';
import { SpriteFrame } from './SpriteFrame';
import { Texture } from './Texture';

/** A named folder of assets. Its contents are known immediately; each asset is loaded on request. */
export class Bundle {
  /** Assets that can be looked up, as everything that they need is there, too. */
  private readonly loaded = new Map<string, Asset>();
  /** Downloads of single assets, finished or not. */
  private readonly fetched = new Map<string, Promise<Asset>>();
  /** Assets that are there, but perhaps without everything that they need. */
  private readonly arrived = new Map<string, Asset>();
  /** What assets need, where the index doesn't say so. */
  private readonly needs = new Map<string, readonly string[]>();
  /** The paths in each folder and its subfolders. */
  private folders: Map<string, string[]> | null = null;

  constructor(
    readonly name: string,
    private readonly index: BundleIndex,
    private readonly open: OpenBundle,
  ) {}

  /** Loads an asset with everything that it needs. A failure isn't remembered. */
  async load<T extends Asset = Asset>(
    path: string,
    progress?: LoadProgress,
    type?: AssetType<T>,
    preset: DownloadPreset = 'default',
  ): Promise<T> {
    const [asset] = await this.loadAll([path], preset, progress);
    const wanted = assetAs(asset, type);
    if (!wanted) throw resourceNotFound(path, this.name);
    return wanted;
  }

  /** Loads everything under the path, including subfolders, and the asset at exactly that path. */
  async loadFolder<T extends Asset = Asset>(
    path: string,
    progress?: LoadProgress,
    type?: AssetType<T>,
  ): Promise<T[]> {
    const assets = await this.loadAll(this.paths(path, type), 'default', progress);
    return assets.flatMap((asset) => assetAs(asset, type) ?? []);
  }

  /** Fetches an asset so that a later load is quick. Until then it can't be looked up. */
  async preload(path: string): Promise<void> {
    await new LoadJob(this.open, 'preload').run(this, [path]);
  }
  async preloadFolder(path: string): Promise<void> {
    await new LoadJob(this.open, 'preload').run(this, this.paths(path));
  }

  has(path: string, type?: AssetType): boolean {
    return this.get(path, type) !== null;
  }

  get<T extends Asset = Asset>(path: string, type?: AssetType<T>): T | null {
    // A tree that is only built to find its needs may already use assets that lack theirs.
    const asset = this.loaded.get(path) ?? (isDryRun() ? this.arrived.get(path) : undefined);
    return asset ? assetAs(asset, type) : null;
  }

  /** What is on screen keeps its picture. */
  release(path: string): void {
    this.loaded.delete(path);
    this.fetched.delete(path);
    this.arrived.delete(path);
  }
  releaseAll(): void {
    for (const path of [...this.fetched.keys(), ...this.arrived.keys()]) this.release(path);
  }

  /** Returns the sheets with the pictures that a loaded asset needs. */
  async sheetsOf(path: string): Promise<Sheet[]> {
    const sheets = new Set<Sheet>();
    for (const address of this.dependencies(path)) {
      const [name, rest] = splitAddress(address);
      const sheet = (await this.open(name)).get(rest, SpriteFrame)?.texture;
      if (sheet instanceof Sheet) sheets.add(sheet);
    }
    return [...sheets];
  }

  /** Fetches the sheets of all pictures that a loaded asset needs, and makes them ready to draw. */
  async fetchPictures(path: string): Promise<void> {
    const sheets = await this.sheetsOf(path);
    let preparation = Promise.resolve();
    const fetchSheet = async (sheet: Sheet): Promise<void> => {
      await sheet.fetchAhead();
      // One at a time, or all of them would be in memory unpacked at once.
      preparation = preparation.then(() => prepareQuietly([sheet]));
      await preparation;
    };
    // Each sheet is prepared when it arrives, while larger ones are still being downloaded.
    await Promise.all(sheets.map(fetchSheet));
  }

  /** Returns the paths in a folder, and the folder's own path if an asset has it, too. Loads nothing. */
  paths(folder = '', type?: AssetType): string[] {
    this.folders ??= sortIntoFolders(this.index.keys());
    const found = this.folders.get(folder.replace(/\/$/, '')) ?? [];
    const all = this.index.has(folder) ? [...found, folder] : found;
    return all.filter((path) => !type || mayMatch(this.index.get(path)!.type, type));
  }

  /**
   * Returns the address of the asset and those of everything that it needs, as far as known. What assets of
   * other bundles need in turn isn't included.
   */
  dependencies(path: string): string[] {
    if (!this.index.has(path)) return [];
    const found = new Set([`${this.name}/${path}`]);
    const ownPrefix = `${this.name}/`;
    // The set grows during this loop.
    for (const address of found) {
      if (!address.startsWith(ownPrefix)) continue;
      for (const need of this.needsOf(address.slice(ownPrefix.length))) found.add(need);
    }
    return [...found];
  }

  // For load jobs

  needsOf(path: string): readonly string[] {
    return this.needs.get(path) ?? this.index.get(path)?.dependencies ?? [];
  }
  noteNeeds(path: string, needs: readonly string[]): void {
    this.needs.set(path, needs);
  }
  knowsNeeds(path: string): boolean {
    return this.needs.has(path) || this.index.get(path)?.dependencies !== undefined;
  }

  /** Returns the asset without what it needs, or null if it has to be downloaded. */
  take(path: string): Asset | null {
    const cached = this.arrived.get(path);
    if (cached) return cached;
    const made = this.index.get(path)?.make?.();
    return made ? this.note(path, made) : null;
  }

  /** Fetches the asset without what it needs. */
  fetch(path: string, preset: DownloadPreset): Promise<Asset> {
    const known = this.fetched.get(path);
    if (known) return known;
    const made = this.take(path);
    if (made) return Promise.resolve(made);
    const fetching = this.fetchUncached(path, preset);
    this.fetched.set(path, fetching);
    fetching.catch(() => this.fetched.get(path) === fetching && this.fetched.delete(path));
    return fetching;
  }

  /** Makes the asset available to look-ups. */
  publish(path: string, asset: Asset): void {
    this.loaded.set(path, asset);
  }

  private async fetchUncached(path: string, preset: DownloadPreset): Promise<Asset> {
    const entry = this.index.get(path);
    if (!entry) throw resourceNotFound(path, this.name);
    return this.note(path, await entry.load(preset));
  }

  private note(path: string, asset: Asset): Asset {
    asset.name = path.slice(path.lastIndexOf('/') + 1);
    asset.uuid = `${this.name}/${path}`;
    this.arrived.set(path, asset);
    return asset;
  }

  private async loadAll(
    paths: readonly string[],
    preset: DownloadPreset,
    progress?: LoadProgress,
  ): Promise<Asset[]> {
    const job = new LoadJob(this.open, preset, progress);
    const assets = await job.run(this, paths);
    job.publish();
    return assets;
  }
}

function sortIntoFolders(paths: Iterable<string>): Map<string, string[]> {
  const folders = new Map<string, string[]>([['', []]]);
  for (const path of paths) {
    folders.get('')!.push(path);
    for (let end = path.lastIndexOf('/'); end > 0; end = path.lastIndexOf('/', end - 1)) {
      const folder = path.slice(0, end);
      const content = folders.get(folder);
      if (content) content.push(path);
      else folders.set(folder, [path]);
    }
  }
  return folders;
}

/** Whether an asset listed as one type could turn out to be the other. */
function mayMatch(listed: AssetType, wanted: AssetType): boolean {
  // A picture can also be requested as its texture.
  if (listed === SpriteFrame && wanted === Texture) return true;
  return listed === wanted || isKindOf(listed, wanted) || isKindOf(wanted, listed);
}

function isKindOf(type: AssetType, base: AssetType): boolean {
  return type.prototype instanceof base;
}
