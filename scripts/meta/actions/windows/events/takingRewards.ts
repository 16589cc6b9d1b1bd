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
  /** Runs the action that pays; `mark` has to be among its options. */
  pay(mark: { onPaid: () => Promise<void> }): Promise<unknown> | undefined;
  /** Marks the rewards as paid; the mark is saved together with them. */
  onPaid?: () => unknown;
  close(): Promise<void>;
}

/** Waits for the payment. If it fails, closes the window and throws; the rewards stay due. */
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
