import type { Asset } from './Asset';
import { splitAddress } from './BundleSource';
import { betweenFrames } from './betweenFrames';
import { bundles } from './bundles';
import { Built } from './Prefab';

/** Resolves when the next part may be built: to false if nothing more should be. */
type Turn = () => Promise<boolean>;

/**
 * Builds loaded prefabs and scenes before their first use. Parts are built before the whole, which then uses
 * them, so that no step takes long. Of parts that the whole doesn't use, such as the rows of a list, there
 * will be `copies`.
 */
export async function buildQuietly(
  assets: readonly Asset[],
  turn: Turn = async () => true,
  copies = 1,
): Promise<void> {
  const parts = partsFirst(assets);
  for (const part of parts) {
    if (!part.isNew) continue;
    if (!(await turn())) return;
    await betweenFrames(() => part.isNew && part.prepare());
  }
  for (const part of parts) {
    if (assets.includes(part)) continue;
    while (part.spareCount > 0 && part.spareCount < copies) {
      if (!(await turn())) return;
      await betweenFrames(() => part.prepare());
    }
  }
}

function partsFirst(assets: readonly Asset[]): Set<Built<unknown>> {
  const seen = new Set<Asset>();
  const found = new Set<Built<unknown>>();
  const visit = (asset: Asset | null | undefined): void => {
    if (!(asset instanceof Built) || seen.has(asset)) return;
    seen.add(asset);
    const [name, path] = splitAddress(asset.uuid);
    for (const need of bundles.get(name)?.needsOf(path) ?? []) {
      const [bundle, rest] = splitAddress(need);
      visit(bundles.get(bundle)?.get(rest));
    }
    found.add(asset);
  };
  for (const asset of assets) visit(asset);
  return found;
}
