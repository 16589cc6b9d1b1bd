import type { WindowComponent } from '@quorvane/playrig';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { ShopWindowLayoutComponent } from '../../windows/shop/components/ShopWindowLayoutComponent';
import { CurrentWindowAction, type CurrentWindowActionOptions } from '../base/CurrentWindowAction';

/** Brings a group of the open shop into sight. */
export class ScrollToShopGroupAction extends CurrentWindowAction<
  CurrentWindowActionOptions & { groupId: string }
> {
  protected readonly _windowKey = WINDOWS.SHOP;

  protected override async _run(window: WindowComponent): Promise<void> {
    window.getLayout('content', ShopWindowLayoutComponent)?.scrollToGroup(this.options.groupId);
  }
}
