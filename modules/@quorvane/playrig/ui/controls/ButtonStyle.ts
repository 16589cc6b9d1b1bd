import { type Color, record, type SpriteFrame } from '@quorvane/stage';

/** A look that a button takes on by name, and whether it can be pressed then. */
@record
export class ButtonStyle {
  interactable = true;
  disableButton = false;
  style = '';
  icon = '';
  color: Readonly<Color> | null = null;
  /** None blanks the button. */
  spriteFrame: SpriteFrame | null = null;

  constructor(fields: Partial<ButtonStyle> = {}) {
    Object.assign(this, fields);
  }
}
