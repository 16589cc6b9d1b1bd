import * as engine from '@quorvane/tesselix/engine';
import { UnlockByResourcesSystem } from '../../unlock/UnlockByResourcesSystem';
import type { BoardContext } from '../BoardContext';

/** Adds the systems that lock and unlock items. */
export function addLockSystems(kit: BoardContext): void {
  const { world, lockFactory } = kit;
  const { locks } = kit.options.config;
  const payment = kit.resources('unlockOnMerge');
  kit.add(engine.LockSystem.KEY, new engine.LockSystem(world, locks));
  kit.add(engine.LockOnEmitSystem.KEY, new engine.LockOnEmitSystem(world, lockFactory, locks));
  kit.add(engine.LockOnActivateSystem.KEY, new engine.LockOnActivateSystem(world, lockFactory, locks));
  kit.add(engine.UnlockByTimerSystem.KEY, new engine.UnlockByTimerSystem(world, locks));
  kit.add(UnlockByResourcesSystem.KEY, new UnlockByResourcesSystem(world, payment, locks));
  kit.add(engine.LockOnChargeSpendSystem.KEY, new engine.LockOnChargeSpendSystem(world, lockFactory, locks));
  kit.add(
    engine.UnlockByChargePartRestoreSystem.KEY,
    new engine.UnlockByChargePartRestoreSystem(world, locks),
  );
}
