import type { AssetType } from '@quorvane/stage';
import type { AssetsManagerResource } from '../assets-manager/AssetsManagerResource';
import { AssetsManagerStrategy } from '../assets-manager/AssetsManagerStrategy';

interface FaderAssetRequest {
  type: AssetType;
  path: string;
}

/** What the curtain shows lies in a bundle of its own. */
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
