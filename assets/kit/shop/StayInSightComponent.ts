import { Component, component, Mask, type Node } from '@quorvane/stage';

/** Keeps its node in the middle of the visible part of its parent while that is scrolled sideways. */
@component('StayInSightComponent')
export class StayInSightComponent extends Component {
  #view: Node | null = null;

  override onEnable(): void {
    this.#view = this.node.parent;
    while (this.#view && !this.#view.getComponent(Mask)) this.#view = this.#view.parent;
  }

  override update(): void {
    const { node } = this;
    const { parent } = node;
    if (!parent || !this.#view) return;
    const { x, width } = this.#view.ownBox();
    const [left, right] = [x, x + width].map(
      (edge) => parent.toLocal(this.#view!.toWorld({ x: edge, y: 0 })).x,
    );
    const half = parent.width / 2;
    const middle = (Math.max(-half, left!) + Math.min(half, right!)) / 2;
    const maxX = Math.max(0, half - node.width / 2);
    node.x = Math.max(-maxX, Math.min(maxX, middle));
  }
}
