import type { World } from '../../entities/World';
import type { CellRecord } from '../../models/records';
import { SelectableEntityProbabilityComponent } from './SelectableEntityProbabilityComponent';
import { SelectEntityProbabilitySystem } from './SelectEntityProbabilitySystem';

/** True when the entity has something to choose from. */
export const requestSelection = (world: World, { cell, entity }: Partial<CellRecord> = {}): boolean => {
  if (!cell || !entity?.getEnabledComponentByClass(SelectableEntityProbabilityComponent)) return false;
  world.setState(SelectEntityProbabilitySystem.STATE_DO_SELECT_ENTITY_PROBABILITY, { cell, entity });
  return true;
};
