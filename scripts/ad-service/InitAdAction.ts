import { AdService } from '@quorvane/hostlink';
import { Action, type ActionManager, type ActionOptions } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { SceneEvents } from '#scripts/common/SceneEvents';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { Banner } from '#scripts/configs/constants/AdPlacements';
import type { AdBlockDetector } from './AdBlockDetector';
import type { AdWatchTracker } from './AdWatchTracker';

interface Options extends ActionOptions {
  rewardedAdService: AdService;
  interstitialAdService: AdService;
  bannerAdService: AdService;
  rewardedTracker: AdWatchTracker;
  interstitialTracker: AdWatchTracker;
  bannerTracker: AdWatchTracker;
  adBlockDetector: AdBlockDetector;
  /** Tells the conditions for ads in which windows an action ran. */
  windowsActionsTracker: { init(): unknown };
  actionManager: Pick<ActionManager, 'run'>;
  /** Needed if the game may have loaded before this action runs, as its event would be missed. */
  gameLoaded?: Promise<void>;
  _debug?: boolean;
}

export const untilGameLoaded = (): Promise<void> =>
  new Promise((resolve) => globalEvents.once(SceneEvents.GAME_LOADED, resolve));

/** Starts all ad services, and shows the banner once the game has loaded. Does nothing if ads are blocked. */
export class InitAdAction extends Action<Options> {
  override async run(): Promise<void> {
    if (!(await this.areAdsPossible())) return;
    const { rewardedAdService, interstitialAdService, bannerAdService } = this.options;
    const { rewardedTracker, interstitialTracker, bannerTracker } = this.options;
    await rewardedAdService.init();
    await interstitialAdService.init();
    await bannerAdService.init();
    await rewardedTracker.init(rewardedAdService);
    await interstitialTracker.init(interstitialAdService);
    await bannerTracker.init(bannerAdService);
    await this.options.windowsActionsTracker.init();
    const { gameLoaded = untilGameLoaded() } = this.options;
    void gameLoaded.then(() => this.showBanner());
  }

  private async areAdsPossible(): Promise<boolean> {
    try {
      await this.options.adBlockDetector.detect();
      return true;
    } catch (error) {
      if (this.options._debug) console.warn(error);
      return false;
    }
  }

  private async showBanner(): Promise<void> {
    const { bannerAdService, actionManager } = this.options;
    try {
      if (!bannerAdService.hasAd()) {
        await new Promise<void>((resolve) => {
          bannerAdService.events.once(AdService.EVENT_AD_LOADED, () => resolve());
        });
      }
      await actionManager.run(ACTIONS.SHOW_BANNER_AD, { placement: { main: Banner.OnLoad } });
    } catch (error) {
      console.error('Banner ad show error', error);
    }
  }
}
