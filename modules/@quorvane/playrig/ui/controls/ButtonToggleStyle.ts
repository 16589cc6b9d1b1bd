import { record } from '@quorvane/stage';

/** What a toggle shows in one of its two states. */
@record
export class ButtonToggleStyle {
  constructor(
    public style = '',
    public icon = '',
    public label = '',
  ) {}
}
