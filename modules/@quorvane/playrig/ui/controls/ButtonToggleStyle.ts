import { record } from '@quorvane/stage';

/** What a toggle shows in one of its two states. */
@record
export class ButtonToggleStyle {
  constructor(
    /** The name of a `ButtonStyle`. */
    public style = '',
    /** The key of the icon in the `IconComponent`. */
    public icon = '',
    /** A text key. */
    public label = '',
  ) {}
}
