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
  /** The button while it costs nothing. By default it looks as usual then. */
  _freeFrame: SpriteFrame | null = null;
  _number: Component | null = null;
  price = 0;
  #usualLook: { frame: SpriteFrame | null; outlineColor?: LabelOutline['color'] } | null = null;

  /** The player's rubies may change while the button is visible. */
  override update(): void {
    const button = this.getComponent(Sprite);
    const outline = this._number?.getComponent(LabelOutline);
    this.#usualLook ??= { frame: button?.spriteFrame ?? null, outlineColor: outline?.color };
    const { frame, outlineColor } = this.#usualLook;
    const isTooExpensive = this.price > service('userStorage').getResource(resourcesEnum.crystal);
    const affordableFrame = (this.price === 0 && this._freeFrame) || frame;
    if (button) button.spriteFrame = isTooExpensive ? this._paleFrame : affordableFrame;
    if (outline && outlineColor) outline.color = isTooExpensive ? TOO_EXPENSIVE_OUTLINE : outlineColor;
  }
}
