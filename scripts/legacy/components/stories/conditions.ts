import { globals } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { RoomState } from '../saved-data/SavedData';
import { userStorage } from '../saved-data/userStorage';
import { taskMetaHelper } from '../services/taskMetaHelper';
import type { TasksGroupsInfo } from '../services/tasksGroupsInfo';
import type { Condition } from './Story';

const isTicked = ({ tasks }: RoomState, task: number): boolean => tasks?.[task]?.completed === true;

const namedConditions = {
  cleaned: ({ firstCleanComplete }) => firstCleanComplete === true,
  halfAward: ({ tasksHalfAwardReceived }) => tasksHalfAwardReceived === true,
  finished: ({ tasksAwardReceived, openNewRoomTaskCompleted }) =>
    tasksAwardReceived === true && openNewRoomTaskCompleted === true,
} satisfies Record<string, (room: RoomState) => boolean>;

/** Whether an item of this group, one of `itemGroups`, is placed in the room. */
function stands({ items }: RoomState, group: number): boolean {
  return Object.values(items ?? {}).some(
    ({ applied, inStorage, configId }) =>
      applied && !inStorage && Number(config.meta.itemsConfig[configId]?.group) === group,
  );
}

export const hasTutorial = (key: string): boolean =>
  userStorage.getMergeData().completedTutorials?.includes(key) === true;

/** Returns a check that looks at the tasks only once, however many conditions ask for them. */
export function roomProgress(): (condition: Condition) => boolean {
  const room = globals.currentRoom;
  let groups: TasksGroupsInfo | undefined;
  const groupsOf = ({ configId }: RoomState): TasksGroupsInfo => {
    const options = { dontSaveAchievedGroupId: true };
    groups ??= taskMetaHelper.getTasksGroupsInfo(config.meta.roomsConfig[configId], options);
    return groups;
  };
  return (condition) => {
    if (!room) return false;
    if (typeof condition === 'function') return condition();
    if (typeof condition === 'string') return namedConditions[condition](room);
    if ('group' in condition) {
      const group = groupsOf(room)[condition.group];
      return (condition.task === undefined ? group : group?.[condition.task])?.isCompleted === true;
    }
    if ('task' in condition) return isTicked(room, condition.task);
    if ('placed' in condition) return stands(room, Number(config.meta.itemGroups[condition.placed]));
    if ('tutorial' in condition) return hasTutorial(condition.tutorial);
    return userStorage.getResource(Number(config.general.resources[condition.resource])) >= condition.atLeast;
  };
}
