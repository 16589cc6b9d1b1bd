import { globalEvents, type Node } from '@quorvane/stage';
import { report } from '#scripts/common/ask';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { service } from '#scripts/common/services';
import { firstAnswer, once } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import { Rewards } from '#scripts/configs/general/Rewards';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import type { MetaTask, RoomRecord } from '#scripts/configs/meta/roomRecord';
import { ActionTasks } from '../../meta/RoomEvents';
import type { RoomState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import { type Prizes, taskMetaHelper } from '../../services/taskMetaHelper';
import { isInRoom } from '../currentRoom';
import type { roomManagerMetaComponent } from '../roomManagerMetaComponent';
import { findTasksButton, findTasksPanel } from '../tasksWidgets';

/** Seconds. */
const LIST_TIMEOUT = 5;
const FLIGHT_TIMEOUT = 15;

const { itemFeatures, bottomItemLayers } = config.meta;

/** Tasks whose rewards are flying and haven't been reported as landed. They must not fly again. */
const flying = new WeakMap<RoomState, Set<number>>();

/** Gives each task of the room a saved entry if it has none. */
function addMissingEntries(room: RoomState, { tasks }: RoomRecord): void {
  room.tasks ??= {};
  for (const number of Object.keys(tasks).map(Number))
    room.tasks[number] ??= { completed: false, rewarded: false };
}

/** Returns the first task that is done but not paid, or nothing if the room's event pays for that one. */
export function findTaskToReward({ tasks = {} }: RoomState, roomConfig: RoomRecord): number | undefined {
  const numbers = Object.keys(roomConfig.tasks).map(Number);
  const first = numbers.find((number) => tasks[number]?.completed && !tasks[number].rewarded);
  return first !== undefined && roomConfig.disableReceiveRewardForTasks?.includes(first) ? undefined : first;
}

/**
 * Some rooms of events are complete with their last task, without a prize and thanks. Statistics hear of it
 * again in every later round of checks.
 */
export function checkInterfaceTasksComplete({ room, roomConfig }: roomManagerMetaComponent): void {
  if (!findTasksPanel()) return;
  addMissingEntries(room, roomConfig);
  const isDone = Object.values(room.tasks ?? {}).every(({ completed }) => completed);
  // A complete room pays for no more tasks, so unpaid ones come first.
  if (!isDone || findTaskToReward(room, roomConfig) !== undefined || !endsWithLastTask()) return;
  room.tasksComplete = true;
  room.tasksAwardReceived = true;
  reportComplete();
  userStorage.save();
}

export function reportComplete(): void {
  report('game:room', { type: 'complete', roomId: userStorage.getParam('currentRoomConfigId') });
}

const endsWithLastTask = (): boolean =>
  isInRoom(
    'officeParty',
    'officePartyNew',
    'gardenParty',
    'chilloutXmas',
    'makeoverRoom1',
    'makeoverRoom2',
    'makeoverRoom3',
    'makeoverRudurRoom1',
    'makeoverRudurRoom2',
    'makeoverRudurRoom3',
  );

/** Notes which tasks are done, and pays one of them. */
export async function checkTasksCompletion(manager: roomManagerMetaComponent): Promise<void> {
  const { room, roomConfig } = manager;
  const info = taskMetaHelper.getTasksGroupsInfo(roomConfig, { dontSaveAchievedGroupId: true });
  addMissingEntries(room, roomConfig);
  for (const [number, { tasksGroupId }] of Object.entries(roomConfig.tasks)) {
    const entry = room.tasks?.[Number(number)];
    if (entry && !entry.completed)
      entry.completed = info[tasksGroupId]?.[Number(number)]?.isCompleted === true;
  }
  // Noted at once: the next task may be done before the prizes are checked.
  if (hasJustReachedHalf(room, roomConfig)) room.halfTasksCompleted = true;
  // Building materials and old things make way for new furniture at once, not after its celebration.
  globalEvents.emit(ActionTasks.CHECK_COMPLETION);
  const number = findTaskToReward(room, roomConfig);
  if (number === undefined || room.tasksComplete) return;
  await flyRewards(manager, number);
  // The last task that had to be paid may have kept an event's room from being complete.
  if (manager.hasPaidTask) checkInterfaceTasksComplete(manager);
}

/** Whether half of the tasks are done, but fewer are paid yet, as they are paid one by one. */
function hasJustReachedHalf(
  { tasks = {} }: RoomState,
  { tasks: all, availPrizeForHalfTasks }: RoomRecord & Prizes,
): boolean {
  const half = Object.keys(all).length / 2;
  const done = Object.values(tasks).filter(({ completed }) => completed);
  const paid = done.filter(({ rewarded }) => rewarded);
  return availPrizeForHalfTasks !== false && done.length >= half && paid.length < half;
}

async function flyRewards(manager: roomManagerMetaComponent, taskId: number): Promise<void> {
  const { room, roomConfig } = manager;
  const flyingTasks = flying.get(room) ?? new Set();
  flying.set(room, flyingTasks);
  // Without a button or a panel to deliver them, the task keeps its rewards.
  if (flyingTasks.has(taskId) || !(findTasksButton() ?? findTasksPanel())) return;
  const task = roomConfig.tasks[taskId];
  const request = { type: Rewards.RoomTask, roomId: roomConfig.configId, taskId };
  const rewards = service('RewardManager').get(request);
  flyingTasks.add(taskId);
  await firstAnswer({
    waiter: manager,
    event: RoomSceneEvents.FLY_TASK_REWARDS,
    limit: FLIGHT_TIMEOUT,
    question: (answer) => {
      const land = once(() => {
        flyingTasks.delete(taskId);
        room.tasks![taskId].rewarded = true;
        userStorage.save();
        manager.notePaidTask();
        answer();
      });
      return [{ ...task, rewards }, findStart(manager, task), land];
    },
  });
}

/** Returns where the rewards fly from: the object of a story task, or the piece of furniture just placed. */
function findStart(
  { itemsManager }: roomManagerMetaComponent,
  { actionId, actionName, taskId, itemsGroups }: MetaTask,
) {
  if (actionId || actionName) {
    let startNode: Node | undefined;
    // Several may answer; the first one will do.
    const take = (node?: Node | false): void => {
      startNode ??= node || undefined;
    };
    if (actionId === 'checkCompositeItemsByTask') globalEvents.emit(ActionTasks.ANIMATION_ITEM, take);
    else globalEvents.emit(ActionTasks.ITEM_BY_TASK, taskId, take);
    return { startNode, isBottomLayerItem: false };
  }
  const item = itemsManager?.lastPlacedItem || undefined;
  if (!item?.isValid || !item.config || !itemsGroups.includes(item.config.group))
    return { startNode: undefined, isBottomLayerItem: false };
  const { layer, group, features } = item.config;
  const layers: readonly number[] = bottomItemLayers;
  // An umbrella stands among the items at the bottom, but is tall.
  const liesBelow = layers.includes(layer) && group !== itemGroups.umbrella;
  const isBottomLayerItem = liesBelow || features.includes(Number(itemFeatures.bottomItem));
  return { startNode: item.node, isBottomLayerItem };
}

export async function checkNewTasks(manager: roomManagerMetaComponent): Promise<void> {
  if (!findTasksButton()) return;
  const hasNew = await firstAnswer({
    waiter: manager,
    event: RoomSceneEvents.CHECK_NEW_TASKS,
    limit: LIST_TIMEOUT,
    question: (cb: (hasNew?: boolean) => void) => [{ cb }],
  });
  // New tasks have been noted in the record, so that they are new only once.
  if (hasNew) userStorage.save();
  globalEvents.emit(RoomSceneEvents.TASKS_LIST_UPDATE);
}

/** Updates the tasks panel and waits until it has moved, but only a few seconds. */
export async function checkInterfaceTasks(manager: roomManagerMetaComponent): Promise<void> {
  const panel = findTasksPanel();
  if (!panel) return;
  await new Promise<void>((resolve) => {
    const onTimeout = (): void => resolve();
    manager.scheduleOnce(onTimeout, LIST_TIMEOUT);
    const onEnd = (): void => {
      manager.unschedule(onTimeout);
      resolve();
    };
    panel.updateState({ onEnd });
  });
}
