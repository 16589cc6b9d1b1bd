import { type Color, color, component, type Node, record } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { EventEnums } from '#scripts/configs/event-games/EventEnums';
import type { ShopOfferCardContent } from '../content/ShopWindowContent';
import { ShopOfferCardComponent } from './ShopOfferCardComponent';

/** What a card shows while one event adds a bonus to the offer. */
@record
export class ExtraOfferPropeties {
  constructor(
    /** The event's number in `EventEnums`. */
    public eventName = 1,
    public oldAmount: LocalisedLabel | null = null,
    public showNodes: Node[] = [],
  ) {}
}

const RED = color('#f42e2f');
/** How far the goods move down to make room for the old amount. */
const GOODS_OFFSET = 30;

/** The card of an offer that some events increase. During such an event it also shows the usual amount. */
@component('ShopExtraOfferCardComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferCards/ShopExtraOfferCardComponent',
})
export class ShopExtraOfferCardComponent extends ShopOfferCardComponent {
  _extraOfferProperties: ExtraOfferPropeties[] = [];
  /** The title's colour without the bonus. Null while the card shows no bonus. */
  #usualColor: Color | null = null;

  override setContent(content: ShopOfferCardContent): void {
    super.setContent(content);
    for (const { eventName, oldAmount, showNodes } of this._extraOfferProperties) {
      if (!content.extraEventName || String(EventEnums[eventName]) !== content.extraEventName) continue;
      for (const node of showNodes) node.active = true;
      showRaw(oldAmount, content.oldAmount ?? '');
      const title = this._titleLabel?.node;
      if (!title || this.#usualColor) continue;
      this.#usualColor = title.color;
      title.color = RED;
      if (this._layoutRoot) this._layoutRoot.y -= GOODS_OFFSET;
    }
  }

  override updateContent(content: ShopOfferCardContent, force = false): void {
    super.updateContent(content, force);
    if (!this.#usualColor || content.extraEventName) return;
    for (const { showNodes } of this._extraOfferProperties) for (const node of showNodes) node.active = false;
    if (this._titleLabel) this._titleLabel.node.color = this.#usualColor;
    this.#usualColor = null;
    if (this._layoutRoot) this._layoutRoot.y += GOODS_OFFSET;
  }
}
