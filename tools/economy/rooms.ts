import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { metaConfig } from '#scripts/configs/meta/metaConfig';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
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
  /** The place in the story, from 1; 0 for the championship. */
  rank: number;
  tasks: readonly RoomTask[];
  orders: MergeOrderList;
  /** For half of the tasks, and for the last one. */
  prizes: Record<'half' | 'all', readonly RewardRecord[]>;
}

function readRoom(room: RoomRecord): Room {
  const { configId, rank = 0, tasksReward, completionWindowReward = [] } = room;
  const tasks = Object.entries(room.tasks).map(([id, { rewards }]) => {
    const { type, amount } = taskPrice(configId, Number(id));
    return { price: type === resourcesEnum.money ? amount : 0, rewards };
  });
  const { percent50 = [], allTasks = [] } = tasksReward ?? {};
  return {
    name: room.name!,
    rank,
    tasks,
    orders: mainTasks[room.mergeGameTasks as keyof typeof mainTasks],
    prizes: { half: percent50, all: [...allTasks, ...completionWindowReward] },
  };
}

/** The rooms of the story, in the order in which they open. */
export const storyRooms: readonly Room[] = Object.values(metaConfig.roomsConfig)
  .filter(({ rank }) => rank)
  .sort((one, other) => one.rank! - other.rank!)
  .map(readRoom);

/** Comes after the last room. There is nothing to furnish, but there are customers. */
export const championship: Room = {
  name: 'championship',
  rank: 0,
  tasks: [],
  orders: mainTasks.championship,
  prizes: { half: [], all: [] },
};
