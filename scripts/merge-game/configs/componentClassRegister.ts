import * as engine from '@quorvane/tesselix/engine';
import { AnimationComponent } from '@quorvane/tesselix/view';
import { MergeBoosterComponent } from '../boosters/MergeBoosterComponent';
import { MergeBoosterBlackoutAnimationDataComponent } from '../drag/dimming';
import { ResourceOnTapComponent } from '../event-resources/ResourceOnTapComponent';
import { PreventMergeIfUsedComponent } from '../merging/CustomMergeStrategy';
import { CellTaskComponent } from '../orders/CellTaskComponent';
import { TaskCollectionManagerComponent } from '../orders/TaskCollectionManagerComponent';
import { ReduceTimerComponent } from '../timers/ReduceTimerComponent';
import { TutorialTargetComponent } from '../tutorial/TutorialTargetComponent';
import { UnlockForFreeComponent } from '../unlock/freeUnlocks';
import { SellingDisabledComponent } from '../unlock/SellingDisabledComponent';
import { UnlockByResourcesComponent } from '../unlock/UnlockByResourcesSystem';

/** The components of an item or the world. Saved boards contain the keys. */
export const componentClassRegister = {
  input: engine.InputComponent,
  tap: engine.TapComponent,
  state: engine.StateComponent,
  tiles: engine.GridComponent,
  render: engine.RenderComponent,
  animation: AnimationComponent,
  drag: engine.DragComponent,
  merge: engine.MergeComponent,
  emitOnTap: engine.EmitOnTapComponent,
  timer: engine.TimerComponent,
  lock: engine.LockComponent,
  moveOnDrop: engine.MoveOnDropComponent,
  lockOnEmit: engine.LockOnEmitComponent,
  unlockByTimer: engine.UnlockByTimerComponent,
  removeOnMergeNeighbor: engine.RemoveOnMergeNeighborComponent,
  emitOnRemove: engine.EmitOnRemoveComponent,
  sale: engine.SaleComponent,
  saleOrder: engine.SaleOrderComponent,
  tasks: TaskCollectionManagerComponent,
  taskPart: engine.TaskPartComponent,
  resource: engine.ResourceComponent,
  collectResourceOnTap: engine.CollectResourceOnTapComponent,
  reduceResourceByTriggerOnEmit: engine.ReduceResourceByTriggerOnEmitComponent,
  unlockByResource: UnlockByResourcesComponent,
  removeOnEmit: engine.RemoveOnEmitComponent,
  emitOnMerge: engine.EmitOnMergeComponent,
  inventoryItem: engine.InventoryItemComponent,
  activation: engine.ActivationComponent,
  removeOnActivate: engine.RemoveOnActivateComponent,
  lockOnActivate: engine.LockOnActivateComponent,
  removeOnUnlock: engine.RemoveOnUnlockComponent,
  uniqueActivation: engine.UniqueActivationComponent,
  emitAuto: engine.EmitAutoComponent,
  inputQueue: engine.InputQueueComponent,
  tutorial: engine.TutorialComponent,
  entityProbabilityPreset: engine.EntityProbabilityPresetComponent,
  updateEntityProbabilityOnEmit: engine.UpdateEntityProbabilityOnEmitComponent,
  inactiveTimer: engine.InactiveTimerComponent,
  reduceTimer: ReduceTimerComponent,
  probabilityEmit: engine.ProbabilityEmitComponent,
  emitWithProbabilityOnMerge: engine.EmitWithProbabilityOnMergeComponent,
  removeOnTimerExpired: engine.RemoveOnTimerExpiredComponent,
  reduceUnlockByResource: engine.ReduceUnlockByResourceComponent,
  tutorialTarget: TutorialTargetComponent,
  preventMergeIfUsed: PreventMergeIfUsedComponent,
  refreshEmitCountTimer: engine.RefreshEmitCountTimerComponent,
  unlockByEntity: engine.UnlockByEntityComponent,
  dailyEntityEmitCounter: engine.DailyEntityEmitCounterComponent,
  mergeBooster: MergeBoosterComponent,
  mergeBoosterBlackoutAnimationData: MergeBoosterBlackoutAnimationDataComponent,
  multipleResources: engine.MultipleResourcesComponent,
  charge: engine.ChargeComponent,
  unlockByChargePartRestore: engine.UnlockByChargePartRestoreComponent,
  lockOnChargeSpend: engine.LockOnChargeSpendComponent,
  fuel: engine.FuelComponent,
  unlockByFuel: engine.UnlockByFuelComponent,
  reduceResourceOnAccumulate: engine.ReduceResourceOnAccumulateComponent,
  accumulate: engine.AccumulateComponent,
  accumulateOnTap: engine.AccumulateOnTapComponent,
  resetAccumulateOnEmit: engine.ResetAccumulateOnEmitComponent,
  unlockForFree: UnlockForFreeComponent,
  sellingDisabled: SellingDisabledComponent,
  cellTask: CellTaskComponent,
  tag: engine.TagComponent,
  selectableEntityProbability: engine.SelectableEntityProbabilityComponent,
  resourceOnTap: ResourceOnTapComponent,
} satisfies Record<string, engine.ComponentClass>;
