import { BLACK, type Color, record, WHITE } from '@quorvane/stage';

/** How a coloured span of a text looks. Not used yet. */
@record
export class ColorsProperties {
  constructor(
    public textColor: Readonly<Color> = WHITE,
    public outlineColor: Readonly<Color> = BLACK,
    public outlineWidth = 0,
  ) {}
}
