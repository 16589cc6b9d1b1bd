import { component, type Node, NodeEvent, rectContains, TouchEvent, type Vec2 } from '@quorvane/stage';
import { type Cell, type Entity, type Grid, SizeComponent } from '../../engine';
import { GridLayersComponent } from './GridLayersComponent';
import {
  type GridDragRecord,
  GridEvent,
  type GridEventName,
  type GridTapRecord,
  type GridTouchRecord,
} from './gridEvents';
import { viewNodeOf } from './ViewComponent';

/** When a tap counts. */
export enum EventTrigger {
  OnTouchStart = 1,
  OnTouchEnd = 2,
}

/** Turns touches on a board into taps, holds and drags, and emits these on the view's node. */
@component('GridViewComponent')
export class GridViewComponent extends GridLayersComponent {
  static readonly EVENT_INPUT = GridEvent.INPUT;
  static readonly EVENT_HOLD_START = GridEvent.HOLD_START;
  static readonly EVENT_HOLD_END = GridEvent.HOLD_END;
  static readonly EVENT_DRAG = GridEvent.DRAG;
  static readonly EVENT_DRAG_START = GridEvent.DRAG_START;
  static readonly EVENT_DRAG_ENTER = GridEvent.DRAG_ENTER;
  static readonly EVENT_DRAG_LEAVE = GridEvent.DRAG_LEAVE;
  static readonly EVENT_DROP = GridEvent.DROP;
  static readonly DEFAULT_START_MOVE_BOUNDARY = 15;
  static readonly DEFAULT_HOLD_TIME = 0.5;

  eventTrigger = EventTrigger.OnTouchStart;
  draggable = false;
  /** Whether a long touch is a hold. Only works if taps count when the touch ends. */
  holding = false;
  /** Seconds. */
  _holdTime = GridViewComponent.DEFAULT_HOLD_TIME;
  /** How far a finger can slip, horizontally and vertically together, before it counts as moving. */
  _startMoveBoundary = GridViewComponent.DEFAULT_START_MOVE_BOUNDARY;

  protected _isDragged = false;
  protected _isHolded = false;
  /** Whether the current touch has been a hold, which can end before the finger is lifted. */
  private _wasHeld = false;
  protected _startCell: Cell | null = null;
  /** The touched cell or, during a drag, the last one that the finger has reached. */
  protected _currentCell: Cell | null = null;
  protected _availableNodeHandler: ((cellNode: Node) => boolean) | null = null;
  /** Whether the finger has already slid onto another entity. */
  protected _touchMoveProcessed = false;
  protected _holdStartCallback: (() => void) | null = null;

  /** Drags ignore the cells whose node the handler rejects. */
  setAvailableNodeHandler(handler: ((cellNode: Node) => boolean) | null): void {
    this._availableNodeHandler = handler;
  }

  /** Ends the current touch without an event, since its grid is gone. */
  override clean(): void {
    this._holdTimerCancel();
    this._isDragged = false;
    this._isHolded = false;
    this._forgetTouch();
    super.clean();
  }

  /** Returns the available cell under the finger, or else the last one of the current touch, if any. */
  getCellByTouch(touch: TouchEvent): Cell | null {
    const location = this.entities.toLocal(touch.location);
    return this._grid ? this._getCellByLocation(this._grid, location) : null;
  }

  protected _getCellByLocation(grid: Grid, location: Vec2): Cell | null {
    const cell = grid.findCell((each) => isOn(each, location));
    if (!cell || this._availableNodeHandler?.(viewNodeOf(cell)!) === false) return this._currentCell;
    return cell;
  }

  protected override _listenTo(grid: Grid, entity: Entity, node: Node): void {
    // Removes old listeners first, since a node may leave the board and come back.
    node.offOwner(this);
    node.on(NodeEvent.TOUCH_START, (touch) => this._onTouchStart(grid, entity, touch), this);
    node.on(NodeEvent.TOUCH_MOVE, (touch) => this._onTouchMove(grid, entity, touch), this);
    node.on(NodeEvent.TOUCH_END, (touch) => this._onTouchEnd(grid, entity, touch), this);
    node.on(NodeEvent.TOUCH_CANCEL, (touch) => this._onTouchEnd(grid, entity, touch), this);
  }

  /** Returns false if no cell holds the entity, which may be on its way to one. */
  protected _onTouchStart(grid: Grid, entity: Entity, touch: TouchEvent): boolean {
    const found = grid.findCell((each) => each.entities.includes(entity));
    if (!found) return false;
    const location = this.cells.toLocal(touch.location);
    const cell = findPressedCell(entity, location) ?? found;
    this._touchMoveProcessed = false;
    this._isDragged = false;
    this._wasHeld = false;
    this._startCell = cell;
    this._currentCell = cell;
    this._awaitEnd(grid, entity);
    if (this.eventTrigger === EventTrigger.OnTouchStart) {
      this._emit(GridEvent.INPUT, { grid, cell, entity }, touch);
    } else if (this.holding && isOn(entity, location)) {
      this._holdTimerStart({ grid, cell, entity }, touch);
    }
    return true;
  }

  protected _isMovement({ startLocation, location }: TouchEvent): boolean {
    if (this._isHolded) return false;
    const distance = Math.abs(startLocation.x - location.x) + Math.abs(startLocation.y - location.y);
    return distance > this._startMoveBoundary;
  }

  protected _onTouchMove(grid: Grid, entity: Entity, touch: TouchEvent): void {
    // When the touch began, the entity may still have been on its way to a cell.
    if (!this._startCell && !this._onTouchStart(grid, entity, touch)) return;
    if (!this._isMovement(touch)) return;
    const position = this.entities.toLocal(touch.location);
    const cell = this._getCellByLocation(grid, position);
    if (!cell || !this._startCell) return;
    if (this.draggable) {
      this._drag({ startCell: this._startCell, grid, cell, entity, position }, touch);
    } else if (this.eventTrigger === EventTrigger.OnTouchStart) {
      this._slide({ grid, cell, entity }, position, touch);
    }
  }

  protected _onTouchEnd(grid: Grid, entity: Entity, touch: TouchEvent): void {
    const { _startCell: startCell, _currentCell: currentCell } = this;
    if (!startCell || !currentCell) return;
    this._holdTimerCancel();
    const record = { grid, cell: startCell, entity };
    if (this._isDragged && this.draggable) {
      this._isDragged = false;
      const isLost = this._isLost(entity, touch);
      const end = isLost ? movedToStart(touch) : touch;
      const position = this.entities.toLocal(end.location);
      const cell = isLost ? startCell : currentCell;
      this._emit(GridEvent.DROP, { position, startCell, cell, grid, entity }, end);
    } else if (this._isHolded && this.holding) {
      this._holdEnd(record, touch);
    } else if (this.eventTrigger === EventTrigger.OnTouchEnd && !this._wasHeld) {
      const location = this.entities.toLocal(touch.location);
      // A phone call or a window can end a touch without the finger being lifted.
      if (touch.isLifted && isOn(entity, location)) this._emit(GridEvent.INPUT, record, touch);
    }
    this._forgetTouch();
  }

  protected _holdTimerStart(data: GridTouchRecord, touch: TouchEvent): void {
    this._holdTimerCancel();
    this._holdStartCallback = () => this._holdStart(data, touch);
    this.scheduleOnce(this._holdStartCallback, this._holdTime);
  }

  protected _holdTimerCancel(): void {
    if (this._holdStartCallback) this.unschedule(this._holdStartCallback);
    this._holdStartCallback = null;
  }

  protected _holdStart(data: GridTouchRecord, touch: TouchEvent): void {
    this._holdStartCallback = null;
    this._isHolded = true;
    this._wasHeld = true;
    this._emit(GridEvent.HOLD_START, data, touch);
  }

  /** Does nothing without a hold, so that subclasses can call it at any time. */
  protected _holdEnd(data: GridTouchRecord, touch: TouchEvent): void {
    if (!this._isHolded) return;
    this._emit(GridEvent.HOLD_END, data, touch);
    this._isHolded = false;
  }

  /** Each event has a record of its own, since the rules of a board change what they are given. */
  private _drag(record: GridDragRecord, touch: TouchEvent): void {
    if (!this._isDragged) {
      this._holdTimerCancel();
      this._emit(GridEvent.DRAG_START, { ...record }, touch);
      this._isDragged = true;
    }
    this._emit(GridEvent.DRAG, { ...record }, touch);
    const previousCell = this._currentCell;
    if (!previousCell || previousCell === record.cell) return;
    this._emit(GridEvent.DRAG_LEAVE, { ...record, cell: previousCell }, touch);
    this._emit(GridEvent.DRAG_ENTER, { ...record }, touch);
    this._currentCell = record.cell;
  }

  /** A finger that slides on to another entity taps that one as well, but only once per touch. */
  private _slide({ grid, cell, entity }: GridTouchRecord, location: Vec2, touch: TouchEvent): void {
    if (this._touchMoveProcessed || isOn(entity, location)) return;
    const next = cell.getEntity();
    if (!next || !isOn(next, location)) return;
    this._touchMoveProcessed = true;
    this._emit(GridEvent.INPUT, { grid, cell, entity: next, move: true }, touch);
  }

  private _emit(name: GridEventName, record: GridTapRecord | GridDragRecord, touch: TouchEvent): void {
    this.node.emit(name, record, touch);
  }

  /** Whether the touch was taken away, as by a phone call, or its item has left the board. */
  private _isLost(entity: Entity, touch: TouchEvent): boolean {
    return !viewNodeOf(entity)?.isValid || !touch.isLifted;
  }

  /** If the touched item leaves the board, its layer receives the end of the touch instead. */
  private _awaitEnd(grid: Grid, entity: Entity): void {
    const end = (touch: TouchEvent): void => this._onTouchEnd(grid, entity, touch);
    this.entities.offOwner(this);
    this.entities.on(NodeEvent.TOUCH_END, end, this);
    this.entities.on(NodeEvent.TOUCH_CANCEL, end, this);
  }

  private _forgetTouch(): void {
    this._startCell = null;
    this._currentCell = null;
    this.entities.offOwner(this);
  }
}

/** `location` may come from the layer of the cells or of the entities: both have the same coordinates. */
function isOn(entity: Entity, location: Vec2): boolean {
  const node = viewNodeOf(entity);
  return node?.isValid === true && rectContains(node.boundingBox(), location);
}

/** For an entity with several rows and columns, returns the cell that was really touched. */
function findPressedCell(entity: Entity, location: Vec2): Cell | null {
  const size = entity.getEnabledComponent(SizeComponent.KEY);
  if (!size || size.rows < 2 || size.cols < 2) return null;
  return size.area.find((cell) => isOn(cell, location)) ?? null;
}

/** The same touch with the finger back where it started. */
function movedToStart({ type, id, target, startLocation, location }: TouchEvent): TouchEvent {
  return new TouchEvent(type, id, target, startLocation, startLocation, location);
}
