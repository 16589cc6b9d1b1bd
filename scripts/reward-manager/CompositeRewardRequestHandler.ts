import type { RewardRecord } from '../configs/general/rewardRecord';
import type { RewardRequest, RewardRequestHandler } from './RewardRequestHandler';

/** Each gets what the one before it gave. */
export class CompositeRewardRequestHandler implements RewardRequestHandler {
  constructor(private readonly handlers: readonly RewardRequestHandler[]) {}

  handle(request: RewardRequest, rewards: readonly RewardRecord[]): readonly RewardRecord[] {
    return this.handlers.reduce((list, handler) => handler.handle(request, list), rewards);
  }
}
