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
 * Decides where a dropped item lands. If a handler accepts the drop, the item stays on its start cell until
 * the handler's rule uses it up later in the run, so an error in between can't lose it.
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
      // Every handler is told of the drop, even after one has accepted it.
      const dropHandlers = this._handlers.filter((handler) => handler.onDrop(record));
      if (dropHandlers.length > 0) return cell;
      return isMovable ? this._makeRoom(record, occupant) : startCell;
    }
    // No handler is told of this. So far, everything that can be dragged is movable.
    if (!isMovable) return startCell;
    for (const handler of this._handlers) handler.onDropToEmptyCell(record);
    return cell.isEnabled ? cell : startCell;
  }

  /** Moves the occupant or, if that is fixed, the dropped item to a free cell, even the start cell. */
  private _makeRoom({ grid, cell, startCell, entity }: DragRecord, occupant: Entity): Cell {
    leaveCells(entity, startCell);
    const freeCell = this._retrieveEmptyCell(grid, cell);
    if (!freeCell) return startCell;
    if (!occupant.hasEnabledComponent(MoveOnDropComponent.KEY)) return freeCell;
    leaveCells(occupant, cell);
    freeCell.setEntity(occupant);
    this._world.setState(DragSystem.STATE_MOVE, { cell: freeCell, entity: occupant });
    return cell;
  }
}
