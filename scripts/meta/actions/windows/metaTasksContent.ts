import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import { roomTaskProgress } from '#scripts/legacy/components/services/roomTaskProgress';
import type { MetaTasksManager, TasksSync } from '../../modules/meta-tasks/MetaTasksManager';
import { firstItemOf, itemsOf, type TaskListEntry } from '../../modules/meta-tasks/TaskList';
import { taskTitle } from '../../modules/meta-tasks/taskTitle';
import type { MetaTaskRow, MetaTasksContent, TasksProgress } from '../../windows/meta-tasks/MetaTasksContent';
import type { RoomThing } from '../../windows/meta-tasks/RoomThingComponent';

type Tasks = Pick<
  MetaTasksManager,
  'getCurrentRoomConfig' | 'getCurrentRoomState' | 'getNextRoomStatus' | 'syncCurrentRoomTasks'
>;

/**
 * After a completed task, the bar starts this far below its former value, as a share of its length. It then
 * grows by more than the task has brought, which is easier to see.
 */
const START_OFFSET = 0.06;

/**
 * Returns the next room, or that there is none yet, or the tasks of this room. Reading the tasks also saves
 * which of them the window has shown as completed.
 */
export function metaTasksContent(tasks: Tasks): MetaTasksContent {
  const { hasRoomToOpen, nextRoomId } = tasks.getNextRoomStatus();
  const roomConfig = tasks.getCurrentRoomConfig();
  const room = { nextRoomId, showComingSoon: false, isEventComingSoon: false, roomConfig };
  if (nextRoomId !== null) return room;
  const { tasksAwardReceived, tasksHalfAwardReceived, items } = tasks.getCurrentRoomState();
  // Only rooms of the story have a `rank` and end with a closing task, which opens the next room.
  if (tasksAwardReceived && !(hasRoomToOpen && roomConfig.rank))
    return { ...room, showComingSoon: true, ...comingSoonContent(roomConfig) };
  const sync = tasks.syncCurrentRoomTasks(hasRoomToOpen);
  return {
    ...room,
    progress: progressOf(sync),
    // The second prize stays in view even when it has been paid and only the closing task is left.
    prizes: { first: !tasksHalfAwardReceived, second: true },
    tasks: sync.tasks.map((task) => rowOf(roomConfig, task, items)),
  };
}

/**
 * Except in an event's room, offers the trophy room if it is open but unfinished, as it isn't part of the
 * sequence of rooms. Otherwise `isEventComingSoon` says whether the finished room belongs to an event.
 */
function comingSoonContent({ configId, eventRoom = false }: RoomRecord): Partial<MetaTasksContent> {
  const trophies = service('userStorage').getRoomByConfigId(rooms.officeTrophy);
  const isWaiting = trophies && !trophies.tasksComplete && configId !== rooms.officeTrophy && !eventRoom;
  if (!isWaiting) return { isEventComingSoon: eventRoom };
  const { percent, percentInt } = roomTaskProgress(trophies);
  return {
    unfinishedRoomId: rooms.officeTrophy,
    roomConfig: config.meta.roomsConfig[rooms.officeTrophy]!,
    progress: { start: percent, startPercent: percentInt, end: percent, endPercent: percentInt },
    prizes: { first: !trophies.tasksHalfAwardReceived, second: true },
  };
}

function progressOf({ checkRewardStatus, completedCountChanged }: TasksSync): TasksProgress {
  const { percent: end, percentInt: endPercent, prevPercentInt } = checkRewardStatus;
  return completedCountChanged
    ? { start: prevPercentInt / 100 - START_OFFSET, startPercent: prevPercentInt, end, endPercent }
    : { start: end, startPercent: endPercent, end, endPercent };
}

/** Returns the task's first item; once the task is done, the one that the player has chosen. */
function thingOf(
  room: RoomRecord,
  { taskConfig, isCompleted }: TaskListEntry,
  items: RoomState['items'] = {},
): RoomThing | undefined {
  const standing = Object.values(items).flatMap(({ applied, configId }) => (applied ? configId : []));
  const chosen = isCompleted && itemsOf(room, taskConfig).find(({ configId }) => standing.includes(configId));
  const item = chosen || firstItemOf(room, taskConfig);
  return item && { roomId: room.configId, itemId: item.configId };
}

function rowOf(room: RoomRecord, task: TaskListEntry, items: RoomState['items']): MetaTaskRow {
  const { taskConfig, completedAmount, taskPrice, isAffordable, tutorialIds } = task;
  const { active, isCompleted, animateComplete, needAppearAnim, needDisappearAnim } = task;
  const amount = taskConfig.amount ?? 1;
  return {
    taskConfig,
    thing: thingOf(room, task, items),
    name: taskTitle(room, taskConfig),
    showInfo: amount >= 2,
    leftComplete: amount - completedAmount,
    completedAmount,
    rewards: taskConfig.rewards ?? [],
    taskPrice,
    showAccent: isAffordable,
    initialState: {
      active: active && (!isCompleted || animateComplete),
      animateComplete,
      needAppearAnim,
      needDisappearAnim,
    },
    clickData: { task },
    tutorialIds,
  };
}
