import { TutorialStepCondition, type World } from '@quorvane/tesselix/engine';
import type { GridRecord } from './GridRecord';

interface EmptyCellsRecord extends GridRecord {
  /** One, when it is left out. */
  cellCount?: number;
}

export class HasEmptyCellsTutorialStepCondition extends TutorialStepCondition {
  override check({ grid, cellCount }: EmptyCellsRecord, world: World): boolean {
    const component = world.getEnabledComponent(grid);
    const empty = component?.grid.filterCells((cell) => cell.isAvailableForSetEntity) ?? [];
    return empty.length >= (cellCount || 1);
  }
}
