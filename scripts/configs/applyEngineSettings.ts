import { type DownloadLimits, downloads } from '@quorvane/stage';

const limits = (): DownloadLimits => ({ atOnce: 300, newPerFrame: 30 });

/** What the game asks of the engine. The stage follows a single finger by itself, so touches need no setting. */
export function applyEngineSettings(): void {
  Object.assign(downloads, {
    retries: 15,
    retryInterval: 1000,
    total: limits(),
    presets: { default: limits(), scene: limits(), bundle: limits(), preload: limits() },
  } satisfies typeof downloads);
}
