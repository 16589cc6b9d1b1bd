import { CursorScenarioProducer } from '@quorvane/playrig';
import { EmitSystem, MergeHelpSystem, TutorialSystem } from '@quorvane/tesselix/engine';
import { MergeHelpAnimationBuilder } from '@quorvane/tesselix/view';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { INVENTORY_HINT } from '../../game/mergeHints';
import { CompleteTasksMergeHelpStrategy } from '../../hints/CompleteTasksMergeHelpStrategy';
import { SimilarNotTaskMergeHelpStrategy } from '../../hints/SimilarNotTaskMergeHelpStrategy';
import { TasksSystem } from '../../orders/TasksSystem';
import { InventoryMergeHelpAnimationBuilder } from '../../panels/inventory/InventoryMergeHelpAnimationBuilder';
import { SimilarMergeHelpAnimationBuilder } from '../../presentation/flights/SimilarMergeHelpAnimationBuilder';
import { HMTaskCompleteMergeHelpAnimationBuilder } from '../../presentation/orders/HMTaskCompleteMergeHelpAnimationBuilder';
import { TutorialAnalyticsActionBuilder, UpdateMergeManagerActionBuilder } from '../../presentation/reports';
import { EntityFilterDecoratorEmitAnimationBuilder } from '../../presentation/wrappers/conditionalAnimations';
import type { AnimationContext } from './AnimationContext';
import { on, type Stage } from './entries';

/** Stages for a board at rest: the next tutorial, whatever else is due, and a hint for an idle player. */
export function createClosingStages(context: AnimationContext): Stage[] {
  const { world, node, views, tutorial, sdks, eventGameManager } = context;
  const checkScene = () => new UpdateMergeManagerActionBuilder(world);
  // The items that complete these events. The scene checks the events when such an item is emitted, by a
  // generator or by a merge of other items. If the player merges it from its own line, a tutorial leads on.
  const requiredNewEntities = [EventNames.EASTER, EventNames.LONG_ORDER].flatMap(
    (name) => eventGameManager.getEventByName(name)?.config?.mergeItemIdToComplete ?? [],
  );
  const handInOrder = new HMTaskCompleteMergeHelpAnimationBuilder({
    taskCollectionView: views.orderList,
    cursorProducer: new CursorScenarioProducer({ targetResolver: tutorial.targetResolver }),
    timeoutNode: node,
  });
  return [
    [
      on(TutorialSystem.STATE_START_TUTORIAL_STEP, tutorial.builder),
      on(TutorialSystem.STATE_START_TUTORIAL_STEP, new TutorialAnalyticsActionBuilder({ sdks, world })),
    ],
    [on(TutorialSystem.STATE_COMPLETE_TUTORIAL, checkScene())],
    [on(TasksSystem.STATE_COMPLETE_TASK, checkScene())],
    [
      on(
        EmitSystem.STATE_EMIT,
        new EntityFilterDecoratorEmitAnimationBuilder({ builder: checkScene(), requiredNewEntities }),
      ),
    ],
    [
      on(
        MergeHelpSystem.STATE_HELP,
        new MergeHelpAnimationBuilder({
          [CompleteTasksMergeHelpStrategy.KEY]: handInOrder,
          [SimilarNotTaskMergeHelpStrategy.KEY]: new SimilarMergeHelpAnimationBuilder(),
          [INVENTORY_HINT]: new InventoryMergeHelpAnimationBuilder({
            inventoryNode: views.inventorySlot.node,
          }),
        }),
      ),
    ],
  ];
}
