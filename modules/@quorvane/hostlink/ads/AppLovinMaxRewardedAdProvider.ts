import { nativeBridge } from '../bridge';
import type { ShowResult } from './AdProvider';
import { AppLovinMaxAdProvider } from './AppLovinMaxAdProvider';

export class AppLovinMaxRewardedAdProvider extends AppLovinMaxAdProvider {
  static override readonly PROVIDER_TYPE: string = 'AppLovinMax:rewarded';

  override loadAd(): Promise<void> {
    return nativeBridge.AppLovinMax.loadRewardedAd(this.adUnitId);
  }

  protected override _doShowAd(): Promise<ShowResult> {
    return nativeBridge.AppLovinMax.showRewardedAd(this.adUnitId);
  }
}
