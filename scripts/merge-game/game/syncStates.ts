import * as engine from '@quorvane/tesselix/engine';
import { ExitGameInputHandler } from '../input/ExitGameInputHandler';
import { TasksSystem } from '../orders/TasksSystem';
import { ReduceTimerInputHandler } from '../timers/ReduceTimerInputHandler';
import { UnlockByEntityWithoutLockSystem } from '../unlock/UnlockByEntityWithoutLockSystem';
import { UnlockByResourcesSystem } from '../unlock/UnlockByResourcesSystem';

/** The board is saved after any of these. */
export const syncStates: engine.StateKey[] = [
  engine.DragSystem.STATE_DROP,
  engine.EntitySystem.STATE_CREATE_ENTITY,
  engine.RemoveSystem.STATE,
  engine.DestroySystem.STATE_DESTROY,
  engine.LockSystem.STATE_LOCK,
  engine.UnlockByTimerSystem.STATE_UNLOCK_BY_TIMER_EXPIRED,
  UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE,
  TasksSystem.STATE_COMPLETE_TASK,
  engine.OnTapCollectMultipleResourcesSystem.STATE_COLLECT_RESOURCES,
  engine.TutorialSystem.STATE_START_TUTORIAL_STEP,
  engine.TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP,
  engine.TutorialSystem.STATE_COMPLETE_TUTORIAL,
  ExitGameInputHandler.STATE_EXIT_GAME,
  ReduceTimerInputHandler.STATE_UPDATE_TIMER,
  engine.RefreshEmitCountTimerSystem.STATE_TIMER_REFRESHED,
  engine.DailyEntityEmitCounterSystem.STATE_TIMER_REFRESHED,
  UnlockByEntityWithoutLockSystem.STATE_UNLOCK_BY_ENTITY,
  engine.UnlockByFuelSystem.STATE_UNLOCK_BY_FUEL,
  engine.UnlockResourceByFuelUpdateHandler.STATE_UPDATE_UNLOCK_RESOURCE,
  engine.AccumulateSystem.STATE_ACCUMULATE,
  engine.AccumulateSystem.STATE_RESET_ACCUMULATE,
  engine.UpdateSelectableEntityProbabilitySystem.STATE_DO_UPDATE_PROBABILITY,
];
