import type { ActionId } from '@quorvane/playrig';
import * as engine from '@quorvane/tesselix/engine';
import { PopUpMessageAnimationBuilder } from '@quorvane/tesselix/view';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { CollectResourceInputHandler } from '../../input/CollectResourceInputHandler';
import { InventoryPopUpAnimationBuilder } from '../../panels/inventory/InventoryPopUpAnimationBuilder';
import { EntityInfoAnimationBuilder } from '../../panels/item-info/EntityInfoAnimationBuilder';
import { RemoveEntitySelectionAnimationBuilder } from '../../presentation/flights/leaving';
import { AccumulatorAnimationBuilder } from '../../presentation/marks';
import { BoxAnalyticsActionBuilder, MarkMergeItemActionBuilder } from '../../presentation/reports';
import { OnEmitValidatorActionBuilder } from '../../presentation/wrappers/conditionalAnimations';
import {
  RunActionActionBuilder,
  ShowEventProgressInfoActionBuilder,
  ShowNoResourceWindowActionBuilder,
} from '../../presentation/wrappers/gameActions';
import { AccumulateSoundDecoratorActionBuilder } from '../../presentation/wrappers/withSound';
import { UnlockByResourcesSystem } from '../../unlock/UnlockByResourcesSystem';
import type { AnimationContext } from './AnimationContext';
import { on, type Stage } from './entries';
import { NON_ITEM_TYPES } from './lockStages';

const { Input } = engine;

/** After these inputs, the panel shows what is now in their cell. If that is nothing, it is cleared. */
const triggerInputs: engine.InputType[] = [
  Input.TYPE_RAW,
  Input.TYPE_DRAG_START,
  Input.TYPE_DROP,
  engine.SaleInputHandler.INPUT_TYPE_SALE,
  engine.ActivationInputHandler.INPUT_TYPE_ACTIVATE,
  engine.InventoryInputHandler.INPUT_TYPE_ADD_ITEM,
  engine.InventoryInputHandler.INPUT_TYPE_GET_ITEM,
  engine.TaskInputHandler.INPUT_TYPE,
  CollectResourceInputHandler.INPUT_TYPE,
  engine.EntityPoolInputHandler.INPUT_TYPE_POP_ENTITY,
];

/** Stages for what the panels, messages and windows show. */
export function createPanelStages({ world, views, actionManager, sdks }: AnimationContext): Stage[] {
  const { EmitSystem, EntityPoolSystem, InventorySystem, AccumulateSystem } = engine;
  const { itemPanel, selection, grid, popUps, inventoryPopUp } = views;
  const offerSlot = new InventoryPopUpAnimationBuilder({
    world,
    inventoryPopUp,
    gridCheckStates: [EmitSystem.STATE_EMIT, EntityPoolSystem.STATE_POP_ENTITY],
  });
  // Plays no sounds so far, as none are given for the steps of filling up.
  const accumulated = new AccumulateSoundDecoratorActionBuilder(new AccumulatorAnimationBuilder());
  const run = (action: ActionId, options?: object) =>
    new RunActionActionBuilder({ actionManager, action, options });
  return [
    [on(engine.InputSystem.STATE, new EntityInfoAnimationBuilder(itemPanel, triggerInputs))],
    [
      on(
        engine.RemoveSystem.STATE,
        new RemoveEntitySelectionAnimationBuilder({
          entityInfoView: itemPanel,
          cellSelectionView: selection,
          gridView: grid,
        }),
      ),
    ],
    [
      on(
        engine.RemoveOnMergeNeighborSystem.STATE_REMOVE_ON_MERGE_NEIGHBOR,
        new BoxAnalyticsActionBuilder({ sdks }),
      ),
    ],
    [
      on(
        engine.EntitySystem.STATE_PERMANENT_CREATE_ENTITY,
        new MarkMergeItemActionBuilder({ excludeTypes: NON_ITEM_TYPES }),
      ),
    ],
    [on(UnlockByResourcesSystem.STATE_NO_RESOURCE, new ShowNoResourceWindowActionBuilder())],
    [on(engine.InputSystem.STATE, new ShowEventProgressInfoActionBuilder())],
    [on(engine.PopUpMessageSystem.STATE_SHOW_MESSAGE, new PopUpMessageAnimationBuilder(popUps))],
    [
      on(InventorySystem.STATE_NO_ADD_ITEM, offerSlot),
      on(InventorySystem.STATE_ADD_ITEM, offerSlot),
      on(EmitSystem.STATE_EMIT, offerSlot),
      on(EntityPoolSystem.STATE_POP_ENTITY, offerSlot),
    ],
    // The item can't leave the inventory until the player has made room on the board.
    [on(InventorySystem.STATE_NO_EMPTY_CELL, run(ACTIONS.CLOSE_ALL_WINDOWS))],
    [
      on(
        engine.SelectEntityProbabilitySystem.STATE_SELECT_ENTITY_PROBABILITY,
        run(ACTIONS.SHOW_SELECT_ITEM_WINDOW_ACTION, { world }),
      ),
    ],
    [
      on(
        EmitSystem.STATE_VALIDATE_ERROR,
        new OnEmitValidatorActionBuilder({
          validatorError: engine.ResourceEmitValidator.VALIDATE_ERROR_NO_RESOURCE,
          builder: run(ACTIONS.TRY_SHOW_ENERGY_WINDOW),
        }),
      ),
    ],
    [
      on(AccumulateSystem.STATE_ACCUMULATE, accumulated),
      on(AccumulateSystem.STATE_RESET_ACCUMULATE, accumulated),
    ],
  ];
}
