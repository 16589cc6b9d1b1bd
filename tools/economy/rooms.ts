import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { metaConfig } from '#scripts/configs/meta/metaConfig';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { rooms as roomIds } from '#scripts/configs/meta/rooms';
import { mainTasks } from '#scripts/merge-game/configs/main/mainTasks';
import { taskPrice } from '#scripts/merge-game/configs/tutorials/taskPrice';
import type { MergeOrderList } from '#scripts/merge-game/orders/MergeOrder';

export interface RoomTask {
  /** In money. Tasks that are paid in another way count as free. */
  price: number;
  rewards: readonly RewardRecord[];
}

export interface Room {
  name: string;
  /** Its place in the order of the rooms, from 1. The championship isn't one of them and has 0. */
  rank: number;
  tasks: readonly RoomTask[];
  orders: MergeOrderList;
  /** For half of the tasks, and for the last one. */
  prizes: Record<'half' | 'all', readonly RewardRecord[]>;
}

function readRoom(room: RoomRecord, index: number): Room {
  const { configId, tasksReward, completionWindowReward = [] } = room;
  const tasks = Object.entries(room.tasks).map(([id, { rewards }]) => {
    const { type, amount } = taskPrice(configId, Number(id));
    return { price: type === resourcesEnum.money ? amount : 0, rewards };
  });
  const { percent50 = [], allTasks = [] } = tasksReward ?? {};
  return {
    name: room.name!,
    rank: index + 1,
    tasks,
    orders: mainTasks[room.mergeGameTasks as keyof typeof mainTasks],
    prizes: { half: percent50, all: [...allTasks, ...completionWindowReward] },
  };
}

const storyRooms = Object.values(metaConfig.roomsConfig)
  .filter(({ rank }) => rank)
  .sort((one, other) => one.rank! - other.rank!);

/** All rooms that are paid with coins, in the order in which they open: the story's, then the trophy room. */
export const rooms: readonly Room[] = [...storyRooms, metaConfig.roomsConfig[roomIds.officeTrophy]].map(
  readRoom,
);

/** Comes after the last room. There is nothing to furnish, but there are customers. */
export const championship: Room = {
  name: 'championship',
  rank: 0,
  tasks: [],
  orders: mainTasks.championship,
  prizes: { half: [], all: [] },
};
