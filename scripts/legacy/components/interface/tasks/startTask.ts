import { globalEvents, globals } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { config } from '#scripts/configs/config';
import type { MetaTask } from '#scripts/configs/meta/roomRecord';
import type { TaskActionRequest, TaskActionResult } from '#scripts/meta/modules/meta-tasks/TaskActionRequest';
import { itemsOf } from '#scripts/meta/modules/meta-tasks/TaskList';
import type { PlacementOptions } from '../../meta/items/PlacementOptions';
import { ACTION_TASKS, ActionTasks, RoomEvents } from '../../meta/RoomEvents';
import '../../meta/roomNotes';
import { once } from '../../room-scene/waiting';
import type { RoomState } from '../../saved-data/SavedData';
import { userStorage } from '../../saved-data/userStorage';
import type { interfaceTaskItemMetaComponent } from './interfaceTaskItemMetaComponent';

/** Lets the room do the task of the row. `giveUp` is called when it stays open. */
export function startTask(row: interfaceTaskItemMetaComponent, giveUp: () => void): void {
  const task = row.taskConfig;
  const room = globals.currentRoom;
  if (!task || !room) giveUp();
  else if (task.actionId || task.actionName) playScene(row, task, room, giveUp);
  else placeItem(task, room, giveUp);
}

function playScene(
  row: interfaceTaskItemMetaComponent,
  task: MetaTask,
  room: RoomState,
  giveUp: () => void,
): void {
  const { actionId, actionName: name, taskId, isAnimateApproval } = task;
  const event = actionId ? ACTION_TASKS + actionId : ActionTasks.RUN;
  const onEnd = once((result?: TaskActionResult) => complete(row, task, room, giveUp, result));
  const request: TaskActionRequest = { name, taskId, isAnimateApproval, onEnd };
  if (globalEvents.hasListener(event)) globalEvents.emit(event, request);
  else {
    // The room goes on without the scene.
    console.error(`Nobody plays the scene of task ${taskId}: ${event}`);
    onEnd();
  }
}

function complete(
  { taskSpends, taskCost = 0, taskCostResource }: interfaceTaskItemMetaComponent,
  { taskId = 0, tasksGroupId }: MetaTask,
  room: RoomState,
  giveUp: () => void,
  { onlyTakeResource }: TaskActionResult = {},
): void {
  const entry = room.tasks?.[taskId];
  // Its scene may have been started twice; it is paid for once.
  if (!entry || entry.completed) return;
  const price = taskSpends ? taskCost : 0;
  const details = { source: 'taskInRoom', taskId, tasksGroupId };
  if (!userStorage.takeResource(taskCostResource, price, details) && price > 0) {
    giveUp();
    return;
  }
  if (onlyTakeResource) return;
  entry.completed = true;
  userStorage.save();
  globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
}

function placeItem(task: MetaTask, room: RoomState, giveUp: () => void): void {
  const matching = itemsOf(config.meta.roomsConfig[room.configId], task);
  const open = matching.filter(({ availableInFreeMode }) => room.tasksComplete || !availableInFreeMode);
  // A task must be possible, even if all its furniture was meant for later.
  const candidates = open.length > 0 ? open : matching;
  const item = candidates[Math.floor(Math.random() * candidates.length)];
  if (!item) {
    console.error(`No furniture for the task "${task.name}"`);
    giveUp();
    return;
  }
  const options: PlacementOptions = {
    animate: true,
    findSuitablePlace: true,
    fitting: true,
    taskConfig: task,
    panel: matching.length === 1 ? 'controls' : 'miniShop',
  };
  globalEvents.emit(RoomEvents.PLACE_ITEM, item.configId, options);
}
