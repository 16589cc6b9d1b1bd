import type { Cell, Entity, MergeRequest } from '@quorvane/tesselix/engine';
import type { MergeBoosterComponent } from './MergeBoosterComponent';

/** A is the booster, B the item that it was dropped on. */
export type BoosterRequest = MergeRequest;

/** What a booster's effect works with. */
export interface EffectData {
  mergeBoosterComponent: MergeBoosterComponent;
  /** Where the booster was dragged from. */
  cellA: Cell;
  entityA: Entity;
  cellB: Cell;
  entityB: Entity;
}
