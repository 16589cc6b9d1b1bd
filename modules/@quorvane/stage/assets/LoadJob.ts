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
 * Loads assets with everything that they need, which is only in look-ups once all of it is there.
 * Each job follows the needs on its own, so two that need each other never wait for each other.
 */
export class LoadJob {
  private readonly seen = new Set<string>();
  private readonly found: Found[] = [];
  private finished = 0;
  private absent = 0;

  constructor(
    private readonly open: OpenBundle,
    private readonly preset: DownloadPreset,
    private readonly progress: LoadProgress = () => {},
  ) {}

  async run(bundle: Bundle, paths: readonly string[]): Promise<Asset[]> {
    for (const path of paths) this.seen.add(`${bundle.name}/${path}`);
    const assets = paths.map((path) => this.take(bundle, path) ?? this.load(bundle, path));
    if (this.finished > 0) this.tell();
    return Promise.all(assets);
  }

  /** Everything that was loaded can be looked up from now on. */
  publish(): void {
    for (const { bundle, path, asset } of this.found) bundle.publish(path, asset);
  }

  private async load(bundle: Bundle, path: string): Promise<Asset> {
    const asset = await bundle.fetch(path, this.preset);
    this.found.push({ bundle, path, asset });
    await this.follow(bundle.needsOf(path));
    if (asset instanceof Built && !bundle.knowsNeeds(path)) await this.tryOut(bundle, path, asset);
    this.finished++;
    this.tell();
    return asset;
  }

  /** What needs neither the line nor anything else, such as each of a thousand pictures on known sheets. */
  private take(bundle: Bundle, path: string): Asset | null {
    const asset = bundle.take(path);
    if (!asset || asset instanceof Built || bundle.needsOf(path).length > 0) return null;
    this.found.push({ bundle, path, asset });
    this.finished++;
    return asset;
  }

  private tell(): void {
    try {
      this.progress(this.finished, this.seen.size - this.absent);
    } catch (error) {
      // A broken loading bar is no reason not to load.
      reportError(error);
    }
  }

  private async tryOut<T>(bundle: Bundle, path: string, asset: Built<T>): Promise<void> {
    for (;;) {
      // Somebody who needs it at once may have been quicker.
      const look = () => (bundle.knowsNeeds(path) ? null : lookUpsOf(() => asset.build()));
      const trial = this.preset === 'preload' ? await betweenFrames(look) : look();
      if (!trial) {
        await this.follow(bundle.needsOf(path));
        return;
      }
      const { needs, tree, isComplete } = trial;
      const isMore = await this.follow(needs);
      // What has come may itself look for more, such as a prefab within this one.
      if (isMore && !isComplete) continue;
      bundle.noteNeeds(path, needs);
      // Another part of this job may still bring what is missing.
      if (tree && isComplete) asset.keep(tree);
      return;
    }
  }

  /** Whether there was anything new among them. */
  private async follow(addresses: readonly string[]): Promise<boolean> {
    const fresh = addresses.filter((address) => !this.seen.has(address));
    for (const address of fresh) this.seen.add(address);
    await Promise.all(fresh.map((address) => this.loadNeed(address)));
    return fresh.length > 0;
  }

  /** One picture that was never drawn must not keep a whole window from opening. */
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
