import type { TextKey } from '#assets/locales/TextKey';
import type { GalleryConfig, GalleryPainting } from '#scripts/configs/event-games/events/galleries';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';

export interface RewardsListData {
  /** Keyed by stage, counted from 1 across all paintings. */
  rewardsList: Record<number, { rewards: readonly RewardRecord[] }>;
  /** Titles of the paintings, each before its first stage. */
  headers: { beforeIndex: number; title: TextKey }[];
  /** The first stage whose reward isn't paid yet. */
  currentStage: number;
  /** The last stage's reward, which the window shows apart from the list. */
  lastReward: readonly RewardRecord[] | undefined;
}

export function buildRewardsListData(
  config: GalleryConfig,
  paintingIndex: number,
  rewardsState?: readonly boolean[] | null,
): RewardsListData {
  const paintings: readonly Pick<GalleryPainting, 'rewards' | 'headerTitle'>[] = config.paintings ?? [
    { rewards: config.rewards ?? [] },
  ];
  const headers: RewardsListData['headers'] = [];
  const stages: (readonly RewardRecord[])[] = [];
  for (const { headerTitle, rewards } of paintings) {
    if (headerTitle) headers.push({ beforeIndex: stages.length + 1, title: headerTitle });
    stages.push(...rewards.map(({ reward }) => reward));
  }
  const lastReward = stages.pop();
  const passed = paintings.slice(0, paintingIndex).flatMap(({ rewards }) => rewards).length;
  const taken = (rewardsState ?? []).filter(Boolean).length;
  return {
    rewardsList: Object.fromEntries(stages.map((rewards, index) => [index + 1, { rewards }])),
    headers,
    currentStage: 1 + passed + taken,
    lastReward,
  };
}
