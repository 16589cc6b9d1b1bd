import { reportError } from '../frame';
import type { Asset } from './Asset';
import type { Bundle } from './Bundle';
import { NotFoundError, splitAddress } from './BundleSource';
import { betweenFrames } from './betweenFrames';
import type { DownloadPreset } from './downloads';
import { lookUpsOf } from './needs';
import { Built } from './Prefab';

export type LoadProgress = (finished: number, total: number) => void;
export type OpenBundle = (name: string) => Promise<Bundle>;

interface Found {
  bundle: Bundle;
  path: string;
  asset: Asset;
}

/**
 * Loads assets with everything that they need. None can be looked up until all are there. Each job follows
 * the needs on its own, so two assets that need each other never wait for each other.
 */
export class LoadJob {
  private readonly seen = new Set<string>();
  private readonly found: Found[] = [];
  private finished = 0;
  /** How many of the seen addresses don't exist. */
  private absent = 0;

  constructor(
    private readonly open: OpenBundle,
    private readonly preset: DownloadPreset,
    private readonly progress: LoadProgress = () => {},
  ) {}

  async run(bundle: Bundle, paths: readonly string[]): Promise<Asset[]> {
    for (const path of paths) this.seen.add(`${bundle.name}/${path}`);
    const assets = paths.map((path) => this.take(bundle, path) ?? this.load(bundle, path));
    if (this.finished > 0) this.reportProgress();
    return Promise.all(assets);
  }

  /** Makes everything that was loaded available to look-ups. */
  publish(): void {
    for (const { bundle, path, asset } of this.found) bundle.publish(path, asset);
  }

  private async load(bundle: Bundle, path: string): Promise<Asset> {
    const asset = await bundle.fetch(path, this.preset);
    this.found.push({ bundle, path, asset });
    await this.follow(bundle.needsOf(path));
    if (asset instanceof Built && !bundle.knowsNeeds(path)) await this.loadNeeds(bundle, path, asset);
    this.finished++;
    this.reportProgress();
    return asset;
  }

  /** Returns an asset that needs neither a download nor other assets, such as a picture on a loaded sheet. */
  private take(bundle: Bundle, path: string): Asset | null {
    const asset = bundle.take(path);
    if (!asset || asset instanceof Built || bundle.needsOf(path).length > 0) return null;
    this.found.push({ bundle, path, asset });
    this.finished++;
    return asset;
  }

  private reportProgress(): void {
    try {
      this.progress(this.finished, this.seen.size - this.absent);
    } catch (error) {
      // A broken loading bar must not stop the loading.
      reportError(error);
    }
  }

  private async loadNeeds<T>(bundle: Bundle, path: string, asset: Built<T>): Promise<void> {
    for (;;) {
      // Another job may have found out the needs in the meantime.
      const findNeeds = () => (bundle.knowsNeeds(path) ? null : lookUpsOf(() => asset.build()));
      const trial = this.preset === 'preload' ? await betweenFrames(findNeeds) : findNeeds();
      if (!trial) {
        await this.follow(bundle.needsOf(path));
        return;
      }
      const { needs, tree, isComplete } = trial;
      const isMore = await this.follow(needs);
      // The new assets may look up more in turn, such as a prefab within this one.
      if (isMore && !isComplete) continue;
      bundle.noteNeeds(path, needs);
      // An incomplete tree isn't kept: another part of this job may still load what it lacks.
      if (tree && isComplete) asset.keep(tree);
      return;
    }
  }

  /** Loads the addresses that are new to this job, and returns whether there were any. */
  private async follow(addresses: readonly string[]): Promise<boolean> {
    const newAddresses = addresses.filter((address) => !this.seen.has(address));
    for (const address of newAddresses) this.seen.add(address);
    await Promise.all(newAddresses.map((address) => this.loadNeed(address)));
    return newAddresses.length > 0;
  }

  /** A missing picture must not keep a whole window from opening. */
  private async loadNeed(address: string): Promise<void> {
    const [name, path] = splitAddress(address);
    try {
      await this.load(await this.open(name), path);
    } catch (error) {
      if (!(error instanceof NotFoundError)) throw error;
      this.absent++;
      console.warn(error.message);
    }
  }
}
