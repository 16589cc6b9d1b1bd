import { type Node, record } from '@quorvane/stage';

/** Somebody who can speak in a dialog box. */
@record
export class Hero {
  constructor(
    /** What scenarios call them. */
    public key = '',
    /** Their figure, seen only while they speak. */
    public node: Node | null = null,
    /** The translation key of the name that the player reads. */
    public name = '',
  ) {}
}
