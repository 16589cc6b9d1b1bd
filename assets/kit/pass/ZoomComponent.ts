import { Component, component, type Node, NodeEvent } from '@quorvane/stage';

/** Fills its parent, and scales its content to fit. */
@component('ZoomComponent')
export class ZoomComponent extends Component {
  /** The size that the content was drawn for. If the width is 0, only the height counts. */
  _width = 0;
  _height = 0;
  _maxScale = 1.3;
  #parent: Node | null = null;

  override onEnable(): void {
    this.#parent = this.node.parent;
    this.#parent?.on(NodeEvent.SIZE_CHANGED, this.#fit, this);
    this.#fit();
  }

  override onDisable(): void {
    this.#parent?.off(NodeEvent.SIZE_CHANGED, this.#fit, this);
  }

  readonly #fit = (): void => {
    const { width = 0, height = 0 } = this.#parent ?? {};
    if (!width || !height) return;
    const scale = Math.min(
      this._maxScale,
      height / this._height,
      this._width ? width / this._width : Infinity,
    );
    this.node.scale = scale;
    this.node.setSize(width / scale, height / scale);
  };
}
