import { AdProvider, type ShowResult } from './AdProvider';
import { AdRevenue } from './AdRevenue';

/** Base of the providers that are available once started, and that report the revenue of each ad. */
export class BaseAdProvider extends AdProvider {
  private isStarted = false;

  override isAvailable(): boolean {
    return this.isStarted;
  }

  override async init(): Promise<void> {
    this._beforeInit();
    await this._doInit();
    this._afterInit();
  }

  override async showAd(): Promise<ShowResult> {
    const result = await this._doShowAd();
    return result ? this._createAdRevenue(result) : undefined;
  }

  protected _beforeInit(): void {
    this.isStarted = false;
  }

  protected async _doInit(): Promise<void> {
    throw new Error('Method not implemented');
  }

  protected _afterInit(): void {
    this.isStarted = true;
  }

  protected async _doShowAd(): Promise<ShowResult> {
    throw new Error('Method not implemented');
  }

  protected _createAdRevenue(result: object): AdRevenue {
    return new AdRevenue({ provider: this.getType(), ...result });
  }
}
