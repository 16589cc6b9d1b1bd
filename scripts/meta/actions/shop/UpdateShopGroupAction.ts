import type { WindowComponent } from '@quorvane/playrig';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { ShopWindowLayoutComponent } from '../../windows/shop/components/ShopWindowLayoutComponent';
import type { ShopOfferGroupContent } from '../../windows/shop/content/ShopWindowContent';
import { CurrentWindowAction, type CurrentWindowActionOptions } from '../base/CurrentWindowAction';

interface Options extends CurrentWindowActionOptions {
  groupId: string;
  content?: ShopOfferGroupContent | null;
}

/** Brings a group of the open shop up to date. */
export class UpdateShopGroupAction extends CurrentWindowAction<Options> {
  protected readonly _windowKey = WINDOWS.SHOP;

  protected override async _run(window: WindowComponent): Promise<void> {
    const { groupId, content } = this.options;
    // `true` also redraws the header and the goods on cards that stay.
    window.getLayout('content', ShopWindowLayoutComponent)?.updateGroup(groupId, content, true);
  }
}
