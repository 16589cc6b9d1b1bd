import * as engine from '@quorvane/tesselix/engine';
import {
  GameActionBuilder,
  RewardNodeFadeAnimationCreator,
  RewardSaleAnimationBuilder,
  SequenceAnimationCreator,
} from '@quorvane/tesselix/view';
import {
  LocalRewardAnimationBuilder,
  TapRewardAnimationBuilder,
} from '#scripts/common/rewards/rewardAnimationBuilders';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { EffectName } from '#scripts/configs/general/sounds';
import { GridNodeGetter } from '#scripts/getters/boardGetters';
import { AccelerateSystem } from '../../boosters/AccelerateSystem';
import { MergeBoosterSystem } from '../../boosters/MergeBoosterSystem';
import { SeparateSystem } from '../../boosters/SeparateSystem';
import { FindEntitySystem } from '../../entities/FindEntitySystem';
import { HMEntityPoolSystem } from '../../entities/HMEntityPoolSystem';
import { GenerateResourceOnTapSystem } from '../../event-resources/GenerateResourceOnTapSystem';
import { EventBarScrollAnimationCreator } from '../../panels/event-bar/EventBarScrollAnimationCreator';
import { AddItemToInventoryAnimationBuilder } from '../../panels/inventory/AddItemToInventoryAnimationBuilder';
import { GetItemFromInventoryAnimationBuilder } from '../../panels/inventory/GetItemFromInventoryAnimationBuilder';
import {
  MergeBoosterHideBlackoutAnimationBuilder,
  MergeBoosterShowBlackoutAnimationBuilder,
} from '../../presentation/blackout';
import { SeparateMoveAnimationBuilder } from '../../presentation/flights/emitted';
import { GlowAnimationBuilder } from '../../presentation/flights/GlowAnimationBuilder';
import { RemoveEntityAnimationBuilder, UndoSaleAnimationBuilder } from '../../presentation/flights/leaving';
import {
  CollectResourcePrefabAnimationConfigurator,
  PrefabAnimationBuilder,
  PrefabAnimationBuilderHandler,
  PrefabAnimationCreator,
} from '../../presentation/flights/prefabs';
import {
  PopItemFromStorageActionAnimationBuilder,
  PopItemFromStorageAnimationBuilder,
} from '../../presentation/flights/storage';
import { RemoveByTimerExpiredAnimationBuilder } from '../../presentation/locks/RemoveByTimerExpiredAnimationBuilder';
import { AccelerateTimerAnimationBuilder } from '../../presentation/locks/timers';
import { ChargeSpentAnimationBuilder } from '../../presentation/reports';
import { CollectSoundDecoratorActionBuilder } from '../../presentation/wrappers/withSound';
import type { AnimationContext } from './AnimationContext';
import { inBackground, on, type Stage, withSound } from './entries';

const resourceSounds: Readonly<Record<number, EffectName>> = {
  [resourcesEnum.money]: 'earnMoney',
  [resourcesEnum.crystal]: 'earnCrystal',
  [resourcesEnum.energy]: 'earnEnergy',
  [resourcesEnum.experiencePoint]: 'earnExperience',
  [resourcesEnum.halloweenPoint]: 'earnHalloweenPoint',
  [resourcesEnum.eventEnergy]: 'earnEnergy',
};

/** Stages for items that change, pay, leave, or come from beside the board. */
export function createItemStages(context: AnimationContext): Stage[] {
  const { world, game, views } = context;
  const { InventorySystem } = engine;
  const { itemPanel, inventorySlot, storage } = views;
  return [
    [
      on(SeparateSystem.STATE, new SeparateMoveAnimationBuilder(world)),
      on(AccelerateSystem.STATE, new AccelerateTimerAnimationBuilder(itemPanel)),
      ...createBlackoutEntries(context),
    ],
    createRewardStage(context),
    [
      ...createSaleEntries(context),
      on(engine.RemoveOnEmitSystem.STATE_REMOVE_ON_EMIT, new RemoveEntityAnimationBuilder()),
      on(FindEntitySystem.STATE_ENTITIES_FOUND, inBackground(new GlowAnimationBuilder())),
    ],
    [
      on(
        engine.RemoveByTimerExpiredSystem.STATE_REMOVE_BY_TIMER_EXPIRED,
        new RemoveByTimerExpiredAnimationBuilder(),
      ),
    ],
    [
      on(
        InventorySystem.STATE_ADD_ITEM,
        withSound(new AddItemToInventoryAnimationBuilder(inventorySlot), 'drop'),
      ),
      on(InventorySystem.STATE_GET_ITEM, new GetItemFromInventoryAnimationBuilder(inventorySlot, game)),
    ],
    [on(HMEntityPoolSystem.STATE_POP_ENTITY, new PopItemFromStorageAnimationBuilder(storage, world))],
    [on(HMEntityPoolSystem.STATE_POP_ENTITY_ACTION, new PopItemFromStorageActionAnimationBuilder(storage))],
    [on(engine.ChargeSystem.STATE_CHARGE_SPENT, new ChargeSpentAnimationBuilder())],
    [
      on(
        engine.UnlockResourceByFuelUpdateHandler.STATE_UPDATE_UNLOCK_RESOURCE,
        withSound(new GameActionBuilder({}), 'addFuel'),
      ),
    ],
  ];
}

/**
 * While a booster or fuel is dragged, only the board, the item panel and the inventory stay bright, and on the
 * board only the items that it can act on.
 */
function createBlackoutEntries({ world, views, backdropManager }: AnimationContext): Stage {
  const { grid, itemPanel: entityInfo, inventorySlot } = views;
  const nodes = [grid.node, entityInfo.node, inventorySlot.node];
  const common = { world, duration: 0.2, backdropManager, entityInfo };
  const hide = () => new MergeBoosterHideBlackoutAnimationBuilder({ ...common, unhighlight: nodes });
  return [
    on(
      MergeBoosterSystem.STATE_SHOW_BLACKOUT,
      new MergeBoosterShowBlackoutAnimationBuilder({ ...common, highlight: nodes }),
    ),
    on(MergeBoosterSystem.STATE_HIDE_BLACKOUT, hide()),
    // Set when any item is dropped on the inventory. For a booster, the state above isn't set then.
    on(engine.InventorySystem.STATE_DO_ADD_ITEM, hide()),
  ];
}

function createRewardStage({ world, views, rewardFlights }: AnimationContext): Stage {
  const COLLECTED = engine.OnTapCollectMultipleResourcesSystem.STATE_COLLECT_RESOURCES;
  const scroll = () => new EventBarScrollAnimationCreator(views.eventBar);
  const burst = new PrefabAnimationBuilder(
    new PrefabAnimationBuilderHandler({
      animationCreator: new PrefabAnimationCreator({
        prefabConfigurator: new CollectResourcePrefabAnimationConfigurator(),
        prefab: 'resources/merge/prefabs/collectResource',
        animationKey: 'highlight',
        scaleFactor: 1,
      }),
    }),
    new GridNodeGetter(world, engine.ComponentKeys.tiles),
  );
  const collect = new LocalRewardAnimationBuilder({
    animationCreator: new SequenceAnimationCreator([
      [scroll(), new RewardNodeFadeAnimationCreator(), rewardFlights],
    ]),
  });
  return [
    on(COLLECTED, burst),
    on(COLLECTED, new CollectSoundDecoratorActionBuilder(collect, { resourceSounds })),
    on(
      GenerateResourceOnTapSystem.RESOURCE_GENERATED,
      new TapRewardAnimationBuilder({
        animationCreator: new SequenceAnimationCreator([[scroll(), rewardFlights]]),
      }),
    ),
  ];
}

function createSaleEntries({ rewardFlights }: AnimationContext): Stage {
  const payment = new SequenceAnimationCreator([[new RewardNodeFadeAnimationCreator(), rewardFlights]]);
  return [
    on(engine.SaleSystem.STATE_SALE, withSound(new RemoveEntityAnimationBuilder(), 'entitySold')),
    on(engine.SaleSystem.STATE_SALE, new RewardSaleAnimationBuilder({ animationCreator: payment })),
    on(engine.SaleSystem.STATE_UNDO_SALE, new UndoSaleAnimationBuilder()),
  ];
}
