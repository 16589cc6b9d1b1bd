import type { ActionManager } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { GiveRewardActionOptions } from './GiveRewardAction';

/**
 * Pays rewards that are marked first, so that nothing else pays them meanwhile. The mark and the rewards are
 * saved together; if they can't be paid, the mark is removed. Ends when everything has landed.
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
        // Its end counts, too, in case the action never calls `onPaid`.
        flight.then(onPaid, fail);
      });
    } catch (error) {
      mark(false);
      throw error;
    }
  });
  await flight;
}
