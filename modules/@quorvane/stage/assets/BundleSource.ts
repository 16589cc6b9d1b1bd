import type { Asset, AssetType } from './Asset';
import type { DownloadPreset } from './downloads';

export interface BundleEntry {
  /** `Asset` itself where only loading will tell. */
  readonly type: AssetType;
  load(preset?: DownloadPreset): Promise<Asset>;
  /** The same at once, where nothing has to come over the line. */
  make?(): Asset;
  /** Addresses of what has to be there with it. */
  readonly dependencies?: readonly string[];
}

/** Everything in a bundle by its path, known before any of it is loaded. */
export type BundleIndex = ReadonlyMap<string, BundleEntry>;

export interface BundleSource {
  index(bundle: string): Promise<BundleIndex>;
}

/** There is no such thing, so asking again won't help. */
export class NotFoundError extends Error {}

export function bundleNotFound(name: string): NotFoundError {
  return new NotFoundError(`Bundle "${name}" not found`);
}

export function resourceNotFound(path: string, bundle: string): NotFoundError {
  return new NotFoundError(`Resource "${path}" in bundle "${bundle}" not found`);
}

/** An address is the bundle's name, a slash, and the path in it. */
export function splitAddress(address: string): [bundle: string, path: string] {
  const slash = address.indexOf('/');
  return slash < 0 ? [address, ''] : [address.slice(0, slash), address.slice(slash + 1)];
}
