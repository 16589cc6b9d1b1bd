import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import type { RewardRequest, RewardRequestHandler } from '#scripts/reward-manager/RewardManager';

interface Options {
  roomsConfig: Readonly<Record<number, Pick<RoomRecord, 'tasks'>>>;
  /** The kind of request that it answers. */
  type: string;
}

/** Adds the rewards of a room's task, which the request names by `roomId` and `taskId`. */
export class RoomTaskRewardRequestHandler implements RewardRequestHandler {
  constructor(private readonly options: Options) {}

  handle(request: RewardRequest, rewards: readonly RewardRecord[]): readonly RewardRecord[] {
    const { roomsConfig, type } = this.options;
    if (request.type !== type) return rewards;
    const room = roomsConfig[Number(request['roomId'])];
    return [...rewards, ...(room?.tasks[Number(request['taskId'])]?.rewards ?? [])];
  }
}
