import { expect } from 'vitest';
import type { Hand, Target } from '#tools/play/Hand';

/** A window's pictures may load longer than it takes to open; until then it ignores taps. */
const WINDOW_READY = 'game.isWindowShown() || !game.window()';

/**
 * Taps, waits until windows have opened or closed, and fails unless the one with the key `window` is in front
 * then. `null` means that none is open.
 */
export async function opens(hand: Hand, target: Target, window: string | null): Promise<void> {
  await hand.tap(target);
  await hand.run(3);
  await hand.waitFor(WINDOW_READY);
  expect(await hand.page.evaluate(() => globalThis.window.game.window())).toBe(window);
}
