// Determines the rewards for room tasks, cells of the dice board and others.

import type { RewardRecord } from '#scripts/configs/general/rewardRecord';

/** Each type of request has fields of its own. */
export interface RewardRequest {
  type: string;
  [field: string]: unknown;
}

/** Returns the list with rewards added or removed. It must not change the lists of the configuration. */
export interface RewardRequestHandler {
  handle(request: RewardRequest, rewards: readonly RewardRecord[]): readonly RewardRecord[];
}

/** For requests that contain their own list of rewards. */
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

/** Passes the result of each handler on to the next. */
export class CompositeRewardRequestHandler implements RewardRequestHandler {
  constructor(private readonly handlers: readonly RewardRequestHandler[]) {}

  handle(request: RewardRequest, rewards: readonly RewardRecord[]): readonly RewardRecord[] {
    return this.handlers.reduce((list, handler) => handler.handle(request, list), rewards);
  }
}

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
