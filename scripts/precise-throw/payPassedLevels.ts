import { service } from '#scripts/common/services';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';

interface Payment {
  reward: RewardRecord;
  rewardSource: string;
}

/** Pays what the board has not paid, and marks it in the same save. Once paid, there is nothing left to pay. */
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
