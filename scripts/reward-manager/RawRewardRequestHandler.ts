import type { RewardRecord } from '../configs/general/rewardRecord';
import type { RewardRequest, RewardRequestHandler } from './RewardRequestHandler';

/** For requests that bring their list along. */
export class RawRewardRequestHandler implements RewardRequestHandler {
  private readonly type: string;

  constructor({ type }: { type: string }) {
    this.type = type;
  }

  handle(request: RewardRequest, rewards: readonly RewardRecord[]): readonly RewardRecord[] {
    if (request.type !== this.type) return rewards;
    return [...rewards, ...((request['reward'] as readonly RewardRecord[] | undefined) ?? [])];
  }
}
