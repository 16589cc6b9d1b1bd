import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type EditBox, type Label, stopTweens, tween } from '@quorvane/stage';

interface StudioNameContent {
  studioName: string;
  /** Shown in the empty field, and used as the name if the player leaves it empty. */
  placeholder: string;
}

/** Seconds. */
const ERROR_TIMES = { appears: 0.2, stays: 2, fades: 1 };

/** Where the player writes the studio's name. */
@component('StudioNameWindowLayoutComponent')
export class StudioNameWindowLayoutComponent extends WindowLayoutComponent {
  _nameField: EditBox | null = null;
  _errorMessage: Label | null = null;
  #isComplaining = false;

  override onDestroy(): void {
    if (this._errorMessage) stopTweens(this._errorMessage.node);
  }

  override setContent({ studioName, placeholder }: StudioNameContent): void {
    this.setNameFieldValue(studioName);
    if (this._nameField) this._nameField.placeholder = placeholder;
  }

  getNameFieldValue(): string {
    return this._nameField?.string || this._nameField?.placeholder || '';
  }

  setNameFieldValue(text: string): void {
    if (this._nameField) this._nameField.string = text;
  }

  /** Says for a few seconds that the name isn't allowed. */
  async showError(): Promise<void> {
    if (this.#isComplaining || !this._errorMessage) return;
    this.#isComplaining = true;
    const { appears, stays, fades } = ERROR_TIMES;
    const motion = tween(this._errorMessage.node)
      .to(appears, { opacity: 255 })
      .delay(stays)
      .to(fades, { opacity: 0 });
    await motion.start().finished;
    this.#isComplaining = false;
  }
}
