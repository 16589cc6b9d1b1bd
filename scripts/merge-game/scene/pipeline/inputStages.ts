import { CursorScenarioProducer } from '@quorvane/playrig';
import * as engine from '@quorvane/tesselix/engine';
import { GameActionBuilder } from '@quorvane/tesselix/view';
import { DragInputStatusDragHandler } from '../../drag/DragInputStatusDragHandler';
import { TasksSystem } from '../../orders/TasksSystem';
import { InventoryMergeHelpAnimationBuilder } from '../../panels/inventory/InventoryMergeHelpAnimationBuilder';
import { DragAnimationBuilder, DropMoveAnimationBuilder } from '../../presentation/flights/hand';
import { CompleteCellTaskAnimationBuilder } from '../../presentation/orders/CompleteCellTaskAnimationBuilder';
import { EndTaskHelpAnimationBuilder } from '../../presentation/orders/HMTaskCompleteMergeHelpAnimationBuilder';
import { CleanTaskAnimationBuilder, CreateTaskAnimationBuilder } from '../../presentation/orders/orderList';
import { UpdateCellTaskAnimationBuilder } from '../../presentation/orders/wantedItems';
import { TutorialAnalyticsActionBuilder } from '../../presentation/reports';
import { TouchSoundActionBuilder } from '../../presentation/touch';
import { ConditionalAnimationBuilder } from '../../presentation/wrappers/conditionalAnimations';
import type { AnimationContext } from './AnimationContext';
import { inBackground, instead, on, type Stage, withSound } from './entries';

/** Results of a tap that have their own sound. */
const STATES_WITH_OWN_SOUND = [
  engine.EmitSystem.STATE_EMIT,
  engine.OnTapCollectMultipleResourcesSystem.STATE_COLLECT_RESOURCES,
  engine.PopUpMessageSystem.STATE_SHOW_MESSAGE,
];

/** Seconds until an item from elsewhere has landed and may be marked. */
const LANDING_DELAY = 0.7;

/** Stages for how tutorials and orders respond to an input, then for the item that the player moved. */
export function createInputStages({ world, views, activeEvents, sdks, tutorial }: AnimationContext): Stage[] {
  const { DragSystem, InventorySystem, TutorialSystem } = engine;
  const { orderList, inventorySlot, effectsLayer } = views;
  // One builder for all entries, because each builder leaves out its first sound.
  const orderMarks = new UpdateCellTaskAnimationBuilder({
    world,
    taskCollectionView: orderList,
    delayStates: [
      {
        state: InventorySystem.STATE_GET_ITEM,
        ignoreStates: [InventorySystem.STATE_ADD_ITEM],
        delay: LANDING_DELAY,
      },
      { state: engine.EntityPoolSystem.STATE_POP_ENTITY, delay: LANDING_DELAY },
    ],
  });
  const endInventoryHint = () =>
    new InventoryMergeHelpAnimationBuilder({ inventoryNode: inventorySlot.node, removeTweensByTag: true });
  const land = (duration: number) => new DropMoveAnimationBuilder(world, { duration });
  const dropUnlessMerged = new ConditionalAnimationBuilder({
    world,
    builder: instead(withSound(land(0.1), 'drop')),
    blockingStates: [engine.MergeSystem.STATE_MERGE],
  });
  const completeOrder = new CompleteCellTaskAnimationBuilder({
    world,
    taskCollectionView: orderList,
    inventorySlotView: inventorySlot,
    effectsLayer,
    activeEvents,
  });
  const endOrderHint = new EndTaskHelpAnimationBuilder(
    new CursorScenarioProducer({ targetResolver: tutorial.targetResolver }),
  );
  return [
    [
      on(
        engine.InputSystem.STATE,
        new TouchSoundActionBuilder({ world, skipOnStates: STATES_WITH_OWN_SOUND }),
      ),
      on(DragSystem.STATE_DRAG_START, withSound(new GameActionBuilder({}), 'select')),
    ],
    [
      on(TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP, tutorial.builder),
      on(TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP, new TutorialAnalyticsActionBuilder({ sdks, world })),
    ],
    [
      on(TasksSystem.STATE_COMPLETE_TASK, inBackground(completeOrder)),
      on(TasksSystem.STATE_COMPLETE_TASK, endOrderHint),
    ],
    [on(TasksSystem.STATE_DO_UPDATE_TASKS, new CleanTaskAnimationBuilder(orderList))],
    [on(TasksSystem.STATE_CREATE_TASKS, inBackground(new CreateTaskAnimationBuilder(orderList)))],
    [on(TasksSystem.STATE_UPDATE_TASKS, orderMarks)],
    [on(DragInputStatusDragHandler.STATE_DRAG, instead(new DragAnimationBuilder(world)))],
    [on(DragSystem.STATE_MOVE, endInventoryHint()), on(DragSystem.STATE_DRAG_START, endInventoryHint())],
    [
      on(DragSystem.STATE_DROP, dropUnlessMerged),
      on(DragSystem.STATE_MOVE, instead(land(0.2))),
      on(DragSystem.STATE_DRAG_START, orderMarks),
      on(DragSystem.STATE_DROP, orderMarks),
      on(InventorySystem.STATE_GET_ITEM, orderMarks),
      on(InventorySystem.STATE_ADD_ITEM, orderMarks),
      on(InventorySystem.STATE_NO_ADD_ITEM, land(0.2)),
      on(InventorySystem.STATE_NO_ADD_ITEM, orderMarks),
      on(InventorySystem.STATE_INVALID_ITEM, land(0.2)),
      on(InventorySystem.STATE_INVALID_ITEM, orderMarks),
    ],
  ];
}
