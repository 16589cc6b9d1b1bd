import type { World } from '../../../entities/World';
import type { StateKey } from '../../../keys';
import type { EntityRecord } from '../../../models/records';
import { LockComponent } from '../../lock-system/LockComponent';
import { TapSystem } from '../../tap-system/TapSystem';
import { PopUpMessage, type PopUpMessageProducer } from '../PopUpMessage';

export interface TapLockMessage {
  lockType: string;
  message: string;
  popUpMessageType: string;
  /** The tap itself brought the lock when one of these names the entity. */
  ignoreStates: readonly StateKey<EntityRecord[]>[];
}

/** Something locked was tapped. */
export class TapLockPopUpMessageProducer implements PopUpMessageProducer {
  constructor(private readonly _locks: readonly TapLockMessage[] = []) {}

  produce(world: World): PopUpMessage | null {
    const { cell, entity } = world.getState(TapSystem.STATE_TAP)?.data ?? {};
    if (!cell || !entity) return null;
    const lockType = entity.getComponent(LockComponent.KEY)?.type;
    const lock = this._locks.find((each) => each.lockType === lockType);
    const isNew = lock?.ignoreStates.some((state) =>
      world.getRecords(state).some((record) => record.entity === entity),
    );
    return lock && !isNew ? new PopUpMessage(lock.message, lock.popUpMessageType, { entity }) : null;
  }
}
