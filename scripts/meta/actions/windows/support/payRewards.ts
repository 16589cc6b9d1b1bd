import type { EventKey } from '@quorvane/corebits';
import type { ActionCaller } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import type { GiveRewardActionOptions } from '../../rewards/GiveRewardAction';

/** Throws only if nothing was paid, as callers then offer the rewards again. Later errors are reported. */
export async function payRewards(
  caller: ActionCaller | null | undefined,
  slot: EventKey,
  options: Partial<GiveRewardActionOptions>,
): Promise<void> {
  let isPaid = false;
  const onPaid = async (): Promise<void> => {
    await options.onPaid?.();
    isPaid = true;
  };
  try {
    await caller?.run(slot, { ...options, onPaid });
  } catch (error) {
    if (!isPaid) throw error;
    reportError(error);
  }
}
