import type { RewardTable } from '#scripts/configs/board-game/SeasonBoard';
import type { Rewards } from '#scripts/configs/general/Rewards';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { RewardRequest, RewardRequestHandler } from '#scripts/reward-manager/RewardManager';

export interface CellRewardRequest extends RewardRequest {
  type: typeof Rewards.BoardGameCell;
  rewards: Partial<RewardTable>;
  multiplier: number;
  /** Whether the player has the premium piece. Set only for a cell's own reward. */
  hasTicket?: boolean;
}

/** Picks the rewards of a dice board's cell or building for the multiplier of the throw. */
export class BoardGameCellRewardRequestHandler implements RewardRequestHandler {
  constructor(private readonly _options: { type: string }) {}

  handle(request: RewardRequest, previous: readonly RewardRecord[]): readonly RewardRecord[] {
    if (request.type !== this._options.type) return previous;
    const { rewards, multiplier, hasTicket } = request as CellRewardRequest;
    const defaultRewards = rewards[`x${multiplier}`] ?? [];
    // Where the table has nothing for the premium piece, it earns the usual rewards.
    return [...previous, ...((hasTicket && rewards[`x${multiplier}Ticket`]) || defaultRewards)];
  }
}
