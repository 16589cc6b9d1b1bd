import { type Node, record } from '@quorvane/stage';

/** A place of the scene that tables can name. */
@record
export class SceneHolder {
  constructor(
    public key = '',
    public node: Node | null = null,
  ) {}
}
