import { Component, color, component, LabelOutline, Sprite, type SpriteFrame } from '@quorvane/stage';
import { service } from '../../common/services';
import { resourcesEnum } from '../../configs/general/resourcesEnum';

/** The outline of a price that the player can't pay. */
const DEAR = color('#b3202c');

/** A button with a price in rubies. It turns pale, and its number red, while the player has too few. */
@component('RubyPriceComponent')
export class RubyPriceComponent extends Component {
  /** The pale button. */
  _dear: SpriteFrame | null = null;
  _number: Component | null = null;
  price = 0;
  /** The button's usual look, kept while it is pale. */
  #payable: { paint: SpriteFrame | null; edge?: LabelOutline['color'] } | null = null;

  /** The player's rubies may change while the button is visible. */
  override update(): void {
    const isDear = this.price > service('userStorage').getResource(resourcesEnum.crystal);
    if (isDear === (this.#payable !== null)) return;
    const button = this.getComponent(Sprite);
    const outline = this._number?.getComponent(LabelOutline);
    const { paint, edge } = this.#payable ?? { paint: this._dear, edge: DEAR };
    this.#payable = isDear ? { paint: button?.spriteFrame ?? null, edge: outline?.color } : null;
    if (button) button.spriteFrame = paint;
    if (outline && edge) outline.color = edge;
  }
}
