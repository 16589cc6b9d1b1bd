/** Something that is loaded once and shared by everything that shows or plays it. */
export class Asset {
  /** The last piece of its path. */
  name = '';
  /** Its address, once it has been loaded from a bundle. */
  uuid = '';
}

export type AssetType<T extends Asset = Asset> = abstract new (...args: never[]) => T;

/** Some assets only have the fields of `Asset`, because their modules are on a lower layer than this one. */
export function isAsset(value: unknown): value is Asset {
  if (value instanceof Asset) return true;
  return typeof value === 'object' && value !== null && 'uuid' in value && 'name' in value;
}

interface Convertible {
  /** Returns the asset as another type: a picture, for example, also stands for its texture. */
  as?(type: AssetType): Asset | null;
}

export function assetAs<T extends Asset>(
  asset: Asset & Convertible,
  type: AssetType<T> | undefined,
): T | null {
  if (!type || type === (Asset as AssetType) || asset instanceof type) return asset as T;
  return (asset.as?.(type) as T | null | undefined) ?? null;
}
