// Dragging over the board, and the handlers that react when something is dropped.

import { Random } from '@quorvane/corebits';
import { Component } from '../../components/Component';
import type { Cell } from '../../entities/Cell';
import { type Grid, leaveCells } from '../../entities/Grid';
import type { World } from '../../entities/World';
import {
  type ComponentKey,
  ComponentKeys,
  type InputType,
  type StateKey,
  type SystemKey,
  SystemKeys,
} from '../../keys';
import type { CellRecord, PlaceRecord } from '../../models/records';
import { EmptyCellRetriever } from '../../retrievers/Retriever';
import { Input } from '../input-system/Input';
import { InputSystem } from '../input-system/InputSystem';
import { MergeSystem } from '../merge-system/MergeSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

/** The player may drag the entity. */
export class DragComponent extends Component {
  static override readonly KEY: ComponentKey<DragComponent> = ComponentKeys.drag;
}

/**
 * The entity makes room when something is dropped on it. The merge board also requires this of an entity that
 * is dragged to another cell.
 */
export class MoveOnDropComponent extends Component {
  static override readonly KEY: ComponentKey<MoveOnDropComponent> = ComponentKeys.moveOnDrop;
}

/** `cell` is under the finger, or was the last one there. */
export interface DragRecord extends PlaceRecord {
  startCell: Cell;
  /** Where the finger is, in the coordinates of the view. */
  position?: unknown;
}

/** Takes part in every drag of the board. All handlers share one record and may change it. */
export class DragHandler {
  onDrag(_record: DragRecord): void {}

  /** Called when a drag starts. Also when it enters another cell, but no board reports that. */
  onDragEnter(_record: DragRecord): void {}

  /** Called when the entity was dropped on the inventory, not when it leaves a cell. */
  onDragLeave(_record: DragRecord): void {}

  /** Called when the cell is occupied. True accepts the drop: the handler's rule decides what happens. */
  onDrop(_record: DragRecord): boolean {
    return false;
  }

  /**
   * Also called when nothing is dropped: the entity has left the board meanwhile, or can't be dragged.
   */
  onDropToEmptyCell(_record: DragRecord): void {}
}

/** Asks for a merge when an entity is dropped on one that it merges with. */
export class MergeDragHandler extends DragHandler {
  constructor(
    protected readonly _world: World,
    protected readonly _mergeSystem: MergeSystem,
  ) {
    super();
  }

  override onDrop({ grid, cell, startCell, entity }: DragRecord): boolean {
    const occupant = cell.getEntity();
    if (!occupant || cell === startCell) return false;
    if (!this._mergeSystem.canMerge(entity, occupant)) return false;
    this._world.setState(MergeSystem.STATE_DO_MERGE, {
      grid,
      cellA: startCell,
      entityA: entity,
      cellB: cell,
      entityB: occupant,
    });
    return true;
  }
}

const KEYS = SystemKeys.DragSystem;

/** With these a drag can end: on the board, or beside it. */
const ENDS: readonly InputType[] = [Input.TYPE_DROP, Input.TYPE_DRAG_LEAVE];

/** The board's view gives every drag input this data. */
const recordOf = (input: Input): DragRecord => input.data as unknown as DragRecord;

/** Follows a drag and decides where the entity lands. */
export class DragSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<DragSystem> = KEYS.KEY;
  static readonly STATE_DRAG: StateKey<DragRecord> = KEYS.STATE_DRAG;
  static readonly STATE_DRAG_START: StateKey<DragRecord> = KEYS.STATE_DRAG_START;
  static readonly STATE_DRAG_ENTER: StateKey<DragRecord> = KEYS.STATE_DRAG_ENTER;
  static readonly STATE_DRAG_LEAVE: StateKey<DragRecord> = KEYS.STATE_DRAG_LEAVE;
  /** Where the dragged entity ended up, or the occupied cell when a handler took the drop. */
  static readonly STATE_DROP: StateKey<PlaceRecord> = KEYS.STATE_DROP;
  /** The entity that was pushed aside, and its new cell. */
  static readonly STATE_MOVE: StateKey<CellRecord> = KEYS.STATE_MOVE;

  /** With `shuffle`, `_retrieveEmptyCell` chooses among this many of the nearest free cells. */
  protected readonly _emptyCellLimit: number;

  constructor(
    protected readonly _world: World,
    protected readonly _handlers: readonly DragHandler[] = [],
    { emptyCellLimit = 12 }: { emptyCellLimit?: number } = {},
  ) {
    super();
    this._emptyCellLimit = emptyCellLimit;
  }

  /** Any input on a draggable entity causes another pass, even one that isn't part of a drag. */
  override process(): boolean {
    const input = this._world.getState(InputSystem.STATE)?.data.input.currentInput;
    if (!input?.data.entity) return false;
    if (!input.data.entity.hasEnabledComponent(DragComponent.KEY)) {
      // The entity may have lost the component while the player was dragging it.
      if (ENDS.includes(input.type)) this._onLost(input);
      return false;
    }
    switch (input.type) {
      case Input.TYPE_DRAG:
        this._onDrag(input);
        break;
      case Input.TYPE_DRAG_START:
        this._onDragStart(input);
        break;
      case Input.TYPE_DRAG_ENTER:
        this._onDragEnter(input);
        break;
      case Input.TYPE_DRAG_LEAVE:
        this._onDragLeave(input);
        break;
      case Input.TYPE_DROP:
        if (this._isStillDragged(recordOf(input))) this._onDrop(input);
        else this._onLost(input);
        break;
    }
    return true;
  }

  /** An entity may leave the board while it is being dragged. Then there is nothing left to drop. */
  protected _isStillDragged({ startCell, entity }: DragRecord): boolean {
    return startCell.getEntity(entity.layer) === entity;
  }

  /** Tells the handlers of a drop that hits nothing, so that they can end what they began with the drag. */
  protected _onLost(input: Input): void {
    for (const handler of this._handlers) handler.onDropToEmptyCell(recordOf(input));
  }

  protected _onDrag(input: Input): void {
    const record = recordOf(input);
    this._world.setState(DragSystem.STATE_DRAG, record);
    for (const handler of this._handlers) handler.onDrag(record);
  }

  protected _onDragStart(input: Input): void {
    const record = recordOf(input);
    this._world.setState(DragSystem.STATE_DRAG_START, record);
    for (const handler of this._handlers) handler.onDragEnter(record);
  }

  protected _onDragEnter(input: Input): void {
    const record = recordOf(input);
    this._world.setState(DragSystem.STATE_DRAG_ENTER, record);
    for (const handler of this._handlers) handler.onDragEnter(record);
  }

  protected _onDragLeave(input: Input): void {
    const record = recordOf(input);
    this._world.setState(DragSystem.STATE_DRAG_LEAVE, record);
    for (const handler of this._handlers) handler.onDragLeave(record);
  }

  protected _onDrop(input: Input): void {
    const record = recordOf(input);
    const { grid, startCell, entity } = record;
    leaveCells(entity, startCell);
    const cell = this._findDropCell(record);
    if (cell.isEmpty) cell.setEntity(entity);
    this._world.setState(DragSystem.STATE_DROP, { grid, cell, entity });
  }

  /** Returns the nearest free cell. With `shuffle`, which no board uses yet, a random one of the nearest. */
  protected _retrieveEmptyCell(grid: Grid, cell: Cell, shuffle = false): Cell | null {
    const [cells] = new EmptyCellRetriever({ cell, limit: this._emptyCellLimit }).retrieve(grid);
    return (shuffle ? new Random().shuffle(cells) : cells)[0] ?? null;
  }

  private _findDropCell(record: DragRecord): Cell {
    const { grid, cell: target, startCell } = record;
    const occupant = target.getEntity();
    if (!occupant) {
      for (const handler of this._handlers) handler.onDropToEmptyCell(record);
      return target;
    }
    // All handlers are told of the drop, even after one has accepted it.
    const dropHandlers = this._handlers.filter((handler) => handler.onDrop(record));
    if (dropHandlers.length > 0) return target;
    const freeCell = this._retrieveEmptyCell(grid, target);
    if (!freeCell) return startCell;
    if (!occupant.hasEnabledComponent(MoveOnDropComponent.KEY)) return freeCell;
    leaveCells(occupant, target);
    freeCell.setEntity(occupant);
    this._world.setState(DragSystem.STATE_MOVE, { cell: freeCell, entity: occupant });
    return target;
  }
}
