import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import { leaveCells } from '../../entities/Grid';
import type { World } from '../../entities/World';
import type { StateKey } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import type { DragRecord } from '../drag-system/DragSystem';
import { DestroySystem } from '../entity-system/EntitySystem';

/** `entity` was dragged from `cell` onto the locked one. */
export interface DeliveryRequest extends PlaceRecord {
  lockedEntityCell: Cell;
  lockedEntity: Entity;
}

/** Requests the delivery if the entity under the dropped one accepts it. Returns whether it does. */
export const requestDelivery = (
  world: World,
  { grid, cell, startCell, entity }: DragRecord,
  state: StateKey<DeliveryRequest>,
  isAccepted: (dropped: Entity, locked: Entity) => boolean,
): boolean => {
  const lockedEntity = cell?.getEntity();
  if (!entity || !lockedEntity || cell === startCell || !isAccepted(entity, lockedEntity)) return false;
  world.setState(state, { grid, cell: startCell, entity, lockedEntityCell: cell, lockedEntity });
  return true;
};

/** Removes the delivered entity. Returns false if another rule that accepted the drop already did. */
export const consumeDelivery = (world: World, { grid, cell, entity }: DeliveryRequest): boolean => {
  const destroyed = world.getRecords(DestroySystem.STATE_DESTROY);
  if (destroyed.some((record) => record.entity === entity)) return false;
  leaveCells(entity, cell);
  world.pushState(DestroySystem.STATE_DESTROY, { grid, cell, entity });
  return true;
};
