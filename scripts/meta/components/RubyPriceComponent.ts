import { Component, color, component, LabelOutline, Sprite, type SpriteFrame } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';

/** The outline of a price that the player can't pay. */
const TOO_EXPENSIVE_OUTLINE = color('#b3202c');

/** A button with a price in rubies. While the player has too few, it is pale with a red outlined number. */
@component('RubyPriceComponent')
export class RubyPriceComponent extends Component {
  /** The pale button. */
  _paleFrame: SpriteFrame | null = null;
  _number: Component | null = null;
  price = 0;
  /** The button's usual look, kept while it is pale. */
  #usualLook: { frame: SpriteFrame | null; outlineColor?: LabelOutline['color'] } | null = null;

  /** The player's rubies may change while the button is visible. */
  override update(): void {
    const isTooExpensive = this.price > service('userStorage').getResource(resourcesEnum.crystal);
    if (isTooExpensive === (this.#usualLook !== null)) return;
    const button = this.getComponent(Sprite);
    const outline = this._number?.getComponent(LabelOutline);
    const { frame, outlineColor } = this.#usualLook ?? {
      frame: this._paleFrame,
      outlineColor: TOO_EXPENSIVE_OUTLINE,
    };
    this.#usualLook = isTooExpensive
      ? { frame: button?.spriteFrame ?? null, outlineColor: outline?.color }
      : null;
    if (button) button.spriteFrame = frame;
    if (outline && outlineColor) outline.color = outlineColor;
  }
}
