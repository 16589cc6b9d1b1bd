import { EventEmitter } from '@quorvane/corebits';
import { ButtonControlComponent, type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import {
  Button,
  component,
  globalEvents,
  type Node,
  reportError,
  type TouchEvent,
  tween,
} from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';

/** Seconds in which the corners shrink a little, and in which the white flash fades after that. */
const [BLINK, FLASH] = [0.1, 0.25];

/** The frame of a camera over the room. */
@component('PhotoCaptureWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/PhotoCaptureWindowLayoutComponent',
})
export class PhotoCaptureWindowLayoutComponent extends WindowLayoutComponent {
  /** Sent with whether the photo is to show the people in the room. */
  static readonly EVENT_TOGGLE_CHARACTERS = 'toggleCharacters';
  /** The flash has faded: now the photo has to be taken. */
  static readonly EVENT_TAKE_PHOTO = 'takePhoto';

  _captureHintNode: Node | null = null;
  _captureHintRewardLabel: LocalisedLabel | null = null;
  _charactersToggleControl: ButtonControlComponent | null = null;
  _flashNode: Node | null = null;
  _cornersNode: Node | null = null;
  readonly events = new EventEmitter();
  #rewardAmount = 0;

  override initialize(options: LayoutOptions = {}): void {
    super.initialize(options);
    // Keeps the window out of the photo: the camera that takes it doesn't see this group.
    if (this.window) this.window.node.group = 'windowsCamera';
  }

  override onLoad(): void {
    const { EVENT_TOGGLE_CHARACTERS } = PhotoCaptureWindowLayoutComponent;
    this._charactersToggleControl?.events.on(ButtonControlComponent.EVENT_CLICK, (areShown: boolean) =>
      this.events.emit(EVENT_TOGGLE_CHARACTERS, areShown),
    );
    this.#showHint();
  }

  /** In crystals, for sharing the photo. */
  get rewardAmount(): number {
    return this.#rewardAmount;
  }
  set rewardAmount(amount: number) {
    this.#rewardAmount = amount;
    this.#showHint();
  }

  /** The button calls it by name, once. */
  handleCaptureButtonClick({ currentTarget }: TouchEvent): void {
    const button = currentTarget.getComponent(Button);
    if (button) button.interactable = false;
    this.#capture().catch(reportError);
  }

  async #capture(): Promise<void> {
    const [corners, flash] = [this._cornersNode, this._flashNode];
    if (corners) {
      const { scale } = corners;
      await tween(corners)
        .to(BLINK, { scaleX: 0.985 * scale, scaleY: 0.985 * scale })
        .start().finished;
      if (corners.isValid) corners.scale = scale;
    }
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'screenshot');
    if (flash?.isValid) {
      Object.assign(flash, { opacity: 255, active: true });
      await tween(flash).to(FLASH, { opacity: 0 }).start().finished;
      if (flash.isValid) flash.active = false;
    }
    await this.events.emit(PhotoCaptureWindowLayoutComponent.EVENT_TAKE_PHOTO);
  }

  #showHint(): void {
    if (this._captureHintNode) this._captureHintNode.active = this.#rewardAmount > 0;
    this._captureHintRewardLabel?.setString('takePhotoHintReward', [this.#rewardAmount]);
  }
}
