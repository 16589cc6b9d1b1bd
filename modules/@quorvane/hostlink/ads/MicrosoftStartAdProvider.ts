import { type MicrosoftStartAd, microsoftStartKit } from '../portals/MicrosoftStartPlatformSDK';
import type { ShowResult } from './AdProvider';
import { BaseAdProvider } from './BaseAdProvider';

export class MicrosoftStartAdProvider extends BaseAdProvider {
  static override readonly PROVIDER_TYPE: string = 'MicrosoftStart';

  private ad: MicrosoftStartAd | null = null;

  override async loadAd(): Promise<void> {
    // `true` asks for a rewarded ad.
    this.ad ??= await microsoftStartKit().loadAdsAsync(true);
  }

  protected override async _doInit(): Promise<void> {
    // Throws if the page hasn't loaded the portal's script.
    microsoftStartKit();
  }

  protected override async _doShowAd(): Promise<ShowResult> {
    const { ad } = this;
    this.ad = null;
    if (!ad) throw new Error('No loaded ad');
    const shown = await microsoftStartKit().showAdsAsync(ad.instanceId);
    await shown.showAdsCompletedAsync;
    return shown;
  }
}
