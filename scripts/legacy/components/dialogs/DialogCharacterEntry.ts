import { type Node, record } from '@quorvane/stage';

/** A portrait that slides in and out. */
@record
export class DialogCharacterEntry {
  constructor(
    /** Id of a character. The game doesn't use it: the lines of a dialog say who appears. */
    public key = 0,
    public node: Node | null = null,
  ) {}
}
