import { DI } from '@quorvane/corebits';
import { RoomTaskRewardRequestHandler } from '../meta/RoomTaskRewardRequestHandler';
import { CompositeRewardRequestHandler } from '../reward-manager/CompositeRewardRequestHandler';
import { RawRewardRequestHandler } from '../reward-manager/RawRewardRequestHandler';
import { RewardManager } from '../reward-manager/RewardManager';
import { config } from './config';
import { Rewards } from './general/Rewards';

/** Who says what the player gets. Each handler may add to the list of those before it, or take from it. */
export const RewardsDIConfig = {
  RewardManager: DI.singleton(
    RewardManager,
    DI.instance(CompositeRewardRequestHandler, [
      DI.instance(RoomTaskRewardRequestHandler, {
        roomsConfig: DI.raw(config.meta.roomsConfig),
        type: Rewards.RoomTask,
      }),
      DI.instance(RawRewardRequestHandler, { type: Rewards.Raw }),
    ]),
  ),
};
