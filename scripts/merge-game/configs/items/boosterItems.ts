import { defineLine } from './defineItem';
import type { BoosterOptions, BoosterTarget, ItemDefinition } from './ItemDefinition';

const MAX_TARGET_LEVELS = [2, 4, 6, 8, 11, 15];
const MINUTE = 60_000;
/** By the alarm's level. The sixth ends any wait. */
const SAVED_TIME = [1, 3, 7, 15, 35].map((minutes) => minutes * MINUTE);

/** Ordinary items, which only merge, of these levels. */
const things = (from: number, to: number): BoosterTarget[] => [
  { targetType: 'base', minTargetLevel: String(from), maxTargetLevel: String(to) },
];

const boosterLine = (
  line: 'booster-scissors' | 'booster-mirror' | 'booster-alarm',
  firstPrice: number,
  booster: (level: number) => BoosterOptions,
) =>
  defineLine(line, (level) => ({
    kind: { booster: booster(level) },
    buy: firstPrice * 2 ** (level - 1),
    sell: level,
  }));

export const boosterItems: Record<string, ItemDefinition> = {
  ...boosterLine('booster-scissors', 4, (level) => ({
    boosterType: 'separator',
    targetTypesData: things(2, MAX_TARGET_LEVELS[level - 1]),
  })),
  ...boosterLine('booster-mirror', 8, (level) => ({
    boosterType: 'duplicator',
    targetTypesData: things(1, MAX_TARGET_LEVELS[level - 1]),
  })),
  ...boosterLine('booster-alarm', 2, (level) => ({
    boosterType: 'accelerator',
    accelerateTime: SAVED_TIME[level - 1] ?? 'Infinity',
  })),
};
