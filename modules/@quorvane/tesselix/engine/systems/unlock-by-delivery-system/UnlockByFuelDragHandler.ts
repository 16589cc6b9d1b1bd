import type { World } from '../../entities/World';
import { DragHandler, type DragRecord } from '../drag-system/DragHandler';
import { requestDelivery } from './delivery';
import { UnlockByFuelSystem } from './UnlockByFuelSystem';

export interface UnlockByFuelDragHandlerOptions {
  world: World;
  unlockByFuelSystem: UnlockByFuelSystem;
}

export class UnlockByFuelDragHandler extends DragHandler {
  private readonly _world: World;
  private readonly _unlockByFuelSystem: UnlockByFuelSystem;

  constructor({ world, unlockByFuelSystem }: UnlockByFuelDragHandlerOptions) {
    super();
    this._world = world;
    this._unlockByFuelSystem = unlockByFuelSystem;
  }

  override onDrop(record: DragRecord): boolean {
    return requestDelivery(
      this._world,
      record,
      UnlockByFuelSystem.STATE_DO_UNLOCK_BY_FUEL,
      (dropped, locked) => this._unlockByFuelSystem.canAddFuel(dropped, locked),
    );
  }
}
