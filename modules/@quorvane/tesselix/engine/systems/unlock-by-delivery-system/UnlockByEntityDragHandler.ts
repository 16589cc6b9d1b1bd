import type { World } from '../../entities/World';
import { DragHandler, type DragRecord } from '../drag-system/DragHandler';
import { requestDelivery } from './delivery';
import { UnlockByEntitySystem } from './UnlockByEntitySystem';

export class UnlockByEntityDragHandler extends DragHandler {
  constructor(
    private readonly _world: World,
    private readonly _unlockByEntitySystem: UnlockByEntitySystem,
  ) {
    super();
  }

  override onDrop(record: DragRecord): boolean {
    return requestDelivery(
      this._world,
      record,
      UnlockByEntitySystem.STATE_DO_UNLOCK_BY_ENTITY,
      (dropped, locked) => this._unlockByEntitySystem.canUnlock(dropped, locked),
    );
  }
}
