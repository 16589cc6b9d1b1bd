import * as engine from '@quorvane/tesselix/engine';
import { AccelerateEffect, AccelerateSystem } from '../../boosters/AccelerateSystem';
import {
  AnimatedMergeBoosterDragHandler,
  MergeBoosterDragHandler,
} from '../../boosters/MergeBoosterDragHandler';
import { MergeBoosterSystem } from '../../boosters/MergeBoosterSystem';
import { DuplicateEffect, SeparateEffect, SeparateSystem } from '../../boosters/SeparateSystem';
import { AnimatedMergeDragHandler } from '../../drag/AnimatedMergeDragHandler';
import { AnimatedMergeFuelDragHandler } from '../../drag/dimming';
import { HMDragSystem } from '../../drag/HMDragSystem';
import { UserStorageInventoryAdapter } from '../../save/UserStorageInventoryAdapter';
import { RemoveOpenedSystem } from '../../unlock/RemoveOpenedSystem';
import { UnlockByEntityWithoutLockSystem } from '../../unlock/UnlockByEntityWithoutLockSystem';
import type { BoardContext } from '../BoardContext';

/** Adds the systems for what a dropped item can do, and those that remove items. */
export function addDropSystems(kit: BoardContext): void {
  const { world } = kit;
  const { locks } = kit.options.config;
  const entities = kit.get(engine.EntitySystem.KEY);
  const merge = kit.get(engine.MergeSystem.KEY);
  const boosters = new MergeBoosterSystem(world, [
    { name: 'separator', class: SeparateEffect },
    { name: 'duplicator', class: DuplicateEffect },
    { name: 'accelerator', class: AccelerateEffect },
  ]);
  kit.add(MergeBoosterSystem.KEY, boosters);
  const emitTargetStrategy = kit.neighborCell;
  kit.add(SeparateSystem.KEY, new SeparateSystem(world, entities, { emitTargetStrategy }));
  kit.add(AccelerateSystem.KEY, new AccelerateSystem(world));
  for (const Removal of [
    engine.RemoveOnMergeNeighborSystem,
    engine.RemoveOnEmitSystem,
    engine.RemoveOnActivateSystem,
    engine.RemoveByTimerExpiredSystem,
  ]) {
    kit.add(Removal.KEY, new Removal(world));
  }
  kit.add(engine.RemoveOnUnlockSystem.KEY, new RemoveOpenedSystem(world, entities));
  const slots = new UserStorageInventoryAdapter();
  const merging = new engine.MergeInventoryStrategy(world, merge);
  kit.add(engine.InventorySystem.KEY, new engine.InventorySystem(world, entities, slots, merging));

  const unlockByEntitySystem = new UnlockByEntityWithoutLockSystem(world, locks);
  kit.add(UnlockByEntityWithoutLockSystem.KEY, unlockByEntitySystem);
  const priceUpdates = [new engine.UnlockResourceByFuelUpdateHandler()];
  const unlockByFuelSystem = new engine.UnlockByFuelSystem(world, locks, priceUpdates);
  kit.add(engine.UnlockByFuelSystem.KEY, unlockByFuelSystem);
  kit.add(
    HMDragSystem.KEY,
    // Handlers that only track the drag or dim the board never accept a drop.
    new HMDragSystem(world, [
      kit.dragStatus,
      new AnimatedMergeDragHandler(world, merge, unlockByEntitySystem, unlockByFuelSystem, boosters),
      new AnimatedMergeBoosterDragHandler(world, boosters, merge),
      new MergeBoosterDragHandler(world, boosters),
      new AnimatedMergeFuelDragHandler(world, merge),
      new engine.UnlockByEntityDragHandler(world, unlockByEntitySystem),
      new engine.UnlockByFuelDragHandler({ world, unlockByFuelSystem }),
    ]),
  );
}
