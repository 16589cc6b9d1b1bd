import type { Cell } from '../../entities/Cell';
import type { PlaceRecord } from '../../models/records';

/** `cell` lies under the finger, or is the last one that did. */
export interface DragRecord extends PlaceRecord {
  startCell: Cell;
  position?: unknown;
}

/** Takes part in every drag of the board. All handlers share one record and may change it. */
export class DragHandler {
  onDrag(_record: DragRecord): void {}

  /** Also called when a drag starts. */
  onDragEnter(_record: DragRecord): void {}

  onDragLeave(_record: DragRecord): void {}

  /** Asked when the cell is occupied. True takes the drop: the handler's rule decides what becomes of it. */
  onDrop(_record: DragRecord): boolean {
    return false;
  }

  onDropToEmptyCell(_record: DragRecord): void {}
}
