// Does a task in the room.

import { globalEvents, globals } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import { once } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import type { MetaTask } from '#scripts/configs/meta/roomRecord';
import type { PlacementOptions } from '#scripts/legacy/components/meta/items/PlacementOptions';
import { ACTION_TASKS, ActionTasks, RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import { type AnyTask, isActionTask, itemsOf, markCompleted, priceOf } from './TaskList';

/** What a story task hands to the code that plays its scene. */
export interface TaskActionRequest {
  /** The scene in `storyScenes`, if the task has one instead of an action. */
  name?: string;
  taskId?: number;
  /** The people cheer when the room has changed. */
  isAnimateApproval?: boolean;
  /** Called once, when the scene is over: pays and completes the task. */
  onEnd?(result?: TaskActionResult): void;
}

export interface TaskActionResult {
  /** The scene completes the task itself. Has no effect on a task that costs nothing. */
  onlyTakeResource?: boolean;
}

/**
 * Lets the room do a task. A scene is played and then paid for; returns false if the player can't pay by
 * then. Furniture is only put on trial, and the player decides afterwards; returns false if there is none.
 */
export async function startTask(
  taskId: number,
  task: AnyTask,
  play: (request: TaskActionRequest) => unknown = playInRoom(task),
): Promise<boolean> {
  if (!isActionTask(task)) return placeItem(task);
  const { actionName: name, isAnimateApproval } = task;
  return new Promise((resolve, reject) => {
    // Several parts of a room may answer; the task is paid for once.
    const onEnd = once((result?: TaskActionResult) => resolve(complete(taskId, task, result)));
    Promise.resolve(play({ name, taskId, isAnimateApproval, onEnd })).catch(reject);
  });
}

function sceneOf({ actionId }: AnyTask): string {
  const event = actionId ? ACTION_TASKS + actionId : ActionTasks.RUN;
  // Where no furniture shows the change, the room itself does.
  const isShownByRoom = event === ActionTasks.COMPOSITE_ITEMS && !globalEvents.hasListener(event);
  return isShownByRoom ? ActionTasks.CHECK_COMPLETION : event;
}

const playInRoom =
  (task: AnyTask) =>
  (request: TaskActionRequest): void => {
    const event = sceneOf(task);
    if (globalEvents.hasListener(event)) globalEvents.emit(event, request);
    else {
      // The task is completed without its scene.
      console.error(`No listener plays the scene of the task "${task.name}": ${event}`);
      request.onEnd?.();
    }
  };

async function complete(
  taskId: number,
  task: AnyTask,
  { onlyTakeResource }: TaskActionResult = {},
): Promise<boolean> {
  const state = globals.currentRoom ?? service('userStorage').getCurrentRoom();
  const room = config.meta.roomsConfig[state.configId];
  // Its scene may have been started twice.
  if (state.tasks?.[taskId]?.completed) return true;
  const price = task.notSpending ? null : priceOf(room, task);
  if (price && !service('userStorage').haveResource(price.type, price.amount)) return false;
  const isCompletedByScene = price && onlyTakeResource;
  // Before the payment, so that no save can contain the payment without the completed task.
  if (!isCompletedByScene) markCompleted(state, room, taskId);
  const details = { source: 'taskInRoom', taskId, tasksGroupId: task.tasksGroupId };
  if (price) service('userStorage').takeResource(price.type, price.amount, details, false);
  service('userStorage').save();
  if (isCompletedByScene) return true;
  globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  globalEvents.emit(InterfaceEvents.TASKS_LIST_NEW_MARK);
  return true;
}

function placeItem(task: AnyTask): boolean {
  const state = globals.currentRoom ?? service('userStorage').getCurrentRoom();
  const matching = itemsOf(config.meta.roomsConfig[state.configId], task);
  const open = matching.filter(({ availableInFreeMode }) => state.tasksComplete || !availableInFreeMode);
  // A task must be possible, even if all its furniture was meant for later.
  const candidates = open.length > 0 ? open : matching;
  const item = candidates[Math.floor(Math.random() * candidates.length)];
  if (!item) {
    console.error(`No furniture for the task "${task.name}"`);
    return false;
  }
  const options: PlacementOptions = {
    animate: true,
    findSuitablePlace: true,
    fitting: true,
    taskConfig: task as MetaTask,
    panel: matching.length === 1 ? 'controls' : 'miniShop',
  };
  globalEvents.emit(RoomEvents.PLACE_ITEM, item.configId, options);
  return true;
}
