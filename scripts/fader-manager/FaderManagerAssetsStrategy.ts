import type { AssetType } from '@quorvane/stage';
import type { AssetsManagerResource } from '#scripts/assets-manager/AssetsManagerResource';
import { AssetsManagerStrategy } from '#scripts/assets-manager/AssetsManagerStrategy';

interface FaderAssetRequest {
  type: AssetType;
  path: string;
}

/** The curtain's assets are in a bundle of their own. */
export class FaderManagerAssetsStrategy extends AssetsManagerStrategy<FaderAssetRequest> {
  static readonly KEY = 'fader-assets';
  private readonly bundle: string;

  constructor({ bundle }: { bundle: string }) {
    super();
    this.bundle = bundle;
  }

  override getResources({ type, path }: FaderAssetRequest): AssetsManagerResource[] {
    return [{ bundle: this.bundle, type, path }];
  }
}
