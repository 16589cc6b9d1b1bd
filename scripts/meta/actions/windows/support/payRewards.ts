import type { EventKey } from '@quorvane/corebits';
import type { ActionCaller } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import type { GiveRewardActionOptions } from '../../rewards/GiveRewardAction';

/** Fails only when nothing was paid: a player who sees the window again must not be paid twice. */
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
