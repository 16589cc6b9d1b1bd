import type { Vec2 } from '@quorvane/stage';
import type { DragRecord, State, World } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { gridOf } from '../toolkit/boardPlaces';
import { itemNode } from '../toolkit/itemViews';
import { lift } from './putDown';

/** Keeps a dragged item under the finger: at once, for each move. */
export class DragAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _world: World) {
    super({});
  }

  override build(state: State<Partial<DragRecord>> | null): AnimationData[][] {
    const { entity, position } = state?.data ?? {};
    const node = itemNode(entity);
    const grid = gridOf(this._world);
    if (!node || !grid || !position) return [];
    lift(node, grid, true);
    node.position = position as Vec2;
    return [];
  }
}
