import { component, type Node, ScrollView } from '@quorvane/stage';
import type { HMWindowLayoutContent } from '#scripts/window-manager/HMWindowLayoutComponent';
import { ShopWindowLayoutComponent } from '../shop/components/ShopWindowLayoutComponent';
import type { ShopOfferGroupContent, ShopWindowContent } from '../shop/content/ShopWindowContent';

/** A series of levels, of which one can be bought, mostly by watching an ad. */
@component('AdsCinemaShopWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferCards/AdsCinemaShopWindowLayoutComponent',
})
export class AdsCinemaShopWindowLayoutComponent extends ShopWindowLayoutComponent {
  /** Where the current level's button is shown. */
  _buyButtonRoot: Node | null = null;
  private _scrollView: ScrollView | null = null;

  override setContent(content: HMWindowLayoutContent & ShopWindowContent): void {
    super.setContent(content);
    this._scrollView = this.getComponentInChildren(ScrollView);
    const [groupId = ''] = content.shownGroups ?? [];
    const group = content.offerGroups[groupId];
    // The cards were created without the two fields that `#withPlaces` adds. With them, this update moves the
    // current level's button to its place and, as `skipAnimation` is off, scrolls to the level.
    const offers = group?.layout.offers.map((offer) => ({ ...offer, skipAnimation: false }));
    if (group && offers) this.updateGroup(groupId, { ...group, layout: { ...group.layout, offers } });
  }

  override updateGroup(groupId: string, content?: ShopOfferGroupContent | null, force = false): void {
    super.updateGroup(groupId, content && this.#withPlaces(content), force);
  }

  #withPlaces(content: ShopOfferGroupContent): ShopOfferGroupContent {
    const places = { buttonContainer: this._buyButtonRoot, scrollView: this._scrollView };
    for (const offer of content.layout?.offers ?? []) Object.assign(offer, places);
    return content;
  }
}
