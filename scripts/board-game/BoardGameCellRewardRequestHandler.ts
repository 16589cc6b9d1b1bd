import type { RewardTable } from '#scripts/configs/board-game/SeasonBoard';
import type { Rewards } from '#scripts/configs/general/Rewards';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { RewardRequest, RewardRequestHandler } from '#scripts/reward-manager/RewardManager';

export interface CellRewardRequest extends RewardRequest {
  type: typeof Rewards.BoardGameCell;
  rewards: Partial<RewardTable>;
  multiplier: number;
  /** Only what cells pay for themselves knows the premium piece. */
  hasTicket?: boolean;
}

/** Picks from a table what one throw, or ten, are worth. */
export class BoardGameCellRewardRequestHandler implements RewardRequestHandler {
  constructor(private readonly _options: { type: string }) {}

  handle(request: RewardRequest, given: readonly RewardRecord[]): readonly RewardRecord[] {
    if (request.type !== this._options.type) return given;
    const { rewards, multiplier, hasTicket } = request as CellRewardRequest;
    const usual = rewards[`x${multiplier}`] ?? [];
    // The piece never costs its owner what everybody gets.
    return [...given, ...((hasTicket && rewards[`x${multiplier}Ticket`]) || usual)];
  }
}
