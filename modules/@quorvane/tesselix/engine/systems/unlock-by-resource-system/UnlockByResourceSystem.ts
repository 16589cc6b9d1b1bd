// Locks that the player can open by paying with a resource.

import { Component } from '../../components/Component';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { ResourceAdapter } from '../../models/ResourceAdapter';
import type { PlaceRecord } from '../../models/records';
import { LockComponent, LockSystem, type LockTable } from '../lock-system/LockSystem';

/** An amount of one of the player's resources. */
export interface UnlockResource {
  readonly type: number;
  readonly amount: number;
}

/** What it costs to open the entity's locks by payment, for each lock type. */
export class UnlockByResourceComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByResourceComponent> = ComponentKeys.unlockByResource;

  private readonly _current = new Map<string, UnlockResource>();

  constructor(private readonly _initial: Readonly<Record<string, UnlockResource>> = {}) {
    super();
  }

  getInitialUnlockResource(lockType: string): UnlockResource | null {
    return Object.hasOwn(this._initial, lockType) ? this._initial[lockType] : null;
  }

  getUnlockResource(lockType: string): UnlockResource | null {
    return this._current.get(lockType) ?? this.getInitialUnlockResource(lockType);
  }

  /** Lasts until the board is loaded again. */
  setUnlockResource(lockType: string, resource: UnlockResource): void {
    this._current.set(lockType, resource);
  }
}

/**
 * Marks an entity whose locks get cheaper with time or fuel (`unlockPrice.ts`). Saved, since the component
 * could be added during play.
 */
export class ReduceUnlockByResourceComponent extends Component {
  static override readonly KEY: ComponentKey<ReduceUnlockByResourceComponent> =
    ComponentKeys.reduceUnlockByResource;

  override serialize(): object {
    return {};
  }
}

const KEYS = SystemKeys.UnlockByResourceSystem;

/**
 * Opens a lock when the player pays its price. A game can put a system and a component of its own under the
 * same keys, as the merge board does.
 */
export class UnlockByResourceSystem extends LockSystem {
  static override readonly KEY: SystemKey<UnlockByResourceSystem> = KEYS.KEY;
  /** Asks this system to open an entity's lock for its price. */
  static readonly STATE_DO_UNLOCK_BY_RESOURCE: StateKey<PlaceRecord> = KEYS.STATE_DO_UNLOCK_BY_RESOURCE;
  /** The entities whose locks have just been opened for their price. */
  static readonly STATE_UNLOCK_BY_RESOURCE: StateKey<PlaceRecord[]> = KEYS.STATE_UNLOCK_BY_RESOURCE;
  /** The player has too little, or the entity has no price for this type of lock. */
  static readonly STATE_NO_RESOURCE: StateKey<PlaceRecord> = KEYS.STATE_NO_RESOURCE;

  constructor(
    world: World,
    private readonly _resourceAdapter: ResourceAdapter,
    locks?: LockTable,
  ) {
    super(world, locks);
  }

  override process(): boolean {
    const request = this._world.getState(UnlockByResourceSystem.STATE_DO_UNLOCK_BY_RESOURCE)?.data;
    const lock = request?.entity?.getEnabledComponent(LockComponent.KEY);
    const prices = request?.entity?.getEnabledComponent(UnlockByResourceComponent.KEY);
    if (!request || !lock || !prices) return false;
    const { grid, cell, entity } = request;
    const price = prices.getUnlockResource(lock.type);
    if (price && this._pay(price.type, price.amount)) {
      this._unlock(grid, cell, entity);
      this._world.pushState(UnlockByResourceSystem.STATE_UNLOCK_BY_RESOURCE, { grid, cell, entity });
    } else {
      this._world.setState(UnlockByResourceSystem.STATE_NO_RESOURCE, { grid, cell, entity });
    }
    return false;
  }

  private _pay(type: number, amount: number): boolean {
    return amount <= this._resourceAdapter.get(type) && this._resourceAdapter.substract(type, amount);
  }
}
