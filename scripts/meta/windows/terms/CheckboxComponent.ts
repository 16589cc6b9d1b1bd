import { Button, Component, component, type Sprite } from '@quorvane/stage';

/** A checkbox that may be disabled. Its look follows its fields in every frame. */
@component('CheckboxComponent', { requires: [Button], menu: 'Ruzid/Form/CheckboxComponent' })
export class CheckboxComponent extends Component {
  _tickedSprite: Sprite | null = null;
  _untickedSprite: Sprite | null = null;
  _disabledSprite: Sprite | null = null;
  _isDisabled = false;
  _value = false;

  get value(): boolean {
    return this._value;
  }
  get isDisabled(): boolean {
    return this._isDisabled;
  }

  /** The node may be drawn once before the first regular update. */
  override onLoad(): void {
    this.update();
  }
  override update(): void {
    const { _isDisabled: isDisabled, _value: isTicked } = this;
    if (this._disabledSprite) this._disabledSprite.enabled = isDisabled;
    if (this._tickedSprite) this._tickedSprite.enabled = !isDisabled && isTicked;
    if (this._untickedSprite) this._untickedSprite.enabled = !isDisabled && !isTicked;
    const button = this.getComponent(Button);
    if (button) button.enabled = !isDisabled;
  }

  setValue(isTicked: boolean): void {
    this._value = isTicked;
  }
  setDisabled(isDisabled: boolean): void {
    this._isDisabled = isDisabled;
  }
  /** The button calls it by name. */
  toggleValue(): void {
    this.setValue(!this._value);
  }
}
