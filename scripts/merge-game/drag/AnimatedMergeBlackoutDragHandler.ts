import {
  DragHandler,
  type DragRecord,
  type Entity,
  type Grid,
  type MergeSystem,
  type World,
} from '@quorvane/tesselix/engine';
import { MergeBoosterBlackoutAnimationDataComponent } from '../boosters/MergeBoosterBlackoutAnimationDataComponent';
import { MergeBoosterSystem } from '../boosters/MergeBoosterSystem';

/** Base of those that dim the board for the length of a drag, but for the items that the dragged one can go to. */
export class AnimatedMergeBlackoutDragHandler extends DragHandler {
  protected _blackoutShows = false;

  constructor(
    protected readonly _world: World,
    protected readonly _mergeSystem: MergeSystem,
  ) {
    super();
  }

  override onDrop(_record: DragRecord): boolean {
    this._hideBlackout();
    return false;
  }

  override onDropToEmptyCell(_record: DragRecord): void {
    this._hideBlackout();
  }

  /** Whether the dragged item has a use on the other one, beside a merge. */
  protected _canActOn(_dragged: Entity, _other: Entity): boolean {
    return false;
  }

  protected _findEntities(dragged: Entity, grid: Grid): void {
    const blackout = this._world.getComponentByClass(MergeBoosterBlackoutAnimationDataComponent);
    blackout?.clean();
    for (const entity of grid.cells.flatMap((row) => row.map((cell) => cell.getEntity()))) {
      if (!entity || entity === dragged) continue;
      const isTarget = this._canActOn(dragged, entity) || this._mergeSystem.canMerge(dragged, entity);
      if (!isTarget) blackout?.addEntity(entity);
    }
  }

  protected _showBlackout(dragged: Entity, grid: Grid): void {
    this._findEntities(dragged, grid);
    this._world.pushState(MergeBoosterSystem.STATE_SHOW_BLACKOUT);
    this._blackoutShows = true;
  }

  protected _hideBlackout(): void {
    if (!this._blackoutShows) return;
    this._world.pushState(MergeBoosterSystem.STATE_HIDE_BLACKOUT);
    this._blackoutShows = false;
  }
}
