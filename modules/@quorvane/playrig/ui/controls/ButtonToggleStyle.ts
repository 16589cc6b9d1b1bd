import { record } from '@quorvane/stage';

/** What a toggle shows on one of its sides. */
@record
export class ButtonToggleStyle {
  constructor(
    public style = '',
    public icon = '',
    public label = '',
  ) {}
}
