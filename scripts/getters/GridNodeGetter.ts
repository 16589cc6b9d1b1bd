import type { Getter } from '@quorvane/corebits';
import type { Node } from '@quorvane/stage';
import { GridComponent, type World } from '@quorvane/tesselix/engine';
import { viewNodeOf } from '@quorvane/tesselix/view';

/** Finds what shows a grid of a board. */
export class GridNodeGetter implements Getter<Node | null> {
  constructor(
    private readonly world: World,
    private readonly gridKey: string,
  ) {}

  get(): Node | null {
    const component = this.world.getComponent(this.gridKey);
    return component instanceof GridComponent ? viewNodeOf(component.grid) : null;
  }
}
