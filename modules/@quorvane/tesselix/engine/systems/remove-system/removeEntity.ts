import { leaveCells } from '../../entities/leaveCells';
import type { World } from '../../entities/World';
import type { StateKey } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { RemoveSystem } from './RemoveSystem';

/** Takes an entity off the board, once in a pass: what it leaves behind must not come twice. */
export const removeEntity = (world: World, state: StateKey<PlaceRecord[]>, record: PlaceRecord): void => {
  const { grid, cell, entity } = record;
  if (world.getRecords(RemoveSystem.STATE).some((removed) => removed.entity === entity)) return;
  leaveCells(entity, cell);
  world.pushState(state, { grid, cell, entity });
  world.pushState(RemoveSystem.STATE, { grid, cell, entity });
};
