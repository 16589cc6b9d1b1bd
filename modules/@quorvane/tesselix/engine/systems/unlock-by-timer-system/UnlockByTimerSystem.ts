// Locks that open by themselves after a while.

import { Component } from '../../components/Component';
import type { Entity } from '../../entities/Entity';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { type Clock, deviceClock } from '../../models/Clock';
import type { PlaceRecord } from '../../models/records';
import { LockComponent, type LockOptions, LockSystem } from '../lock-system/LockSystem';
import { EntityLockCreator } from '../lock-system/lockCreation';
import { TimerComponent, type TimerOptions, TimerSystem } from '../timer-system/TimerSystem';

/** The entity's lock opens when its timer has run out. Added during play, so it is saved. */
export class UnlockByTimerComponent extends Component {
  static override readonly KEY: ComponentKey<UnlockByTimerComponent> = ComponentKeys.unlockByTimer;

  override serialize(): object {
    return {};
  }
}

export interface TimerLockOptions {
  timer?: TimerOptions;
  lock?: LockOptions;
}

/** Adds a lock that opens by itself after some time. The timer starts at once. */
export class TimerLockCreator extends EntityLockCreator {
  constructor(private readonly _clock: Clock = deviceClock) {
    super();
  }

  override createLock(entity: Entity, { timer, lock }: TimerLockOptions = {}): void {
    entity.addComponent(TimerComponent.KEY, new TimerComponent(timer, this._clock));
    entity.addComponent(LockComponent.KEY, new LockComponent(lock));
    entity.addComponent(UnlockByTimerComponent.KEY, new UnlockByTimerComponent());
  }
}

const KEYS = SystemKeys.UnlockByTimerSystem;

/** Opens the locks whose timers have run out. */
export class UnlockByTimerSystem extends LockSystem {
  static override readonly KEY: SystemKey<UnlockByTimerSystem> = KEYS.KEY;
  static readonly STATE_UNLOCK_BY_TIMER_EXPIRED: StateKey<PlaceRecord[]> = KEYS.STATE_UNLOCK_BY_TIMER_EXPIRED;

  override process(): boolean {
    for (const { grid, cell, entity } of this._world.getRecords(TimerSystem.STATE_TIMER_EXPIRED)) {
      if (!entity.hasEnabledComponent(UnlockByTimerComponent.KEY)) continue;
      entity.removeComponent(UnlockByTimerComponent.KEY);
      this._unlock(grid, cell, entity);
      this._world.pushState(UnlockByTimerSystem.STATE_UNLOCK_BY_TIMER_EXPIRED, { grid, cell, entity });
    }
    return false;
  }
}
