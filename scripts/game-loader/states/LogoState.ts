import { AssetsManagerPreloadLogosStrategy } from '#scripts/assets-manager/strategies/AssetsManagerPreloadLogosStrategy';
import { LoadingState } from '../LoadingState';

const LOGOS = { strategy: AssetsManagerPreloadLogosStrategy.KEY };

/** Loads the game's logos. The curtain shows the one in the player's language. */
export class LogoState extends LoadingState {
  static readonly PROGRESS_KEY = 'gameLoaderLogoStateProgress';

  override async enter(): Promise<void> {
    if (!this.context.assetsManager.hasAsset(LOGOS)) await super.enter();
  }

  protected override _load(): Promise<void> {
    return this._request(LogoState.PROGRESS_KEY, LOGOS);
  }
}
