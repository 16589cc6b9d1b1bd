import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Takes up no room once the container is empty. */
@component('ResetHeightOnChildRemove', { menu: 'MergeGame/ResetHeightOnChildRemove' })
export class ResetHeightOnChildRemove extends Component {
  _content: Node | null = null;

  override onLoad(): void {
    this._content?.on(NodeEvent.CHILD_REMOVED, this.#check, this);
  }

  override start(): void {
    this.#check();
  }

  override onDestroy(): void {
    if (this._content?.isValid) this._content.offOwner(this);
  }

  readonly #check = (): void => {
    if (this._content?.children.length === 0) this.node.height = 0;
  };
}
