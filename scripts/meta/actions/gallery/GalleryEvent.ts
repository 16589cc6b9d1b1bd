import type { ChangeableEvent } from '../neighbours';
import type { GivenReward } from '../rewards/GivenReward';

/** An event in which the player uncovers pictures. Each pays in stages. */
export interface GalleryEvent extends ChangeableEvent<object> {
  getComputedValues(): { progress: number } | null | undefined;
  /** For each stage of the present picture, whether its reward has been taken. */
  getRewardsState(): readonly boolean[] | null | undefined;
  getRewardIndexToConsume(progress: number): number | null | undefined;
  getReward(index: number): readonly GivenReward[];
  /** Saves. */
  consumeReward(index: number): void;
  isLastPainting(): boolean;
  getCurrentPaintingConfig(): { image?: string } | null | undefined;
}
