import { expect, test } from 'vitest';
import type { GalleryConfig } from '#scripts/configs/event-games/events/galleries';
import { pay, type RewardRecord } from '#scripts/configs/general/rewardRecord';
import { buildRewardsListData } from './buildRewardsListData';

const reward = (amount: number): RewardRecord[] => [pay('money', amount)];
const stages = (...ids: number[]) => ids.map((id) => ({ progress: 1, reward: reward(id) }));

test('stages are numbered continuously across all paintings, and the last one is not in the list', () => {
  const paintings = [
    { headerTitle: 'A', rewards: stages(1, 2) },
    { headerTitle: 'B', rewards: stages(3, 4, 5) },
  ];
  const config = { paintings } as unknown as GalleryConfig;
  // The first painting is finished, and the first reward of the second is paid.
  expect(buildRewardsListData(config, 1, [true, false, false])).toEqual({
    rewardsList: Object.fromEntries([1, 2, 3, 4].map((id) => [id, { rewards: reward(id) }])),
    headers: [
      { beforeIndex: 1, title: 'A' },
      { beforeIndex: 3, title: 'B' },
    ],
    currentStage: 4,
    lastReward: reward(5),
  });
});

test('the rewards of an event with one picture have no headers', () => {
  const config = { rewards: stages(1, 2) } as unknown as GalleryConfig;
  expect(buildRewardsListData(config, 0)).toEqual({
    rewardsList: { 1: { rewards: reward(1) } },
    headers: [],
    currentStage: 1,
    lastReward: reward(2),
  });
});
