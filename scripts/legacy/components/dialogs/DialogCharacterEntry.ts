import { type Node, record } from '@quorvane/stage';

/** A portrait that slides in and out. */
@record
export class DialogCharacterEntry {
  constructor(
    /** Id of the character that an editor shows there. */
    public key = 0,
    public node: Node | null = null,
  ) {}
}
