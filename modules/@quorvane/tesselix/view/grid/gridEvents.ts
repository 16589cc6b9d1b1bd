import type { Vec2 } from '@quorvane/stage';
import type { Cell, Entity, Grid } from '../../engine';

/** The events for touches on a grid view. Its node emits them with a record and the touch. */
export const GridEvent = {
  /** An entity was tapped, or the finger slid onto it. */
  INPUT: 'input',
  HOLD_START: 'holdstart',
  HOLD_END: 'holdend',
  DRAG: 'drag',
  DRAG_START: 'dragstart',
  /** The finger has reached another cell. */
  DRAG_ENTER: 'dragenter',
  /** Emitted right before `DRAG_ENTER`. `cell` is the one that the finger has left. */
  DRAG_LEAVE: 'dragleave',
  /** Also emitted if the touch is interrupted: then `cell` is the one where the drag began. */
  DROP: 'drop',
} as const;

export type GridEventName = (typeof GridEvent)[keyof typeof GridEvent];

export interface GridTouchRecord {
  grid: Grid;
  cell: Cell;
  entity: Entity;
}

export interface GridTapRecord extends GridTouchRecord {
  /** Set if the finger slid onto the entity. */
  move?: true;
}

/** `cell` is under the finger, or was the last one there; `position` is in the space of the entities. */
export interface GridDragRecord extends GridTouchRecord {
  startCell: Cell;
  position: Vec2;
}
