import { type Color, record, type SpriteFrame } from '@quorvane/stage';

/** A named look for a button, including whether it can be pressed. */
@record
export class ButtonStyle {
  /** If false, the button doesn't react to touches. */
  interactable = true;
  /** If true, the button can be pressed, but nothing happens. Some buttons also turn grey. */
  disableButton = false;
  /** The name of the look. */
  style = '';
  /** The key of the icon. If empty, the icon stays. */
  icon = '';
  /** For the label's outline or its letters, as the button decides. If null, the colour stays. */
  color: Readonly<Color> | null = null;
  /** If null, the button has no image. */
  spriteFrame: SpriteFrame | null = null;

  constructor(fields: Partial<ButtonStyle> = {}) {
    Object.assign(this, fields);
  }
}
