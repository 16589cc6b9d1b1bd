import type { GridComponent } from '../../components/GridComponent';
import type { World } from '../../entities/World';
import type { ComponentKey } from '../../keys';
import { type ConditionRecord, TutorialStepCondition } from './TutorialStepCondition';

export class HasEmptyCellTutorialStepCondition extends TutorialStepCondition {
  override check({ grid }: ConditionRecord & { grid: ComponentKey<GridComponent> }, world: World): boolean {
    const component = world.getEnabledComponent(grid);
    return Boolean(component?.grid.findCell((cell) => cell.isEmpty));
  }
}
