import { findNode, type Node } from '@quorvane/stage';
import type { ShopReward } from '#scripts/legacy/components/shop/ShopState';
import { ShowShopWindowAction } from './ShowShopWindowAction';

/**
 * In the gallery, everything that is bought flies to a picture of the button that leads to the merge board.
 * The picture is visible only meanwhile.
 */
export class ArtGalleryShowShopWindowAction extends ShowShopWindowAction {
  protected override _getCustomFlyTo(): Node | null {
    return findNode('Canvas/InterfaceComponent/playButton');
  }

  protected override async _animateOfferPurchase(
    offerId: string,
    groupId: string,
    rewards?: ShopReward | readonly ShopReward[] | null,
  ): Promise<void> {
    const button = this._getCustomFlyTo();
    if (button) button.active = true;
    try {
      await super._animateOfferPurchase(offerId, groupId, rewards);
    } finally {
      if (button?.isValid) button.active = false;
    }
  }
}
