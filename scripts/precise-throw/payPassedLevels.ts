import { service } from '#scripts/common/services';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';

interface Payment {
  reward: RewardRecord;
  rewardSource: string;
}

/**
 * Pays for the levels that the player has passed without getting their reward yet. Marks them as paid in the
 * same save, so that none is paid twice.
 */
export async function payPassedLevels(
  event: PreciseThrowEventGame | null,
  credit: (payment: Payment) => unknown,
): Promise<void> {
  const rewards = event?.getPossibleRewards() ?? [];
  if (!event || rewards.length === 0) return;
  await service('userStorage').inOneSave(async () => {
    const passed = service('userStorage').getResource(event.config.levelResource);
    event.saveState({ ...event.getState(), progress: Array.from({ length: passed }, (_, level) => level) });
    for (const reward of rewards) await credit({ reward, rewardSource: event.eventName });
  });
}
