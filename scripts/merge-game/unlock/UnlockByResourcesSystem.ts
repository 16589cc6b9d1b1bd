// Locks that open for payment.

import {
  Component,
  type ComponentKey,
  ComponentKeys,
  type Input,
  InputHandler,
  type InputType,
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
import { config } from '#scripts/configs/config';
import { ReduceTimerComponent } from '../timers/ReduceTimerComponent';
import { canUnlockForFree } from './freeUnlocks';

/** The price of opening a lock. From a list, the player picks one. */
export type UnlockPrice = UnlockResource | readonly UnlockResource[];

/** The prices for opening the item's locks, keyed by lock type. */
export class UnlockByResourcesComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByResourcesComponent> = ComponentKeys.unlockByResource;

  private readonly _current = new Map<string, UnlockPrice>();

  constructor(private readonly _initial: Readonly<Record<string, UnlockPrice>> = {}) {
    super();
  }

  getInitialUnlockResource(lockType: string): UnlockPrice | null {
    return Object.hasOwn(this._initial, lockType) ? this._initial[lockType] : null;
  }

  getUnlockResource(lockType: string): UnlockPrice | null {
    return this._current.get(lockType) ?? this.getInitialUnlockResource(lockType);
  }

  /** The new price lasts until the board is loaded again. */
  setUnlockResource(lockType: string, price: UnlockPrice): void {
    this._current.set(lockType, price);
  }
}

/** Handles the player's request to pay for a lock that has a price. */
export class UnlockByResourcesInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = 'unlockByResources';

  override handle({ type, data }: Input, previous: Input | null, world: World): boolean {
    if (type !== UnlockByResourcesInputHandler.INPUT_TYPE) return false;
    // An input that names no place takes place and price from the previous input. The item panel names both.
    const source = data.grid && data.cell ? data : (previous?.data ?? data);
    const { grid, cell } = source;
    const entity = cell?.getEntity();
    const lock = entity?.getEnabledComponent(LockComponent.KEY);
    const prices = entity?.getEnabledComponent(UnlockByResourcesComponent.KEY);
    if (!grid || !cell || !entity || !lock || !prices?.getUnlockResource(lock.type)) return false;
    // The player may have chosen one of several prices, so the input says what to pay.
    const resource = source['resource'] as UnlockResource | undefined;
    world.setState(UnlockByResourcesSystem.STATE_DO_UNLOCK_BY_RESOURCE, { grid, cell, entity, resource });
    return true;
  }
}

const KEYS = SystemKeys.UnlockByResourceSystem;

export interface UnlockRequest extends PlaceRecord {
  /** What the player pays. Without it, the request is ignored. */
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
    // The item may have left the board since the player asked.
    if (cell.getEntity(entity.layer) !== entity) return false;

    const isFree = canUnlockForFree(entity, this._resourceAdapter);
    const price = isFree
      ? { type: config.general.resources.freeUnlock, amount: 1 }
      : { type: resource.type, amount: Math.ceil(resource.amount) };
    if (this._pay(price, lock.type, entity.type)) {
      this._unlock(grid, cell, entity);
      // An ad can shorten the next wait again. This must not wait for the animation, as the board is saved
      // before that.
      const reduceTimer = entity.getComponent(ReduceTimerComponent.KEY);
      if (reduceTimer) reduceTimer.isLocked = false;
      const record = { grid, cell, entity, lockType: lock.type };
      this._world.pushState(UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE, record);
      // Asks for another pass only after a free unlock. The player sees no difference, because the board
      // starts one after every unlock, to select the item again.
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
