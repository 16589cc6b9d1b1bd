import type { ComponentKey, ConditionRecord, GridComponent } from '@quorvane/tesselix/engine';

/** Names the grid of the world that a condition is about. */
export interface GridRecord extends ConditionRecord {
  grid: ComponentKey<GridComponent>;
}
