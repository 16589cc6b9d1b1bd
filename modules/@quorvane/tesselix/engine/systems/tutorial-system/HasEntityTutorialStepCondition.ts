import type { GridComponent } from '../../components/GridComponent';
import type { World } from '../../entities/World';
import type { ComponentKey } from '../../keys';
import type { EntityFinder, EntityQuery } from './EntityFinder';
import { type ConditionRecord, TutorialStepCondition } from './TutorialStepCondition';

interface HasEntityRecord extends ConditionRecord {
  grid: ComponentKey<GridComponent>;
  entity: EntityQuery;
}

export class HasEntityTutorialStepCondition extends TutorialStepCondition {
  protected readonly _entityFinder: EntityFinder;

  constructor({ entityFinder }: { entityFinder: EntityFinder }) {
    super();
    this._entityFinder = entityFinder;
  }

  override check({ grid, entity }: HasEntityRecord, world: World): boolean {
    const component = world.getEnabledComponent(grid);
    return Boolean(
      component?.grid.findCell((cell) => this._entityFinder.find(cell.entities, entity) !== null),
    );
  }
}
