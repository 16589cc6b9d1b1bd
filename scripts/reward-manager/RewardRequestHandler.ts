import type { RewardRecord } from '../configs/general/rewardRecord';

/** What something pays. Each kind of request has fields of its own. */
export interface RewardRequest {
  type: string;
  [field: string]: unknown;
}

/** Gives the list on, longer or shorter. The lists of the configuration stay as they are. */
export interface RewardRequestHandler {
  handle(request: RewardRequest, rewards: readonly RewardRecord[]): readonly RewardRecord[];
}
