import * as engine from '@quorvane/tesselix/engine';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { AccelerateSystem } from '../boosters/AccelerateSystem';
import { MergeBoosterSystem } from '../boosters/MergeBoosterSystem';
import { SeparateSystem } from '../boosters/SeparateSystem';
import { ExitGameInputHandler } from '../input/ExitGameInputHandler';
import { TasksSystem } from '../orders/TasksSystem';
import {
  CanMergeEntitiesTutorialStepCondition,
  CompletedTaskCountTutorialStepCondition,
  HasEmptyCellsTutorialStepCondition,
  HasMergeableItemTutorialStepCondition,
  HasNotEntityTutorialStepCondition,
  InitStateCondition,
  TaskPartStateTutorialStepCondition,
} from '../tutorial/conditions/board';
import { AnyTutorialStepCondition, NotTutorialStepCondition } from '../tutorial/conditions/combined';
import {
  ActiveEventTutorialStepCondition,
  AvailableEventTutorialStepCondition,
  BattlePassRewardCheckStepCondition,
  EnergyPauseCondition,
  FirstItemStorageCondition,
  HasOfferCondition,
  HasResourceCondition,
  LevelUpRewardReceivedCondition,
  OfferPurchasedCondition,
  ResourceAmountCondition,
  RoomOpenedTutorialStepCondition,
  RoomTaskCompletedTutorialStepCondition,
  TutorialStateTutorialStepCondition,
} from '../tutorial/conditions/player';
import { OpenedWindowCondition, WindowOpenedCondition } from '../tutorial/conditions/windows';
import { UnlockByEntityWithoutLockSystem } from '../unlock/UnlockByEntityWithoutLockSystem';
import { UnlockByResourcesSystem } from '../unlock/UnlockByResourcesSystem';

/** How deep `composite`, `any` and `not` can be nested. */
const MAX_DEPTH = 3;

/** The names that tutorials use for what happens on the board. */
const states: Readonly<Record<string, engine.StateKey>> = {
  merge: engine.MergeSystem.STATE_MERGE,
  booster: MergeBoosterSystem.STATE_BOOSTER,
  separate: SeparateSystem.STATE,
  accelerate: AccelerateSystem.STATE,
  tap: engine.TapSystem.STATE_TAP,
  input: engine.InputSystem.STATE,
  emit: engine.EmitSystem.STATE_EMIT,
  completeTask: TasksSystem.STATE_COMPLETE_TASK,
  collect: engine.OnTapCollectMultipleResourcesSystem.STATE_COLLECT_RESOURCES,
  unlockByResource: UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE,
  popFromStorage: engine.EntityPoolSystem.STATE_POP_ENTITY,
  exitGame: ExitGameInputHandler.STATE_EXIT_GAME,
  unlockByEntity: UnlockByEntityWithoutLockSystem.STATE_UNLOCK_BY_ENTITY,
  unlockByFuel: engine.UnlockByFuelSystem.STATE_UNLOCK_BY_FUEL,
  updateFuelUnlock: engine.UnlockResourceByFuelUpdateHandler.STATE_UPDATE_UNLOCK_RESOURCE,
  destroy: engine.DestroySystem.STATE_DESTROY,
};

export interface StepConditionOptions {
  eventGameManager: EventGameManager;
  entityFinder: engine.EntityFinder;
  mergeSystem: engine.MergeSystem;
  windowsHelper: Pick<WindowsHelper, 'getCurrentWindowKey'>;
}

/** The conditions that tutorials use to say when a step begins and ends. */
export function createStepConditions(options: StepConditionOptions): engine.ConditionTable {
  const { eventGameManager, entityFinder, mergeSystem, windowsHelper } = options;
  const simple: engine.ConditionTable = {
    state: new engine.StateTutorialStepCondition(states),
    hasResource: new HasResourceCondition(),
    resourceAmount: new ResourceAmountCondition(),
    energyPause: new EnergyPauseCondition(),
    activeEvent: new ActiveEventTutorialStepCondition({ eventGameManager }),
    levelUpRewardReceived: new LevelUpRewardReceivedCondition(),
    roomOpened: new RoomOpenedTutorialStepCondition(),
    availableEvent: new AvailableEventTutorialStepCondition({ eventGameManager }),
    hasEntity: new engine.HasEntityTutorialStepCondition({ entityFinder }),
    hasNotEntity: new HasNotEntityTutorialStepCondition({ entityFinder }),
    hasEmptyCell: new engine.HasEmptyCellTutorialStepCondition(),
    completedTaskCount: new CompletedTaskCountTutorialStepCondition(),
    firstItemStorage: new FirstItemStorageCondition(),
    input: new engine.InputTutorialStepCondition(),
    initState: new InitStateCondition(),
    // Despite its name, true while no window is open, no new level is being rewarded and no checks run.
    openedWindow: new OpenedWindowCondition(),
    taskPartState: new TaskPartStateTutorialStepCondition(),
    tutorialState: new TutorialStateTutorialStepCondition(),
    offerPurchased: new OfferPurchasedCondition(),
    hasOffer: new HasOfferCondition(),
    canMerge: new CanMergeEntitiesTutorialStepCondition({ entityFinder }),
    // Unlike `hasEmptyCell`, it ignores disabled cells and can ask for several.
    hasEmptyCells: new HasEmptyCellsTutorialStepCondition(),
    completedRoomTask: new RoomTaskCompletedTutorialStepCondition(),
    windowOpened: new WindowOpenedCondition(windowsHelper),
    BattlePassRewardCheck: new BattlePassRewardCheckStepCondition(eventGameManager),
    hasMergeableItem: new HasMergeableItemTutorialStepCondition({ mergeSystem }),
  };
  let table = simple;
  for (let depth = 0; depth < MAX_DEPTH; depth++) {
    table = {
      ...simple,
      composite: new engine.CompositeTutorialStepCondition(table),
      any: new AnyTutorialStepCondition(table),
      not: new NotTutorialStepCondition(table),
    };
  }
  return table;
}
