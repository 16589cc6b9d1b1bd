import { type Node, record } from '@quorvane/stage';

/** A character who can speak in a dialog box. */
@record
export class Hero {
  constructor(
    /** The key that scenarios use. */
    public key = '',
    /** The hero's figure, visible only while they speak. */
    public node: Node | null = null,
    /** The translation key of the name that the player reads. */
    public name = '',
  ) {}
}
