import {
  type CellRecord,
  DragComponent,
  type Entity,
  type Grid,
  GridComponent,
  type SimilarMergeHelp,
  SimilarMergeHelpStrategy,
  TaskPartComponent,
} from '@quorvane/tesselix/engine';
import { AnimationComponent } from '@quorvane/tesselix/view';

const isWantedByOrder = (entity: Entity): boolean =>
  entity.getComponent(TaskPartComponent.KEY)?.isActive === true;

const isMoving = (entity: Entity): boolean =>
  (entity.getEnabledComponent(AnimationComponent.KEY)?.animations.length ?? 0) > 0;

/** Points out two items that can merge and that no order asks for. */
export class SimilarNotTaskMergeHelpStrategy extends SimilarMergeHelpStrategy {
  static override readonly KEY = 'SimilarNotTaskMergeHelpStrategy.KEY';

  /** The item that the player has just tapped may be one of the two: it only bounces in its cell. */
  override getHelp(tapped?: Entity): SimilarMergeHelp | null {
    for (const { grid } of this._world.getEnabledComponentsByClass(GridComponent)) {
      for (const records of this._groupByType(grid, tapped)) {
        const help = this._findFirstPair(records);
        if (help) return help;
      }
    }
    return null;
  }

  /** Types are in the order in which they first appear, from the top. */
  private _groupByType(grid: Grid, tapped?: Entity): Iterable<readonly CellRecord[]> {
    const groups = new Map<string, CellRecord[]>();
    grid.forEachEntities((entity, cell) => {
      if (isWantedByOrder(entity) || (entity !== tapped && isMoving(entity))) return;
      const group = groups.get(entity.type);
      if (group) group.push({ cell, entity });
      else groups.set(entity.type, [{ cell, entity }]);
    });
    return groups.values();
  }

  private _findFirstPair(alike: readonly CellRecord[]): SimilarMergeHelp | null {
    for (const [index, first] of alike.entries()) {
      const second = alike.slice(index + 1).find(({ entity }) => this._canMerge(first.entity, entity));
      if (!second) continue;
      const isFirstDragged = first.entity.hasEnabledComponent(DragComponent.KEY);
      const [dragged, target] = isFirstDragged ? [first, second] : [second, first];
      return { cell1: dragged.cell, entity1: dragged.entity, cell2: target.cell, entity2: target.entity };
    }
    return null;
  }
}
