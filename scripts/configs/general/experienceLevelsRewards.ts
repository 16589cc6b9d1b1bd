import { pay, payItem, type RewardRecord } from './rewardRecord';

/** The first levels introduce what the board gives; later ones repeat a cycle that grows until level 111. */
const firstLevels: Record<number, RewardRecord[]> = {
  2: [pay('energy', 50), payItem('design-box-3')],
  // Each box comes before customers ask for nothing but what is in it.
  3: [pay('crystal', 5), payItem('garden-box-4')],
  4: [pay('energy', 30), payItem('garden-box-4'), payItem('cleaning-box-4')],
  5: [pay('crystal', 10), payItem('booster-scissors-1')],
  6: [pay('energy', 30), payItem('money-2')],
  7: [pay('crystal', 10), payItem('chest-1')],
  8: [pay('energy', 40), payItem('cleaning-box-3')],
  9: [pay('crystal', 10), payItem('booster-mirror-1')],
  10: [pay('crystal', 20), payItem('energy-bar-1'), payItem('choice-chest-1')],
};

const cycle: ((step: number) => RewardRecord[])[] = [
  (step) => [pay('energy', 40 + 10 * step), payItem('energy-2')],
  (step) => [pay('crystal', 10 + step), payItem('money-3')],
  (step) => [pay('energy', 40 + 10 * step), payItem('booster-scissors-2')],
  (step) => [pay('crystal', 10 + step), payItem('chest-1')],
  (step) => [pay('crystal', 20 + 2 * step), payItem('choice-item-box-1'), payItem('energy-bar-1')],
];

export const lastExperienceLevel = 200;

function levelReward(level: number): RewardRecord[] {
  const place = level - 11;
  return firstLevels[level] ?? cycle[place % cycle.length](Math.min(20, Math.floor(place / cycle.length)));
}

/** What is paid on reaching each experience level. */
export const experienceLevelsRewards: Readonly<Record<number, RewardRecord[]>> = Object.fromEntries(
  Array.from({ length: lastExperienceLevel - 1 }, (_, index) => [index + 2, levelReward(index + 2)]),
);
