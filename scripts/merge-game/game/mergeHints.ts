import { globals } from '@quorvane/stage';
import * as engine from '@quorvane/tesselix/engine';
import { GameFlags } from '#scripts/common/GameFlags';
import { service } from '#scripts/common/services';
import { CompleteTasksMergeHelpStrategy } from '../hints/CompleteTasksMergeHelpStrategy';
import { SimilarNotTaskMergeHelpStrategy } from '../hints/SimilarNotTaskMergeHelpStrategy';
import type { BoardContext } from './BoardContext';

/** Key by which the scene shows the hint to put something into the inventory. */
export const INVENTORY_HINT = 'Inventory';

/** Hints for an idle player. If several apply, the first one is shown. */
export function createMergeHints(kit: BoardContext): Record<string, engine.MergeHelpStrategy> {
  const { world, dragStatus, entityFinder } = kit;
  const every = (inactiveEverySeconds: number, hint: engine.MergeHelpStrategy) =>
    new engine.InactiveEveryMergeHelpStrategy({
      world,
      inactiveEverySeconds,
      mergeHelpStrategy: new engine.TutorialInactiveMergeHelpStrategy({ world, mergeHelpStrategy: hint }),
    });
  const nothingDragged = { check: () => !dragStatus.isInDrag() };
  const similar = new SimilarNotTaskMergeHelpStrategy({
    world,
    mergeSystem: kit.get(engine.MergeSystem.KEY),
  });
  const toInventory = new engine.EntitiesMergeHelpStrategy({
    world,
    entityFinder,
    conditions: [
      // Not a generator, not wanted by an order, and not waiting for fuel.
      {
        enabledComponents: ['inventoryItem'],
        disabledComponents: ['emitOnTap', 'cellTask', 'unlockByFuel'],
        compositeComponentsCondition: true,
      },
    ],
    randomEntity: true,
    forcePrevRandomEntity: true,
    gridCondition: { full: true },
  });
  return {
    [CompleteTasksMergeHelpStrategy.KEY]: every(4, new CompleteTasksMergeHelpStrategy({ world })),
    [SimilarNotTaskMergeHelpStrategy.KEY]: every(
      2,
      new engine.ConditionalMergeHelpStrategy({ conditions: [nothingDragged], mergeHelpStrategy: similar }),
    ),
    [INVENTORY_HINT]: every(
      2,
      new engine.ConditionalMergeHelpStrategy({
        conditions: [
          { check: () => !globals[GameFlags.WINDOW_IS_OPEN] },
          { check: () => service('userStorage').isAvailablePlaceInInventory() },
          { check: () => service('userStorage').isTutorialCompleted('inventory') },
          nothingDragged,
        ],
        mergeHelpStrategy: toInventory,
      }),
    ),
  };
}
