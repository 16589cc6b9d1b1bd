import type { Node } from '@quorvane/stage';
import type { State, World } from '../../engine';
import { renderComponentOf } from '../grid/viewNode';
import { Renderer } from './Renderer';

/** The world is seen as the whole scene. */
export class WorldRenderer extends Renderer {
  constructor(private readonly _sceneNode: Node) {
    super();
  }

  override render({ data: world }: State<World>): void {
    const component = renderComponentOf(world);
    if (component) component.node = this._sceneNode;
  }
}
