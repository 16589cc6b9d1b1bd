import type { World } from '../../entities/World';
import type { StateKey } from '../../keys';
import type { EntityRecord } from '../../models/records';
import { ReduceUnlockByResourceComponent } from './ReduceUnlockByResourceComponent';
import { UnlockByResourceComponent, type UnlockResource } from './UnlockByResourceComponent';

export interface UpdateUnlockResourceRecord extends EntityRecord {
  updatedResource: UnlockResource;
}

export interface UnlockResourceUpdate extends EntityRecord {
  world: World;
  lockType: string;
  /** Where a new price is announced. */
  state: StateKey<UpdateUnlockResourceRecord[]>;
  /** The amount to ask for now, from the one in the entity's configuration. */
  getAmount(initialAmount: number): number;
}

/** Brings the price of one lock type up to date. True when it changed. */
export const updateUnlockResource = (update: UnlockResourceUpdate): boolean => {
  const { world, entity, lockType, state, getAmount } = update;
  if (!entity.hasEnabledComponent(ReduceUnlockByResourceComponent.KEY)) return false;
  const component = entity.getEnabledComponent(UnlockByResourceComponent.KEY);
  const initial = component?.getInitialUnlockResource(lockType);
  const current = component?.getUnlockResource(lockType);
  if (!component || !initial || !current) return false;
  const amount = Math.max(getAmount(initial.amount), 0);
  if (amount === current.amount) return false;
  const updatedResource = { type: current.type, amount };
  component.setUnlockResource(lockType, updatedResource);
  world.pushState(state, { entity, updatedResource });
  return true;
};
