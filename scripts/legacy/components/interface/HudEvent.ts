import type { RewardRecord } from '#scripts/configs/general/rewardRecord';

/** A timed event as the interface shows it. */
export interface HudEvent {
  readonly eventName: string;
  readonly isActive: boolean;
  /** It runs or may start. */
  readonly isAvailable: boolean;
  readonly isEnded?: boolean;
  readonly isAwaitingExtension?: boolean;
  readonly startedAt?: Date | number | string | null;
  readonly endDate?: Date | number | string | null;
  /** Milliseconds; false when there is nothing to count to. */
  readonly timeLeftForEnd: number | false;
  readonly timeLeftTillStart?: number | false;
  readonly config: HudEventConfig;
  getParam(name: string): unknown;
  setParam(name: string, value: unknown, save?: boolean): unknown;
  /** Something in it waits for the player. */
  needToShowAccentIndicator?(): boolean;
}

/** An event whose levels pay rewards that the player takes himself. */
export interface HudBattlePass extends HudEvent {
  nextRewardCanBeSafe(): boolean;
  hasAvailableRewards(): boolean;
}

/** The names of actions are keys of the action table. */
export interface HudEventConfig {
  readonly levelResourceType?: number;
  readonly pointsResourceType?: number;
  /** The event whose pass belongs to it. */
  readonly battlePass?: string;
  /** Milliseconds. */
  readonly maxDuration?: number;
  readonly requiredUserLevel?: number;
  readonly startDate?: Date | number | string | null;
  getStartDate?(): Date | number | string | null;
  readonly eventType?: string;
  readonly relatedRoomConfigId?: number;
  readonly toyGroups?: readonly { availableAfterTask: number }[];
  readonly completionItemId?: number;
  readonly completionReward?: readonly RewardRecord[];
  readonly introReward?: readonly RewardRecord[];
  readonly rewardsListWindow?: string;
  readonly leaveEventRoomAction?: string;
  readonly progressRoomAction?: string;
  readonly showEventWindowAction?: string;
  readonly showEventExtensionWindowAction?: string;
  /** Spelt like this in every event's table. */
  readonly unavailableLAction?: string;
  readonly openEventRoomAction?: string;
  readonly showEventOfferWindowAction?: string;
  readonly showTeaserWindowAction?: string;
  readonly showIntroWindowAction?: string;
  readonly eventOfferWindowAvailableInRooms?: readonly number[];
  readonly eventOfferWindowUnavailableInRooms?: readonly number[];
}

export interface HudEventManager {
  getActiveEvents(): readonly HudEvent[];
  getEventByName(name: string): HudEvent | null | undefined;
  /** Another one that runs. */
  getActiveEventWithSameType?(event: HudEvent): HudEvent | null | undefined;
  isBlockingEventActive(): boolean;
}

/** Milliseconds since 1970, or none. */
export function timeOf(date: Date | number | string | null | undefined): number | null {
  if (date === null || date === undefined) return null;
  const time = new Date(date).getTime();
  return Number.isNaN(time) ? null : time;
}
