import { Component, component, type Node } from '@quorvane/stage';

/** Keeps its node at a set distance below the upper edge of another one, wherever a layout moves that. */
@component('TopOfComponent')
export class TopOfComponent extends Component {
  _source: Node | null = null;
  _distance = 0;

  override update(): void {
    const { _source: source, node } = this;
    if (!source?.isValid || !node.parent) return;
    const y = source.height * (1 - source.anchorY) - this._distance;
    const place = node.parent.toLocal(source.toWorld({ x: 0, y }));
    if (node.y !== place.y) node.y = place.y;
  }
}
