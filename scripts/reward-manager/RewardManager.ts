import type { RewardRecord } from '../configs/general/rewardRecord';
import type { RewardRequest, RewardRequestHandler } from './RewardRequestHandler';

/** Knows what the game pays for what. */
export class RewardManager {
  constructor(private readonly handler: RewardRequestHandler) {}

  get(request: RewardRequest): readonly RewardRecord[] {
    return this.handler.handle(request, []);
  }
}

declare module '#scripts/common/services' {
  interface Services {
    RewardManager: RewardManager;
  }
}
