import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Gives its node the size of another one, for example a frame the size of its content. */
@component('SizeOfComponent')
export class SizeOfComponent extends Component {
  _source: Node | null = null;

  override onLoad(): void {
    this._source?.on(NodeEvent.SIZE_CHANGED, this.#follow, this);
    this.#follow();
  }

  #follow(): void {
    if (this._source) this.node.size = this._source.size;
  }
}
