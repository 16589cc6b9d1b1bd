import { EventEmitter } from '@quorvane/corebits';
import { WindowLayoutComponent } from '@quorvane/playrig';
import {
  Button,
  component,
  type Node,
  reportError,
  type Sprite,
  SpriteFrame,
  type Texture,
  type TouchEvent,
  tween,
} from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';

/** The scale at which the picture comes in, and the seconds until it has settled. */
const ENTRANCE = { scale: 2.1, seconds: 0.4 };

/** The photo that the player can show to others. */
@component('PhotoShareWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/PhotoShareWindowLayoutComponent',
})
export class PhotoShareWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_SHARE = 'share';

  _shareHintNode: Node | null = null;
  _shareHintLabel: LocalisedLabel | null = null;
  _image: Sprite | null = null;
  _previewNode: Node | null = null;
  readonly events = new EventEmitter();
  #rewardAmount = 0;

  override onLoad(): void {
    this.#showHint();
    const preview = this._previewNode;
    if (!preview) return;
    preview.scale = ENTRANCE.scale;
    tween(preview).to(ENTRANCE.seconds, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' }).start();
  }

  /** In crystals. */
  get rewardAmount(): number {
    return this.#rewardAmount;
  }
  set rewardAmount(amount: number) {
    this.#rewardAmount = amount;
    this.#showHint();
  }

  setScreenshot(texture: Texture): void {
    if (this._image) this._image.spriteFrame = new SpriteFrame(texture);
  }

  /** The button calls it by name, once. */
  handleShareButtonClick({ currentTarget }: TouchEvent): void {
    const button = currentTarget.getComponent(Button);
    if (button) button.interactable = false;
    this.events.emit(PhotoShareWindowLayoutComponent.EVENT_SHARE).catch(reportError);
  }

  #showHint(): void {
    if (this._shareHintNode) this._shareHintNode.active = this.#rewardAmount > 0;
    this._shareHintLabel?.setString('shareHint', [this.#rewardAmount]);
  }
}
