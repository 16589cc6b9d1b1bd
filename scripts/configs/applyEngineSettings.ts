import { type DownloadLimits, downloads } from '@quorvane/stage';

const limits = (): DownloadLimits => ({ atOnce: 300, newPerFrame: 30 });

/**
 * Sets how many downloads run at once and how often failed ones are repeated. At present, all values are the
 * engine's own defaults.
 */
export function applyEngineSettings(): void {
  Object.assign(downloads, {
    retries: 15,
    retryInterval: 1000,
    total: limits(),
    presets: { default: limits(), scene: limits(), bundle: limits(), preload: limits() },
  } satisfies typeof downloads);
}
