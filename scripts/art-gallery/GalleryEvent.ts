import type { GivenReward } from '#scripts/meta/actions/rewards/GivenReward';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';

export type GalleryReward = readonly object[];

export interface GalleryStage {
  /** The share of the picture at which it pays. */
  readonly progress: number;
  readonly reward: GalleryReward;
}

export interface GalleryPainting {
  /** What the whole picture costs. */
  readonly pointsRequiredForWin: number;
  readonly rewards: readonly GalleryStage[];
  /** In the bundle "resources". */
  readonly image?: string;
  readonly headerTitle?: string;
}

export interface GalleryConfig {
  readonly paintings?: readonly GalleryPainting[];
  /** The only picture, when there is no list. */
  readonly pointsRequiredForWin?: number;
  readonly rewards?: readonly GalleryStage[];
  readonly pointsResourceType: number;
  readonly pointPackDivider: number;
  readonly outOfResourceWindowAction: string;
  readonly showInfoWindowAction: string;
  readonly showResourceInShopWindowAction: string;
  readonly showTimerInfoWindowAction: string;
  readonly rewardsListWindow?: string;
}

export interface ComputedValues {
  progress: number;
  isComplete: boolean;
}

/** An event in which the player scratches pictures free. Writers save unless told otherwise. */
export interface GalleryEvent extends EventGame {
  getConfig(): GalleryConfig;
  getSize(): { width: number; height: number };
  getProgress(): string | null | undefined;
  setProgress(text: string, save?: boolean): void;
  getComputedValues(): ComputedValues | null | undefined;
  setComputedValues(values: ComputedValues, save?: boolean): void;
  /** For each stage of the present picture, whether its reward has been taken. */
  getRewardsState(): readonly boolean[] | null | undefined;
  getPaintingIndex(): number;
  getCurrentPaintingConfig(): GalleryPainting;
  isLastPainting(): boolean;
  isCurrentPaintingComplete(): boolean;
  getRewardIndexToConsume(progress: number): number | null | undefined;
  getReward(index: number): readonly GivenReward[];
  consumeReward(index: number): void;
  advanceToNextPainting(save?: boolean): void;
}

export const GalleryEvents = {
  REWARD_CONSUMED: 'EVENT_REWARD_CONSUMED',
  PAINTING_ADVANCED: 'EVENT_PAINTING_ADVANCED',
} as const;
