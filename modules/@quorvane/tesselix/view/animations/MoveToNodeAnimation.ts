import { type Node, type Vec2, vec2 } from '@quorvane/stage';
import { type MoveOptions, MoveToPositionAnimation } from './MoveToPositionAnimation';

/** Moves a node to where another one is when it starts. */
export class MoveToNodeAnimation extends MoveToPositionAnimation {
  constructor(
    node: Node,
    private readonly _destination: Node,
    options: MoveOptions = {},
  ) {
    super(node, vec2(0, 0), options);
  }

  protected override _getPosition(): Readonly<Vec2> {
    const point = this._destination.toWorld(vec2(0, 0));
    return this._node.parent?.toLocal(point) ?? point;
  }
}
