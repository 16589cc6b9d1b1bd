import * as engine from '@quorvane/tesselix/engine';
import { RenderSystem } from '@quorvane/tesselix/view';
import { AccelerateSystem } from '../boosters/AccelerateSystem';
import { MergeBoosterSystem } from '../boosters/MergeBoosterSystem';
import { SeparateSystem } from '../boosters/SeparateSystem';
import { HMDragSystem } from '../drag/HMDragSystem';
import { FindEntitySystem } from '../entities/FindEntitySystem';
import { HMEntityPoolSystem } from '../entities/HMEntityPoolSystem';
import { AddEventResourceOnSaleSystem } from '../event-resources/AddEventResourceOnSaleSystem';
import { GenerateResourceOnTapSystem } from '../event-resources/GenerateResourceOnTapSystem';
import { SimpleGameActionSystem } from '../input/SimpleGameActionSystem';
import { TasksSystem } from '../orders/TasksSystem';
import { UnlockByEntityWithoutLockSystem } from '../unlock/UnlockByEntityWithoutLockSystem';
import { UnlockByResourcesSystem } from '../unlock/UnlockByResourcesSystem';

/** The systems in the order of one pass. Three run twice, to handle what came up after their first turn. */
export const pipelineOrder: readonly engine.SystemKey<engine.System>[] = [
  engine.InputQueueSystem.KEY,
  HMEntityPoolSystem.KEY,
  engine.UnlockByTimerSystem.KEY,
  UnlockByResourcesSystem.KEY,
  engine.TapSystem.KEY,
  engine.SelectEntityProbabilityOnTapSystem.KEY,
  engine.SelectEntityProbabilitySystem.KEY,
  engine.UpdateSelectableEntityProbabilitySystem.KEY,
  engine.OnTapCollectMultipleResourcesSystem.KEY,
  FindEntitySystem.KEY,
  HMDragSystem.KEY,
  UnlockByEntityWithoutLockSystem.KEY,
  engine.InventorySystem.KEY,
  engine.MergeSystem.KEY,
  MergeBoosterSystem.KEY,
  SeparateSystem.KEY,
  AccelerateSystem.KEY,
  engine.EmitOnMergeSystem.KEY,
  engine.EmitWithProbabilityOnMergeSystem.KEY,
  engine.RemoveOnMergeNeighborSystem.KEY,
  engine.ActivationEntitySystem.KEY,
  engine.LockOnActivateSystem.KEY,
  engine.LockSystem.KEY,
  engine.UnlockByFuelSystem.KEY,
  engine.ChargeRestoreOnTimerExpiredSystem.KEY,
  engine.ChargeRestoreOnUnlockByResourceSystem.KEY,
  engine.UnlockByChargePartRestoreSystem.KEY,
  engine.EmitSystem.KEY,
  engine.EmitAutoSystem.KEY,
  engine.RemoveByTimerExpiredSystem.KEY,
  engine.RemoveOnUnlockSystem.KEY,
  engine.RemoveOnActivateSystem.KEY,
  engine.RemoveOnEmitSystem.KEY,
  engine.EmitOnRemoveSystem.KEY,
  engine.EmitAutoSystem.KEY,
  engine.ChargeSystem.KEY,
  engine.DailyEntityEmitCounterSystem.KEY,
  engine.AccumulateSystem.KEY,
  engine.ReduceResourceByTriggerSystem.KEY,
  engine.OnAccumulateReduceResourceSystem.KEY,
  engine.OnEmitUpdateEntityProbabilitySystem.KEY,
  engine.LockSystem.KEY,
  engine.LockOnEmitSystem.KEY,
  engine.LockOnChargeSpendSystem.KEY,
  engine.SaleSystem.KEY,
  AddEventResourceOnSaleSystem.KEY,
  TasksSystem.KEY,
  engine.TutorialSystem.KEY,
  GenerateResourceOnTapSystem.KEY,
  engine.SyncStateSystem.KEY,
  engine.AutoInputSystem.KEY,
  engine.HoldInputSystem.KEY,
  engine.InactiveTimerSystem.KEY,
  engine.MergeHelpSystem.KEY,
  RenderSystem.KEY,
  SimpleGameActionSystem.KEY,
  engine.DestroySystem.KEY,
  engine.ActivationEntitySystem.KEY,
  engine.CleanStateSystem.KEY,
];
