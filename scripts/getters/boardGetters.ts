// Getters for the nodes and views that show a board.

import type { Getter } from '@quorvane/corebits';
import type { Node } from '@quorvane/stage';
import { GridComponent, type World } from '@quorvane/tesselix/engine';
import { viewNodeOf } from '@quorvane/tesselix/view';

/** Finds the node that shows a grid of a board. */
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

type ViewClass<View> = abstract new (...args: never[]) => View;

interface ViewCollection {
  getView<View>(type: ViewClass<View>): View | null | undefined;
}

/** Finds a view that a board has registered. */
export class WorldViewGetter<View> implements Getter<View | null> {
  constructor(
    private readonly world: World,
    private readonly type: ViewClass<View>,
  ) {}

  get(): View | null {
    const views = this.world.getComponent('viewCollection') as unknown as ViewCollection | null;
    return views?.getView(this.type) ?? null;
  }
}
