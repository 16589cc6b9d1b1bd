import { type Node, record } from '@quorvane/stage';

/** A node of the scene that configurations can refer to by key. */
@record
export class SceneHolder {
  constructor(
    public key = '',
    public node: Node | null = null,
  ) {}
}
