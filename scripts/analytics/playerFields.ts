import { config } from '#scripts/configs/config';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

/** Returns the player's progress, which is sent with every event once the player is loaded. */
export function playerFields(player: UserStorage, mergeFieldKey: string): object {
  return {
    currentRoom: config.meta.rooms[player.getParam<number>('currentRoomConfigId') ?? ''],
    isPayer: Boolean(player.getParam('isPaidUser')),
    userLevel: player.getResource(config.general.resources.experienceLevel),
    ...orderFields(player, mergeFieldKey),
    metaTaskId: firstOpenTask(player.getCurrentRoom()),
  };
}

function orderFields(player: UserStorage, mergeFieldKey: string): object {
  const { current: mergeTasksKey, collections } = player.getMergeTasks();
  const collection = mergeTasksKey && collections?.[mergeTasksKey];
  if (!collection) return {};
  // `completedCount` counts the orders of all groups, unlike the name under which it is sent.
  const { group: mergeTasksGroup, completedCount: mergeTasksCompletedInGroup } = collection;
  return { mergeFieldKey, mergeTasksKey, mergeTasksGroup, mergeTasksCompletedInGroup };
}

/** Returns the room's first saved task that isn't both done and rewarded, or 1 if there is none. */
function firstOpenTask({ configId, tasks = {} }: RoomState): number {
  const ids = Object.keys(config.meta.roomsConfig[configId]?.tasks ?? {}).map(Number);
  const isOpen = (id: number): boolean =>
    Boolean(tasks[id]) && !(tasks[id]!.completed && tasks[id]!.rewarded);
  return ids.sort((a, b) => a - b).find(isOpen) ?? 1;
}
