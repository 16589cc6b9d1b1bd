import { withTimeout } from '@quorvane/hostlink';
import { type Asset, Prefab, SpriteFrame } from '@quorvane/stage';
import type { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import type { FaderContentType } from './FaderConfigType';

/** Seconds to wait for a picture. After that, the curtain appears without it. */
const TIMEOUT = 2;

export function requestFor(item: FaderContentType) {
  const { image, prefab, strategy } = item;
  const path = image ?? prefab;
  if (!path) throw new Error(`Unsupported request content: ${JSON.stringify(item)}`);
  return { strategy, options: { type: image ? SpriteFrame : Prefab, path } };
}

/** Gets the picture or prefab of one layer of the curtain. */
export class FaderManagerAssetsResolver {
  private readonly assetsManager: AssetsManager;

  constructor({ assetsManager }: { assetsManager: AssetsManager }) {
    this.assetsManager = assetsManager;
  }

  async resolve(item: FaderContentType): Promise<Asset | undefined> {
    const request = requestFor(item);
    return this.assetsManager.hasAsset(request)
      ? this.assetsManager.getAsset(request)
      : withTimeout(this.assetsManager.loadAsset(request), TIMEOUT, request.options.path);
  }
}
