import { type Node, reportError } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import type { AnimatedReward, ShownReward } from '#scripts/common/rewards/AnimatedReward';

/** Each with the icon that flies for it. */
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
  /** Whoever has opened the window notes it here, in one save with the rewards. */
  onPaid?: () => unknown;
  close(): Promise<void>;
}

/** Ends when the rewards are the player's. What can't be paid stays due, and the window goes. */
export async function payFrom({ pay, onPaid, close }: Payment): Promise<void> {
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
    // Only the show has failed.
    reportError(error);
  }
}
