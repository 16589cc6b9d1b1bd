import type { Vec2 } from '@quorvane/stage';
import type { Cell, Entity, Grid } from '../../engine';

/** What the touches on a grid view mean. Its node emits them with a record and the touch. */
export const GridEvent = {
  INPUT: 'input',
  HOLD_START: 'holdstart',
  HOLD_END: 'holdend',
  DRAG: 'drag',
  DRAG_START: 'dragstart',
  DRAG_ENTER: 'dragenter',
  DRAG_LEAVE: 'dragleave',
  DROP: 'drop',
} as const;

export type GridEventName = (typeof GridEvent)[keyof typeof GridEvent];

export interface GridTouchRecord {
  grid: Grid;
  cell: Cell;
  entity: Entity;
}

export interface GridTapRecord extends GridTouchRecord {
  /** The finger slid onto the entity. */
  move?: true;
}

/** `cell` lies under the finger, or did so last; the position is one among the entities' nodes. */
export interface GridDragRecord extends GridTouchRecord {
  startCell: Cell;
  position: Vec2;
}
