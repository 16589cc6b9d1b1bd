import * as engine from '@quorvane/tesselix/engine';
import { MultipleGroupTaskRegistry } from '../../orders/MultipleGroupTaskRegistry';
import { ResourceTaskRewardAdapter } from '../../orders/ResourceTaskRewardAdapter';
import { RoomsTaskRegistry } from '../../orders/RoomsTaskRegistry';
import { TasksSystem } from '../../orders/TasksSystem';
import { UnlockByEntityWithoutLockSystem } from '../../unlock/UnlockByEntityWithoutLockSystem';
import { UnlockByResourcesSystem } from '../../unlock/UnlockByResourcesSystem';
import type { BoardContext } from '../BoardContext';

/** After any of these, other orders may be shown, or the board may hold different items for them. */
const updateStates: engine.StateKey[] = [
  engine.EntitySystem.STATE_PERMANENT_CREATE_ENTITY,
  engine.RemoveSystem.STATE,
  engine.DestroySystem.STATE_DESTROY,
  TasksSystem.STATE_COMPLETE_TASK,
  TasksSystem.STATE_DO_UPDATE_TASKS,
  engine.UnlockByTimerSystem.STATE_UNLOCK_BY_TIMER_EXPIRED,
  UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE,
  UnlockByEntityWithoutLockSystem.STATE_UNLOCK_BY_ENTITY,
  engine.UnlockResourceByFuelUpdateHandler.STATE_UPDATE_UNLOCK_RESOURCE,
  engine.UnlockByFuelSystem.STATE_UNLOCK_BY_FUEL,
];

/**
 * Adds the systems for orders, for what else the player earns and spends on the board, and for generators
 * whose contents change during play.
 */
export function addOrderSystems(kit: BoardContext): void {
  const { world, options } = kit;
  const { config, mergeGameManager, eventGameManager } = options;
  // The statistics know 'colectOnMerge' by this spelling.
  kit.add(
    engine.OnTapCollectMultipleResourcesSystem.KEY,
    new engine.OnTapCollectMultipleResourcesSystem(world, kit.resources('colectOnMerge')),
  );
  kit.add(
    engine.ReduceResourceByTriggerSystem.KEY,
    new engine.ReduceResourceByTriggerSystem(world, kit.resources('emitOnMerge')),
  );
  kit.add(
    engine.OnAccumulateReduceResourceSystem.KEY,
    new engine.OnAccumulateReduceResourceSystem(world, kit.resources('accumulateOnMerge')),
  );
  kit.add(
    engine.OnEmitUpdateEntityProbabilitySystem.KEY,
    new engine.OnEmitUpdateEntityProbabilitySystem(world),
  );
  const orders = new MultipleGroupTaskRegistry({ tasks: config.tasks, mergeGameManager });
  const rewards = new ResourceTaskRewardAdapter({
    resourceAdapter: kit.resources('taskRewardOnMerge'),
    mergeGameManager,
    eventGameManager,
  });
  kit.add(
    TasksSystem.KEY,
    new TasksSystem(world, {
      taskRegistry: new RoomsTaskRegistry(orders, eventGameManager, mergeGameManager),
      rewardAdapters: { resource: rewards },
      updateStates,
    }),
  );
}
