// What the game pays for what.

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

/** Each gets what the one before it gave. */
export class CompositeRewardRequestHandler implements RewardRequestHandler {
  constructor(private readonly handlers: readonly RewardRequestHandler[]) {}

  handle(request: RewardRequest, rewards: readonly RewardRecord[]): readonly RewardRecord[] {
    return this.handlers.reduce((list, handler) => handler.handle(request, list), rewards);
  }
}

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
