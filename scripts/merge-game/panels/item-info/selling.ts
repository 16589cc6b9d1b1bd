import {
  type Entity,
  LockComponent,
  RemoveOnEmitComponent,
  SimilarMergeHelpStrategy,
  type World,
} from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { CustomMergeStrategy } from '../../merging/CustomMergeStrategy';
import { TaskCollectionManagerComponent } from '../../orders/TaskCollectionManagerComponent';
import { gridOf } from '../../presentation/toolkit/boardPlaces';
import { SellingDisabledComponent } from '../../unlock/SellingDisabledComponent';
import { definitionOf } from './definitions';

const { generator: GENERATOR } = config.merge.types;
const { storage: STORAGE } = config.merge.places;
/** On the board with these orders, players can sell from the start. */
const WINTER_TASKS = 'christmasCourtyard';
/** Locks under which a generator can't be sold. */
const UNSELLABLE_LOCKS = ['timer', 'delayTimer', 'bubble', 'bubbleAd', 'lockByChargeSpend'];
/** Locks under which a generator is of no use yet. */
const UNUSABLE_LOCKS = ['web', 'bubble', 'bubbleAd'];
const merging = new CustomMergeStrategy();

/** Whether the player may sell the item now. New players first have to learn what items are for. */
export function isSellingAvailable(world: World | null, item: Entity): boolean {
  if (!world || item.getEnabledComponent(SellingDisabledComponent.KEY)) return false;
  if (!isSellingUnlocked(world)) return false;
  return service('mergeHelper').getMergeItemTypeById(item.type) !== GENERATOR || isGeneratorSellable(item);
}

/** Whether the player may sell items at all: because they know how, or because the board is stuck. */
export const isSellingUnlocked = (world: World): boolean =>
  hasLearntToSell() || hasCompletedEnoughOrders(world) || isStuck(world);

/** Also true during the lesson, in which the player sells an item. */
function hasLearntToSell(): boolean {
  const userStorage = service('userStorage');
  return (
    userStorage.isTutorialActiveAndIncomplete('sell') ||
    userStorage.isTutorialCompleted('sell') ||
    service('MergeGameManager').getCurrentGameTasksKey() === WINTER_TASKS
  );
}

function hasCompletedEnoughOrders(world: World): boolean {
  const orders = world.getComponent(TaskCollectionManagerComponent.KEY);
  const collection = orders?.getTaskCollection(orders.getCurrentGameTasksKey());
  if (!collection) return false;
  const params = service('MergeGameManager').getCurrentGameParams();
  const level = service('userStorage').getResource(config.general.resources.experienceLevel);
  // From `minLevelForEnableSelling` on, a tutorial teaches selling instead.
  return (
    level < params.minLevelForEnableSelling &&
    collection.completedCount >= params.minCompletedTasksForEnableSelling
  );
}

/** On a full board where nothing merges any more, only a sale makes room again. */
export function isStuck(world: World): boolean {
  const grid = gridOf(world);
  if (!grid || grid.findCell(({ isEmpty }) => isEmpty)) return false;
  return !new SimilarMergeHelpStrategy({ world, mergeSystem: merging }).getHelp();
}

/** A generator can be sold only if the player keeps one that is at least as good. */
function isGeneratorSellable(item: Entity): boolean {
  const lock = item.getEnabledComponent(LockComponent.KEY);
  if (lock && UNSELLABLE_LOCKS.includes(lock.type)) return false;
  // A generator that disappears after its last item isn't worth keeping.
  if (item.getEnabledComponent(RemoveOnEmitComponent.KEY)) return true;
  const { entityLine, level = 0 } = definitionOf(item.type);
  return Object.values(service('userStorage').getMergeItems()).some(({ uid, id, place, state }) => {
    const other = definitionOf(String(config.merge.items[id]));
    const lockType = state?.components?.['lock']?.['type'];
    return (
      uid !== item.id &&
      place !== STORAGE &&
      other.entityLine === entityLine &&
      (other.level ?? 0) >= level &&
      !UNUSABLE_LOCKS.includes(String(lockType))
    );
  });
}
