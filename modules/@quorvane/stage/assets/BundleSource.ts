import type { Asset, AssetType } from './Asset';
import type { DownloadPreset } from './downloads';

export interface BundleEntry {
  /** `Asset` itself if the type is only known after loading. */
  readonly type: AssetType;
  load(preset?: DownloadPreset): Promise<Asset>;
  /** Makes the asset immediately, if nothing has to be downloaded. */
  make?(): Asset;
  /** Addresses of the assets that must be loaded with it. If missing, prefabs are built to find them out. */
  readonly dependencies?: readonly string[];
}

/** All entries of a bundle by path, known before any of them is loaded. */
export type BundleIndex = ReadonlyMap<string, BundleEntry>;

export interface BundleSource {
  index(bundle: string): Promise<BundleIndex>;
}

/** The requested thing doesn't exist, so trying again won't help. */
export class NotFoundError extends Error {}

export function bundleNotFound(name: string): NotFoundError {
  return new NotFoundError(`Bundle "${name}" not found`);
}

export function resourceNotFound(path: string, bundle: string): NotFoundError {
  return new NotFoundError(`Resource "${path}" in bundle "${bundle}" not found`);
}

/** Splits an address into the bundle's name and the path after the first slash. */
export function splitAddress(address: string): [bundle: string, path: string] {
  const slash = address.indexOf('/');
  return slash < 0 ? [address, ''] : [address.slice(0, slash), address.slice(slash + 1)];
}
