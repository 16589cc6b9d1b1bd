import { Button, Component, component, type Sprite } from '@quorvane/stage';

/** The button that accepts the terms. Its look follows `_isDisabled` in every frame. */
@component('TermsAcceptButtonComponent', {
  requires: [Button],
  menu: 'Ruzid/Terms/TermsAcceptButtonComponent',
})
export class TermsAcceptButtonComponent extends Component {
  _activeSprite: Sprite | null = null;
  _disabledSprite: Sprite | null = null;
  _isDisabled = false;

  get isDisabled(): boolean {
    return this._isDisabled;
  }

  /** The node may be drawn once before the first regular update. */
  override onLoad(): void {
    this.update();
  }
  override update(): void {
    if (this._disabledSprite) this._disabledSprite.enabled = this._isDisabled;
    if (this._activeSprite) this._activeSprite.enabled = !this._isDisabled;
    const button = this.getComponent(Button);
    if (button) button.enabled = !this._isDisabled;
  }

  setDisabled(isDisabled: boolean): void {
    this._isDisabled = isDisabled;
  }
}
