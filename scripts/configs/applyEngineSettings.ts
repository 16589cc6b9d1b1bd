import { type DownloadLimits, downloads } from '@quorvane/stage';

const limits = (): DownloadLimits => ({ atOnce: 300, newPerFrame: 30 });

/** Applies the game's engine settings. The stage follows only one finger anyway, so touches need none. */
export function applyEngineSettings(): void {
  Object.assign(downloads, {
    retries: 15,
    retryInterval: 1000,
    total: limits(),
    presets: { default: limits(), scene: limits(), bundle: limits(), preload: limits() },
  } satisfies typeof downloads);
}
