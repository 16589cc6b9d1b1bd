import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { RewardLayoutOptions } from '../rewards/RewardLayoutOptions';

/** Shows a merge item while the player is asked whether to sell it, or to pop the bubble around it. */
@component('ConfirmItemSaleWindowLayoutComponent')
export class ConfirmItemSaleWindowLayoutComponent extends WindowLayoutComponent {
  _itemContainer: Node | null = null;

  override setContent(content: { resource: { reward: ShownReward } }): void {
    const { resource } = this.getOptions() as RewardLayoutOptions;
    if (resource && this._itemContainer)
      this._instantiateLayout(this._itemContainer, resource, content.resource);
  }
}
