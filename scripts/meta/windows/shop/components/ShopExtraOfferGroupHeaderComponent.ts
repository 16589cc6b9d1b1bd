import { component } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { ShopOfferGroupHeaderContent } from '../content/ShopWindowContent';
import { ShopOfferGroupHeaderComponent } from './ShopOfferGroupHeaderComponent';

/** Says by how many percent an event increases what the offers bring. */
@component('ShopExtraOfferGroupHeaderComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferGroupsHeaders/ShopExtraOfferGroupHeaderComponent',
})
export class ShopExtraOfferGroupHeaderComponent extends ShopOfferGroupHeaderComponent {
  _extraLabel: LocalisedLabel | null = null;

  override setContent(content: ShopOfferGroupHeaderContent): void {
    super.setContent(content);
    const label = this._extraLabel;
    if (!label) return;
    label.node.active = Boolean(content.extraAmount);
    if (content.extraAmount) label.setString('hardCurrencyHeader', [content.extraAmount]);
  }
}
