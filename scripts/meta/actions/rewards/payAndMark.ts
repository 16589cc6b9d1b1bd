import type { ActionManager } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { GiveRewardActionOptions } from './GiveRewardAction';

/**
 * For what is marked at once, so that nobody else pays it meanwhile. The mark and the rewards are one save; what can't be
 * paid is unmarked again. Ends when everything has landed.
 */
export async function payAndMark(
  actionManager: Pick<ActionManager, 'run'>,
  rewards: Partial<GiveRewardActionOptions>,
  mark: (isPaid: boolean) => void,
): Promise<void> {
  let flight: Promise<void> = Promise.resolve();
  await service('userStorage').inOneSave(async () => {
    mark(true);
    try {
      await new Promise<void>((onPaid, fail) => {
        flight = actionManager.run(ACTIONS.GIVE_REWARD, { ...rewards, onPaid });
        flight.then(onPaid, fail);
      });
    } catch (error) {
      mark(false);
      throw error;
    }
  });
  await flight;
}
