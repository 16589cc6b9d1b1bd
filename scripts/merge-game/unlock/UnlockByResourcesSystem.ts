import {
  LockComponent,
  LockSystem,
  type LockTable,
  type PlaceRecord,
  type ResourceAdapter,
  type StateKey,
  type SystemKey,
  SystemKeys,
  type UnlockResource,
  type World,
} from '@quorvane/tesselix/engine';
import { config } from '../../configs/config';
import { canUnlockForFree } from './canUnlockForFree';

const KEYS = SystemKeys.UnlockByResourceSystem;

export interface UnlockRequest extends PlaceRecord {
  resource?: UnlockResource | null;
}

export interface PaidUnlockRecord extends PlaceRecord {
  lockType: string;
}

export interface NoResourceRecord extends PlaceRecord {
  /** What the player would have had to pay. */
  resourceData: UnlockResource;
}

/** Opens locks for payment, or for one of the player's free unlocks. */
export class UnlockByResourcesSystem extends LockSystem {
  static override readonly KEY: SystemKey<UnlockByResourcesSystem> = KEYS.KEY;
  static readonly STATE_DO_UNLOCK_BY_RESOURCE: StateKey<UnlockRequest> = KEYS.STATE_DO_UNLOCK_BY_RESOURCE;
  static readonly STATE_UNLOCK_BY_RESOURCE: StateKey<PaidUnlockRecord[]> = KEYS.STATE_UNLOCK_BY_RESOURCE;
  static readonly STATE_NO_RESOURCE: StateKey<NoResourceRecord> = KEYS.STATE_NO_RESOURCE;

  constructor(
    world: World,
    private readonly _resourceAdapter: ResourceAdapter,
    locks?: LockTable,
  ) {
    super(world, locks);
  }

  override process(): boolean {
    const request = this._world.getState(UnlockByResourcesSystem.STATE_DO_UNLOCK_BY_RESOURCE)?.data;
    const lock = request?.entity?.getEnabledComponent(LockComponent.KEY);
    if (!request?.resource || !lock) return false;
    const { grid, cell, entity, resource } = request;
    // It may have left the board since the player asked.
    if (cell.getEntity(entity.layer) !== entity) return false;

    const isFree = canUnlockForFree(entity, this._resourceAdapter);
    const price = isFree
      ? { type: config.general.resources.freeUnlock, amount: 1 }
      : { type: resource.type, amount: Math.ceil(resource.amount) };
    if (this._pay(price, lock.type, entity.type)) {
      this._unlock(grid, cell, entity);
      const record = { grid, cell, entity, lockType: lock.type };
      this._world.pushState(UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE, record);
      return isFree;
    }
    const shortage = { grid, cell, entity, resourceData: price };
    this._world.setState(UnlockByResourcesSystem.STATE_NO_RESOURCE, shortage);
    return false;
  }

  private _pay({ type, amount }: UnlockResource, sourceType: string, sourceId: string): boolean {
    if (amount > this._resourceAdapter.get(type)) return false;
    return this._resourceAdapter.substract(type, amount, { sourceType, sourceId });
  }
}
