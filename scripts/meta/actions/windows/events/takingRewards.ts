import { type Node, reportError } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';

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

interface Payment {
  /** Runs the action that pays, with the mark among its options. */
  pay(mark: { onPaid: () => Promise<void> }): Promise<unknown> | undefined;
  /** Called to note the payment, which is saved together with the rewards. */
  onPaid?: () => unknown;
  close(): Promise<void>;
}

/** Ends when the rewards have been paid. If that fails, they stay due and the window closes. */
export async function payOrClose({ pay, onPaid, close }: Payment): Promise<void> {
  let isPaid = false;
  const note = async (): Promise<void> => {
    await onPaid?.();
    isPaid = true;
  };
  try {
    await pay({ onPaid: note });
  } catch (error) {
    if (!isPaid) {
      await close();
      throw error;
    }
    // The rewards have been paid; only their animation has failed.
    reportError(error);
  }
}
