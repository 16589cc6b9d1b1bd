import type { Hand } from '#tools/play/Hand';

/** Tries as often as somebody who talks takes the tap for himself. */
export async function until(
  hand: Hand,
  isDone: () => Promise<boolean>,
  act: () => Promise<unknown>,
): Promise<void> {
  for (let tries = 0; !(await isDone()); tries++) {
    if (tries === 20) throw new Error(`Nothing comes of it:\n${await hand.look()}`);
    await act();
    await hand.run(2);
  }
}

/** The player leaves in the midst of things, and comes back later. */
export async function comeBack(hand: Hand, query = ''): Promise<void> {
  await hand.run(1);
  await hand.open(query);
}
