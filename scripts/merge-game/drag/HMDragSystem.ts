import {
  type Cell,
  type DragRecord,
  DragSystem,
  type Entity,
  type Input,
  leaveCells,
  MoveOnDropComponent,
} from '@quorvane/tesselix/engine';

/**
 * Decides where a dropped item lands. Until then it stands on its start cell, also when somebody takes the drop
 * and uses the item up later in the same run: so no fault on the way can lose it.
 */
export class HMDragSystem extends DragSystem {
  protected override _onDrop(input: Input): void {
    const record = input.data as unknown as DragRecord;
    const { grid, startCell, entity } = record;
    const cell = this._land(record);
    if (cell.isEmpty) {
      leaveCells(entity, startCell);
      cell.setEntity(entity);
    }
    this._world.setState(DragSystem.STATE_DROP, { grid, cell, entity });
  }

  private _land(record: DragRecord): Cell {
    const { cell, startCell, entity } = record;
    const occupant = cell.getEntity();
    const isMovable = entity.hasEnabledComponent(MoveOnDropComponent.KEY);
    if (occupant && occupant !== entity) {
      // Everybody hears of the drop, also after somebody has taken it.
      const takers = this._handlers.filter((handler) => handler.onDrop(record));
      if (takers.length > 0) return cell;
      return isMovable ? this._makeRoom(record, occupant) : startCell;
    }
    if (!isMovable) return startCell;
    for (const handler of this._handlers) handler.onDropToEmptyCell(record);
    return cell.isEnabled ? cell : startCell;
  }

  /** The occupant steps aside, or else the dropped item does. The cell that it came from is free for either. */
  private _makeRoom({ grid, cell, startCell, entity }: DragRecord, occupant: Entity): Cell {
    leaveCells(entity, startCell);
    const free = this._retrieveEmptyCell(grid, cell);
    if (!free) return startCell;
    if (!occupant.hasEnabledComponent(MoveOnDropComponent.KEY)) return free;
    leaveCells(occupant, cell);
    free.setEntity(occupant);
    this._world.setState(DragSystem.STATE_MOVE, { cell: free, entity: occupant });
    return cell;
  }
}
