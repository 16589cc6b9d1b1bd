import {
  type EntityFinder,
  LockComponent,
  TutorialStepCondition,
  type World,
} from '@quorvane/tesselix/engine';
import type { ConfigEntityQuery } from '../../entities/ByConfigEntityFinder';
import type { GridRecord } from './GridRecord';

interface CanMergeRecord extends GridRecord {
  entity: ConfigEntityQuery;
}

/** At least two cells hold what is asked for, and one of the items can be moved to the other. */
export class CanMergeEntitiesTutorialStepCondition extends TutorialStepCondition {
  private readonly _entityFinder: EntityFinder;

  constructor({ entityFinder }: { entityFinder: EntityFinder }) {
    super();
    this._entityFinder = entityFinder;
  }

  override check({ grid, entity: query }: CanMergeRecord, world: World): boolean {
    const cells = world.getEnabledComponent(grid)?.grid.cells.flat() ?? [];
    const found = cells.flatMap(({ entities }) => this._entityFinder.find(entities, query) ?? []);
    return found.length > 1 && found.some((entity) => !entity.hasEnabledComponent(LockComponent.KEY));
  }
}
