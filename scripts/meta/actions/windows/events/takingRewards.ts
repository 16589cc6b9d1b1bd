import type { EventKey } from '@quorvane/corebits';
import type { ActionCaller, WindowComponent } from '@quorvane/playrig';
import { type Node, reportError } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { GiveRewardActionOptions } from '../../rewards/GiveRewardAction';
import type { BaseWindowAction } from '../BaseWindowAction';

/** Adds to each reward the icon that flies for it. */
export const withIcons = (
  rewards: readonly ShownReward[],
  nodes: readonly (Node | null)[],
  isPrioritized = true,
): AnimatedReward[] =>
  rewards.map((reward, index) => ({ ...reward, animatedNode: nodes[index] ?? null, isPrioritized }));

export async function withoutTouches(work: () => Promise<unknown>): Promise<void> {
  blockInput(true);
  try {
    await work();
  } finally {
    blockInput(false);
  }
}

/**
 * Throws only if nothing was paid, as callers then offer the rewards again. Later errors are reported. `onPaid`
 * is called at the latest at the end, as not every action in a slot does so.
 */
export async function payRewards(
  caller: ActionCaller | null,
  slot: EventKey,
  options: Partial<GiveRewardActionOptions>,
): Promise<void> {
  let isPaid = false;
  const onPaid = async (): Promise<void> => {
    if (isPaid) return;
    await options.onPaid?.();
    isPaid = true;
  };
  try {
    // An empty slot ends as if it had paid.
    if (options.reward?.length && !caller?.has(slot)) throw new Error('No action pays these rewards');
    await caller?.run(slot, { ...options, onPaid });
    await onPaid();
  } catch (error) {
    if (!isPaid) throw error;
    reportError(error);
  }
}

/** Pays the rewards of an action's window. If that fails, closes the window and throws; they stay due. */
export async function payOrClose(
  action: BaseWindowAction,
  window: WindowComponent,
  slot: EventKey,
  options: Partial<GiveRewardActionOptions>,
): Promise<void> {
  try {
    await payRewards(action.caller, slot, options);
  } catch (error) {
    await action.closeWindow(window);
    throw error;
  }
}
