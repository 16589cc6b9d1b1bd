import { type Entity, LockComponent, type SystemKey, UnlockByEntitySystem } from '@quorvane/tesselix/engine';

/** An item that is locked itself can't unlock others. */
export class UnlockByEntityWithoutLockSystem extends UnlockByEntitySystem {
  static override readonly KEY: SystemKey<UnlockByEntityWithoutLockSystem> = Symbol(
    'UnlockByEntityWithoutLockSystem.KEY',
  );

  override canUnlock(dropped: Entity, locked: Entity): boolean {
    return !dropped.hasEnabledComponent(LockComponent.KEY) && super.canUnlock(dropped, locked);
  }
}
