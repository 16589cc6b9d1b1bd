import { CursorScenarioProducer } from '@quorvane/playrig';
import { EmitSystem, MergeHelpSystem, TutorialSystem } from '@quorvane/tesselix/engine';
import { MergeHelpAnimationBuilder } from '@quorvane/tesselix/view';
import { EventNames } from '../../../configs/event-games/EventNames';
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

/**
 * Stages for when the board has come to rest: the next tutorial, whatever else is due, and a hint for an idle
 * player.
 */
export function createClosingStages(context: AnimationContext): Stage[] {
  const { world, node, views, tutorial, sdks, eventGameManager } = context;
  const lookForMore = () => new UpdateMergeManagerActionBuilder(world);
  // When one of these items appears, its event is complete, and the scene has to check it.
  const requiredNewEntities = [EventNames.EASTER, EventNames.LONG_ORDER].flatMap(
    (name) => eventGameManager.getEventByName(name)?.config?.mergeItemIdToComplete ?? [],
  );
  const handInOrder = new HMTaskCompleteMergeHelpAnimationBuilder({
    cursorProducer: new CursorScenarioProducer({ targetResolver: tutorial.targetResolver }),
    timeoutNode: node,
  });
  return [
    [
      on(TutorialSystem.STATE_START_TUTORIAL_STEP, tutorial.builder),
      on(TutorialSystem.STATE_START_TUTORIAL_STEP, new TutorialAnalyticsActionBuilder({ sdks, world })),
    ],
    [on(TutorialSystem.STATE_COMPLETE_TUTORIAL, lookForMore())],
    [on(TasksSystem.STATE_COMPLETE_TASK, lookForMore())],
    [
      on(
        EmitSystem.STATE_EMIT,
        new EntityFilterDecoratorEmitAnimationBuilder({ builder: lookForMore(), requiredNewEntities }),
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
