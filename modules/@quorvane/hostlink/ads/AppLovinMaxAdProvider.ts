import { staticResolveOnce } from '@quorvane/corebits';
import { nativeBridge } from '../bridge';
import { BaseAdProvider } from './BaseAdProvider';

export class AppLovinMaxAdProvider extends BaseAdProvider {
  static override readonly PROVIDER_TYPE: string = 'AppLovinMax';

  protected readonly adUnitId: string;

  constructor({ adUnitId }: { adUnitId: string }) {
    super();
    this.adUnitId = adUnitId;
  }

  /** Starts the SDK once for all kinds of ads. */
  @staticResolveOnce()
  protected override _doInit(): Promise<void> {
    return nativeBridge.AppLovinMax.init();
  }
}
