import { DI } from '@quorvane/corebits';
import { BuyInventorySlotAction } from '#scripts/meta/actions/board/BuyInventorySlotAction';
import { ResetTasksCollectionAction } from '#scripts/meta/actions/board/ResetTasksCollectionAction';
import { UpdateEventGameResourceDependsAction } from '#scripts/meta/actions/event-levels/UpdateEventGameResourceDependsAction';
import { ResetGameTaskAction } from '#scripts/meta/actions/events/ResetGameTaskAction';
import { UpdateEventGameMergeItemsAction } from '#scripts/meta/actions/events/UpdateEventGameMergeItemsAction';
import { AddRewardToStorageAction } from '#scripts/meta/actions/rewards/AddRewardToStorageAction';
import { CompleteLongOrderAction } from '#scripts/meta/actions/rewards/CompleteLongOrderAction';
import { GiveRewardAction } from '#scripts/meta/actions/rewards/GiveRewardAction';
import { BackToLastRoom } from '#scripts/meta/actions/rooms/BackToLastRoom';
import { CopyingItemsIntoRoom } from '#scripts/meta/actions/rooms/CopyingItemsIntoRoom';
import { OpenEventRoom } from '#scripts/meta/actions/rooms/OpenEventRoom';
import { UpdateBattlePassTasksAction } from '#scripts/meta/actions/tasks/UpdateBattlePassTasksAction';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { caller } from '../ConfigShortcuts';
import { ACTIONS } from '../constants/ActionConstants';

const userStorage = DI.cfg('userStorage');
const eventGameManager = DI.cfg('EventGameManager');
const mergeGameManager = DI.cfg('MergeGameManager');
const mergeGameKeyResolver = DI.cfg('MergeGameKeyResolver');
const { SCENE_MANAGER_CHANGE_SCENE } = SceneManagerActionsConstants;

/** Actions that change the player's progress or lead to another room. */
export const gameActions = {
  [ACTIONS.GIVE_REWARD]: DI.instance(GiveRewardAction, {
    mergeGameManager,
    mergeGameKeyResolver,
    caller: caller([[GiveRewardAction.ADD_REWARD_TO_STORAGE, ACTIONS.ADD_REWARD_TO_STORAGE]]),
  }),
  [ACTIONS.ADD_REWARD_TO_STORAGE]: DI.instance(AddRewardToStorageAction, {
    userStorage,
    mergeGameKeyResolver,
  }),
  [ACTIONS.COMPLETE_LONG_ORDER]: DI.instance(CompleteLongOrderAction, {
    actionManager: DI.cfg('ActionManager'),
    eventGameManager,
  }),
  [ACTIONS.UPDATE_EVENT_GAME_RESOURCE_DEPENDS]: DI.instance(UpdateEventGameResourceDependsAction, {
    userStorage,
  }),
  [ACTIONS.UPDATE_BATTLE_PASS_TASKS]: DI.instance(UpdateBattlePassTasksAction, {
    userStorage,
    metaHelper: DI.cfg('metaHelper'),
  }),
  [ACTIONS.RESET_GAME_TASK]: DI.instance(ResetGameTaskAction, { taskGameManager: DI.cfg('TaskGameManager') }),
  [ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS]: DI.instance(UpdateEventGameMergeItemsAction, {
    userStorage,
    eventGameManager,
  }),
  [ACTIONS.BUY_INVENTORY_SLOT]: DI.instance(BuyInventorySlotAction, {
    userStorage,
    mergeGameManager,
    sdks: DI.cfg('sdks'),
    caller: caller([[BuyInventorySlotAction.CALLER_NO_RUBY, ACTIONS.SHOW_NO_RUBY_WINDOW]]),
  }),
  [ACTIONS.RESET_TASKS_COLLECTION]: DI.instance(ResetTasksCollectionAction, { userStorage }),
  [ACTIONS.COPYING_ITEMS_INTO_ROOM]: DI.instance(CopyingItemsIntoRoom, { userStorage }),
  [ACTIONS.BACK_TO_LAST_ROOM]: DI.instance(BackToLastRoom, {
    userStorage,
    mergeGameManager,
    caller: caller([[BackToLastRoom.CALLER_LOAD_SCENE, SCENE_MANAGER_CHANGE_SCENE]]),
  }),
  [ACTIONS.OPEN_ROOM]: DI.instance(OpenEventRoom, {
    userStorage,
    eventGameManager,
    caller: caller([[OpenEventRoom.CALLER_LOAD_SCENE, SCENE_MANAGER_CHANGE_SCENE]]),
  }),
};
