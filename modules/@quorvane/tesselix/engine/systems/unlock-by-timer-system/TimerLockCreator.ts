import type { Entity } from '../../entities/Entity';
import { type Clock, deviceClock } from '../../models/Clock';
import { EntityLockCreator } from '../lock-system/EntityLockCreator';
import { LockComponent, type LockOptions } from '../lock-system/LockComponent';
import { TimerComponent, type TimerOptions } from '../timer-system/TimerComponent';
import { UnlockByTimerComponent } from './UnlockByTimerComponent';

export interface TimerLockOptions {
  timer?: TimerOptions;
  lock?: LockOptions;
}

/** A lock that opens by itself after a while. The time starts to run at once. */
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
