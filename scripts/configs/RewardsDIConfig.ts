import { DI } from '@quorvane/corebits';
import { BoardGameCellRewardRequestHandler } from '#scripts/board-game/BoardGameCellRewardRequestHandler';
import { CardSetsFilterRewardRequestHandler } from '#scripts/card-collection/CardSetsFilterRewardRequestHandler';
import { RoomTaskRewardRequestHandler } from '#scripts/meta/RoomTaskRewardRequestHandler';
import {
  CompositeRewardRequestHandler,
  RawRewardRequestHandler,
  RewardManager,
} from '#scripts/reward-manager/RewardManager';
import { config } from './config';
import { EventGroup } from './event-games/EventGroup';
import { Rewards } from './general/Rewards';

/**
 * Determines the player's rewards. Each handler may add to the list from those before it, or take from it.
 */
export const RewardsDIConfig = {
  RewardManager: DI.singleton(
    RewardManager,
    DI.instance(CompositeRewardRequestHandler, [
      DI.instance(RoomTaskRewardRequestHandler, {
        roomsConfig: DI.raw(config.meta.roomsConfig),
        type: Rewards.RoomTask,
      }),
      DI.instance(BoardGameCellRewardRequestHandler, { type: Rewards.BoardGameCell }),
      DI.instance(RawRewardRequestHandler, { type: Rewards.Raw }),
      // Last, as it filters the rewards of all others.
      DI.instance(CardSetsFilterRewardRequestHandler, {
        collectionEventGamesGetter: DI.from('EventGameGetter', { request: { group: EventGroup.Collection } }),
        mergeHelper: DI.cfg('mergeHelper'),
      }),
    ]),
  ),
};
