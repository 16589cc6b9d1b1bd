import { Inject } from '@quorvane/corebits';
import type { AdService } from '@quorvane/hostlink';
import { component, type Node, reportError, stopAllActions } from '@quorvane/stage';
import { DelayAnimation } from '#scripts/animations/sequences';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ShopButtonControlComponent } from './ShopButtonControlComponent';

/** Seconds. */
const BUBBLE_TIME = 3;

/** Sells an offer. If it costs an ad and there is none, a tap only opens a bubble that says so. */
@component('AdsShopButtonControlComponent', { menu: 'Windows/Shop/AdsShopButtonControlComponent' })
export class AdsShopButtonControlComponent extends ShopButtonControlComponent {
  _adLoadingBubble: Node | null = null;
  @Inject('AdService') private readonly _adService!: AdService;

  protected override _handleTouchEnd(): void {
    const bubble = this._adLoadingBubble;
    const icon = this._resourceIcon;
    // A sold-out offer shows a clock instead of the ad icon.
    const isForAd = icon?.node.active && icon.resource === resourcesEnum.advertising && this._button?.enabled;
    if (isForAd && !this._adService.hasAd()) {
      if (bubble) this.#showBubble(bubble).catch(reportError);
      return;
    }
    if (bubble) bubble.active = false;
    super._handleTouchEnd();
  }

  /** A new tap restarts the time: the earlier wait is stopped and never resolves. */
  async #showBubble(bubble: Node): Promise<void> {
    bubble.active = true;
    stopAllActions(bubble);
    await new DelayAnimation({ targetNode: bubble, duration: BUBBLE_TIME }).run();
    if (bubble.isValid) bubble.active = false;
  }
}
