import { SceneHolder } from '@quorvane/playrig';
import { Component, component, type Node } from '@quorvane/stage';

/** Names nodes, so that tutorials can point to them and animations can find them. */
@component('TargetComponent')
export class TargetComponent extends Component {
  _holders: SceneHolder[] = [];

  addHolder(key: string, node: Node): void {
    this._holders.push(new SceneHolder(key, node));
  }

  /** Returns the first node of that name. */
  getHolder(key: string): Node | null {
    return this._holders.find((holder) => holder.key === key)?.node ?? null;
  }
}
