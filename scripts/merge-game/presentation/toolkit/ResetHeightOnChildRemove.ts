import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Gives its node the height 0 once `_content` has no more children, so that no gap remains. Not used yet. */
@component('ResetHeightOnChildRemove', { menu: 'MergeGame/ResetHeightOnChildRemove' })
export class ResetHeightOnChildRemove extends Component {
  _content: Node | null = null;

  override onLoad(): void {
    this._content?.on(NodeEvent.CHILD_REMOVED, this.#check, this);
  }

  override start(): void {
    this.#check();
  }

  readonly #check = (): void => {
    if (this._content?.children.length === 0) this.node.height = 0;
  };
}
